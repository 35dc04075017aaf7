import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { CommonBugFender } from '@/platform/logging';
import { orvanaMembershipSelector, setMembershipPlans } from '@/store/orvanaMembership/slice';

/** The plan that a banner names, with what it costs today; none when the plans cannot be loaded. */
export function usePlanOnOffer() {
  const client = useClient();
  const dispatch = useDispatch();
  const { membershipPlans: plans } = useSelector(orvanaMembershipSelector);
  const [hasFailed, setHasFailed] = useState(false);

  const load = useEffectEvent(async () => {
    const { data } = await fetchOrvanaMembershipPlans(client);
    const found = data.GetPlanDetailsByPlanId?.response?.plan_summary as MembershipPlan[] | null | undefined;
    if (!found?.length) throw new Error('No plan is on offer');
    dispatch(setMembershipPlans(found));
  });
  const isMissing = !plans.length;
  useEffect(() => {
    if (!isMissing) return;
    load().catch((error: unknown) => {
      setHasFailed(true);
      void CommonBugFender('OrvanaHomeBanner_GetPlanDetailsByPlanId', error);
    });
  }, [isMissing]);

  const plan = plans[1] ?? plans[0];
  return {
    isLoading: isMissing && !hasFailed,
    price: plan?.currentSellingPrice ?? plan?.price,
    validity: plan?.durationInMonth,
  };
}
