/*
 * Drives the membership picker through rendered screens and checks what it leaves in the store,
 * the back end's cart, the analytics and the navigation. `showCheckout` renders the picker
 * directly with checkout props, while `openShop` goes through `Shop`, which opens `MembershipSale`
 * over a page. The tests share one store and one `lastOrder`, so both are reset before each of
 * them. `disturb` makes a named call fail or answer differently until the function it returns is
 * called.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { Text } from '@/components/ui/Text';
import { lastOrder } from '../purchase/planOrder';
import * as calls from '@/graphql/calls/membership';
import { cleverTap } from '@/platform/analytics';
import {
  isOrvanaSubscribed,
  resetOrvanaMembershipSlice,
  setOrvanaSubscriptionId,
} from '@/store/orvanaMembership/slice';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { fetchCartServerCall, saveCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../../../jest/planBuyer';
import type { OrvanaMembershipPlansProps } from './model';
import { OrvanaMembershipPlans } from './OrvanaMembershipPlans';
import { MembershipSale } from './MembershipPopups';

const membership = () => store.getState().orvanaMembership;
/** The plan in the cart of the back end, as its last answer has it. */
const planInCart = () =>
  store.getState().pharmacyCart.cartSubscriptionDetails?.planPurchaseDetails?.subPlanId ?? null;
/**
 * Waits for a cart answer before looking at its plan. `planInCart` also gives null when no answer
 * has come yet, so without the first check `cartHolds(null)` would pass at once and prove nothing.
 */
const cartHolds = (subPlanId: string | null) =>
  waitFor(() => {
    expect(store.getState().pharmacyCart.cartSubscriptionDetails).not.toBeNull();
    expect(planInCart()).toBe(subPlanId);
  });

// A remembered order would otherwise carry over from one test to the next. The `act` result is
// returned so that Jest waits for it before the test starts.
beforeEach(() => {
  lastOrder.current = undefined;
  return act(() => {
    store.dispatch(resetOrvanaMembershipSlice());
    store.dispatch(resetPharmacyCart());
  });
});

/**
 * The given props are spread last, so a test can replace the defaults, as the last one does with
 * `isConsultJourney: false` and another `from`.
 */
const showCheckout = (mobile: string, props: OrvanaMembershipPlansProps) =>
  showWidget(
    mobile,
    () => (
      <DiagnosticsCartProvider>
        <OrvanaMembershipPlans isConsultJourney from="VC_CART" orvanaEventSource="Cart(VC)" {...props} />
      </DiagnosticsCartProvider>
    ),
    [AppRoutes.CommonWebView],
  );

test('a checkout offers the usual plan in the cart, and takes out what the user does not want', async () => {
  const mobile = '9911500201';
  // A fee of 400 brings a plan along without a press; the next test shows that 399 does not.
  await showCheckout(mobile, { doctorFees: 400, careDiscountPrice: 100 });
  await screen.findByText(/on this Consult with ORVANA membership/);
  expect(membership()).toMatchObject({
    consultationPlan: { subPlanId: 'orvana-12' },
    orvanaSubPlanId: 'orvana-12',
  });
  // This REMOVE belongs to the full card. It leaves the discs in place with nothing selected, so
  // the link itself goes too.
  await fireEvent.press(screen.getByText('REMOVE'));
  expect(membership().consultationPlan).toBeNull();
  expect(screen.queryByText('REMOVE')).toBeNull();

  // A plan the user picks is neither preselected nor auto-added, so the card shrinks to the
  // confirmation with its price.
  await fireEvent.press(screen.getByTestId('button-plan-orvana-6'));
  screen.getByText('Plan added to cart!');
  screen.getByText('₹299');
  await toldBy(mobile, 'Orvana Plan to Cart', {
    plan_id: 'orvana-6',
    navigation_source: 'Cart(VC)',
    orvana_end_date: 'No Subscription',
  });
  // This REMOVE belongs to the confirmation; the discs coming back show that the full card has
  // returned.
  await fireEvent.press(screen.getByText('REMOVE'));
  await screen.findByTestId('button-plan-orvana-6');
  // The medicines of the same user are another matter.
  expect(store.getState().pharmacyCart.cartSubscriptionDetails).toBeNull();
  await toldBy(mobile, 'Orvana Plan Removed from cart', { plan_id: 'orvana-6' });
});

test('a cheaper consultation brings no plan', async () => {
  const ended = jest.fn();
  await showCheckout('9911500202', {
    doctorFees: 399,
    cashbackEnabled: true,
    cashbackAmount: 75,
    onEndApiCall: ended,
  });
  await screen.findByTestId('button-plan-orvana-12');
  // The end of the fetch is told exactly once, even though no plan is put in the cart.
  expect(ended).toHaveBeenCalledTimes(1);
  // The cashback amount of 75 is what the saving line shows when cashback is enabled.
  screen.getByText('Get upto 75 HC on this Consult');
  expect(membership()).toMatchObject({ consultationPlan: null, defaultOrvanaPlan: null });
  await fireEvent.press(screen.getByText('KNOW MORE'));
  expect(await whereItLed()).toEqual([
    AppRoutes.CommonWebView,
    {
      url: expect.stringContaining('/consult-landing?header=false') as unknown,
      orvanaEventSource: 'Cart(VC)',
      helpButton: true,
      isForConsultation: true,
    },
  ]);
});

test('a plan that is agreed to before a booking gives the prices of members', async () => {
  await showCheckout('9911500206', { isModal: true, from: 'VC_DOCTOR_PROFILE' });
  await screen.findByTestId('button-plan-orvana-12');
  // No disc is pressed first: the button is disabled without a plan, so this press works only
  // because one is already chosen. Without `buyNow` it agrees to the plan and buys nothing yet.
  await fireEvent.press(screen.getByTestId('button-membershipPlans'));
  expect(isOrvanaSubscribed(store.getState())).toBe(true);
});

test('plans that come late raise no price that the checkout has shown without them', async () => {
  const ended = jest.fn();
  const restore = disturb('GetPlanDetailsByPlanId', 'noConnection');
  // The fee is 400 on purpose: had the plans come in time, one would have been added. The null
  // plans at the end therefore result from the delay and not from the fee.
  await showCheckout('9911500205', { doctorFees: 400, onEndApiCall: ended });
  // `onEndApiCall` must fire after a failed fetch too. From then on the checkout has shown its
  // price, and plans that follow may not change it.
  await waitFor(() => expect(ended).toHaveBeenCalled());
  restore();
  // With the connection back, this news is what brings the plans onto the screen.
  tellNews();
  await screen.findByTestId('button-plan-orvana-12');
  expect(membership()).toMatchObject({ consultationPlan: null, defaultOrvanaPlan: null });
});

/**
 * A page with two controls: one opens the sale, the other sets the health credits to 199. That
 * covers `orvana-3` at 199 exactly and falls short of `orvana-6` at 299, so the disc a test
 * presses decides between credits and payment.
 */
function Shop() {
  const [isOpen, setIsOpen] = useState(false);
  const { setHealthCredits } = useAppCommonData();
  return (
    <DiagnosticsCartProvider>
      <Text onPress={() => setIsOpen(true)}>Shop</Text>
      <Text onPress={() => setHealthCredits(199)}>Credits</Text>
      <MembershipSale
        isOpen={isOpen}
        membershipPlans={plans}
        onClose={() => setIsOpen(false)}
        from="HOME"
        source="HOME"
        orvanaEventSource="Banner"
        activationEventSource="Banner"
      />
    </DiagnosticsCartProvider>
  );
}

const plans = [
  { subPlanId: 'orvana-3', durationInMonth: 3, currentSellingPrice: 199 },
  { subPlanId: 'orvana-6', durationInMonth: 6, currentSellingPrice: 299, defaultPack: true },
];

/**
 * The credits are set before the sale opens, so the picker starts with them. The title is awaited
 * because the code of the sale is loaded lazily.
 */
async function openShop(mobile: string) {
  await showWidget(mobile, Shop, [AppRoutes.SubscriptionCart, AppRoutes.CommonWebView]);
  await fireEvent.press(screen.getByText('Credits'));
  await fireEvent.press(screen.getByText('Shop'));
  await screen.findByText('Orvana Membership Plans');
}
const press = () => fireEvent.press(screen.getByTestId('button-membershipPlans'));

test('sells a plan for health credits, and leaves none in any cart of the family to be paid again', async () => {
  // The second patient of the family gets a cart with a plan in it, to see whether a purchase from
  // the shop clears that one too.
  const { client, patients } = await pharmacyCustomer('9700300271');
  const patientId = patients[1]!.id;
  const planPurchaseDetails = { planId: 'ORVANAPlan', subPlanId: 'orvana-3' };
  const subscription = { planPurchaseDetails, orvanaAddedToCart: true, subscriptionApplied: true };
  await saveCartServerCall({ client, cartInputDataV2: { patientId, subscription } });
  // Reads the other patient's cart from the back end and not from the store, whose cart the
  // purchase also changes.
  const planOfOther = async () =>
    (await fetchCartServerCall({ client, patientId })).data.fetchCartV2?.data?.subscriptionDetails;
  // Proves that the plan was really saved; otherwise the check after the purchase could pass on a
  // cart that never held one.
  expect(await planOfOther()).toMatchObject({ planPurchaseDetails });

  await openShop('9700300271');
  // Nothing is picked yet, so the button is disabled and the picker has to stay open.
  await press();
  screen.getByText('Orvana Membership Plans');
  await fireEvent.press(screen.getByTestId('button-plan-orvana-3'));
  // The pick must have reached the back end's cart before the purchase, so that the empty cart
  // afterwards shows a removal.
  await cartHolds('orvana-3');
  // The 199 credits equal the price of 199, and an equal amount is enough to pay with credits.
  screen.getByText('UPGRADE WITH 199 HC');
  await press();
  await screen.findByText('Orvana Membership Activated!');
  await cartHolds(null);
  // The plan goes, but `subscriptionApplied` stays true: the family has just become members and
  // keeps those prices.
  const left = { orvanaAddedToCart: false, subscriptionApplied: true };
  // Asked repeatedly, since the other cart may be cleared only after the activation is on the
  // screen.
  await waitFor(async () => expect(await planOfOther()).toMatchObject(left));
  await fireEvent.press(screen.getByText('RETURN TO HOMEPAGE'));
  expect(screen.queryByText('Orvana Membership Activated!')).toBeNull();
});

test('leads to the payment where the credits do not suffice', async () => {
  await openShop('9800300272');
  await fireEvent.press(screen.getByTestId('button-plan-orvana-6'));
  // 199 credits do not cover 299, so the title shows rupees and the press leads to the cart for
  // payment.
  screen.getByText('UPGRADE WITH ₹299');
  await press();
  expect(await whereItLed()).toEqual([AppRoutes.SubscriptionCart, { orvanaEventSource: 'Banner' }]);
});

test('a plan whose payment the back end refuses is not bought, and gives no prices of members', async () => {
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // `spyOn` returns the existing mock if `alert` is already mocked, so earlier calls are cleared;
  // the check below reads the first recorded one.
  told.mockClear();
  const event = jest.spyOn(cleverTap, 'event');
  await openShop('9700300273');
  // The order call succeeds as a request, and only its `payment_status` says that the payment
  // failed.
  const restore = disturb('createOrderV2', () => ({
    data: { createOrderV2: { payment_status: 'TXN_FAILURE' } },
  }));
  await fireEvent.press(screen.getByTestId('button-plan-orvana-3'));
  await press();
  await waitFor(() => expect(told.mock.calls[0]?.[1]).toMatch(/^Something went wrong/));
  expect(screen.queryByText('Orvana Membership Activated!')).toBeNull();
  expect(isOrvanaSubscribed(store.getState())).toBe(false);
  await cartHolds(null);
  // A refused payment is a regular answer and must not be reported as an API error.
  expect(event).not.toHaveBeenCalledWith('Patient API_Error', expect.anything());
  restore();
});

test('whoever tries again after a lost answer has paid once, and hears it', async () => {
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  told.mockClear();
  const { credits, memberships } = await planBuyer('9700300274');
  // Read before the purchase, as the balance that the final check counts from.
  const { availableHC: before } = await credits();
  await openShop('9700300274');
  // The order is placed but its answer is lost, and the lookup of the order fails as well. The app
  // therefore cannot tell whether the plan was paid.
  const restore = [disturb('createOrderV2', 'lostAnswer'), disturb('getOrderInternal', 'noConnection')];
  await fireEvent.press(screen.getByTestId('button-plan-orvana-3'));
  await press();
  await waitFor(() => expect(told.mock.calls[0]?.[1]).toMatch(/you will not pay twice/));
  // Both calls work again before the second attempt.
  for (const reconnect of restore) reconnect();

  // The sale is opened anew and the same plan picked once more, as a user would who believes that
  // nothing was bought.
  await fireEvent.press(screen.getByText('Shop'));
  await fireEvent.press(await screen.findByTestId('button-plan-orvana-3'));
  await press();
  await screen.findByText('Orvana Membership Activated!');
  expect(await memberships()).toHaveLength(1);
  // Two attempts may cost 199 only once: from a balance of 500, say, 301 must be left and not 102.
  expect((await credits()).availableHC).toBe(before! - 199);
});

// Three ways of leaving the picker without buying, which must all have the same effect. The back
// key is simulated by firing `requestClose` two parents above the backdrop.
test.each([
  ['the cross', () => fireEvent.press(screen.getByTestId('button-closeMembershipPlans'))],
  ['the back key', () => fireEvent(screen.getByTestId('overlay-backdrop').parent!.parent!, 'requestClose')],
  ['reading more', () => fireEvent.press(screen.getByText('KNOW MORE'))],
])('%s empties the cart of any plan', async (_, close) => {
  await openShop('9911500203');
  await fireEvent.press(screen.getByTestId('button-plan-orvana-3'));
  // Without this wait the picker could close before the plan was saved, and the empty cart would
  // prove nothing.
  await cartHolds('orvana-3');
  await close();
  await cartHolds(null);
  expect(screen.queryByText('Orvana Membership Plans')).toBeNull();
  expect(membership().orvanaPlanSelected).toBeNull();
});

test('a member who renews nothing keeps the prices of a member', async () => {
  await openShop('9800300275');
  // Makes the store hold a subscription while the picker is open, before it is closed without a
  // pick.
  await act(() => store.dispatch(setOrvanaSubscriptionId('held')));
  await fireEvent.press(screen.getByTestId('button-closeMembershipPlans'));
  await cartHolds(null);
  // No plan is in the cart, yet the prices of members still apply: closing removes the plan to be
  // bought, not the membership already held.
  expect(store.getState().pharmacyCart.cartSubscriptionDetails?.subscriptionApplied).toBe(true);
  expect(membership().isOrvanaSubscription).toBe(true);
});

test('a picker that closed before its plans came puts nothing into the cart', async () => {
  type Answer = Awaited<ReturnType<typeof calls.fetchOrvanaMembershipPlans>>;
  // The test holds the answer back and resolves it by hand, which fixes the order: the fetch
  // starts, the picker unmounts, then the plans arrive.
  const { promise, resolve } = Promise.withResolvers<Answer>();
  const asked = jest.spyOn(calls, 'fetchOrvanaMembershipPlans').mockReturnValueOnce(promise);
  await showCheckout('9911500204', { isModal: true, isConsultJourney: false, from: 'PHARMACY_HOME' });
  expect(asked).toHaveBeenCalledTimes(1);
  await screen.unmount();
  // The late answer contains `orvana-6` as the default pack, so there is a plan that could wrongly
  // be picked.
  const response = { _id: null, name: null, plan_id: null, plan_summary: plans };
  await act(async () => resolve({ data: { GetPlanDetailsByPlanId: { response } } } as Answer));
  expect(membership().orvanaPlanSelected).toBeNull();
});
