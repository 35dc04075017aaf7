import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { Text } from '@/components/ui/Text';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { MyOrdersScreen } from './MyOrdersScreen';

const Stack = createNativeStackNavigator();

/**
 * The part of the real page's params that the list has to supply for these tests.
 */
type OrderPageParams = { orderAutoId: number; onGoBack: (order: object) => void };

/** Where the order is cancelled. */
function OrderPage() {
  // Does what the real page does on leaving, in short: it hands back the order in its last state,
  // then goes. The list must show that state without having asked for it.
  const { orderAutoId, onGoBack } = useRoute<RouteProp<{ page: OrderPageParams }>>().params;
  const navigation = useNavigation();
  function leave() {
    onGoBack(cancelled);
    navigation.goBack();
  }
  return <Text onPress={leave}>{`page of ${orderAutoId}`}</Text>;
}

/**
 * Prints its params, so a test can check both that the cart was opened and with what.
 */
const Cart = () => <Text>{`cart ${JSON.stringify(useRoute().params)}`}</Text>;

/**
 * The names have to match the routes that the list navigates to, or a press would lead nowhere.
 */
const Screens = () => (
  <Stack.Navigator>
    <Stack.Screen name="MyOrdersScreen" component={MyOrdersScreen} />
    <Stack.Screen name="OrderDetailsScene" component={OrderPage} />
    <Stack.Screen name="PharmacyCart" component={Cart} />
  </Stack.Navigator>
);

/**
 * A status with `hideStatus: true` belongs to an order that shows; the paging test turns it to
 * false to get a hidden one.
 */
const seen = { id: 'a', orderStatus: 'ORDER_PLACED', statusDate: '2026-03-01T10:00:00Z', hideStatus: true };
/**
 * Later fields win, so `given` can replace any default, the list of statuses included.
 */
const orderOf = (given: object) => ({
  id: '1',
  orderAutoId: 1,
  transactionId: 1,
  createdDate: '2026-03-01T10:00:00Z',
  currentStatus: 'ORDER_PLACED',
  medicineOrdersStatus: [seen],
  ...given,
});
const order = { id: '7', orderAutoId: 7, createdDate: '2026-02-01T10:00:00Z' };
/**
 * Same id and number as `order`, so it can take the place of that order in the list.
 */
const cancelled = orderOf({ ...order, currentStatus: 'CANCELLED' });

/** Answers one page after the other; after the last one there are only empty ones. */
function answerPages(...pages: object[][]) {
  // Grows with each request and is returned to the test, which can thus still read requests made
  // later.
  const asked: string[] = [];
  disturb('getMedicineOrdersOMSList', (request) => {
    const { variables } = JSON.parse(request) as { variables: { refStartDate: string } };
    asked.push(variables.refStartDate);
    // The date is pushed first, so a length of 1 picks `pages[0]`. With two pages the third
    // request gets an empty list.
    return { data: { getMedicineOrdersOMSList: { medicineOrdersList: pages[asked.length - 1] ?? [] } } };
  });
  return asked;
}

// A failed load must not pass for an empty list, hence the second check.
test('says that the orders cannot be loaded', async () => {
  disturb('getMedicineOrdersOMSList', 'noConnection');
  await showTo('9833500014', Screens);
  await screen.findByText('Something went wrong.');
  expect(screen.queryByText("You don't have any active orders yet!")).toBeNull();
});

test('orders go into the cart again', async () => {
  await showTo('9833500011', Screens);

  // The first press has to fail while the list itself has loaded; just the request for the order's
  // details is cut off.
  const restoreDetails = disturb('getMedicineOrderOMSDetailsWithAddress', 'noConnection');
  await userEvent.press((await screen.findAllByText('RE-ORDER'))[0]!);
  await screen.findByText("We're sorry! Unable to re-order right now.");
  // Restored before the second press, which shows that a failure doesn't block another try.
  restoreDetails();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  await userEvent.press(screen.getAllByText('RE-ORDER')[0]!);
  expect(await screen.findByText('cart {"isFromReorder":"AutoreOrder"}')).toBeTruthy();
});

test('orders behind a page of hidden ones are found, and show what became of them on their own page', async () => {
  // Newer than `order` by its date, and alone on the first page, so the list has to ask on by
  // itself before anything can show.
  const hidden = orderOf({
    createdDate: '2026-03-02T10:00:00Z',
    medicineOrdersStatus: [{ ...seen, hideStatus: false }],
  });
  const asked = answerPages([hidden], [orderOf(order)]);
  // Taken before the screen opens, so the first date asked for can be measured against it: 600,000
  // ms are ten minutes ahead.
  const opened = Date.now();
  await showTo('9833500012', Screens);
  await userEvent.press(await screen.findByText('TRACK ORDER'));
  // An order that was placed a moment ago is among them, also where the phone's clock is slow.
  expect(Date.parse(asked[0]!)).toBeGreaterThan(opened + 600_000);
  // The next page starts from the last order received, even though that one is hidden. Paging by
  // the orders on show would have no date to go on from.
  expect(asked[1]).toBe(hidden.createdDate);
  await userEvent.press(await screen.findByText('page of 7'));
  expect(await screen.findByText('Order Cancelled')).toBeTruthy();
  // A cancelled order can be ordered again, so its card no longer offers tracking.
  expect(screen.queryByText('TRACK ORDER')).toBeNull();
  // The list itself has not begun anew.
  const pageEnds = [hidden.createdDate, order.createdDate];
  // Requests that follow a page carry one of the two dates above. What remains is a first request
  // with a date ahead of now; a list that began anew would add a second.
  expect(asked.filter((date) => !pageEnds.includes(date))).toHaveLength(1);
});

test('orders that are read anew show as they are by then, also one whose own page has left it otherwise', async () => {
  // Serves one request and is then cleared, so each filled page is followed by a failure until the
  // test sets it again.
  let answer: object | undefined = orderOf(order);
  let requests = 0;
  disturb('getMedicineOrdersOMSList', () => {
    requests++;
    const data = answer && { getMedicineOrdersOMSList: { medicineOrdersList: [answer] } };
    // The next page fails.
    answer = undefined;
    return data ? { data } : { errors: [{ message: 'FAILED' }] };
  });
  await showTo('9833500015', Screens);
  await screen.findByText('Something went wrong.');
  // The order of the first page is still there to press, although the page after it has failed.
  await userEvent.press(await screen.findByText('TRACK ORDER'));
  await userEvent.press(await screen.findByText('page of 7'));
  await screen.findByText('Order Cancelled');
  // Only who scrolls on asks for the failed page again.
  expect(requests).toBeLessThan(5);
  // Set before the news is told, since the reload that follows takes it.
  answer = orderOf({ ...order, currentStatus: 'DELIVERED' });
  await act(() => tellNews());
  // The cancelled copy from the order's page must give way to the newer answer. The last check
  // makes sure that the text went because the card changed, not because the list went away.
  await waitFor(() => expect(screen.queryByText('Order Cancelled')).toBeNull());
  expect(screen.getByText('ORDER NUMBER')).toBeOnTheScreen();
});

test('somebody without orders is led to the medicines', async () => {
  const asked = answerPages();
  await showTo('9833500013', Screens);
  expect(await screen.findByText("You don't have any active orders yet!")).toBeTruthy();
  expect(screen.getByText('ORDER NOW')).toBeTruthy();
  // An empty first page ends the paging: one request and no more.
  await waitFor(() => expect(asked).toHaveLength(1));
});
