import { useEffect, useEffectEvent } from 'react';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import {
  corporatePlansOf,
  hasEnded,
  membershipIn,
  toPlanSummary,
  vaccinationIn,
  withGroup,
  type PlansByGroup,
} from '@/helpers/membership/heldPlans';
import { Orvana } from '@/config/strings/membership';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { membershipPageViewed } from './events';
import { loadSavings } from './loadSavings';
import { useCorporatePage } from './useCorporatePage';

/** The plan that the page was opened for. */
export type MembershipOpening = {
  membershipType?: string;
  isExpired?: boolean;
  planId?: string;
  isCorporatePlan?: boolean;
  orvanaEventSource?: string;
};

const plansOfEmployers = (plans?: PlansByGroup) => (plans ? withGroup(corporatePlansOf(plans)) : []);

/** A link to the employer's plan names none: then it is the one that pays for vaccinations. */
function openedPlan(
  { membershipType = '', planId = '', isCorporatePlan }: MembershipOpening,
  plans?: PlansByGroup,
) {
  const isNamed = planId || !isCorporatePlan || membershipType === Orvana.planName;
  const found = isNamed ? undefined : vaccinationIn(plansOfEmployers(plans))?.plan;
  return found ? { name: found.name ?? '', id: found.plan_id ?? '' } : { name: membershipType, id: planId };
}

/** What the page of a membership shows; the plans and savings themselves go to the data that screens share. */
export function useMembershipDetails(opening: MembershipOpening) {
  const client = useClient();
  const app = useAppCommonData();
  const consult = useConsultData();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const mobileNumber = patient?.mobileNumber ?? '';
  const { answer: plans, ...planLoad } = useLoad(
    'MembershipDetails_plans',
    async () => {
      // Afresh: a plan may have been bought, or a benefit used, a moment ago.
      const [found] = await Promise.all([
        fetchPlanBenefitSubscriptions(client, mobileNumber, { app, consult }, true),
        fetchSubscriptionsByStatus(client, mobileNumber, app, true),
      ]);
      if (!found) throw new Error('The plans could not be loaded');
      return found;
    },
    {
      key: mobileNumber,
      // Once a visit, and after a change such as a doctor's call.
      isLive: true,
      isOnce: true,
      onFailure: (error) => handleGraphQlError(error),
    },
  );
  const [membership] = plans?.VELORA ?? [];
  const tellView = useEffectEvent(
    () =>
      membership && membershipPageViewed(membership, { patient, family, source: opening.orvanaEventSource }),
  );
  const isKnown = Boolean(plans);
  useEffect(() => {
    if (isKnown) tellView();
  }, [isKnown]);
  // The savings also say how many calls to a doctor are used.
  useLoad('MyMembership_fetchOrvanaSavings', () => loadSavings(client, mobileNumber), {
    key: mobileNumber,
    isLive: true,
    isOnce: true,
    onAnswer: app.setTotalOrvanaSavings,
  });

  const plan = openedPlan(opening, plans);
  const isOrvana = plan.name === Orvana.planName;
  const held = isOrvana ? plans && membershipIn(plans) : plans?.VARA?.find(({ name }) => name === plan.name);
  const isCorporate = Boolean(opening.isCorporatePlan) && !isOrvana;
  const { isPageLoading, corporatePage } = useCorporatePage(isCorporate ? plan.id : '');
  const corporatePlan = isCorporate && plansOfEmployers(plans).find(({ plan_id: id }) => id === plan.id);

  return {
    planName: plan.name,
    isExpired: held ? hasEnded(held) : Boolean(opening.isExpired),
    isLoading: (mobileNumber !== '' && planLoad.state === 'loading') || isPageLoading,
    corporatePage,
    corporatePlan: corporatePlan ? toPlanSummary(corporatePlan, true) : undefined,
  };
}
