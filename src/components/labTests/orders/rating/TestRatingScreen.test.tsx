/*
 * Runs the rating page inside a real navigator and checks what reaches the server, what is
 * reported and what the user sees. Each test signs in with a mobile of its own, picks an order by
 * its status, opens the page with the params that a link or another page would give, and then
 * presses and types like a user. Failures are brought about by replacing fetch or with disturb.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { loadOrderFeedback } from '@/components/shared/orders/labTests/loads';
import { Text } from '@/components/ui/Text';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import * as alerts from '@/platform/alerts';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { loadVisit } from './loads';
import type { TestRatingParams } from './model';
import { TestRatingScreen } from './TestRatingScreen';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator();

async function ordersOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const all = (data.getDiagnosticOrdersListByMobile?.ordersList ?? []).filter((one) => one !== null);
  // The exclamation mark only quiets the type check: without an order of that status this gives
  // undefined, and the test breaks where it first uses it.
  return { client, withStatus: (status: string) => all.find((one) => one.orderStatus === status)! };
}

/** Opens the page from another one, to which it leads back. */
async function rate(mobile: string, params: TestRatingParams) {
  function Orders() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    return <Text onPress={() => navigation.navigate('Rating', params)}>Rate</Text>;
  }
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator>
        <Stack.Screen name="Orders" component={Orders} />
        <Stack.Screen name="Rating" component={TestRatingScreen} />
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));
  await fireEvent.press(screen.getByText('Rate'));
}

/**
 * Waits for the element to appear, so a step can follow one that loads or opens something.
 */
const press = async (name: string, role = 'button') =>
  fireEvent.press(await screen.findByRole(role as 'button', { name }));
const submit = () => screen.getByRole('button', { name: 'SUBMIT FEEDBACK' });
/**
 * The page counts as left once its button is no longer found.
 */
const isGone = () => waitFor(() => expect(screen.queryByText('SUBMIT FEEDBACK')).toBeNull());

test('thanks once all is saved, and sends only what is missing again', async () => {
  const mobile = '9819100071';
  const { client, withStatus } = await ordersOf(mobile);
  const order = withStatus('ORDER_COMPLETED');
  await rate(mobile, { orderId: String(order.displayId) });
  await press('POOR', 'radio');
  await press('Select reason');
  await press('Others');
  await press('2 of 5 stars', 'radio');
  // "Others" is chosen but the own words are still missing, which holds back the whole form
  // although the stars are given.
  expect(submit()).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Write your reason'), 'Nobody rang the bell');
  expect(submit()).toBeEnabled();
  await press('I have other feedback', 'checkbox');
  await press('Arrived very Late', 'checkbox');
  const comment = screen.getByLabelText('Write your Feedback Here');
  await fireEvent.changeText(comment, '  ');
  expect(submit()).toBeDisabled();
  await fireEvent.changeText(comment, 'In a hurry');

  // The rating of the collector arrives, and nobody can tell before the connection is back.
  let hasArrived = false;
  const send = globalThis.fetch;
  globalThis.fetch = async (address, init) => {
    // The request goes out before anything fails, so the server has the rating while the page sees
    // an error. From then on each request that mentions Phlebo fails too, including the one that
    // would tell whether the rating arrived.
    const answer = await send(address, init);
    const request = String(init?.body);
    hasArrived ||= request.includes('savePhleboFeedback');
    if (hasArrived && request.includes('Phlebo')) throw new TypeError('Network request failed');
    return answer;
  };
  await press('SUBMIT FEEDBACK');
  await screen.findByText('Unable to send the feedback. Please try again.');
  await press('OK, GOT IT');
  // The overall rating got through at the first try, so its section is gone and only the collector
  // is still asked about.
  expect(screen.queryByText('How was your overall experience?')).toBeNull();
  globalThis.fetch = send;
  passTime();
  // This try asks first and finds the two stars that arrived before.
  await press('SUBMIT FEEDBACK');
  await screen.findByText(/^20 Health Credits will be credited/);
  // What was said stays in sight behind the thanks.
  screen.getByText('BAD', { includeHiddenElements: true });
  await press('OK');
  await isGone();

  const feedback = await loadOrderFeedback(client, order.patientId, order.id!);
  // An array has to match in length too, so an overall rating saved twice would fail here.
  expect(feedback).toMatchObject([{ rating: 'POOR' }]);
  expect(await loadVisit(client, order.id!)).toMatchObject({ phleboRating: 2 });
  // The user's own words are reported in place of "Others".
  await toldBy(mobile, 'Diagnostic feedback submitted', {
    'Thing to Improve selected': 'Nobody rang the bell',
  });
  // The reasons keep the order in which they were ticked. No source was given, only the number of
  // an order, which is reported as a deep link.
  await toldBy(mobile, 'Diagnostic phlebo feedback submitted', {
    Feedback: 'I have other feedback,Arrived very Late',
    Source: 'Deeplink',
  });

  // The order that is handed over is older than the rating.
  await rate(mobile, { orderDetails: order, csatStatus: 'GOOD', source: 'Popup' });
  await waitFor(() => expect(submit()).toBeEnabled());
  await press('SUBMIT FEEDBACK');
  // These are other thanks than before, without credits, since the server already holds both
  // ratings.
  await screen.findByText('Thanks for sharing your feedback.');
  await press('OK, GOT IT');
  await isGone();
});

test('an order that is not complete asks for its collector alone', async () => {
  const mobile = '9819100072';
  const order = (await ordersOf(mobile)).withStatus('PARTIAL_ORDER_COMPLETED');
  // The visit cannot be read, which loadVisit's caller turns into an empty one. The collector then
  // counts as not yet rated and is still asked about.
  disturb('getOrderPhleboDetailsBulk', 'noConnection');
  await rate(mobile, { orderDetails: order, ratingStar: 5, source: 'My Orders' });
  // The five stars come from the params, so the form is ready to send without a press.
  await screen.findByText('EXCELLENT');
  expect(screen.queryByText('How was your overall experience?')).toBeNull();
  expect(submit()).toBeEnabled();
  await press('Order details');
  screen.getByText(`Order ID #${order.displayId}`);
  screen.getByText(/^Tests for M[rs]\. \w+ \w+$/);
  screen.getByText(/^\d+:\d\d [AP]M - \d+:\d\d [AP]M$/);
});

test('a link whose order cannot be read has nothing to send before the connection is back', async () => {
  const mobile = '9819100073';
  const order = (await ordersOf(mobile)).withStatus('PARTIAL_ORDER_COMPLETED');
  const recover = disturb('getDiagnosticOrderDetailsByDisplayID', 'noConnection');
  // No order was handed over, so the failed load is passed to handleGraphQlError. The stub makes
  // showAlert do nothing during the test.
  jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  await rate(mobile, { orderId: String(order.displayId) });
  await press('5 of 5 stars', 'radio');
  // The stars are complete, but there is no order to send them for.
  expect(submit()).toBeDisabled();
  recover();
  tellNews();
  // No star is pressed again: the choice made before the order was known has to survive the second
  // load.
  await waitFor(() => expect(submit()).toBeEnabled());
});
