import type { VeloraClient } from '@/graphql/client/client';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { CommonBugFender } from '@/platform/logging';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { holdsMembership, setIsOrvanaSubscription, setOrvanaSubPlanId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

const { dispatch } = store;

/** The plans on sale; undefined when they cannot be loaded. The label tells the failure's page. */
export async function fetchOrvanaPlans(client: VeloraClient, sourceLabel: string) {
  try {
    return await plansOnSale(client);
  } catch (error) {
    void CommonBugFender(`fetchOrvanaPlans_GetPlanDetailsByPlanId_${sourceLabel}`, error);
    return undefined;
  }
}

type CartSetters = Pick<DiagnosticsCart, 'setIsOrvanaAddedToCart' | 'setSelectedOrvanaPlan'>;

/** Puts a plan into the lab-test cart, in place of another. The plan in the cart of medicines is another matter. */
export function setSelectedOrvanaMembershipPlan(plan: MembershipPlan, cart: CartSetters) {
  cart.setIsOrvanaAddedToCart(true);
  cart.setSelectedOrvanaPlan(plan);
  dispatch(setIsOrvanaSubscription(true));
  dispatch(setOrvanaSubPlanId(plan.subPlanId));
}

/** Takes the plan out of the lab-test cart again. A membership that the user holds stays. */
export function resetOrvanaAddedValues(cart: Pick<CartSetters, 'setIsOrvanaAddedToCart'>) {
  cart.setIsOrvanaAddedToCart(false);
  dispatch(setOrvanaSubPlanId(''));
  dispatch(setIsOrvanaSubscription(holdsMembership(store.getState())));
}

/** The user wants no plan: the review of the order must not put it back. */
export function refuseOrvanaPlan(cart: CartSetters & Pick<DiagnosticsCart, 'setIsOrvanaPlanRemoved'>) {
  resetOrvanaAddedValues(cart);
  cart.setSelectedOrvanaPlan(undefined);
  cart.setIsOrvanaPlanRemoved(true);
}
