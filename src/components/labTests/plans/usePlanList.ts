/*
 * Supplies the membership plans, loading them when the caller has none, and holds the user's
 * choice among them. Loaded plans are returned from here and also stored with the diagnostics
 * cart. Opening the list is reported to analytics once it is mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ORVANA_PLAN_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { DiagnosticOrvanaMembershipPlansViewed } from '@/helpers/analytics/labTests/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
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
  // Set at the first render alone: plans that load later do not alter the choice, which changes
  // through `choose`.
  const [chosen, choose] = useState(() => planToHighLight ?? selectDefaultPlan(membershipPlans));

  const { state, answer } = useLoad('OrvanaPlansListOverlay_plans', () => fetchOrvanaPlans(client, source), {
    isWanted: !membershipPlans.length,
    // A missing answer raises the error alert; an empty list is still an answer and is stored.
    onAnswer(found) {
      if (found) setOrvanaMembershipPlans(found);
      else handleGraphQlError();
    },
  });
  const plans = membershipPlans.length ? membershipPlans : (answer ?? []);

  // An effect event reads the current values without making them dependencies, so the effect below
  // can keep its empty list and not report again when the choice changes.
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
    isLoading: !plans.length && state === 'loading',
    chosen,
    choose,
  };
}
