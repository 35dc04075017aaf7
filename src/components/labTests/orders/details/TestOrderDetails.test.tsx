import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tellNews } from '@/common/news';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { diagnosticsUpdateRefundRequest, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { spacedRupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { labTestBuyer, labTests } from '../../../../../jest/labTestBuyer';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import type { TestOrderParams } from './model';
import { TestOrderDetails } from './TestOrderDetails';

/**
 * The page reads membership from the cart, which nothing else fills in here, so this wrapper sets
 * it before handing over to the real page.
 */
function Page() {
  const { setIsDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  // Numbers containing 98051 count as members: 9805100029 does, 9717500001 does not. A patient who
  // is not there yet counts as no member until the effect runs again.
  const isMember = useCurrentPatient()?.mobileNumber?.includes('98051') ?? false;
  useEffect(() => setIsDiagnosticOrvanaSubscription(isMember), [isMember, setIsDiagnosticOrvanaSubscription]);
  return <TestOrderDetails />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);
const { HealthRecordsHome, PaymentMethods, RefundOrderDetails, TestPdfRender } = AppRoutes;
/**
 * Only the routes in this list can be reached from the page in these tests, so a new way out has
 * to be added here.
 */
const show = (mobile: string, params: TestOrderParams) =>
  showWidget(
    mobile,
    App,
    [HealthRecordsHome, PaymentMethods, RefundOrderDetails, TestPdfRender],
    undefined,
    params,
  );

/**
 * `findByRole` waits for the button and fails if two share the name, which is why the test about
 * paying together picks its second one by hand.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const openSummary = async () => fireEvent.press(await screen.findByRole('tab', { name: 'Order Summary' }));

/**
 * Takes the first order with the status. If there is none, `order` is undefined despite its type,
 * and the test fails as soon as it reads the id.
 */
async function orderOf(mobile: string, status: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const all = data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
  return { client, order: all.find((one) => one?.orderStatus === status)! };
}

// One long path, since each part needs the order as it was changed: first the tracking tab, then
// the charges, and at last the passport number.
test('a changed order tells what came to it, what each part costs, and takes a passport number', async () => {
  const { travel, sugar } = labTests;
  const { book, change } = await labTestBuyer('9717500001');
  const { orders } = await book([travel]);
  // The order holds one test when booked and gets a second one here, which is what gives it
  // previous and later charges.
  await change(orders[0]!.id, [travel], sugar);
  await show('9717500001', { orderId: orders[0]!.id });
  await press('1 items added in cart, ₹90');
  // The added test costs ₹90, which shows both as its own price and in the line that was pressed.
  expect(screen.getAllByText('₹90')).toHaveLength(2);
  screen.getByText(/^Velora Agent will arrive on \d+\w\w \w{3}, \d\d:\d\d [AP]M - \d\d:\d\d [AP]M$/);

  await openSummary();
  await screen.findByText('Previous Charges');
  // Reads all prices with a label in the order they are shown, without the rupee sign and commas,
  // so "₹1,290" becomes 1290.
  const priceOf = (label: string) =>
    screen
      .getAllByTestId(`price-${label}`)
      .map((price) => Number(String(price.props.children).replaceAll(/[₹,]/g, '')));
  // Three totals are expected in this order: before the change, for the added test, and for both.
  // The first two must add up to the third, and the cash to collect must be that sum.
  const [before, later, all] = priceOf('Total');
  expect(later).toBe(sugar.price);
  expect(before! + later!).toBe(all);
  expect(priceOf('Amount to be collected in Cash')).toEqual([all]);

  // A number that is too short is refused with an alert, but the draft stays: the field still
  // holds "A12" when it is opened again.
  await press('ADD passport number');
  await fireEvent.changeText(screen.getByPlaceholderText('Enter Passport Number'), 'A12');
  await press('DONE');
  await screen.findByText('Please enter a valid passport number.');
  await press('OK, GOT IT');
  await press('ADD passport number');
  await fireEvent.changeText(screen.getByDisplayValue('A12'), 'A1234567');
  await press('DONE');
  await screen.findByText('Passport Number: A1234567');
  // Once saved, the button says EDIT instead of ADD, and the field starts with the saved number.
  await press('EDIT passport number');
  expect(screen.getByDisplayValue('A1234567')).toBeOnTheScreen();
});

// Two orders come from one booking, and the page is opened for the second. Paying has to list both
// and ask for the amount of the whole booking.
test('orders that were booked together are paid together', async () => {
  const { book } = await labTestBuyer('9717500002');
  const { orders, amount } = await book([labTests.blood], [labTests.sugar]);
  await show('9717500002', { orderId: orders[1]!.id });
  await press('PAY NOW');
  for (const { displayId } of orders) await screen.findByText(`Order ID#${displayId}`);
  expect(screen.getByTestId('total')).toHaveTextContent(spacedRupees(amount));
  // By now the page and the list of orders to pay each have a PAY NOW button; the last one belongs
  // to the list.
  await fireEvent.press(screen.getAllByRole('button', { name: 'PAY NOW' }).at(-1)!);
  expect((await whereItLed())?.[0]).toBe(PaymentMethods);
});

test('a refund is not offered again to somebody who comes back from asking for it', async () => {
  const mobile = '9805100029';
  const { client, order } = await orderOf(mobile, 'PARTIAL_ORDER_COMPLETED');
  await show(mobile, { orderId: order.id });
  await press(/^Report pending for/);
  screen.getByText('Urine Routine & Microscopy');
  await openSummary();
  await screen.findByText('Test samples have been rejected.');
  await press('REQUEST REFUND');
  await screen.findByText('Elsewhere');
  // Sent with the client of the same signed-in user, so that it concerns the order on show.
  await diagnosticsUpdateRefundRequest(client, {
    orderId: order.id!,
    type: 'REFUND_TO_PREPAID',
    amountToRefund: 153,
    accountName: '',
    accountNo: '',
    bankName: '',
    ifscCode: '',
    phNumber: '',
    upiId: '',
  });
  expect(await whereItLed()).toEqual([
    RefundOrderDetails,
    { orderDetails: expect.objectContaining({ id: order.id }) },
  ]);
  // The order is read again in the background, so the button may linger for a moment; `waitFor`
  // allows for that.
  await waitFor(() => expect(screen.queryByText('REQUEST REFUND')).toBeNull());
  screen.getByText('Refund Request Initiated');
});

// The latest status is about the refund, yet the completion earlier in the history is enough for
// the rating to be offered.
test('an order can be rated once it was completed, also while money for it is on its way back', async () => {
  const mobile = '9805100068';
  const { order } = await orderOf(mobile, 'PARTIAL_ORDER_COMPLETED');
  const statusHistory = ['ORDER_COMPLETED', 'REFUND_INITIATED'].map((orderStatus) => ({ orderStatus }));
  // Replaces the tracking history alone; the order itself is still read as usual.
  disturb('getHCOrderFormattedTrackingHistory', () => ({
    data: { getHCOrderFormattedTrackingHistory: { statusHistory } },
  }));
  await show(mobile, { orderId: order.id });
  expect(await screen.findByRole('button', { name: 'RATE YOUR ORDER EXPERIENCE' })).toBeOnTheScreen();
});

// Two returns to the page are compared: one without news, which must ask nothing, and one after
// `tellNews`, whose request fails.
test('an order is read again only after news, and stays as it is known when that fails', async () => {
  const mobile = '9805100069';
  const { order } = await orderOf(mobile, 'ORDER_COMPLETED');
  await show(mobile, { orderId: order.id });
  await press('VIEW REPORT');
  await screen.findByText('Elsewhere');
  let timesAsked = 0;
  // Set only after the first reading, so the count starts at 0 and the page already knows the
  // order when the failure comes.
  disturb('getHCOrderFormattedTrackingHistory(', () => {
    timesAsked++;
    return { errors: [{ message: 'NOT_NOW' }] };
  });
  await whereItLed();
  // Waiting for the viewed event makes sure the page has reacted to the return; without it the
  // count could be 0 merely because it was read too early.
  await toldBy(mobile, 'Diagnostic track order viewed');
  expect(timesAsked).toBe(0);

  tellNews();
  // The logged error proves that the page did ask this time. What follows then shows that the
  // failure took nothing away from the user.
  await toldBy(mobile, 'error', {
    keys: expect.objectContaining({ issueId: 'getHCOrderFormattedTrackingHistory_TestOrderDetails' }),
  });
  expect(screen.getByRole('button', { name: 'VIEW REPORT' })).toBeOnTheScreen();
  expect(screen.queryByText(/We are unable to fetch status/)).toBeNull();
});

// Only the details of the order are cut off, so the button has to rest on what else the page has
// read.
test('the way to a report stays where the order itself cannot be read', async () => {
  const mobile = '9805100070';
  const { order } = await orderOf(mobile, 'ORDER_COMPLETED');
  disturb('getDiagnosticOrderDetails(', 'noConnection');
  await show(mobile, { orderId: order.id });
  await press('VIEW REPORT');
  expect((await whereItLed())?.[0]).toBe(HealthRecordsHome);
});

// The link carries the display id as a string where other ways in pass the internal id, and the
// page must find the order by it.
test('a link opens the bill of its order', async () => {
  const mobile = '9805100031';
  const { order } = await orderOf(mobile, 'ORDER_COMPLETED');
  await show(mobile, {
    orderId: String(order.displayId),
    comingFrom: 'deeplink',
    showOrderSummaryTab: true,
    disableTrackOrder: true,
  });
  await screen.findByText(`Order ID #${order.displayId}`);
  // Pressing the disabled tab must change nothing, so the selected one is still the summary.
  await fireEvent.press(screen.getByRole('tab', { name: 'Track Order' }));
  expect(within(screen.getByRole('tab', { selected: true })).getByText('Order Summary')).toBeTruthy();
  await press('VIEW REPORT');
  // From the bill the report opens as a PDF, while in the test before this one the button led to
  // the health records.
  expect(await whereItLed()).toEqual([TestPdfRender, expect.anything()]);
  await toldBy(mobile, 'Diagnostic order summary viewed', {
    'Order ID': String(order.displayId),
  });
});

// The discount must hold a digit other than 0. Otherwise the missing savings would prove nothing,
// as there would be none to tell of.
test('the bill of a cancelled order tells of no savings', async () => {
  const mobile = '9805100050';
  const { order } = await orderOf(mobile, 'ORDER_CANCELLED');
  await show(mobile, { orderId: order.id, showOrderSummaryTab: true });
  expect(await screen.findByTestId('price-Orvana Discount')).toHaveTextContent(/[1-9]/);
  expect(screen.queryByTestId('membershipSavings')).toBeNull();
});

test('who has just paid goes back to all orders', async () => {
  const opened = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, opened);
  const { order } = await orderOf('9805190004', 'PHLEBO_CHECK_IN');
  await show('9805190004', { orderId: order.id, comingFrom: 'CartPage', goToHomeOnBack: true });
  // The OTP shows that the order has been loaded, so Back is pressed on the finished page.
  await screen.findByText('OTP');
  await press('Back');
  expect(opened).toHaveBeenCalledWith(
    expect.objectContaining({ name: AppRoutes.YourOrdersTest, params: { source: 'PaymentStatusDiag' } }),
  );
  // Ends the subscription, which would otherwise outlast this test.
  stop();
});
