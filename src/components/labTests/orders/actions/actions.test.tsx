/*
 * Presses through the page of an unpaid order against a signed-in test client. It first follows
 * the payment button, then asks for help twice, once while the help query has no connection and
 * once after that is restored. The order of the presses matters, since the second request for help
 * has to follow a failed one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { TestOrderDetails } from '../details/TestOrderDetails';

const { NeedHelpQueryDetails, PaymentMethods } = AppRoutes;

const App = () => (
  <DiagnosticsCartProvider>
    <TestOrderDetails />
  </DiagnosticsCartProvider>
);

/**
 * Waits until the button is there, so a press can follow directly on a page that is still loading.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('the page of an order leads to its payment, and to help once that can be reached', async () => {
  const mobile = '9800000751';
  const { client } = await signInForTests(mobile);
  // The order is read from the back end, so the amount and ids expected below are those of the
  // order that the page shows.
  const { data } = await getDiagnosticsOrder(client, mobile, 10, 1);
  const orders = data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
  const unpaid = orders.find((one) => one?.orderStatus === 'PAYMENT_PENDING');
  await showWidget(mobile, App, [NeedHelpQueryDetails, PaymentMethods], undefined, { orderId: unpaid?.id });
  await press('PAY NOW');
  expect(await whereItLed()).toEqual([
    PaymentMethods,
    expect.objectContaining({ amount: unpaid?.totalPrice, ctsource: 'Track order' }),
  ]);

  // Only the query named here is disturbed, and only until restore is called.
  const restore = disturb('getHelpSectionQueriesv2', 'noConnection');
  await press('help');
  await screen.findByText(/^Oops!/);
  await press('OK, GOT IT');
  restore();
  // The same button has to work now: a failed attempt must not count as having reached the help
  // desk.
  await press('help');
  // The help desk is given the displayId, whereas the page itself was opened with the id.
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({
      orderId: unpaid?.displayId,
      queryIdLevel1: 'lab_tests',
      queries: expect.anything() as unknown,
    }),
  ]);
});
