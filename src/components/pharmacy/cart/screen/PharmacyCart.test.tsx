/*
 * Runs the cart page, the review page and the coupon list together in a real navigator, against
 * the app's own store. Each test resets the store through open, fills the cart with the change
 * function of a customer, and then acts through the drawn page. Requests to leave for payment are
 * caught in the shared array opened, while a few routes get a placeholder that prints where the
 * user was sent. Failures of the back end are staged with disturb, which holds until the function
 * it returns is called. Since store and array outlive a test, both must be cleared before the next
 * page is drawn.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { rupees, twoDecimals } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { passTime } from '../../../../../jest/passTime';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ViewCouponsList } from '../../offers/couponList/ViewCouponsList';
import { ReviewPharmacyCart } from '../review/ReviewPharmacyCart';
import { totalLines } from '../totals/model';
import { PharmacyCart } from './PharmacyCart';

const Stack = createNativeStackNavigator();
/**
 * Collects the navigation requests sent over the bus. The subscription is made once for the whole
 * run, so tests empty this same array rather than replace it.
 */
const opened: { name?: string; params?: { amount?: number; hcEnabled?: boolean } }[] = [];
subscribe(PubSubTypes.Navigation, (request) => void opened.push(request as never));

const cart = () => store.getState().pharmacyCart;
/**
 * Waits until the cart is neither being changed nor being read. Amounts compared before that could
 * belong to the former cart.
 */
const isIdle = () =>
  waitFor(() => expect(cart()).toMatchObject({ serverCartLoading: false, isFetchingServerCart: false }));

/**
 * Prints the route's name and parameters as text, so that a test can check with a pattern where
 * the user landed and with what.
 */
const Other = ({ route }: { route: { name: string; params?: unknown } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

const others = [AppRoutes.EditAddressPharmacy, AppRoutes.AddNewAddressPharmacy, AppRoutes.MyOrdersScreen];

/** Opens the cart of a customer who has prepared it, or another user's empty one. */
async function open(
  mobile: string,
  prepare?: (customer: Awaited<ReturnType<typeof pharmacyCustomer>>) => void,
  params?: object,
) {
  // The store is shared by the tests, so the cart and the addresses of the former customer have to
  // go before the next one is set up.
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  opened.length = 0;
  const customer = await pharmacyCustomer(mobile);
  // The type of prepare says void, but the tests return the promise of their change, and act waits
  // for it. The page therefore opens on a cart that has been filled.
  await act(() => prepare?.(customer));
  await isIdle();
  await showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.PharmacyCart} component={PharmacyCart} initialParams={params} />
      <Stack.Screen name={AppRoutes.ReviewPharmacyCart} component={ReviewPharmacyCart} />
      <Stack.Screen name={AppRoutes.ViewCouponsList} component={ViewCouponsList} />
      {others.map((name) => (
        <Stack.Screen key={name} name={name} component={Other} />
      ))}
    </Stack.Navigator>
  ));
  return customer;
}

/**
 * Quantities by SKU, as { MED1001: 12, MED1003: 2 }.
 */
type Items = Record<string, number>;
/**
 * What is sent with the items in one change. A wish left out is not sent, so the row before may
 * still have its effect; a coupon of '' takes the former one out.
 */
type Wishes = {
  coupon?: string;
  isHCPreferred?: boolean;
  subscription?: { subscriptionApplied: boolean; orvanaAddedToCart?: boolean; planPurchaseDetails?: object };
};
const withBenefits = { subscription: { subscriptionApplied: true } };
const withoutBenefits = { subscription: { subscriptionApplied: false } };
const withPlan = {
  subscription: {
    subscriptionApplied: true,
    orvanaAddedToCart: true,
    planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: 'orvana-3' },
  },
};

/**
 * The rows run one after the other on the same cart, so their order matters. The fifth clears the
 * coupon ORVANA25 of the fourth, and the sixth switches off the credits that the fifth switched
 * on.
 */
const ofMember: [toPay: string, because: string, Items, Wishes][] = [
  ['₹215', 'benefits', { MED1212: 1 }, withBenefits],
  ['₹225.90', 'two shipments', { MED1001: 12, MED1003: 2 }, withBenefits],
  ['₹446.40', 'a coupon, no benefits', { MED1111: 3 }, { coupon: 'WELLNESS20', ...withoutBenefits }],
  ['₹558', 'a coupon beside the benefits', { MED1111: 4 }, { coupon: 'ORVANA25', ...withBenefits }],
  ['₹479.50', 'credits for a part', { MED1221: 1 }, { coupon: '', isHCPreferred: true }],
  ['₹3242', 'a gift', { MED1222: 2 }, { isHCPreferred: false }],
];
/**
 * The same chain for a customer without a membership. The last row clears the coupon left by the
 * row before it and puts a plan into the cart, so the amount covers the plan as well as the
 * medicine.
 */
const ofOthers: typeof ofMember = [
  ['₹264', 'delivery at its price', { MED1212: 1 }, {}],
  ['₹298', 'subsidised delivery', { MED1218: 1 }, {}],
  ['₹430', 'free delivery', { MED1212: 2 }, {}],
  ['₹899.50', 'a coupon that brings credits', { MED1221: 1 }, { coupon: 'CASHBACK15' }],
  ['₹264', 'a coupon that does not apply', { MED1212: 1 }, { coupon: 'WELLNESS20' }],
  ['₹472', 'a membership plan', { MED1218: 1 }, { coupon: '', ...withPlan }],
];

/** What the lines of the bill come to. */
function sumOfLines(healthCreditsUsed: number) {
  // The lines are asked for as a page other than the cart would show them, with an address known
  // and the credits that the caller expects to be used.
  const place = { isCartScreen: false, hasAddress: true, isOrvanaCart: true, healthCreditsUsed };
  // Strips the currency sign, commas and spaces, so '-₹74.40' becomes -74.4 and discounts lower
  // the sum. A value that is a word gives NaN, which counts as 0.
  const amounts = totalLines(cart(), place).map(({ value }) => Number(value.replaceAll(/[₹, ]/g, '')) || 0);
  return amounts.reduce((sum, amount) => sum + amount, 0);
}

test.each([
  ['a member', '9805100017', ofMember],
  ['somebody else', '9700000491', ofOthers],
])('the carts of %s cost the same on the cart, the review and the payment', async (_, mobile, carts) => {
  // The cart needs an item from the start, because the button that the test waits for is drawn
  // just for a filled cart.
  const { change } = await open(mobile, ({ change: prepare }) =>
    prepare('ADD_TO_CART', { medicineOrderCartLineItems: [{ medicineSKU: 'MED1212', quantity: 1 }] }),
  );
  await screen.findByText('REVIEW ORDER');
  for (const [toPay, , items, wishes] of carts) {
    // Finds what the row before left behind and this row does not want. Lines marked as free
    // products are skipped, so the test does not ask for their removal.
    const old = (cart().serverCartItems ?? []).filter((item) => !item?.freeProduct && !items[item!.sku]);
    // Leftovers are sent with quantity 0 beside the new items. Going from the first member row to
    // the second sends MED1212 as 0, MED1001 as 12 and MED1003 as 2.
    const wanted = [...old.map((item) => [item!.sku, 0] as const), ...Object.entries(items)];
    await act(() =>
      change('SAVE_CART_API', {
        ...wishes,
        medicineOrderCartLineItems: wanted.map(([medicineSKU, quantity]) => ({ medicineSKU, quantity })),
      }),
    );
    await isIdle();
    const { estimatedAmount } = cart().serverCartAmount!;
    // Credits cover at most 420 and no more than the bill. In the member's fifth row a bill of
    // 899.50 less 420 leaves the ₹479.50 expected.
    const credits = wishes.isHCPreferred ? Math.min(estimatedAmount!, 420) : 0;
    // The amount stands twice on a page, in the bill and on the bottom bar. Both are checked,
    // first on the cart and later on the review page.
    const expectToPay = () => {
      expect(within(screen.getByTestId('toPay')).getByText(toPay)).toBeOnTheScreen();
      expect(within(screen.getByTestId('button-amountToPay')).getByText(toPay)).toBeOnTheScreen();
    };
    // Checks the back end's total and the sum of the displayed lines in one go, so a failure shows
    // both figures. The sum is rounded because adding decimals in floating point can leave a tiny
    // remainder.
    expect([rupees(estimatedAmount! - credits), rupees(twoDecimals(sumOfLines(credits)))]).toEqual([
      toPay,
      toPay,
    ]);
    expectToPay();
    await userEvent.press(screen.getByText('REVIEW ORDER'));
    await screen.findByText('DELIVERY DETAILS');
    expectToPay();
    // Forgets earlier requests, so that the one expected next can only come from the press on the
    // payment button.
    opened.length = 0;
    await userEvent.press(screen.getByText('PROCEED TO PAY'));
    await waitFor(() => expect(opened).toHaveLength(1));
    // Payment is given the whole bill, not what is left after credits: for the row with ₹479.50
    // the amount is 899.50 and hcEnabled tells that credits are to be used.
    expect(opened).toMatchObject([
      { name: 'PaymentMethods', params: { amount: estimatedAmount, hcEnabled: credits > 0 } },
    ]);
    // Returning to the cart and waiting for it there gives the next row a settled page to change.
    await isIdle();
    passTime();
    await userEvent.press(screen.getByLabelText('Back'));
    await screen.findByText('ADD ITEMS');
    await isIdle();
  }
});

test('an order that credits cover is paid for at once', async () => {
  await open('9805100018', ({ change }) =>
    change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) }),
  );
  await screen.findByText(/^Available Credits/);
  await userEvent.press(screen.getByTestId('button-useHealthCredits'));
  // The flag is awaited before the idle state, since isIdle alone could pass in the moment before
  // the change has begun.
  await waitFor(() => expect(cart().isHCPreferred).toBe(true));
  await isIdle();
  await userEvent.press(screen.getByText('REVIEW ORDER'));
  await userEvent.press(await screen.findByText('PLACE ORDER'));
  // The pattern is an array with one entry, so a further request, such as one for the payment
  // methods, would fail the test.
  await waitFor(() => expect(opened).toMatchObject([{ name: 'PaymentStatusPharma' }]));
});

test('an item whose removal fails is not ordered behind the back of the user', async () => {
  // With this setting off the cart leads straight to payment, and its button says so. The restore
  // at the end gives the tests that follow the former value back.
  const settings = jest.replaceProperty(AppConfig.Configuration, 'REDIRECT_TO_REVIEW_CART_SCREEN', false);
  await open('9700000492', ({ change }) =>
    change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1, thermometer: 1 }) }),
  );
  const order = await screen.findByTestId('button-PROCEED TO PAY');
  await waitFor(() => expect(order).toBeEnabled());
  // From here on saving the cart fails as if there were no connection, while other calls still
  // work.
  const restore = disturb('saveCartV2', 'noConnection');
  const removal = screen.getAllByLabelText(/^Remove/)[0]!;
  // The handlers are called directly inside one act, so no redraw comes between them. Two presses
  // through userEvent would give the page time to disable the button, and the race would not be
  // tested.
  await act(() => {
    // Both before the page has drawn that it is busy.
    removal.props.onClick({ nativeEvent: {} });
    order.props.onClick({ nativeEvent: {} });
  });
  await screen.findByText(/^Your last change was not saved/);
  restore();
  // The order was asked for while the removal was pending. Once that failed, going on would have
  // charged for an item the user believed gone.
  expect(opened).toEqual([]);
  await userEvent.press(screen.getByText('OKAY, PROCEED'));
  // The failed removal has to leave both items in the cart, as that is what the back end still
  // holds.
  expect(screen.getByText('ITEM(S) IN YOUR CART (2)')).toBeOnTheScreen();

  passTime();
  await userEvent.press(screen.getByText('PROCEED TO PAY'));
  // A second, deliberate press does go to payment, with the amount of the cart as it now stands.
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { amount: cart().serverCartAmount?.estimatedAmount } }]),
  );
  settings.restore();
});

test('a coupon is applied from the list and celebrated, and can be taken out again', async () => {
  await open('9700000493', ({ change }) =>
    change('ADD_TO_CART', { medicineOrderCartLineItems: [{ medicineSKU: 'MED1111', quantity: 5 }] }),
  );
  await userEvent.press(await screen.findByText('+ Apply Coupon'));
  await userEvent.press(await screen.findByTestId('button-coupon-WELLNESS20'));
  // Pressing the celebration closes it at once, which the next line checks; left alone it would go
  // by itself after five seconds.
  await userEvent.press(await screen.findByText('₹74.4 Off'));
  expect(screen.queryByText('with this coupon')).toBeNull();
  // The bill writes two decimals and a minus sign, unlike the celebration, which says ₹74.4 for
  // the same discount.
  expect(screen.getByText('-₹74.40')).toBeOnTheScreen();
  await userEvent.press(screen.getByLabelText(/remove.*coupon/i));
  expect(await screen.findByText('+ Apply Coupon')).toBeOnTheScreen();
});

test('the cart goes to the chosen address; its own cannot be deleted, others only when asked twice', async () => {
  const prepare: Parameters<typeof open>[1] = ({ change }) =>
    change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  const { change } = await open('9805100019', prepare, {
    reminderId: '00000000-0000-4000-8000-000000000000',
  });
  await userEvent.press(await screen.findByText('CHANGE'));
  const addresses = store.getState().pharmacyHomepage.addresses!;
  const own = cart().cartAddressId!;
  // Picks another address that has coordinates as the new destination. One without them serves for
  // the deletion below, so the two steps cannot get in each other's way.
  const next = addresses.find((one) => one?.id !== own && one?.latitude);
  const last = addresses.find((one) => !one?.latitude);
  expect(screen.getByTestId(`button-delete-${own}`)).toBeDisabled();
  // The first press merely asks; the address goes after the second, on YES.
  await userEvent.press(screen.getByTestId(`button-delete-${last!.id}`));
  await userEvent.press(screen.getByText('YES'));
  await waitFor(() => expect(screen.queryByTestId(`button-address-${last!.id}`)).toBeNull());

  // With saving broken, choosing an address brings a message and closes the list. Opened again,
  // the list must still have the former address checked, since the cart was not moved.
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByTestId(`button-address-${next!.id}`));
  await userEvent.press(await screen.findByText('OKAY, PROCEED'));
  expect(screen.queryByText('Saved Addresses:')).toBeNull();
  restore();
  await userEvent.press(screen.getByText('CHANGE'));
  expect(screen.getByTestId(`button-address-${own}`)).toBeChecked();
  await userEvent.press(screen.getByTestId(`button-address-${next!.id}`));
  await waitFor(() => expect(screen.queryByText('Saved Addresses:')).toBeNull());
  expect(cart().cartAddressId).toBe(next!.id);

  // Choosing the address that the cart already has changes nothing, yet the list must close all
  // the same.
  await userEvent.press(await screen.findByText('CHANGE'));
  await userEvent.press(screen.getByTestId(`button-address-${next!.id}`));
  await waitFor(() => expect(screen.queryByText('Saved Addresses:')).toBeNull());

  // Another page sends the cart elsewhere and back.
  await userEvent.press(await screen.findByText('CHANGE'));
  // The cart ends at the address it had when the list was opened. Comparing just the first and
  // last address would miss the change, so the list has to close on the step in between.
  for (const id of [own, next!.id]) {
    await act(() => void change('ADDRESS_CHANGE', { address: { id } }));
    await waitFor(() => expect(cart().cartAddressId).toBe(id));
  }
  expect(screen.queryByText('Saved Addresses:')).toBeNull();
});

test('a cart that a reminder has filled stays in sight while it is read again', async () => {
  const prepare: Parameters<typeof open>[1] = ({ change }) =>
    change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await open('9805100071', prepare, { reminderId: '00000000-0000-4000-8000-000000000000' });
  await screen.findByText('REVIEW ORDER');
  // The query of this client returns a promise that does not settle, which holds the cart in the
  // state of being read for the rest of the test.
  const client = { query: () => new Promise(() => {}) };
  await act(() => void store.dispatch({ type: 'FETCH_CART_API', payload: { client } }));
  // Makes sure that the read is really under way; otherwise the check after it would pass without
  // proving anything.
  expect(cart().isFetchingServerCart).toBe(true);
  expect(screen.getByText('REVIEW ORDER')).toBeOnTheScreen();
});

test('a cart that cannot be read is not called empty, and an empty one leads on', async () => {
  // Set before the page opens, so that even the first read fails and no items are known.
  const restore = disturb('fetchCartV2', 'noConnection');
  await open('9700000494', undefined, { isFromReorder: true });
  await userEvent.press(await screen.findByText('OKAY, PROCEED'));
  expect(screen.getByText('ADD MEDICINES')).toBeOnTheScreen();
  // A failed read says nothing about the contents, so the page offers to add medicines without
  // calling the cart empty.
  expect(screen.queryByText('YOUR CART IS EMPTY')).toBeNull();
  restore();
  // With the connection back, the news makes the live load read the cart again, and this time an
  // empty cart is the true answer.
  await act(() => tellNews());
  await screen.findByText('YOUR CART IS EMPTY');
  passTime();
  await userEvent.press(screen.getByLabelText('Back'));
  // The page was opened from a reorder, so Back leads to the orders with the flag that sends the
  // user home from there.
  expect(await screen.findByText(/^MyOrdersScreen .*"goToHomeOnBack":true/)).toBeOnTheScreen();
});

test('a cart that cannot be ordered says why, and leads no further', async () => {
  const { change } = await open('9800000494', ({ change: prepare }) =>
    prepare('ADD_TO_CART', { medicineOrderCartLineItems: [{ medicineSKU: 'MED1002', quantity: 1 }] }),
  );
  // The message names the gap to the minimum: 150 less the 45.20 that counts from this cart leaves
  // ₹104.80.
  await act(() => void store.dispatch(pharmacyHomepageActions.setMinimumCartValue(150)));
  expect(await screen.findAllByText('Add items worth ₹104.80 more to place an order')).not.toHaveLength(0);
  // Waits for the placeholders to go, so that the button is disabled because of the amount and not
  // because something still loads.
  await waitFor(() => expect(screen.queryByTestId('shimmer')).toBeNull());
  expect(screen.getByTestId('button-REVIEW ORDER')).toBeDisabled();

  // Sends just a postal code with an empty address id. The button then asks for an address, and
  // stays disabled because the items are out of stock there.
  await act(() => void change('ADDRESS_CHANGE', { address: { id: '', zipcode: '560038' } }));
  expect(await screen.findAllByText('Items are out of stock')).not.toHaveLength(0);
  expect(screen.getByTestId('button-SELECT ADDRESS')).toBeDisabled();
});
