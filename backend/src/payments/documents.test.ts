/*
 * Sends the application's payment and membership documents to the backend as signed-in members.
 * `member` signs a number in and collects in an `Owner` the ids that the backend gave it, and
 * `variables` turns an owner into the arguments of each document. The first test sends a member's
 * own ids; the second sends one member's ids through another member's client and then checks that
 * her data stayed the same.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import * as history from '@/graphql/documents/payments/history';
import * as instruments from '@/graphql/documents/payments/instruments';
import * as membership from '@/graphql/documents/membership/membership';
import * as orders from '@/graphql/documents/payments/orders';

/**
 * Keyed by export name; if two modules exported the same name, the later spread would win.
 */
const documents = { ...history, ...instruments, ...membership, ...orders };
/**
 * Since `variables` is a Record over this union, a document added to the modules does not compile
 * until it has variables here.
 */
type Name = keyof typeof documents;

/** Whose data an operation touches. */
type Owner = {
  mobile: string;
  patientId: string;
  customerId: string;
  cardReference: string;
  /** A plan that was bought and waits for its payment, and the package that a member holds. */
  planId: string;
  packageId: string;
  paymentId: string;
  walletId: string;
  transactionId: string;
};

const plan = (mobile: string) => ({ mobile_number: mobile, plan_id: 'ORVANAPlan', sub_plan_id: 'orvana-3' });
/**
 * The whole price is prepaid: 199 with no credits and no cash matches the `total_amount` of the
 * order that `member` creates.
 */
const split = (payment_order_id: string) => ({
  payment_order_id,
  health_credits_used: 0,
  cash_to_collect: 0,
  prepaid_amount: 199,
  store_code: 'ANDCUS',
  is_mobile_sdk: true,
  return_url: '',
});
const page = ({ patientId }: Owner) => ({ patientId, pageNo: 1, pageSize: 8 });
const order = ({ paymentId }: Owner) => ({ order_id: paymentId });
const payment = ({ paymentId }: Owner) => ({ payment_order_id: paymentId });
const own = ({ mobile }: Owner) => ({ mobile_number: mobile });

/** What the application sends with each document; what ends a payment comes last. */
const variables: Record<Name, (owner: Owner) => object> = {
  CONSULT_ORDER_PAYMENT_DETAILS: page,
  PHARMACY_ORDER_PAYMENT_DETAILS: page,
  GET_PHARMA_TRANSACTION_STATUS_V2: ({ paymentId }) => ({ paymentOrderId: paymentId }),
  FETCH_JUSPAY_CUSTOMERID: () => ({}),
  GET_JUSPAY_CLIENTAUTH_TOKEN: ({ customerId }) => ({ customer_id: customerId, get_client_auth_token: true }),
  SAVE_JUSPAY_SDK_RESPONSE: ({ paymentId }) => ({
    auditInput: { paymentOrderId: paymentId, source: 'ANDCUS', sdkOrWebResponse: { status: 'CHARGED' } },
  }),
  FETCH_SAVED_CARDS: ({ customerId }) => ({ customer_id: customerId }),
  CARD_NATIVE_OTP_ELIGIBILITY: () => ({ card_isin: '411111' }),
  LIST_USER_WALLETS: () => ({ is_mobile: true, refresh_balance: true }),
  CREATE_WALLET: () => ({ createWallet: { gateway: 'PAYTM', mobile_number: '6000000000' } }),
  // The id is that of an open linking, not of a linked wallet. The codes for LAZYPAY have four
  // digits and start at 1000, so 0000 cannot match, and the owner gets a failed result instead of
  // a thrown refusal.
  LINK_USER_WALLET: ({ walletId }) => ({ otp: '0000', wallet_id: walletId }),
  DELINK_USER_WALLET_V2: ({ customerId }) => ({ customerId, walletName: 'AMAZONPAY' }),
  VERIFY_VPA: () => ({ verifyVPA: { vpa: 'asha@upi', merchant_id: 'velorahub' } }),
  GET_VOUCHER_DETAILS: () => ({ PIN: '100001', cardNo: '6001000000000001' }),
  DELETE_SAVED_CARD_V2: ({ cardReference }) => ({ cardReference }),
  GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS: own,
  GET_SUBSCRIPTIONS_OF_USER_BY_STATUS: (owner) => ({ ...own(owner), status: ['active'] }),
  GET_PLAN_DETAILS_BY_PLAN_ID: () => ({ plan_id: 'ORVANAPlan' }),
  // Another membership would take the place of the one that the rest is about.
  CREATE_USER_SUBSCRIPTION: ({ mobile }) => ({
    userSubscription: {
      mobile_number: mobile,
      plan_id: 'onetap-doctor',
      sub_plan_id: 'onetap-doctor-single',
    },
  }),
  // Cancels the package held from the start, not the plan bought in `member`, which
  // CREATE_INTERNAL_ORDER further down still names.
  CANCELL_SUBSCRIPTION: ({ packageId }) => ({
    CancelSubscriptionInput: { subscription_id: packageId, cancellation_reuqested_by: 'CUSTOMER' },
  }),
  GET_ALL_GROUP_BANNERS_OF_USER: (owner) => ({ ...own(owner), banner_context: 'HOME' }),
  GET_ORVANA_SAVINGS_OF_USER_BY_MOBILE: own,
  GET_ONEVELORA_USER: ({ patientId }) => ({ patientId }),
  GET_ONEVELORA_USER_AVAILABLE_HC: ({ patientId }) => ({ patientId }),
  GET_ONEVELORA_USERTXNS: () => ({}),
  INITIATE_CALL_FOR_PARTNER: ({ mobile }) => ({ mobileNumber: mobile, benefitId: 'orvana-doctor-on-call' }),
  CREATE_INTERNAL_ORDER: ({ planId, patientId }) => ({
    order: {
      orders: { subscription: [{ order_id: planId, amount: 199, patient_id: patientId }] },
      total_amount: 199,
    },
  }),
  GET_INTERNAL_ORDER: order,
  GET_ORDER_INFO: order,
  GET_PAYMENT_STATUS: order,
  GET_APPOINTMENT_INFO: order,
  GET_PACKAGE_PURCHASE_INFO: order,
  GET_PHARMA_PAYMENT_INFO: order,
  GET_PAYMENT_METHODS: (owner) => ({ ...payment(owner), prepaid_amount: 199 }),
  GET_PAYMNENT_WAIT_TIME: payment,
  INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2: ({ paymentId }) => ({
    diagnosticInitiateOrderPaymentInput: { paymentOrderID: paymentId },
  }),
  ONE_CLICK_PAYMENT: ({ patientId }) => ({
    oneClickPayment: { patientID: patientId, paymentMode: 'HEALTH_CREDITS', bookingSource: 'MOBILE' },
  }),
  UPDATE_ORDER: ({ paymentId }) => ({ order_input: split(paymentId) }),
  CREATE_ORDER: ({ paymentId }) => ({ order_input: split(paymentId) }),
  CREATE_AND_UPDATE_ORDER: ({ paymentId }) => ({ order_input: { ...split(paymentId), voucher_amount: 0 } }),
  MOCK_CARD_PAYMENT: ({ paymentId }) => ({
    cardPayment: { order_id: paymentId, payment_method_type: 'CARD', save_to_locker: false },
  }),
  MOCK_NETBANKING_PAYMENT: ({ paymentId }) => ({
    netbankingPayment: { order_id: paymentId, payment_method: 'NB_VARA', payment_method_type: 'NB' },
  }),
  MOCK_TRANSACTION_STATUS: ({ transactionId }) => ({ status: 'FAILED', txn_id: transactionId }),
  CANCEL_PAYMENT: payment,
  API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION: ({ mobile }) => ({
    mobile_number: mobile,
    email: 'asha@example.com',
  }),
  API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE: ({ mobile }) => ({
    mobile_number: mobile,
    email: 'asha@example.com',
    otp: '000000',
    login_type: 'EMAIL',
  }),
};
const { run, unanswered, touching, notRefused } = documentTable(documents, variables);

/**
 * Prepares one number step by step, where later steps need the ids of earlier ones: the bought
 * plan gives `planId`, its order gives `paymentId`, and the card payment for that order gives
 * `transactionId`. A step that answers null stops the setup, because reading a field of it throws.
 */
async function member(number: string) {
  const { client } = await signInForTests(number);
  const mobile = `+91${number}`;
  const family = await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: mobile } });
  const patientId = family.data.getPatientByMobileNumber!.patients![0]!.id;
  const customer = await client.mutate({ mutation: instruments.FETCH_JUSPAY_CUSTOMERID });
  const customerId = customer.data.generateUniqueCustomerId!.customer_id!;
  const cards = await client.query({
    query: instruments.FETCH_SAVED_CARDS,
    variables: { customer_id: customerId },
  });
  // Read before the purchase below, so that `packageId` comes from a package already held and not
  // from the new plan.
  const held = await client.query({
    query: membership.GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS,
    variables: { mobile_number: mobile },
  });
  // The answer groups subscriptions by a key such as VELORA_CONSULT; the cast gives that map a
  // type, so that the first entry's `_id` can be read.
  const plans = held.data.GetAllUserSubscriptionsWithPlanBenefitsV2!.response as Record<
    string,
    { _id: string }[]
  >;
  const bought = await client.mutate({
    mutation: membership.CREATE_USER_SUBSCRIPTION,
    variables: { userSubscription: plan(mobile) },
  });
  const planId = bought.data.CreateUserSubscription!.response!._id;
  const created = await client.mutate({
    mutation: orders.CREATE_INTERNAL_ORDER,
    variables: { order: { orders: { subscription: [{ order_id: planId }] }, total_amount: 199 } },
  });
  const paymentId = created.data.createOrderInternal!.payment_order_id!;
  // Opens a linking without a mobile number, so the code goes to the account's own; the returned
  // id serves LINK_USER_WALLET.
  const wallet = await client.mutate({
    mutation: instruments.CREATE_WALLET,
    variables: { createWallet: { gateway: 'LAZYPAY' } },
  });
  const transaction = await client.mutate({
    mutation: instruments.MOCK_CARD_PAYMENT,
    variables: { cardPayment: { order_id: paymentId } },
  });
  const owner: Owner = {
    mobile,
    patientId,
    customerId,
    cardReference: cards.data.getSavedCardList!.cards![0]!.card_reference!,
    planId,
    packageId: plans.VELORA_CONSULT![0]!._id,
    paymentId,
    walletId: wallet.data.createWallet!.id!,
    transactionId: transaction.data.cardPayment!.txn_id!,
  };
  return { client, owner };
}

// The list has to match in length and order, so a further document without a proper answer fails
// the test too.
test('every document is answered for a member', async () => {
  const { client, owner } = await member('9816000001');
  // Nobody ordered a lab test or put anything into the cart.
  expect(await unanswered(client, owner)).toEqual([
    expect.stringMatching(/^INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2: .*"status":false/),
    expect.stringContaining('Your cart is empty.'),
  ]);
});

test('nobody reads, pays or changes what belongs to another number', async () => {
  // Asha's ids are the ones tried; the client that sends them belongs to the second number.
  const asha = await member('9816000002');
  const { client, owner } = await member('9816000003');
  // These four show her order, cards, loyalty account and wallets, and are compared before and
  // after.
  const reads: Name[] = [
    'GET_INTERNAL_ORDER',
    'FETCH_SAVED_CARDS',
    'GET_ONEVELORA_USER',
    'LIST_USER_WALLETS',
  ];
  const hers = () =>
    Promise.all(reads.map((name) => run(asha.client, name, asha.owner).then(({ data }) => data)));
  const before = await hers();
  // An empty owner leaves undefined where her ids would stand, which sets documents that carry her
  // data apart from those with fixed arguments, such as VERIFY_VPA.
  const asked = touching(asha.owner, {} as Owner);
  // Guards the check itself: if builders stopped using the owner, fewer documents would be tried
  // and the gap could pass unnoticed.
  expect(asked.length).toBeGreaterThan(30);
  // One document answers instead of refusing: with a foreign transaction id it has to report
  // `success` false.
  expect(await notRefused(client, asha.owner, asked, owner)).toEqual([
    expect.stringMatching(/^MOCK_TRANSACTION_STATUS: .*"success":false/),
  ]);
  // A refusal alone could hide a change made before it, so her data is read again.
  expect(await hers()).toEqual(before);
});
