/*
 * Checks the empty cart on the screen, with and without prices, and then the rule that picks its
 * recommendations as a plain function. Requests are made to fail by name where a test needs that.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { EmptyTestsCart } from './EmptyTestsCart';
import { recommendedOf } from './useEmptyCart';

const App = () => (
  <DiagnosticsCartProvider>
    <EmptyTestsCart />
  </DiagnosticsCartProvider>
);

test('offers tests that can be bought, and the ways to others', async () => {
  const { SearchTestScene, TESTS } = AppRoutes;
  await showWidget('9800000577', App, [SearchTestScene, TESTS]);
  await screen.findByText('RECOMMENED FOR YOU');
  // The buttons to add a test appear only once prices have come, so the test waits for them.
  await waitFor(() => expect(screen.getAllByTestId('addToCart').length).toBeGreaterThan(0));
  // The tests of a package, not what these measure.
  expect(await screen.findAllByText('3 tests included')).not.toHaveLength(0);

  const user = userEvent.setup();
  await user.press(screen.getByLabelText('Search for tests and packages'));
  expect(await whereItLed()).toEqual([SearchTestScene, { sourcePage: 'Empty cart page' }]);
  await user.press(screen.getByTestId('button-BOOK LAB TESTS'));
  expect((await whereItLed())?.[0]).toBe(TESTS);
});

test('shows what is offered to all also without its prices', async () => {
  // Both the earlier orders and the prices fail, which leaves only what the content service
  // offers.
  disturb('getDiagnosticItemRecommendationsByPastOrders', 'noConnection');
  disturb('findDiagnosticsWidgetsPricing', 'noConnection');
  await showWidget('9800000579', App, []);
  expect((await screen.findAllByTestId('button-itemCard')).length).toBeGreaterThan(0);
  // A card without a price can be seen but not put into the cart.
  expect(screen.queryByTestId('addToCart')).toBeNull();
});

const active = [{ groupPlan: 'ALL', mrp: 9, price: 8, status: 'active' }];
/**
 * Makes items with ids from the first number up to, but not including, the second. An empty list
 * of prices stays empty, as the default stands in only for undefined.
 */
const items = (from: number, to: number, diagnosticPricing: typeof active | undefined = active) =>
  Array.from({ length: to - from }, (_, index) => ({ itemId: from + index, diagnosticPricing }));

// In the second case the ids 0 to 2 meet 2 to 11: the repeated 2 is dropped, and the cut at ten
// leaves 0 to 9.
test.each([
  ['ten at most', items(0, 12), items(20, 22), items(0, 10)],
  ['earlier orders first, each test once', items(0, 3), items(2, 12), items(0, 10)],
  ['not what cannot be bought today', items(0, 3, []), items(20, 22), items(20, 22)],
])('recommends %s', (_, past, offered, expected) => {
  expect(recommendedOf(past, offered)).toEqual(expected);
});
