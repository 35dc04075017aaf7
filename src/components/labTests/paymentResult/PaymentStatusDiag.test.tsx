/*
 * Runs the payment result page against the local back end, with orders that are really booked
 * there, and checks both what the page shows and which events it sends. Each test has a buyer of
 * its own, so orders and events do not mix. Failures are brought about with disturb, whose result
 * has to be called to end them.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { settings } from '@/config/settings';
import { diagnosticCancelOrder, diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { CREATE_AND_UPDATE_ORDER } from '@/graphql/documents/payments/orders';
import { exactRupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { labTestBuyer, labTests } from '../../../../jest/labTestBuyer';
import { handedToBank } from '../../../../jest/lateBank';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { PaymentStatusDiag } from './PaymentStatusDiag';

const { sugar, blood, travel } = labTests;

/**
 * The status is success unless the given params say otherwise, as they are spread last.
 */
const show = async (mobile: string, params: object) => {
  await showTo(
    mobile,
    () => (
      <DiagnosticsCartProvider>
        <PaymentStatusDiag />
      </DiagnosticsCartProvider>
    ),
    { paymentStatus: 'success', ...params },
  );
  // The page is revealed only after a while, so the tests may query it directly once this is
  // found.
  await screen.findByTestId('paymentId');
};

let opened: { name: string; params: object }[] = [];
/**
 * Does nothing until the first subscription, so that afterEach can call it in any case.
 */
let stop = () => {};
beforeEach(() => {
  opened = [];
  // Collects the requests to open a page, as no navigator is there to follow them.
  stop = subscribe<(typeof opened)[number]>(PubSubTypes.Navigation, (request) => void opened.push(request));
});
afterEach(() => stop());

test('what was cancelled before the bank let the payment through is not told as placed', async () => {
  const { client, patients, book } = await labTestBuyer('9717400021');
  const { orders, paymentId, amount } = await book([sugar], [blood]);
  const order_input = { payment_order_id: paymentId, prepaid_amount: amount };
  await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
  // The payment now waits for the bank. The cancellation has to fall between this and the
  // decision, or the test would not cover a late payment.
  const decide = await handedToBank(client, paymentId);
  await diagnosticCancelOrder(client, {
    orderIds: [orders[1]!.id],
    patientId: patients[1]!.id,
    reason: 'Changed my mind',
    allowCancellationRequest: true,
  });
  await decide('SUCCESS');
  await show('9717400021', {
    paymentId,
    amount,
    orderDetails: { orderId: orders[0]!.id, amount },
    isLate: true,
  });
  // The whole text has to match, so the number of the cancelled second order must not appear
  // beside the first.
  expect(screen.getByTestId('displayId')).toHaveTextContent(String(orders[0]!.displayId));
});

test('two travellers each get their own passport number onto their report', async () => {
  const { client, book } = await labTestBuyer('9717400001');
  const { orders, paymentId, amount } = await book([travel], [travel]);
  const [asha, rohan] = orders;
  await show('9717400001', { paymentId, isCOD: true, amount, orderDetails: { orderId: asha!.id, amount } });
  expect(screen.getByTestId('displayId')).toHaveTextContent(`${asha!.displayId}, ${rohan!.displayId}`);
  expect(screen.getByTestId('cashToPay')).toHaveTextContent(exactRupees(amount), { exact: false });
  // The link to the summary is for a single order, and here there are two.
  expect(screen.queryByText('VIEW ORDER SUMMARY')).toBeNull();
  screen.getByText('Tests for Ms. Asha Rao');

  // Asks the back end rather than the page, so the last check proves what was stored.
  const passportOf = async ({ id }: { id: string }) =>
    (await diagnosticOrderDetails(client, id)).data.getDiagnosticOrderDetails?.ordersList?.passportNo;
  await userEvent.press(screen.getByText('ADD'));
  screen.getByLabelText('Passport number of Ms. Asha Rao');
  // Only the second traveller is filled in. Closing with the cross must keep this number, and DONE
  // must stay disabled while the first is empty.
  await fireEvent.changeText(screen.getAllByPlaceholderText('Enter Passport Number')[1]!, 'R7654321');
  await userEvent.press(screen.getByTestId('button-crossPopup'));
  await userEvent.press(screen.getByText('ADD'));
  expect(screen.getByTestId('button-DONE')).toBeDisabled();
  // This number is refused while the other one, sent with it, is taken.
  await fireEvent.changeText(screen.getAllByPlaceholderText('Enter Passport Number')[0]!, 'x');
  await userEvent.press(screen.getByText('DONE'));
  await screen.findByText('Please enter a valid passport number.');
  await userEvent.press(screen.getByText('OK, GOT IT'));

  await userEvent.press(screen.getByText('ADD'));
  // The taken number is still in its field after the refusal of the first.
  expect(screen.getByDisplayValue('R7654321')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getAllByPlaceholderText('Enter Passport Number')[0]!, 'A1234567');
  // The numbers arrive but the answer does not. The page has to learn from the orders themselves
  // that they were saved, and then offers EDIT.
  const mend = disturb('updatePassportDetails', 'lostAnswer');
  await userEvent.press(screen.getByText('DONE'));
  await screen.findByText('EDIT');
  mend();
  expect([await passportOf(asha!), await passportOf(rohan!)]).toEqual(['A1234567', 'R7654321']);
});

test('without an answer the page says what is known; with one it tells what was sold', async () => {
  const { book } = await labTestBuyer('9717400002');
  const { orders, paymentId, amount } = await book([sugar, blood]);
  const { id: orderId, displayId } = orders[0]!;
  // The page cannot read the order, so it has only its params to go by.
  const mend = disturb('getOrderInternal', 'noConnection');
  // The two amounts differ on purpose: the page must show that of the order details, not the 500.
  const params = { paymentId, amount: 500, orderDetails: { orderId, displayId, amount } };
  await show('9717400002', params);
  expect(screen.getByTestId('orderPlaced')).toHaveTextContent(
    `Your order of ${exactRupees(amount)} is placed`,
  );
  expect(screen.getByTestId('displayId')).toHaveTextContent(String(displayId));
  mend();
  // The second showing starts afresh with the connection restored, so that the order can be read
  // this time.
  await screen.unmount();
  await show('9717400002', params);
  await userEvent.press(await screen.findByText('+ 1 MORE'));
  expect(screen.getByText('Complete Blood Count (CBC)')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('VIEW ORDER SUMMARY'));
  await userEvent.press(screen.getByText('GO TO HOME'));
  // Both presses must have asked for a page before the order of the requests is compared.
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened).toMatchObject([{ name: 'TestOrderDetails', params: { orderId } }, { name: 'TESTS' }]);
  await toldBy('9717400002', 'diagnostics_order_placed', {
    transaction_id: orderId,
    value: amount,
    items: [
      expect.objectContaining({ item_id: 102, price: 90, quantity: 1 }),
      expect.objectContaining({ item_id: 101, price: 300, quantity: 1 }),
    ],
  });
});

test('of an order that was changed only the added test is new, and sold', async () => {
  const mobile = '9717400003';
  const { book, change } = await labTestBuyer(mobile);
  const { orders } = await book([blood]);
  const order = orders[0]!;
  // The changed order keeps the blood test and gains the sugar test.
  const { changeId, paymentId, amount } = await change(order.id, [blood], sugar);
  await show(mobile, {
    paymentId,
    isCOD: true,
    isModify: { ...order, totalOrvanaCashback: 0 },
    orderDetails: { orderId: changeId, amount },
  });
  await userEvent.press(screen.getByText('+ 1 MORE'));
  // Both tests are visible by now, so one tag means that the test from the first booking has none.
  expect(screen.getAllByText('NEW')).toHaveLength(1);
  // The value is the price of the added test alone, as the blood test belongs to the earlier
  // booking.
  await toldBy(mobile, 'diagnostics_order_placed', {
    transaction_id: changeId,
    value: sugar.price,
    items: [expect.objectContaining({ item_id: sugar.itemId })],
  });
  // Comes after the expected event has been awaited, so that the list is not simply still empty.
  const told = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
  expect(await told.text()).not.toContain('Diagnostic order placed');
});

test('of a changed order that cannot be read the page still tells what was paid for', async () => {
  const mobile = '9717400004';
  const { book, change } = await labTestBuyer(mobile);
  const { orders } = await book([blood]);
  const order = orders[0]!;
  const { changeId, paymentId, amount } = await change(order.id, [blood], sugar);
  // Only the reading of the changed order fails. The page then has to show the tests of the orders
  // that came with the payment.
  const mend = disturb('getDiagnosticOrderDetails', 'noConnection');
  await show(mobile, { paymentId, isModify: order, orderDetails: { orderId: changeId, amount } });
  expect(screen.getByText(/^Tests for/)).toBeOnTheScreen();
  mend();
});
