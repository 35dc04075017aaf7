/*
 * Records a chosen membership plan where its payment will look for it, then moves the user on. A
 * plan to be paid at once goes straight to the subscription cart; otherwise the opener's params
 * select the diagnostics cart, a consultation or the pharmacy cart. The plan travels through the
 * store or a context, not through route params, so it must be set before navigating.
 */
import type { Navigation } from '@/common/navigation';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { useClient } from '@/graphql/client/context';
import { storage } from '@/platform/storage';
import { PharmacyActionTypes } from '@/store/actionTypes';
import {
  setAutoOrvanaPlanAdded,
  setConsultationPlan,
  setDefaultOrvanaPlan,
  setIsOrvanaSubscription,
  setOrvanaMembershipCharges,
  setOrvanaPlanSelected,
  setOrvanaSubPlanId,
} from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import {
  planToCart,
  postAppsFlyerOrvanaAddRemoveCartEvent,
  type Reader,
} from '@/components/shared/plans/webPage/events';
import type { CommonWebViewParams, Heard } from '@/components/shared/plans/webPage/model';

const { dispatch } = store;

/**
 * A plan without a selling price is charged as 0. The sub plan id is set along with it so that the
 * two belong to the same plan.
 */
function setPrice({ currentSellingPrice = 0, subPlanId }: MembershipPlan) {
  dispatch(setOrvanaMembershipCharges(currentSellingPrice));
  dispatch(setOrvanaSubPlanId(subPlanId));
}

/** Takes a membership plan that was chosen on a page to where it is paid. */
export function usePlanChoice(params: CommonWebViewParams, reader: Reader) {
  const client = useClient();
  const { setIsOrvanaAddedToCart, setSelectedOrvanaPlan } = useDiagnosticsCart();
  const { orvanaEventSource } = params;

  // Shared by the consultation and pharmacy paths. It clears the default plan and the mark of an
  // automatic one before the choice is reported.
  function tellChoice(plan: MembershipPlan) {
    dispatch(setDefaultOrvanaPlan(null));
    dispatch(setAutoOrvanaPlanAdded(false));
    planToCart(reader, orvanaEventSource, plan);
    postAppsFlyerOrvanaAddRemoveCartEvent(plan, orvanaEventSource, 'add', reader.patient);
  }

  function putIntoPharmacyCart(plan: MembershipPlan, text: string) {
    tellChoice(plan);
    dispatch(setOrvanaPlanSelected(plan));
    dispatch(setIsOrvanaSubscription(true));
    setPrice(plan);
    // Keeps the text just as the page sent it. Nothing waits for the write, and a failure is
    // dropped because the store already holds the plan.
    void storage.set(StorageKeys.orvanaPlanSelected, text).catch(() => {});
    const subscription = {
      planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: plan.subPlanId },
      orvanaAddedToCart: true,
      subscriptionApplied: true,
    };
    const cartInputDataV2 = { subscription, patientId: reader.patient?.id ?? '' };
    dispatch({ type: PharmacyActionTypes.SUBSCRIPTION_ADDED_TO_CART, payload: { client, cartInputDataV2 } });
  }

  // Paying is checked first, so it overrides where the page was opened from.
  return (navigation: Navigation, plan: MembershipPlan, { isPaying }: Heard, text: string) => {
    // The opener is told only when it set isCallback as well as passing a function.
    const tellOpener = () => {
      if (params.isCallback) params.onPlanSelected?.();
    };
    if (isPaying) {
      dispatch(setDefaultOrvanaPlan(null));
      dispatch(setOrvanaPlanSelected(plan));
      // The cart gets just the source and the action here, which is why the plan is dispatched
      // first.
      navigation.navigate(AppRoutes.SubscriptionCart, { orvanaEventSource, action: 'PAY' });
      return tellOpener();
    }
    if (params.source === 'Diagnostic Cart') {
      setIsOrvanaAddedToCart(true);
      setSelectedOrvanaPlan(plan);
      dispatch(setOrvanaSubPlanId(plan.subPlanId));
    } else if (params.isForConsultation) {
      tellChoice(plan);
      dispatch(setConsultationPlan(plan));
      dispatch(setOrvanaSubPlanId(plan.subPlanId));
    } else {
      // Read straight from the store for its value at this moment, and before the plan is added,
      // so the plan cannot affect the count. Only a known empty list leads to the subscription
      // cart: a cart not loaded yet is undefined, not 0, and the page just goes back.
      const { serverCartItems } = pharmacyCartSelector(store.getState());
      putIntoPharmacyCart(plan, text);
      // With nothing else in the cart the plan is bought by itself.
      if (serverCartItems?.length === 0)
        return navigation.navigate(AppRoutes.SubscriptionCart, { orvanaEventSource });
    }
    // The page is left before the opener hears of the plan, so its callback runs after the back
    // step was requested.
    navigation.goBack();
    return tellOpener();
  };
}
