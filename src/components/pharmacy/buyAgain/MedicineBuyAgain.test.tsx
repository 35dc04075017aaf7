/*
 * Covers the buy again page in two ways. The first two tests render it with the app's store and
 * walk through it as a user would; the others call the pure functions of the model with small
 * tables of cases. The page tests depend on the order of their steps, because the bar and the
 * dialogs follow the loading state.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { rupees } from '@/helpers/money';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { MedicineBuyAgain } from './MedicineBuyAgain';
import { priceBlockOf, discountOf, isNudgeShown } from './model';

// The store is one object for the whole file, so a cart filled by one test would still be there in
// the next. The `void` makes the callback return nothing to `act`.
beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));

const Page = () => (
  <DiagnosticsCartProvider>
    <MedicineBuyAgain />
  </DiagnosticsCartProvider>
);

test('earlier medicines go into the cart again, which the bar sums up', async () => {
  await showTo('9733500021', Page);
  await userEvent.press((await screen.findAllByText('ADD'))[0]!);
  await screen.findByTestId('button-GO TO CART');
  // While the cart is saving, the amounts may still change. Waiting for the flag to fall makes the
  // figure read next the one that the bar shows too.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartLoading).toBe(false));
  const { estimatedAmount } = store.getState().pharmacyCart.serverCartAmount!;
  expect(screen.getByText(`Buy for ${rupees(estimatedAmount)}`)).toBeTruthy();
  await userEvent.press(screen.getByTestId('button-upgradeTo'));
  expect((await screen.findAllByText(/Months/i)).length).toBeGreaterThan(0);
});

test('a dialog tells what could not be loaded, and that there is nothing', async () => {
  const restore = disturb('PreviousOrders', 'noConnection');
  await showTo('9133500022', Page);
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  restore();
  // The page has to be gone before it is shown again: a fresh mount makes the hook load once more,
  // now with the connection restored.
  await act(() => screen.unmount());
  await showTo('9133500022', Page);
  expect(await screen.findByText('Sorry, no products available here.')).toBeOnTheScreen();
});

const amount = { cartSavings: 50, couponSavings: 0 };
test.each([
  ['goods alone', amount, 450, { percent: 10, before: 500 }],
  ['with delivery', amount, 499, { percent: 9.1, before: 549 }],
  ['after some credits', amount, 350, { percent: 12.5, before: 400 }],
  ['paid by credits', amount, 0, undefined],
  ['dearer by delivery alone', { cartSavings: 0, couponSavings: 0 }, 149, undefined],
])('the discount of a cart: %s', (_, cart, amountToPay, expected) =>
  expect(discountOf(cart, amountToPay)).toEqual(expected),
);

const [member, plan] = [{ userSubscriptionId: 'a' }, { orvanaAddedToCart: true }] as const;
// The order of the checks shows here: a cashback of 0 gives 'plain' even with the subscription
// applied, and an applied subscription wins over a plan in the cart.
test.each([
  [0, { ...member, subscriptionApplied: true }, 'plain'],
  [22.5, null, 'upgrade'],
  [22.5, member, 'plain'],
  [22.5, { ...plan, subscriptionApplied: true }, 'membership'],
] as const)('a cashback of %d with %j shows the %s price', (cashback, subscription, expected) =>
  expect(priceBlockOf(cashback, subscription as Parameters<typeof priceBlockOf>[1])).toBe(expected),
);

test('the nudge shows only where it has words for the user', () => {
  const nudge = { show: 'yes', nudgeMessage: 'Earn', nudgeMessageNonOrvana: '' };
  expect([isNudgeShown(nudge, true), isNudgeShown(nudge, false)]).toEqual([true, false]);
  // The words for a member are there, yet any `show` other than 'yes' hides the line.
  expect(isNudgeShown({ ...nudge, show: 'no' }, true)).toBe(false);
});
