/*
 * Loads the membership plans into the store when it holds none and returns two figures of one
 * plan. The answer reaches the caller through the store, so a list that is already there is used
 * without another request.
 */
import { useDispatch, useSelector } from 'react-redux';
import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import { orvanaMembershipSelector, setMembershipPlans } from '@/store/orvanaMembership/slice';

/** The price and the months of the second plan, which a banner names; none before the plans are known. */
export function usePlanOnOffer() {
  const client = useClient();
  const dispatch = useDispatch();
  const { membershipPlans: plans } = useSelector(orvanaMembershipSelector);

  useLoad(
    'OrvanaHomeBanner_GetPlanDetailsByPlanId',
    async () => {
      const { data } = await fetchOrvanaMembershipPlans(client);
      const found = data.GetPlanDetailsByPlanId?.response?.plan_summary as
        MembershipPlan[] | null | undefined;
      // An empty answer counts as a failure, so it isn't returned as a list of plans.
      if (!found?.length) throw new Error('No plan is on offer');
      return found;
    },
    { isWanted: !plans.length, onAnswer: (found) => dispatch(setMembershipPlans(found)) },
  );

  // With fewer than two plans both values are undefined, which callers must allow for.
  return { price: plans[1]?.price, validity: plans[1]?.durationInMonth };
}
