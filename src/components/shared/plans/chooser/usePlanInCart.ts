import { useAllCurrentPatients } from '@/providers/patients';
import { Orvana } from '@/config/strings/membership';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { CommonBugFender } from '@/platform/logging';
import { PharmacyActionTypes } from '@/store/actionTypes';
import {
  holdsMembership,
  setOrvanaMembershipCharges,
  setOrvanaPlanSelected,
  setOrvanaSubPlanId,
  setRenewNow,
} from '@/store/orvanaMembership/slice';
import { sendCartChange } from '@/store/pharmacyCart/changes';
import { store } from '@/store/store';

const { dispatch } = store;

/** The plan in the cart that the back end keeps for the user. */
export function usePlanInCart() {
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();

  /** Without `hasBenefits` the cart keeps or loses the prices of a member as it did. */
  function save(plan: MembershipPlan | null, hasBenefits?: boolean) {
    const planPurchaseDetails = {
      planId: plan && Orvana.ORVANAPlan,
      subPlanId: plan && plan.subPlanId,
    };
    const isAdded = plan !== null;
    const subscription = {
      planPurchaseDetails,
      orvanaAddedToCart: isAdded,
      subscriptionApplied: isAdded || hasBenefits,
    };
    dispatch({
      type: isAdded
        ? PharmacyActionTypes.SUBSCRIPTION_ADDED_TO_CART
        : PharmacyActionTypes.SUBSCRIPTION_REMOVED_FROM_CART,
      payload: { client, cartInputDataV2: { subscription, patientId: patient?.id ?? '' } },
    });
    if (isAdded) return;
    // Each of the family has a cart, and it may have been put into that of whoever was chosen before.
    for (const { id: patientId } of family) {
      if (patientId === patient?.id) continue;
      const { answer } = sendCartChange({ client, cartInputDataV2: { subscription, patientId } });
      void answer.catch((error: unknown) => CommonBugFender('pharmacyCart_saveCart', error));
    }
  }

  function takeOut(hasBenefits?: boolean) {
    dispatch(setOrvanaPlanSelected(null));
    dispatch(setOrvanaMembershipCharges(0));
    save(null, hasBenefits);
  }

  return {
    add(plan: MembershipPlan) {
      dispatch(setOrvanaPlanSelected(plan));
      dispatch(setOrvanaMembershipCharges(plan.currentSellingPrice ?? 0));
      dispatch(setOrvanaSubPlanId(plan.subPlanId));
      save(plan);
    },
    /** Who is a member already stays one. */
    clear: () => takeOut(holdsMembership(store.getState()) ? undefined : false),
    /** Otherwise the next order of medicines would charge for the bought plan once more. */
    clearBought() {
      takeOut(true);
      dispatch(setRenewNow('no'));
    },
  };
}
