import { useEffect, useEffectEvent, useState } from 'react';
import { ORVANA_PLAN_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { DiagnosticOrvanaMembershipPlansViewed } from '@/helpers/analytics/labTests/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { selectDefaultPlan } from '@/store/orvanaMembership/slice';
import { AppRoutes } from '@/common/routes';
import { fetchOrvanaPlans } from '@/components/shared/plans/labTestPlans';
import { usePlanReader } from './usePlanReader';

type PlanListInputs = { membershipPlans: MembershipPlan[]; planToHighLight?: MembershipPlan; source: string };

/** The plans to choose from, and the choice. */
export function usePlanList({ membershipPlans, planToHighLight, source }: PlanListInputs) {
  const client = useClient();
  const { setOrvanaMembershipPlans } = useDiagnosticsCart();
  const readerOf = usePlanReader();
  const [plans, setPlans] = useState(membershipPlans);
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [chosen, choose] = useState(() => planToHighLight ?? selectDefaultPlan(membershipPlans));

  const load = useEffectEvent(() => fetchOrvanaPlans(client, source));
  const take = useEffectEvent((found: MembershipPlan[] | undefined) => {
    setHasFailed(!found?.length);
    if (!found) return;
    setPlans(found);
    setOrvanaMembershipPlans(found);
  });
  const isMissing = plans.length === 0;
  useEffect(() => {
    if (isMissing) void load().then((found) => take(found));
  }, [isMissing, attempt]);

  const reportOpened = useEffectEvent(() =>
    DiagnosticOrvanaMembershipPlansViewed(
      readerOf(chosen),
      source === AppRoutes.ReviewOrder
        ? ORVANA_PLAN_VIEWED_SOURCE.CART_PAGE
        : ORVANA_PLAN_VIEWED_SOURCE.CART_WIDGET,
    ),
  );
  useEffect(() => reportOpened(), []);

  return {
    plans,
    hasFailed,
    retry: () => {
      setHasFailed(false);
      setAttempt(attempt + 1);
    },
    chosen,
    choose,
  };
}
