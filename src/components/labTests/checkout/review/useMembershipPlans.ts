import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { fetchOrvanaPlans, setSelectedOrvanaMembershipPlan } from '@/components/shared/plans/labTestPlans';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orvanaMembershipSelector, selectDefaultPlan } from '@/store/orvanaMembership/slice';
import type { Review } from './types';

/** The plans that can be bought with the tests, for who is no member yet. */
export function useMembershipPlans(): Pick<Review, 'membershipPlans' | 'plan' | 'isPlanAwaited'> {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { isMembershipUnknown } = useSelector(orvanaMembershipSelector);
  // Who may be a member already is offered none, unless the plan lies in the cart: they must be able to take it out.
  const mayBeMember = isMembershipUnknown && !cart.isOrvanaAddedToCart;
  const isOffered = !cart.isDiagnosticOrvanaSubscription && !mayBeMember;
  const { state, answer: found } = useLoad<MembershipPlan[] | undefined>(
    'ReviewOrder_plans',
    async (known) => (await fetchOrvanaPlans(client, AppRoutes.ReviewOrder)) ?? known,
    { key: isOffered ? 'plans' : '', isLive: true },
  );
  const store = useEffectEvent((plans: MembershipPlan[]) => cart.setOrvanaMembershipPlans(plans));
  useEffect(() => {
    if (found) store(found);
  }, [found]);

  const membershipPlans = found ?? [];
  const chosen = cart.selectedOrvanaPlan;
  // Who went back for another slot still wants the plan that they had chosen.
  const isWanted = useIsFocused() && isOffered && Boolean(chosen?.subPlanId);
  const keepPlan = useEffectEvent(() => chosen && setSelectedOrvanaMembershipPlan(chosen, cart));
  useEffect(() => {
    if (isWanted) keepPlan();
  }, [isWanted]);
  const plan = chosen?.subPlanId ? chosen : selectDefaultPlan(membershipPlans);
  return {
    membershipPlans,
    plan,
    isPlanAwaited: isOffered && cart.isOrvanaAddedToCart && !plan && state === 'loading',
  };
}
