import { useState } from 'react';
import { fetchOrvanaPlans, refuseOrvanaPlan } from '@/components/shared/plans/labTestPlans';
import { ORVANA_PLAN_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { DiagnosticOrvanaMembershipRemoved } from '@/helpers/analytics/labTests/membership';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { selectDefaultPlan } from '@/store/orvanaMembership/slice';
import { usePlanReader } from '../../plans/usePlanReader';

/** The membership plan in the lab-test cart, and the plans that can be chosen for it. */
export function useCartPlan() {
  const client = useClient();
  const readerOf = usePlanReader();
  const cart = useDiagnosticsCart();
  const [isListOpen, setIsListOpen] = useState(false);
  const plans = cart.orvanaMembershipPlans;
  const selected = cart.selectedOrvanaPlan;
  // The settings can put a plan into the cart without a choice: that is the usual one.
  const inCart = selected ?? selectDefaultPlan(plans);

  useLoad('DiagnosticCartBottomBar_plans', () => fetchOrvanaPlans(client, 'ReviewOrder'), {
    isWanted: !cart.isDiagnosticOrvanaSubscription,
    onAnswer: (found) => found && cart.setOrvanaMembershipPlans(found),
  });

  return {
    plans,
    selected,
    inCart,
    isListOpen,
    openList: () => setIsListOpen(true),
    closeList: () => setIsListOpen(false),
    remove() {
      refuseOrvanaPlan(cart);
      DiagnosticOrvanaMembershipRemoved(readerOf(inCart), ORVANA_PLAN_VIEWED_SOURCE.CART_WIDGET);
    },
  };
}
