import { useSelector } from 'react-redux';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import {
  orvanaMembershipSelector,
  setConsultationPlan,
  setOrvanaSubPlanId,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { usePlanInCart } from './usePlanInCart';

function put(plan: MembershipPlan | null) {
  store.dispatch(setConsultationPlan(plan));
  if (plan) store.dispatch(setOrvanaSubPlanId(plan.subPlanId));
}

/**
 * Where a picked plan waits for its payment: with the consultation that it is picked for, or else in the cart of
 * medicines, whose next order would charge for it.
 */
export function usePickedPlan(isForConsultation = false) {
  const { consultationPlan, orvanaPlanSelected } = useSelector(orvanaMembershipSelector);
  const cart = usePlanInCart();
  return isForConsultation
    ? { selected: consultationPlan, add: put, clear: () => put(null) }
    : { selected: orvanaPlanSelected, add: cart.add, clear: cart.clear };
}

export type PickedPlan = ReturnType<typeof usePickedPlan>;
