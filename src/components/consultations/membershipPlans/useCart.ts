/*
 * Keeps the chosen plan in step between the membership slice, which holds the selection, the
 * charges and the sub-plan id, and the cart, which `save` updates through a pharmacy action. `add`
 * does the cart part alone, while `preselect` and `clear` set the slice first and then save.
 */
import { useCurrentPatient } from '@/providers/patients';
import { Orvana } from '@/config/strings/membership';
import { useClient } from '@/graphql/client/context';
import { PharmacyActionTypes } from '@/store/actionTypes';
import {
  setOrvanaMembershipCharges,
  setOrvanaPlanSelected,
  setOrvanaSubPlanId,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import type { Plan } from './model';

const { dispatch } = store;

/** The plan in the cart that the back end keeps for the user. */
export function useCart() {
  const client = useClient();
  const patient = useCurrentPatient();

  function save(plan: Plan | null) {
    // For a null plan both ids are null and both flags false, so a removal states the empty cart
    // explicitly.
    const planPurchaseDetails = {
      planId: plan && Orvana.ORVANAPlan,
      subPlanId: plan && plan.subPlanId,
    };
    const isAdded = plan !== null;
    const subscription = { planPurchaseDetails, orvanaAddedToCart: isAdded, subscriptionApplied: isAdded };
    dispatch({
      type: isAdded
        ? PharmacyActionTypes.SUBSCRIPTION_ADDED_TO_CART
        : PharmacyActionTypes.SUBSCRIPTION_REMOVED_FROM_CART,
      payload: { client, cartInputDataV2: { subscription, patientId: patient?.id ?? '' } },
    });
  }

  // A plan without a selling price is charged as 0. Touches the slice only, not the cart.
  function setPrice(plan: Plan) {
    dispatch(setOrvanaMembershipCharges(plan.currentSellingPrice ?? 0));
    dispatch(setOrvanaSubPlanId(plan.subPlanId));
  }

  return {
    add: save,
    /** Adds a plan that the user did not tap. */
    preselect(plan: Plan) {
      dispatch(setOrvanaPlanSelected(plan));
      setPrice(plan);
      save(plan);
    },
    setPrice,
    clear() {
      dispatch(setOrvanaPlanSelected(null));
      dispatch(setOrvanaMembershipCharges(0));
      save(null);
    },
  };
}
