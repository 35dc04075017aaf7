/*
 * Runs the lab-test GraphQL documents of the application against the backend, with variables built
 * from a signed-in member's own data. The `variables` table turns an `Owner` into the input of a
 * document, and `documentTable` makes the helpers that both tests use. `member` has to run first,
 * since it signs in and looks up the ids that the table fills in. The first test expects an answer
 * to each document; the second sends one member's ids through another member's client and expects
 * refusals, with two named exceptions.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import { GET_PATIENT_ADDRESS_LIST } from '@/graphql/documents/account/addresses';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import * as booking from '@/graphql/documents/labTests/booking';
import * as catalogue from '@/graphql/documents/labTests/catalogue';
import * as collection from '@/graphql/documents/labTests/collection';
import * as home from '@/graphql/documents/labTests/home';
import * as orders from '@/graphql/documents/labTests/orders';
import * as serviceability from '@/graphql/documents/labTests/serviceability';

/**
 * The modules are merged by export name, so two documents with the same name would leave only the
 * later one here, and the other would go untested.
 */
const documents = { ...booking, ...catalogue, ...collection, ...home, ...orders, ...serviceability };
type Name = keyof typeof documents;

/** Whose data an operation touches. */
type Owner = {
  /**
   * The number the member signed in with; the list operations ask by it.
   */
  mobile: string;
  /**
   * The first person in the family list, who is also the patient of the booked visits.
   */
  patientId: string;
  /**
   * The second person of the same family, to whom an order is handed over by
   * CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID.
   */
  partnerId: string;
  addressId: string;
  /** On its way, to come, waiting for its payment, and with a sample that was of no use. */
  expected: Order;
  planned: Order;
  unpaid: Order;
  rejected: Order;
};
/**
 * The three ways in which operations name an order: by its id, by the number shown to the patient,
 * or by its payment.
 */
type Order = { id: string; displayId: number; paymentOrderId: string };

/**
 * The `en-CA` locale writes year-month-day with leading zeros, in the local time zone. Days are
 * counted from now, so the table does not grow stale.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');
/**
 * Hyderabad and its state, as in cities.ts.
 */
const city = { cityID: 9, stateID: 36 };
/**
 * About 8 km from the centre of Hyderabad that cities.ts gives, so `cityAt`, with its reach of 40
 * km, finds the city from the coordinates alone.
 */
const place = { latitude: 17.4326, longitude: 78.4071 };
const slotAt = (slotDisplayTime: string) => ({
  slotDetails: { slotDisplayTime, internalSlots: [slotDisplayTime] },
  paidSlot: false,
});
/**
 * The total has to agree with the lines: one test at 300, which is also the `billAmount` sent
 * beside it.
 */
const visit = ({ patientId }: Owner) => ({
  patientID: patientId,
  lineItems: [{ itemId: 101, price: 300, mrp: 400, groupPlan: 'ALL' }],
  totalPrice: 300,
});
/**
 * With a pin code the coordinates no longer count: '500033' begins with '500', which belongs to
 * Hyderabad.
 */
const address = ({ addressId }: Owner) => ({ ...place, zipcode: '500033', patientAddressID: addressId });
const cityItems = { cityID: 9, itemIDs: [101, 201] };
const page = ({ mobile }: Owner) => ({ mobileNumber: mobile, skip: 0, take: 3 });

/** What the application sends with each document, in an order in which a user could do it. */
const variables: Record<Name, (owner: Owner) => object> = {
  GET_DIAGNOSTIC_SEARCH_RESULTS: () => ({ keyword: 'thyroid', cityId: 9, size: 5 }),
  GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID: () => cityItems,
  GET_WIDGETS_PRICING_BY_ITEMID_CITYID: () => cityItems,
  GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS: () => ({ itemId: 104, cityId: 9 }),
  GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK: ({ patientId }) => ({
    GetDiagnosticPackageRecommendationsRequest: [
      {
        patientId,
        cityId: 9,
        groupPlan: 'ORVANA',
        genderFilters: ['FEMALE'],
        recommendationInputItems: [{ itemId: 102, itemType: 'LABTEST' }],
      },
    ],
  }),
  GET_DIAGNOSTICS_RECOMMENDATIONS: () => ({ itemIds: [101], records: 10, genderFilters: ['MALE'] }),
  DIAGNOSTIC_PAST_ORDER_RECOMMENDATIONS: ({ mobile }) => ({ mobileNumber: mobile }),
  GET_DIAGNOSTICS_RECENTLY_ORDERED_ITEM_DETAILS: ({ mobile, patientId }) => ({
    mobileNumber: mobile,
    patientId,
    cityId: 9,
  }),
  DIAGNOSTIC_HOMEPAGE_API_CALLS: ({ mobile }) => ({ mobile_number: mobile, skip: 0, take: 3 }),
  DIAGNOSTIC_HOMEPAGE_API_CALLS_2: ({ mobile }) => ({
    mobile_number: mobile,
    prescriptionLimit: 3,
    cityId: 9,
    status: ['active', 'deferred_inactive'],
  }),
  GET_DIAGNOSTIC_OPEN_ORDERLIST: page,
  GET_DIAGNOSTIC_CLOSED_ORDERLIST: page,
  GET_PATIENT_LATEST_PRESCRIPTION: ({ mobile }) => ({ mobileNumber: mobile, limit: 3, cityId: 9 }),
  GET_DIAGNOSTIC_SERVICEABILITY: () => ({ ...place, source: 'MOBILE' }),
  FIND_DIAGNOSTIC_SETTINGS: () => ({ cityId: 9, slotDate: inDays(1) }),
  GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2: (owner) => ({
    patientAddressObj: address(owner),
    patientsObjWithLineItems: [visit(owner)],
    billAmount: 300,
    selectedDate: inDays(1),
    serviceability: city,
    patientAddressID: owner.addressId,
    bookingSource: 'MOBILE',
  }),
  GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO: () => ({ ...place, zipcode: '500033', serviceability: city }),
  GET_DIAGNOSTIC_PHLEBO_CHARGES: (owner) => ({
    chargeDetailsInput: {
      patientAddressObj: address(owner),
      patientsObjWithLineItems: [visit(owner)],
      billAmount: 300,
      serviceability: city,
      slotInfo: { slotDetails: { slotDisplayTime: '10:00 AM' }, paidSlot: false },
    },
  }),
  // The pin code goes as a number here, while the addresses send it as text.
  GET_DIAGNOSTIC_REPORT_TAT: () => ({
    slotDateTimeInUTC: null,
    cityId: 9,
    pincode: 500033,
    itemIds: [101],
    source: 'CART_PAGE',
  }),
  // Needs an order whose payment is still open; history.ts begins one by asking for the payment
  // without noting it as paid.
  GET_DIAGNOSTIC_PAYMENT_SETTINGS: ({ unpaid }) => ({ paymentOrderId: unpaid.paymentOrderId }),
  // The charges follow `chargesFor`: 300 is below 500, so the collection costs 50, and a slot that
  // is not paid adds 0 for the distance.
  SAVE_DIAGNOSTIC_ORDER_V2: (owner) => ({
    diagnosticOrderInput: {
      patientAddressID: owner.addressId,
      patientObjWithLineItems: [visit(owner)],
      selectedDate: inDays(1),
      slotInfo: slotAt('05:00 PM'),
      serviceability: city,
      collectionCharges: { charges: 50, distanceCharges: 0, couponDiscApplied: false },
      bookingSource: 'MOBILE',
      deviceType: 'ANDROID',
      subscriptionInclusionId: '',
      userSubscriptionId: '',
    },
  }),
  GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE: ({ mobile, patientId }) => ({
    mobileNumber: mobile,
    paginated: true,
    limit: 10,
    offset: 1,
    patientId,
  }),
  GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID: ({ planned }) => ({ parentOrderID: planned.id }),
  GET_DIAGNOSTIC_ORDER_LIST_DETAILS: ({ rejected }) => ({ diagnosticOrderId: rejected.id }),
  GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID: ({ expected }) => ({ displayId: expected.displayId }),
  GET_ORDER_LEVEL_DIAGNOSTIC_STATUS: ({ rejected }) => ({ diagnosticOrderID: rejected.id }),
  // This input takes the display number as text, unlike GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID, which
  // gets the number itself.
  FETCH_DIAGNOSTICS_ORDER_TAT_STATUS: ({ expected }) => ({
    GetTATStatusForDiagnosticOrderInput: { displayId: String(expected.displayId) },
  }),
  GET_PHLEBO_DETAILS: ({ expected }) => ({ diagnosticOrdersIds: [expected.id] }),
  DIAGNOSITC_EXOTEL_CALLING: ({ expected }) => ({ orderId: expected.id }),
  UPDATE_PASSPORT_DETAILS: ({ planned }) => ({
    passportDetailsInput: [{ passportNo: 'K1234567', displayId: planned.displayId }],
  }),
  SAVE_ORDER_FEEDBACK: ({ rejected }) => ({ orderId: rejected.id, rating: 'POOR', feedback: 'Late' }),
  SAVE_PHLEBO_FEEDBACK: ({ rejected }) => ({
    phleboRating: 4,
    phleboFeedback: 'Polite',
    diagnosticOrdersId: rejected.id,
    patientComments: '',
  }),
  // With REFUND_TO_UPI only the UPI id is filled in; the fields of the bank account stay empty.
  CREATE_REFUND_FOR_SAMPLE_REJECTED: ({ rejected }) => ({
    accountName: '',
    accountNo: '',
    bankName: '',
    ifscCode: '',
    phNumber: '',
    upiId: 'asha@upi',
    amountToRefund: 100,
    orderId: rejected.id,
    type: 'REFUND_TO_UPI',
  }),
  GET_DIAGNOSTIC_REORDER_FLOW: ({ patientId, addressId, rejected }) => ({
    patientId,
    patientAddressId: addressId,
    diagnosticOrdersId: rejected.id,
  }),
  // Adds one test at 300 to the planned order. DIAGNOSTIC_WRAPPER_PROCESS_HC then names the same
  // order and the same amount, so the two entries have to change together.
  MODIFY_DIAGNOSTIC_ORDERS: ({ planned }) => ({
    saveModifyDiagnosticOrder: {
      orderId: planned.id,
      collectionCharges: 0,
      bookingSource: 'MOBILE',
      deviceType: 'ANDROID',
      items: [{ itemId: 101, price: 300, quantity: 1, groupPlan: 'ALL' }],
      userSubscriptionId: '',
      subscriptionInclusionId: null,
      amountToPay: 300,
    },
  }),
  DIAGNOSTIC_WRAPPER_PROCESS_HC: ({ planned }) => ({
    processDiagnosticHCOrdersInput: [{ orderID: planned.id, amount: 300 }],
  }),
  // The visits to come are two days ahead in history.ts, so the third day is a real move.
  DIAGNOSTIC_RESCHEDULE_V2: ({ planned }) => ({
    parentOrderID: planned.id,
    slotInfo: slotAt('04:00 PM'),
    selectedDate: inDays(3),
    comment: '',
    reason: 'I am not available at location',
    source: 'MOBILE',
  }),
  CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID: ({ planned, partnerId }) => ({
    diagnosticOrdersId: planned.id,
    newPatientId: partnerId,
  }),
  // Stands last because the entries for the passport, the added test, the new time and the new
  // patient use the same planned order, and they need it before it is cancelled.
  DIAGNOSTIC_CANCEL_V2: ({ planned, patientId }) => ({
    cancellationDiagnosticsInput: {
      comment: '',
      orderIds: [planned.id],
      patientId,
      reason: 'I found a better price',
      allowCancellationRequest: true,
    },
  }),
};
const { run, unanswered, touching, notRefused } = documentTable(documents, variables);

/**
 * Signs in and gathers the ids in the order in which they depend on each other: the family first,
 * because the address list is asked for with the patient's id. Data that is missing becomes an
 * empty string instead of an error, so a gap shows only when a document is sent with it.
 */
async function member(mobile: string) {
  const { client } = await signInForTests(mobile);
  const family = await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: mobile } });
  const [patientId = '', partnerId = ''] =
    family.data.getPatientByMobileNumber?.patients?.map((one) => one?.id ?? '') ?? [];
  const addresses = await client.query({ query: GET_PATIENT_ADDRESS_LIST, variables: { patientId } });
  const list = await client.query({
    query: orders.GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
    variables: { mobileNumber: mobile },
  });
  const all = list.data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
  // Takes the first order in the list with the given status. Where there is none, the empty object
  // leads to the id '' and the display number 0.
  const order = (status: string): Order => {
    const {
      id = '',
      displayId,
      paymentOrderId,
    } = all.find(({ orderStatus }) => orderStatus === status) ?? {};
    return { id, displayId: displayId ?? 0, paymentOrderId: paymentOrderId ?? '' };
  };
  // The statuses have to be those that history.ts gives a new member; if one is renamed there, the
  // order here silently turns into the empty one.
  const owner: Owner = {
    mobile,
    patientId,
    partnerId,
    addressId: addresses.data.getPatientAddressList?.addressList?.[0]?.id ?? '',
    expected: order('PHLEBO_CHECK_IN'),
    planned: order('PICKUP_REQUESTED'),
    unpaid: order('PAYMENT_PENDING'),
    rejected: order('PARTIAL_ORDER_COMPLETED'),
  };
  return { client, owner };
}

test('every document is answered for a member', async () => {
  const { client, owner } = await member('9813000001');
  expect(await unanswered(client, owner)).toEqual([]);
});

test('nobody reads or changes what belongs to another number', async () => {
  // Each test has numbers of its own, so the orders that the first test changes and cancels are
  // not those compared here.
  const asha = await member('9813000002');
  const { client, owner } = await member('9813000003');
  const hers = () => run(asha.client, 'GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE', asha.owner);
  const before = await hers();
  // The same shape as `order` returns when it finds nothing.
  const none = { id: '', displayId: 0, paymentOrderId: '' };
  // The cast is needed because the number, the patients and the address are left out and are
  // undefined at run time.
  const nobody = { expected: none, planned: none, unpaid: none, rejected: none } as Owner;
  const asked = touching(asha.owner, nobody);
  // At least 29 documents have to be left, or the check of the refusals would cover too little and
  // still pass.
  expect(asked.length).toBeGreaterThan(28);
  // Links and the help desk ask with any number: there is no such order.
  expect(await notRefused(client, asha.owner, asked, owner)).toEqual([
    expect.stringMatching(/^GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID: .*"ordersList":null/),
    expect.stringMatching(/^FETCH_DIAGNOSTICS_ORDER_TAT_STATUS: .*"KB":null/),
  ]);
  // Reading the list again as its owner shows a change that went through even though the reply
  // looked like a refusal.
  expect(await hers()).toEqual(before);
});
