import { useSelector } from 'react-redux';
import {
  planFromCart,
  postAppsFlyerOrvanaAddRemoveCartEvent,
} from '@/components/shared/plans/webPage/events';
import { Orvana } from '@/config/strings/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import {
  orvanaMembershipSelector,
  setIsOrvanaSubscription,
  setOrvanaMembershipCharges,
  setOrvanaPlanSelected,
} from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { reportCartAction } from '../shared/events';
import { useCartChange } from '../shared/useCartChange';
import { useCartPayment } from '../shared/useCartPayment';

const SOURCE = 'Cart(Pharma)';

/** Puts a membership into the cart of medicines, takes it out, and lets a member's benefits apply to it. */
export function useCartMembership() {
  const change = useCartChange();
  const { healthCredits } = useCartPayment();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { setIsDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const { cartSubscriptionDetails: inCart, serverCartLoading } = useSelector(pharmacyCartSelector);

  async function choose({ subPlanId }: MembershipPlan) {
    const answer = await change('SUBSCRIPTION_ADDED_TO_CART', {
      subscription: {
        planPurchaseDetails: { planId: Orvana.ORVANAPlan, subPlanId },
        orvanaAddedToCart: true,
        subscriptionApplied: true,
      },
    });
    return Boolean(answer?.data?.subscriptionDetails?.orvanaAddedToCart);
  }

  return {
    isSaving: serverCartLoading,
    report: (action: string) => reportCartAction(action, healthCredits),
    /** Puts another plan into the cart that has one. */
    choose,
    /** `onAdded` is told once the back end has the plan in the cart. */
    async add(plan: MembershipPlan, onAdded: () => void) {
      reportCartAction('orvana_added_to_cart', healthCredits, {
        'Orvana Price': plan.currentSellingPrice ?? 0,
      });
      if (await choose(plan)) onAdded();
    },
    async remove() {
      const plan = (orvanaMembershipSelector(store.getState()).orvanaPlanSelected ??
        inCart?.planPurchaseDetails) as MembershipPlan | null | undefined;
      // Who takes out a renewal is still a member.
      const isMember = Boolean(inCart?.userSubscriptionId);
      const removal = change('SUBSCRIPTION_REMOVED_FROM_CART', {
        subscription: {
          planPurchaseDetails: { planId: null, subPlanId: null },
          orvanaAddedToCart: false,
          ...(!isMember && { userSubscriptionId: null, subscriptionApplied: false }),
        },
      });
      if (plan) {
        planFromCart({ patient, family, validity: null }, SOURCE, plan);
        postAppsFlyerOrvanaAddRemoveCartEvent(plan, SOURCE, 'remove', patient);
      }
      if (!(await removal)) return;
      store.dispatch(setOrvanaPlanSelected(null));
      // Else the cart asks for that much more to reach the least order.
      store.dispatch(setOrvanaMembershipCharges(0));
      store.dispatch(setIsOrvanaSubscription(isMember));
      setIsDiagnosticOrvanaSubscription(isMember);
    },
    /** The benefits take the place of the cart's coupon. */
    applyBenefits: () =>
      void change('COUPON_REMOVED_FROM_CART', {
        coupon: '',
        subscription: {
          subscriptionApplied: Boolean(inCart?.userSubscriptionId || inCart?.orvanaAddedToCart),
        },
      }),
  };
}
