/*
 * Drives the whole tests page through its buttons and checks where each press leads, what gets
 * into the cart and which orders still ask for payment. The page is drawn inside the real cart
 * provider, and a small wrapper copies the cart's value out for the assertions. Each test uses its
 * own mobile number, which selects the user and so the orders and prescriptions found. Tests that
 * need particular orders book them first, because show() draws the page that loads them.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { forgetUser } from '@/common/session';
import { diagnosticCancelOrder, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { labTestBuyer, labTests } from '../../../../../jest/labTestBuyer';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { Tests } from '../Tests';

/**
 * Written by Page after rendering, so it may be read only once the page is shown.
 */
let cart: ReturnType<typeof useDiagnosticsCart>;
function Page() {
  const current = useDiagnosticsCart();
  // Without a dependency list the effect runs after every render of Page, which keeps the variable
  // at the latest cart instead of the first one.
  useEffect(() => {
    cart = current;
  });
  return <Tests />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

const { PaymentMethods, TestOrderDetails, TestPreviousOrders, TestSlotSelection, YourOrdersTest } = AppRoutes;
/**
 * The destinations that these tests can reach; a press that leads to a new page needs its route
 * here.
 */
const routes = [
  PaymentMethods,
  TestOrderDetails,
  TestPreviousOrders,
  TestSlotSelection,
  YourOrdersTest,
  AppRoutes.TestUploadPrescription,
];
const hyderabad = { city: 'Hyderabad', pincode: '500033', latitude: 17.4326, longitude: 78.4071 };
/**
 * Stores the location along with the user, so that the page starts with a city already chosen.
 */
const show = (mobile: string) =>
  showWidget(mobile, App, routes, { diagnosticLocation: JSON.stringify(hyderabad) });

// What is still on its way for the user of one test must not be kept for that of the next.
afterEach(forgetUser);

test('leads from past and running orders to their pages, and to the payment of an unpaid one', async () => {
  const mobile = '9805100022';
  await show(mobile);
  const user = userEvent.setup();
  await user.press(await screen.findByTestId('button-bookAgain'));
  expect(await whereItLed()).toEqual([
    TestPreviousOrders,
    expect.objectContaining({ movedFrom: 'bookAgain', cityId: '9' }),
  ]);

  // The label carries the order number and the patient's name, so the pattern fits whichever
  // number the order has.
  await user.press(await screen.findByLabelText(/^Order \d+ of Asha Rao$/));
  expect(await whereItLed()).toEqual([
    TestOrderDetails,
    expect.objectContaining({ comingFrom: 'Tests', orderId: expect.any(String) }),
  ]);

  await user.press(await screen.findByTestId('button-paymentLinking'));
  expect(await whereItLed()).toEqual([
    PaymentMethods,
    expect.objectContaining({ businessLine: 'paymentLink', isDiagOrder: true, ctsource: 'Home page' }),
  ]);
});

test('books what a doctor has prescribed', async () => {
  const mobile = '9805100023';
  await show(mobile);
  // Several prescriptions may offer the button; the first one is enough.
  await userEvent.press((await screen.findAllByTestId('button-Book Now'))[0]!);
  // The press returns before the tests are in the cart, since adding them is asynchronous. The
  // prescription is checked only after that.
  await waitFor(() => expect(cart.cartItems.length).toBeGreaterThan(0));
  expect(cart.ePrescriptions).toMatchObject([{ doctorName: expect.stringMatching(/^Dr/) }]);
  await toldBy(mobile, 'Diagnostic add to cart', { Source: 'Prescription' });
});

test('orders of several people that were placed together are paid together, also asked for one by one', async () => {
  const mobile = '9700000723';
  const buyer = await labTestBuyer(mobile);
  // Two lists, one per person, become two orders of one purchase. That is why two "Booked for"
  // lines are expected below.
  await buyer.book([labTests.sugar], [labTests.blood]);
  // Without the request for all lists each is asked for by itself.
  disturb('diagnosticHomepageCalls(', 'noConnection');
  await show(mobile);
  // Each of the orders may show its own payment button, and either one opens the common list.
  await userEvent.press((await screen.findAllByTestId('button-paymentLinking'))[0]!);
  await screen.findByText('Payment pending for the below orders');
  expect(screen.getAllByText(/^Booked for: /)).toHaveLength(2);
  await userEvent.press(screen.getByTestId('button-PAY NOW'));
  expect((await whereItLed())?.[0]).toBe(PaymentMethods);
});

test('an order that was cancelled elsewhere no longer asks to be paid', async () => {
  const mobile = '9700000724';
  const { client, book } = await labTestBuyer(mobile);
  const { orders } = await book([labTests.sugar]);
  await show(mobile);
  // Proves that the order did ask for payment at first; otherwise the missing button at the end
  // would prove nothing.
  await screen.findByTestId('button-paymentLinking');
  // The closing space keeps order 12 from also matching order 123.
  const name = new RegExp(`^Order ${orders[0]?.displayId} `);
  await userEvent.press(screen.getByLabelText(name));
  // The order is cancelled through the client, not through the page, while the details are open.
  // The page can learn of it only by loading again.
  await act(async () => {
    const { data } = await getDiagnosticsOrder(client, mobile, 1, 1);
    const patientId = data.getDiagnosticOrdersListByMobile?.ordersList?.[0]?.patientId;
    await diagnosticCancelOrder(client, { patientId, orderIds: [orders[0]?.id ?? ''], reason: 'Travelling' });
  });
  expect((await whereItLed())?.[0]).toBe(TestOrderDetails);
  await screen.findByText('Upload Prescription');
  // queryByTestId gives null for a missing button where getByTestId would throw, and waitFor
  // allows for the time the new answer takes.
  await waitFor(() => expect(screen.queryByTestId('button-paymentLinking')).toBeNull());
});
