/*
 * Drives the membership cart through payments, coupons, lost connections and repeated purchases,
 * with the coupon and payment screens mounted beside it. open prepares a buyer, stores a plan and
 * shows the screens; proceed goes to payment, and welcomed waits for the navigation request that
 * ends a purchase. The tests share the recorded requests, the payer's dialog, the last order and
 * the Redux store, and afterEach resets what they leave in them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { disturb, showTo } from '../../../../jest/showScreen';
import { ViewCoupons } from '@/components/consultations/checkout/coupons/ViewCoupons';
import { PaymentMethods } from '@/components/payments/pay/page/PaymentMethods';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import {
  resetOrvanaMembershipSlice,
  setOrvanaPlanSelected,
  setOrvanaSubscriptionId,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { passTime } from '../../../../jest/passTime';
import { payerPresses as letPayerPress } from '../../../../jest/payer';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../../jest/planBuyer';
import { lastOrder } from '@/components/shared/plans/purchase/planOrder';
import { SubscriptionCart } from './SubscriptionCart';

const Stack = createNativeStackNavigator();

/**
 * One stack holds the three screens, so a test can walk on to coupons or payment and return with
 * the back arrow.
 */
const Screens = () => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.SubscriptionCart} component={SubscriptionCart} />
      <Stack.Screen name={AppRoutes.ViewCoupons} component={ViewCoupons} />
      <Stack.Screen name={AppRoutes.PaymentMethods} component={PaymentMethods} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

const opened: NavigationRequest[] = [];
// Subscribed once for all tests; requests gather in the array until afterEach empties it.
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => opened.push(request));

/**
 * The default plan. Expected totals build on its price of 499.
 */
const year: MembershipPlan = { subPlanId: 'orvana-12', currentSellingPrice: 499, durationInMonth: 12 };

/**
 * Stores the plan before the screens appear, so the cart finds it at its first render, and returns
 * once nothing labelled Loading is left.
 */
async function open(mobile: string, plan = year) {
  const buyer = await planBuyer(mobile);
  await act(() => store.dispatch(setOrvanaPlanSelected(plan)));
  await showTo(mobile, Screens);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  return buyer;
}

/** The plan in the medicine cart of the back end, as its last answer has it. */
const planInCart = () =>
  store.getState().pharmacyCart.cartSubscriptionDetails?.planPurchaseDetails?.subPlanId ?? null;

const press = async (text: string) => userEvent.press(await screen.findByText(text));
function proceed() {
  passTime();
  return press('PROCEED TO PAY');
}
const welcomed = () =>
  waitFor(() => {
    // Compares the whole array, so a second navigation request fails the test as well.
    expect(opened).toEqual([
      expect.objectContaining({
        name: 'TabBar',
        params: expect.objectContaining({ orvanaActivated: true, paymentStatus: 'success' }),
      }),
    ]);
    expect(store.getState().pharmacyCart.serverCartLoading).toBe(false);
  });

let dialog: ReturnType<typeof letPayerPress> | undefined;
/**
 * Restores the previous mock before setting the next, so a test can refuse first and pay later.
 * The returned mock lets the test count its calls.
 */
function payerPresses(name: string) {
  dialog?.mockRestore();
  return (dialog = letPayerPress(name));
}

afterEach(async () => {
  dialog?.mockRestore();
  // Emptied in place, because the subscriber keeps pushing into this same array.
  opened.length = 0;
  // Lives in a module, so it would otherwise carry the payment of one test into the next.
  lastOrder.current = undefined;
  await act(() => {
    store.dispatch(resetOrvanaMembershipSlice());
    store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));
  });
});

test('a membership whose payment fails, is given up and succeeds is bought once', async () => {
  const mobile = '9727100011';
  const { change } = await pharmacyCustomer(mobile);
  // Puts the same plan into the medicine cart as well, to check at the end that buying it here
  // takes it out there.
  change('SUBSCRIPTION_ADDED_TO_CART', {
    subscription: {
      planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: 'orvana-12' },
      orvanaAddedToCart: true,
      subscriptionApplied: true,
    },
  });
  const { memberships } = await open(mobile);
  await waitFor(() => expect(planInCart()).toBe('orvana-12'));
  payerPresses('Refuse');
  await proceed();
  await press('Deccan Bank');
  await screen.findByText('Payment Failed');
  // Kept for comparison: going back and proceeding again must lead to this same payment and not to
  // a new one.
  const first = lastOrder.current!.paymentId;
  expect(await memberships()).toHaveLength(0);
  expect(opened).toEqual([]);

  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  await userEvent.press(await screen.findByTestId('button-backArrow'));
  await proceed();
  expect(lastOrder.current!.paymentId).toBe(first);
  // Replaces the refusing mock, so the count of one covers the second attempt alone.
  const asked = payerPresses('Pay');
  await press('Coastal Bank');
  await welcomed();
  expect(asked).toHaveBeenCalledTimes(1);
  expect(await memberships()).toHaveLength(1);
  // The next order of medicines does not charge for it again.
  await waitFor(() => expect(planInCart()).toBeNull());
  expect(store.getState().orvanaMembership.orvanaPlanSelected).toBeNull();
});

test('a coupon is celebrated, and what it leaves to pay is what the back end asks for', async () => {
  await open('9727100012');
  await press('Apply Coupon');
  await userEvent.press(await screen.findByTestId('button-coupon-ORVANA50'));
  await userEvent.press(await screen.findByTestId('button-couponApplied'));
  // 499 less 49.9 leaves 449.1, and the payment page has to ask for the same amount.
  expect(await screen.findByTestId('TOTAL-amount')).toHaveTextContent('₹449.1');
  await proceed();
  expect(await screen.findByTestId('amount')).toHaveTextContent('₹449.1');
});

test('a free membership is there although the answer is lost, and is welcomed', async () => {
  const { memberships } = await open('9727100013');
  // The discount equals the price: 499 - 499 leaves 0 to pay.
  const coupon = { coupon: 'ORVANAFREE', discount: 499 };
  await act(() => store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(coupon)));
  // With the answer lost, the cart cannot learn the outcome from this call, yet exactly one
  // membership and one welcome are expected.
  disturb('createOrderV2', 'lostAnswer');
  await userEvent.press(await screen.findByTestId('button-couponApplied'));
  await proceed();
  await welcomed();
  expect(await memberships()).toHaveLength(1);
});

test('whoever swipes the page away leaves no coupon behind', async () => {
  await open('9727100017');
  // The discount exceeds the price: 499 - 799 would be -300, but the total must stop at ₹0.
  const coupon = { coupon: 'ORVANAFREE', discount: 799 };
  await act(() => store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(coupon)));
  expect(await screen.findByTestId('TOTAL-amount')).toHaveTextContent('₹0');
  // Unmounts without pressing the back arrow, so the coupon has to be cleared by the teardown of
  // the page and not by its button.
  await screen.unmount();
  expect(store.getState().pharmacyHomepage.subscriptionCoupon).toBeNull();
});

test('another plan takes the place of the one that was not paid', async () => {
  const quarter = { subPlanId: 'orvana-3', currentSellingPrice: 199, durationInMonth: 3 };
  const { begin, memberships } = await open('9727100014', quarter);
  // The first attempt meets no connection and ends in a message. After reconnecting, the second
  // one reaches the payment page and is left there unpaid.
  const reconnect = disturb('createOrderInternal', 'noConnection');
  await proceed();
  await press('OK, GOT IT');
  reconnect();
  await proceed();
  await userEvent.press(await screen.findByTestId('button-backArrow'));
  const first = lastOrder.current!.paymentId;

  await act(() => store.dispatch(setOrvanaPlanSelected(year)));
  await proceed();
  await screen.findByText('₹499');
  // Proceeding with the plan for 499 has closed the order for 199, so its payment can no longer
  // begin.
  await expect(begin(first, 0)).rejects.toThrow('PAYMENT_ORDER_CLOSED');
  expect(await memberships()).toHaveLength(0);
});

// The last column is the subscription id in the store before the user proceeds; the steps and the
// expected end are the same for both rows.
test.each([
  ['the application does not know of the first', '9727100015', ''],
  ['the application still takes the first for due', '9899800019', 'before'],
])('nobody is sold a second membership because %s', async (_, mobile, known) => {
  const { buy, begin, memberships } = await open(mobile);
  // The first membership is bought through the buyer's helpers and not on the screens.
  await begin(await buy(), 199);
  await act(() => store.dispatch(setOrvanaSubscriptionId(known)));
  await proceed();
  await screen.findByText('You are an Orvana member');
  expect(opened).toEqual([expect.objectContaining({ name: 'TabBar' })]);
  expect(await memberships()).toHaveLength(1);
});
