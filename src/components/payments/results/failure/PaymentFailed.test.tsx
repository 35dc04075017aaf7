/*
 * Drives the page of a failed payment with orders that are really placed through the store and the
 * client. Outcomes are read in three places: on the screen, in the navigation requests collected
 * in `opened`, and in the status of the payment. `customer` prepares an order and the params for
 * the page, `show` opens the page with them. The tests use mobile numbers of their own, so that
 * one's orders don't disturb another's; only the rows on business lines share one.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { StorageKeys } from '@/common/storageKeys';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { updateAppConfig } from '@/config/AppConfig';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { handedToBank } from '../../../../../jest/lateBank';
import { planBuyer } from '../../../../../jest/planBuyer';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import type { PaymentParams } from '@/components/shared/payment/types';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { saveCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { orderedCart } from '@/store/pharmacyCart/terms';
import { store } from '@/store/store';
import { PaymentFailed } from './PaymentFailed';
import { passTime } from '../../../../../jest/passTime';

const user = userEvent;
const RETRY = 'RETRY WITH ANOTHER PAYMENT METHOD';
const CASH = 'PLACE ORDER - CASH ON DELIVERY';

/**
 * The part of a navigation request that these tests look at.
 */
type Opened = { name: string; params: PaymentParams & { isCOD?: boolean } };
let opened: Opened[] = [];
let stop = () => {};
// Both the list and the subscription are new for each test, so requests of an earlier test are not
// counted.
beforeEach(() => {
  opened = [];
  stop = subscribe<Opened>(PubSubTypes.Navigation, (request) => void opened.push(request));
});
afterEach(() => stop());

/** Somebody whose order of medicines waits for its payment. */
async function customer(mobile: string) {
  // Two thermometers are ordered, and the payment is left open. A test that wants it settled calls
  // `pay`.
  const { client, patients, patientId, change, placeOrder } = await pharmacyCustomer(mobile);
  store.dispatch({ type: 'GET_PATIENT_ADDRESS_LIST', payload: { client, patientId } });
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ thermometer: 2 }) });
  const { transactionId, orders, paymentAttrs } = await placeOrder();
  const paymentId = paymentAttrs?.paymentOrderId ?? '';
  const addresses = () => store.getState().pharmacyHomepage.addresses ?? [];
  // The row with another address needs one that is not the default, so both must have arrived
  // before a test goes on.
  await waitFor(() => expect(addresses()).toHaveLength(2));
  // One transaction may hold several orders, so the amount is their sum; an order without an
  // estimate adds 0.
  const amount = orders!.reduce((sum, one) => sum + (one?.estimatedAmount ?? 0), 0);
  // These are the route params of the page. The cart in them is a snapshot from the time of
  // ordering, and the tests below change the real cart afterwards.
  const failed = {
    paymentId,
    amount,
    businessLine: 'pharma',
    orderDetails: { displayId: transactionId, orders, cart: orderedCart(store.getState()) },
  };
  return {
    client,
    failed,
    patients,
    patientId,
    addresses,
    placeOrder,
    // Settles a payment in cash: the whole amount is to be collected and nothing is prepaid.
    // Without an argument it settles the first order, but another payment id can be given, as the
    // row 'ordered and paid for' does with a second order.
    pay: (payment_order_id = paymentId) =>
      client.mutate({
        mutation: CREATE_ORDER,
        variables: { order_input: { payment_order_id, cash_to_collect: amount, prepaid_amount: 0 } },
      }),
  };
}

/**
 * `stored` is for what the phone should already have saved, such as the selected patient.
 */
const show = (mobile: string, failed: object, stored?: object) =>
  showTo(
    mobile,
    () => (
      <DiagnosticsCartProvider>
        <PaymentFailed />
      </DiagnosticsCartProvider>
    ),
    failed,
    stored,
  );

test('a payment that ran out of time is given up, and the same order paid anew', async () => {
  const { client, failed } = await customer('9716300701');
  const checkoutEventAttributes = { Source: 'cart' };
  await show('9716300701', { ...failed, checkoutEventAttributes });
  await screen.findByText('Payment Failed');
  // Nothing has been pressed yet: opening the page was enough to have the payment given up.
  expect(await paymentStatusOf(client, failed.paymentId)).toBe('TXN_FAILURE');
  screen.getByText(String(failed.orderDetails.orders![0]!.orderAutoId));
  expect(screen.getByTestId('button-paymentRef')).toHaveTextContent(failed.paymentId, { exact: false });
  const retry = screen.getByText(RETRY);
  await user.press(retry);
  // The second press comes straight after the first and must not open a second payment.
  await user.press(retry);
  await waitFor(() => expect(opened).toHaveLength(1));
  const [{ name, params } = {} as Opened] = opened;
  expect(name).toBe(AppRoutes.PaymentMethods);
  expect(params).toMatchObject({ businessLine: 'pharma', amount: failed.amount, disableCOD: false });
  expect(params.checkoutEventAttributes).toEqual(checkoutEventAttributes);
  // The failed payment is closed, so the retry has to bring a new id, and that one has not been
  // started yet.
  expect(params.paymentId).not.toBe(failed.paymentId);
  expect(await paymentStatusOf(client, params.paymentId)).toBe('PAYMENT_NOT_INITIATED');
});

/**
 * Derived from `customer`, so the rows of the table below follow when it returns more or less.
 */
type Customer = Awaited<ReturnType<typeof customer>>;

// Each row names the change, a mobile number, the action on the other phone and the text that
// explains the refusal. The three actions empty the cart, raise the thermometers from 2 to 3, or
// choose another address.
test.each<[string, string, (hers: Customer) => Promise<unknown>, RegExp]>([
  [
    'ordered and paid for',
    '9716300711',
    async ({ placeOrder, pay }) => pay((await placeOrder()).paymentAttrs?.paymentOrderId ?? ''),
    /^Your cart is empty by now/,
  ],
  [
    'changed',
    '9716300712',
    async ({ client, patientId }) =>
      saveCartServerCall({
        client,
        cartInputDataV2: { patientId, medicineOrderCartLineItems: lines({ thermometer: 3 }) },
      }),
    /Thermometer.*: 3/,
  ],
  [
    'sent elsewhere',
    '9716300709',
    async ({ client, patientId, addresses }) => {
      // The address that is not the default one differs from the one ordered to, which is what
      // makes the retry stop.
      const { id, zipcode } = addresses().find((one) => !one?.defaultAddress)!;
      return saveCartServerCall({ client, cartInputDataV2: { patientId, address: { id, zipcode } } });
    },
    /Address: .*Cyber Heights/,
  ],
])('what was %s on another phone meanwhile is not ordered again', async (_, mobile, act, text) => {
  const hers = await customer(mobile);
  await show(mobile, hers.failed);
  // The page must have offered the retry before the cart changes; otherwise the change would not
  // fall between showing and pressing.
  const retry = await screen.findByText(RETRY);
  await act(hers);
  await user.press(retry);
  await screen.findByText(text);
  // The explanation alone is not enough: no payment may have been opened beside it.
  expect(opened).toEqual([]);
});

test('medicines are ordered again from the cart of their patient, whoever is selected by now', async () => {
  const { failed, patients } = await customer('9716300710');
  // The second patient is stored as the selected one, while the order belongs to patientId. An
  // equal amount shows that the right cart was used.
  await show('9716300710', failed, { [StorageKeys.selectUserId]: patients[1]!.id });
  await user.press(await screen.findByText(RETRY));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params.amount).toBe(failed.amount);
});

test('money that arrived at the last moment is not called lost, nor asked for again', async () => {
  const { failed, pay } = await customer('9716300702');
  // Settled before the page opens, so the page meets a payment that can no longer be given up.
  await pay();
  await show('9716300702', failed);
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: AppRoutes.PaymentStatusPharma,
    params: { paymentStatus: 'success', paymentId: failed.paymentId },
  });
  // The way on alone would not show that the failure and the retry stayed off the screen.
  expect(screen.queryByText('Payment Failed')).toBeNull();
  expect(screen.queryByText(RETRY)).toBeNull();
});

test('what was ordered in cash before is not called paid because the payment for it has failed', async () => {
  const { failed, pay } = await customer('9716300707');
  await pay();
  // The order is settled as in the test before, and only the business line differs. For a payment
  // link that does not count as success, so the page stays and nothing is opened.
  await show('9716300707', { ...failed, businessLine: 'paymentLink' });
  await screen.findByText('Payment Failed');
  expect(opened).toEqual([]);
});

test('money that came for what was cancelled is told to be on its way back', async () => {
  const { client, buyConsultation, begin, cancelPackage } = await planBuyer('9716300708');
  const paymentId = await buyConsultation();
  await begin(paymentId, 0, 299);
  const decide = await handedToBank(client, paymentId);
  // The order matters: the bank confirms first and the package is cancelled afterwards, so there
  // is money to give back.
  await decide('SUCCESS');
  await cancelPackage(paymentId);
  await show('9716300708', { paymentId, amount: 299, businessLine: 'doctorPackage', orderDetails: {} });
  await screen.findByText('Payment Returned');
  expect(screen.queryByText(RETRY)).toBeNull();
});

test('without an answer nobody can say how a payment ended, until somebody asks again', async () => {
  const { failed } = await customer('9716300703');
  // Both calls must fail. If either got through, the page could learn how the payment ended and
  // would not stay pending.
  const mend = [disturb('cancelPayment', 'noConnection'), disturb('getPaymentStatus', 'noConnection')];
  await show('9716300703', failed);
  await screen.findByText('Payment Pending', {});
  // While the outcome is open, a second way of paying could charge the user twice, so none is
  // offered.
  expect(screen.queryByText(CASH)).toBeNull();
  // With the connection back, the same page finds the answer on request and needs no reopening.
  mend.forEach((end) => end());
  await user.press(screen.getByText('CHECK STATUS'));
  await screen.findByText('Payment Failed', {});
  screen.getByText(CASH);
});

test('the order can be paid in cash instead, also when the first answer is lost', async () => {
  const { client, failed } = await customer('9716300704');
  await show('9716300704', failed);
  // Set up after the page is shown and before the press, so it is the saving of the cash order
  // that loses its answer.
  const mend = disturb('saveMedicineOrderV4', 'lostAnswer');
  await user.press(await screen.findByText(CASH));
  await screen.findByText('Something went wrong. Please try again after some time', {});
  await user.press(screen.getByText('OK, GOT IT'));
  mend();
  // The button is disabled while the first attempt is being handled, and a press before it is
  // enabled again would do nothing.
  await waitFor(() => expect(screen.getByTestId('button-cod')).toBeEnabled());
  passTime();
  await user.press(screen.getByText(CASH));
  await waitFor(() => expect(opened).toHaveLength(1));
  const [{ name, params } = {} as Opened] = opened;
  expect(name).toBe(AppRoutes.PaymentStatusPharma);
  expect(params).toMatchObject({ paymentStatus: 'success', isCOD: true, amount: failed.amount });
  // The status is asked for the id that the result page received, which shows that the second
  // attempt was completed as a cash order.
  expect(await paymentStatusOf(client, params.paymentId)).toBe('COD_COMPLETE');
});

// Vaccination gets no way on, a consultation only the retry, and tests both. The last row takes
// cash away again through a route param.
test.each([
  ['vaccination', {}, []],
  ['consult', {}, [RETRY]],
  ['diagnostics', {}, [RETRY, CASH]],
  ['diagnostics', { disableCodOption: true }, [RETRY]],
])('a failed payment for %s with %j offers %j', async (businessLine, more, ways) => {
  const { failed } = await customer('9716300705');
  await show('9716300705', { ...failed, businessLine, ...more });
  await screen.findByText('Payment Failed');
  // The filter keeps the order retry, then cash, so the expected lists have to be written in that
  // order.
  expect([RETRY, CASH].filter((way) => screen.queryByText(way))).toEqual(ways);
});

// The setting is shared by the whole file. Restoring it here works even if the test that changes
// it fails halfway.
afterAll(() => updateAppConfig('Show_COD_While_Retrying_Pharma_Payment', true));

test('the operator decides whether cash is offered for medicines', async () => {
  const { failed } = await customer('9716300706');
  // Changed before the page is shown, so that the first render already sees it.
  updateAppConfig('Show_COD_While_Retrying_Pharma_Payment', false);
  await show('9716300706', failed);
  await screen.findByText('Payment Failed');
  expect(screen.queryByText(CASH)).toBeNull();
});
