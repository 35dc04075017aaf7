import { useEffect, useEffectEvent } from 'react';
import {
  resetOrvanaAddedValues,
  setSelectedOrvanaMembershipPlan,
} from '@/components/shared/plans/labTestPlans';
import { AppConfig } from '@/config/AppConfig';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Review } from '../review/types';

/** Whoever has a membership, pays in cash or gives another sample is sold none. */
export const isPlanOffered = (
  { mode, isModifyCOD }: Pick<Review, 'mode' | 'isModifyCOD'>,
  isSubscriber: boolean,
) => !isSubscriber && mode !== 'resample' && !isModifyCOD;

/** Lets the page begin with the plan that the settings put into the cart, and without one that cannot be sold. */
export function usePlanChoice(review: Review) {
  const cart = useDiagnosticsCart();
  const { isOrvanaAddedToCart: isInCart, isOrvanaPlanRemoved, selectedOrvanaPlan } = cart;
  const isOffered = isPlanOffered(review, cart.isDiagnosticOrvanaSubscription);
  const isUnwanted = isInCart && !isOffered;
  const isPlanKnown = review.plan !== undefined;

  const begin = useEffectEvent(() => {
    const isPreselected = AppConfig.Configuration.ORVANA_PLAN_PRESELECTED && !isOrvanaPlanRemoved;
    const isMissing = isInCart ? !selectedOrvanaPlan?.subPlanId : isPreselected;
    if (isOffered && isMissing && review.plan) setSelectedOrvanaMembershipPlan(review.plan, cart);
  });
  // The prices of the plans have to be known first.
  useEffect(() => begin(), [isPlanKnown]);

  const drop = useEffectEvent(() => resetOrvanaAddedValues(cart));
  useEffect(() => {
    if (isUnwanted) drop();
  }, [isUnwanted]);
}
