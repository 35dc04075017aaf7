/*
 * Drives the membership part of the pharmacy cart through a small host screen, against the real
 * store and a signed-in customer. `show` empties the cart, loads the plans, mounts `Cart` and puts
 * one medicine in; each test then presses buttons or sends cart changes and checks both the screen
 * and the store. The plans live in a module variable that `show` fills and `Cart` reads while
 * rendering, so they have to be loaded before the screen is mounted.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Orvana } from '@/config/strings/membership';
import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { isCartOrvanaSubscribed } from '@/helpers/pharmacy/cartPrices';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { setOrvanaMembershipCharges } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector, resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { BuyOrRenewOrvana } from './BuyOrRenewOrvana';
import { MembershipAddedToast } from './MembershipAddedToast';
import { OrvanaBenefits } from './OrvanaBenefits';
import { OrvanaInCartItemsSection } from './OrvanaInCartItemsSection';
import { OrvanaPlansPopup } from './OrvanaPlansPopup';

/**
 * Filling this does not make React render again, which is why `show` assigns it before it calls
 * `showTo`.
 */
let plans: MembershipPlan[] = [];

function Cart() {
  const { cartSubscriptionDetails: details } = useSelector(pharmacyCartSelector);
  const [showMembershipPlans, setShowMembershipPlans] = useState(false);
  const [isToastShown, setShowMembershipAddedToast] = useState(false);
  // The buy card and the popup get the same two setters, so whichever of them adds a plan raises
  // the one toast, and both control the same popup.
  const host = { membershipPlans: plans, setShowMembershipPlans, setShowMembershipAddedToast };
  const isMember = isCartOrvanaSubscribed(
    '',
    details?.userSubscriptionId,
    details?.subscriptionApplied,
    details?.orvanaAddedToCart,
  );
  return (
    <View>
      {details?.orvanaAddedToCart && <OrvanaInCartItemsSection membershipPlans={plans} />}
      {isMember ? <OrvanaBenefits isOrvanaCart /> : <BuyOrRenewOrvana {...host} />}
      {isToastShown && <MembershipAddedToast />}
      <OrvanaPlansPopup
        {...host}
        showMembershipPlans={showMembershipPlans}
        source="Pharma Cart"
        orvanaEventSource="Cart(Pharma)"
      />
    </View>
  );
}

const CartScreen = () => (
  <DiagnosticsCartProvider>
    <Cart />
  </DiagnosticsCartProvider>
);
const inCart = () => store.getState().pharmacyCart.cartSubscriptionDetails;
/**
 * A plan is recognised on screen by its price, so the checks need plans whose prices differ.
 */
const nameOf = (plan: MembershipPlan) => rupees(plan.currentSellingPrice);

/**
 * Returns `change`, so that a test can alter the cart as the server calls do, without a button for
 * it.
 */
async function show(mobile: string) {
  // The store outlives a single test; without the reset the lines and membership of the previous
  // customer would still be there.
  await act(() => void store.dispatch(resetPharmacyCart()));
  const { client, change } = await pharmacyCustomer(mobile);
  const { data } = await fetchOrvanaMembershipPlans(client);
  plans = data.GetPlanDetailsByPlanId!.response!.plan_summary as MembershipPlan[];
  await showTo(mobile, CartScreen);
  await act(() => void change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 3 }) }));
  // Three vitamins are expected as one line. The tests start only after that answer, so a late one
  // cannot overwrite what they do next.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toHaveLength(1));
  return change;
}

test('a plan is said to be in the cart once it is, and can be changed and taken out there', async () => {
  await show('9700000621');
  const reconnect = disturb('mutation saveCartV2', 'noConnection');
  await userEvent.press(await screen.findByTestId('button-addOrvana'));
  // The error has to arrive first: checked any earlier, the missing toast would prove nothing, as
  // the save would still be running.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartErrorMessage).toBeTruthy());
  expect(screen.queryByText(/successfully added/)).toBeNull();
  reconnect();

  await userEvent.press(screen.getByText('View Plans'));
  const last = plans.at(-1)!;
  await userEvent.press(await screen.findByTestId(`button-plan-${last.subPlanId}`));
  await userEvent.press(screen.getByText('ADD TO CART'));
  await screen.findByText('Membership successfully added to cart!');
  expect(inCart()?.planPurchaseDetails?.subPlanId).toBe(last.subPlanId);
  expect(screen.getByText(nameOf(last))).toBeOnTheScreen();

  await userEvent.press(screen.getByTestId('skuReminderList'));
  // The cast adds the duration, which the plan type does not promise as a number but the label is
  // built from.
  const [first] = plans as [MembershipPlan & { durationInMonth: number }];
  // The anchors keep a short duration from matching a longer one: without `^`, a plan of 1 month
  // would also find "11 months plan". The optional "s" covers both singular and plural.
  await userEvent.press(await screen.findByText(new RegExp(`^${first.durationInMonth} months? plan$`)));
  await screen.findByText(nameOf(first));

  // As the plans on home of the pharmacy do.
  await act(() => void store.dispatch(setOrvanaMembershipCharges(first.currentSellingPrice!)));
  await userEvent.press(screen.getByTestId('button-removeOrvana'));
  await screen.findByTestId('button-addOrvana');
  expect(inCart()?.orvanaAddedToCart).toBe(false);
  // The charge was made non-zero above, so zero here shows that the removal cleared it. That
  // happens only after the removal is answered, hence the wait.
  await waitFor(() => expect(store.getState().orvanaMembership.orvanaMembershipCharges).toBe(0));
});

test('a coupon that keeps the benefits of a member away leaves the cart for them', async () => {
  const change = await show('9805100021');
  const benefits = await screen.findByTestId('button-orvanaBenefits');
  await screen.findByText('Benefits Applied');
  // Both fields travel in one change, so the cart never holds the coupon together with applied
  // benefits.
  const coupon = { coupon: 'CASHBACK15', subscription: { subscriptionApplied: false } };
  await act(() => void change('COUPON_ADDED_TO_CART', coupon));
  await screen.findByText('Orvana can’t be applied with coupon code - ‘CASHBACK15’');

  // This is the element found before the coupon came, so the button has to stay mounted while its
  // text changes.
  await userEvent.press(benefits);
  await screen.findByText('Benefits Applied');
  expect(store.getState().pharmacyCart.cartCoupon?.coupon).toBeFalsy();
  expect(inCart()?.subscriptionApplied).toBe(true);
});

test('a member who takes a renewal out of the cart keeps the benefits of the running membership', async () => {
  const change = await show('9899800021');
  // The renewal names no `userSubscriptionId`; the member's own one has to survive in the cart,
  // because the removal decides by it whether the benefits stay.
  const subscription = {
    planPurchaseDetails: { planId: Orvana.ORVANAPlan, subPlanId: plans[0]!.subPlanId },
    orvanaAddedToCart: true,
    subscriptionApplied: true,
  };
  await act(() => void change('SUBSCRIPTION_ADDED_TO_CART', { subscription }));
  await userEvent.press(await screen.findByTestId('button-removeOrvana'));
  await waitFor(() => expect(inCart()?.orvanaAddedToCart).toBe(false));
  expect(screen.getByText('Benefits Applied')).toBeOnTheScreen();
});
