/*
 * Runs the order summary against demo customers, from the invoice and prescriptions to paying and
 * calling the driver. Orders come from the mock back end: orderOf looks for an existing one, while
 * orderForCash places a new one. Most outcomes are read from the screen, and effects outside it,
 * such as files, alerts and the dialer, are caught by mocks. Each test names its own mobile
 * number, which selects the customer it works with.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { OrderAnswer, OrderSummaryProps } from '@/components/shared/orders/medicines/types';
import { callSaveMedicineOrderV4 } from '@/graphql/calls/pharmacy';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { CREATE_AND_UPDATE_ORDER, CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { rupees } from '@/helpers/money';
import { openFile, saveFile } from '@/platform/files';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { showTo } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { OrderSummaryView } from './OrderSummaryView';

// saveFile gets no result here, so a test that downloads has to supply one. openFile resolves at
// once.
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));

const nothing = () => {};
const actions = {
  // Has to be a function, because OrderJourneySection calls it while rendering; returning null
  // draws nothing.
  renderTrackingProgress: () => null,
  getCancellationReasonsBuckets: nothing,
  onReturnPress: nothing,
  onViewReturnRequestPress: nothing,
  openRefundStatusModel: nothing,
  openFeedBackModel: nothing,
  setShowSpinner: nothing,
  manageScrolling: { scrollIsDone: false, setScrollIsDone: nothing },
};

/**
 * `more` is spread last, so a test can replace one of the idle actions with its own spy.
 */
const show = (mobile: string, details: OrderAnswer | undefined, more?: Partial<OrderSummaryProps>) =>
  showTo(mobile, () => <OrderSummaryView {...actions} details={details} {...more} />);

/** The first of the demo orders that fits. */
async function orderOf(mobile: string, currentStatus: string, orderType = 'CART_ORDER') {
  // The list is used only for its ids. Each order is then asked for in full, one after another,
  // until the status and type both match, and the whole answer is returned because the view takes
  // that as `details`.
  const { client, patientId } = await pharmacyCustomer(mobile);
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: { patientId } });
  for (const listed of data.getMedicineOrdersOMSList?.medicineOrdersList ?? []) {
    const answer = await askForOrder(client, patientId, { orderAutoId: listed.orderAutoId! });
    const order = answer?.medicineOrderDetails;
    if (order?.currentStatus === currentStatus && order.orderType === orderType) return answer;
  }
  // Fails here with the kind that was wanted, which is clearer than a later failure on an
  // undefined order.
  throw new Error(`No ${orderType} is ${currentStatus}`);
}

test('the invoice of a delivered order opens; a failed download says so and can be tried again', async () => {
  const mobile = '9818130001';
  const answer = await orderOf(mobile, 'DELIVERED');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const invoice = { uri: 'file:///invoice', name: 'invoice', type: '', size: 1 };
  // The first download fails and the second succeeds, in that order, which is what the two presses
  // below rely on.
  jest.mocked(saveFile).mockRejectedValueOnce(new Error('No network')).mockResolvedValueOnce(invoice);
  const setShowSpinner = jest.fn();
  await show(mobile, answer, { setShowSpinner });

  await fireEvent.press(await screen.findByText('Download Invoice'));
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  // The spinner has to be switched off after a failure as well, or it would cover the button
  // needed for the second try.
  expect(setShowSpinner.mock.calls).toEqual([[true], [false]]);

  await fireEvent.press(screen.getByText('Download Invoice'));
  const order = answer!.medicineOrderDetails!;
  await toldBy(mobile, 'Download Medicine Invoice Event', { orderId: order.id });
  // The saved file has an empty type, so the type passed to openFile must have been set to PDF on
  // the way.
  expect(openFile).toHaveBeenCalledWith({ ...invoice, type: 'application/pdf' });
  // Still one alert in total: the second press added none.
  expect(alert).toHaveBeenCalledTimes(1);
});

test('the prescriptions of an order open at the one that was tapped', async () => {
  const mobile = '9818130002';
  const answer = await orderOf(mobile, 'READY_AT_STORE', 'UPLOAD_PRESCRIPTION');
  const order = answer!.medicineOrderDetails!;
  // The field holds several addresses separated by commas, so adding one to the order's single
  // image gives the count of 2 expected below.
  const prescriptionImageUrl = `${order.prescriptionImageUrl},https://a.example/b.jpg`;
  await show(mobile, { ...answer!, medicineOrderDetails: { ...order, prescriptionImageUrl } });
  screen.getByText('2 PRESCRIPTIONS USED');

  await fireEvent.press(screen.getByLabelText('Prescription 2 of 2'));
  screen.getByText('2 Uploaded Prescriptions');
  // The small pictures on the page match the same label, so only the last two matches, those of
  // the opened view, are taken.
  const [first, second] = screen.getAllByLabelText(/^Prescription/).slice(-2);
  expect(second).toBeSelected();
  await fireEvent.press(first!);
  expect(first).toBeSelected();
  // Selecting one picture has to release the other.
  expect(second).not.toBeSelected();
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('2 Uploaded Prescriptions')).toBeNull();
});

/** Somebody who has just ordered medicines, to be paid at the door. */
async function orderForCash(mobile: string) {
  const { client, patientId, change } = await pharmacyCustomer(mobile);
  // The cart is filled first, since the order is placed from what it holds.
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  const medicineOrderInput = { patientId, cartType: 'CART_ORDER', source: 'MOBILE' } as const;
  // An answer without data throws, which makes waitFor place the call again until it succeeds or
  // times out.
  const { orders, paymentAttrs, transactionId } = await waitFor(async () => {
    const placed = await callSaveMedicineOrderV4(client, medicineOrderInput);
    if (!placed?.data) throw new Error('Not placed');
    return placed.data;
  });
  const amount = orders![0]!.estimatedAmount!;
  // The full amount is to be collected and nothing is prepaid, which makes this an order paid at
  // the door.
  const order_input = {
    payment_order_id: paymentAttrs!.paymentOrderId!,
    cash_to_collect: amount,
    prepaid_amount: 0,
  };
  await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
  // Asked for only after the payment order exists, so the answer describes the finished order.
  const answer = await askForOrder(client, patientId, { orderAutoId: orders![0]!.orderAutoId! });
  // Handed back by itself for further payment calls, and again in `kept` under a key made from the
  // transaction id.
  const paymentId = order_input.payment_order_id;
  // A screen that is shown begins with an empty device.
  return { client, amount, answer, paymentId, kept: { [`${transactionId}-paymentOrderId`]: paymentId } };
}

/**
 * Configures PAY_NOW as the single enabled widget for both payment tests.
 */
const payNow = { widgetConfig: [{ elementId: 'PAY_NOW', enabled: true, sequence: 1 }] };

test('who would pay at the door can pay now what the back end asks for', async () => {
  const mobile = '9718130003';
  const { amount, answer, kept } = await orderForCash(mobile);
  const Summary = () => <OrderSummaryView {...actions} details={answer} widgetConfig={payNow} />;
  await showWidget(mobile, Summary, ['PaymentMethods'], kept);
  // Waits for the balance to load; the button is pressed only after that.
  await screen.findByText(new RegExp(`remaining balance of ${rupees(amount)}`));
  await fireEvent.press(screen.getByText('PAY NOW'));
  expect(await whereItLed()).toEqual([
    'PaymentMethods',
    expect.objectContaining({ amount, isPharmaOrder: true }),
  ]);
});

test('who has paid before is asked for nothing while the bank decides', async () => {
  const mobile = '9718130006';
  const { client, amount, answer, paymentId: order_id, kept } = await orderForCash(mobile);
  // The whole amount is now prepaid, with no cash part.
  const order_input = { payment_order_id: order_id, prepaid_amount: amount };
  await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
  const netbankingPayment = { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' } as const;
  // The payment has to begin first, because its txn_id is needed to set the status to PENDING.
  const begun = await initiateMockNetbankingPayment(client, { netbankingPayment });
  await initiateMockTransactionStatus(client, { status: 'PENDING', txn_id: begun!.txn_id! });
  const Summary = () => <OrderSummaryView {...actions} details={answer} widgetConfig={payNow} />;
  await showWidget(mobile, Summary, [], kept);
  // Waiting for this sentence comes first. Checked earlier, the missing button could merely mean
  // that the card was still loading.
  await screen.findByText(/^Your payment of .* is being checked by the bank/);
  expect(screen.queryByText('PAY NOW')).toBeNull();
});

test('whoever brings the order can be called', async () => {
  const mobile = '9818130004';
  const answer = await orderOf(mobile, 'DELIVERED');
  const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // The driver section shows only while an order is under way, so a delivered order that has a
  // driver is given an earlier status.
  const order = { ...answer!.medicineOrderDetails!, currentStatus: 'OUT_FOR_DELIVERY' as const };
  await show(mobile, { ...answer!, medicineOrderDetails: order });
  await fireEvent.press(screen.getByLabelText('Call Suresh Kumar'));
  // The expected number is read from the first shipment, so it follows the demo data.
  expect(dial).toHaveBeenCalledWith(`tel:${order.medicineOrderShipments![0]!.driverDetails!.driverPhone}`);
});
