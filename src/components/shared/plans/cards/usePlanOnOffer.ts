import { useDispatch, useSelector } from 'react-redux';
import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import { orvanaMembershipSelector, setMembershipPlans } from '@/store/orvanaMembership/slice';

/** The plan that a banner names, with what it costs today; none when the plans cannot be loaded. */
export function usePlanOnOffer() {
  const client = useClient();
  const dispatch = useDispatch();
  const { membershipPlans: plans } = useSelector(orvanaMembershipSelector);
  const isMissing = !plans.length;

  const { state } = useLoad(
    'OrvanaHomeBanner_GetPlanDetailsByPlanId',
    async () => {
      const { data } = await fetchOrvanaMembershipPlans(client);
      const found = data.GetPlanDetailsByPlanId?.response?.plan_summary as
        MembershipPlan[] | null | undefined;
      if (!found?.length) throw new Error('No plan is on offer');
      return found;
    },
    { isWanted: isMissing, onAnswer: (found) => dispatch(setMembershipPlans(found)) },
  );

  const plan = plans[1] ?? plans[0];
  return {
    isLoading: isMissing && state === 'loading',
    price: plan?.currentSellingPrice ?? plan?.price,
    validity: plan?.durationInMonth,
  };
}
