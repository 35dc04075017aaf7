import { useEffect, useEffectEvent, useState } from 'react';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import {
  corporatePlansOf,
  hasEnded,
  toPlanSummary,
  vaccinationIn,
  withGroup,
  type PlansByGroup,
} from '@/helpers/membership/heldPlans';
import { Orvana } from '@/config/strings/membership';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { forPresentUser } from '@/helpers/presentUser';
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
  const mobileNumber = patient?.mobileNumber;
  const planLoads = useNewestWins();
  const savingsLoads = useNewestWins();
  const [plans, setPlans] = useState<PlansByGroup>();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  function load(mobile: string) {
    const ask = () =>
      // Afresh: a plan may have been bought, or a benefit used, a moment ago.
      fetchPlanBenefitSubscriptions(client, mobile, { app, consult }, true);
    planLoads.run(ask, {
      onAnswer(found) {
        setState(found ? 'loaded' : 'failed');
        if (!found) return;
        setPlans(found);
        const membership = found.VELORA?.[0];
        const viewer = { patient, family, source: opening.orvanaEventSource };
        if (membership) membershipPageViewed(membership, viewer);
      },
    });
    // They count the calls to a doctor as well.
    savingsLoads.run(() => loadSavings(forPresentUser(client), mobile), {
      onAnswer: (savings) => savings && app.setTotalOrvanaSavings(savings),
    });
  }

  const start = useEffectEvent(load);
  useEffect(() => {
    if (mobileNumber) start(mobileNumber);
  }, [mobileNumber]);

  const plan = openedPlan(opening, plans);
  const isOrvana = plan.name === Orvana.planName;
  const held = isOrvana ? plans?.VELORA?.[0] : plans?.VARA?.find(({ name }) => name === plan.name);
  const isCorporate = Boolean(opening.isCorporatePlan) && !isOrvana;
  const { isPageLoading, corporatePage } = useCorporatePage(isCorporate ? plan.id : '');
  const corporatePlan = isCorporate && plansOfEmployers(plans).find(({ plan_id: id }) => id === plan.id);

  return {
    planName: plan.name,
    planId: plan.id,
    isExpired: held ? hasEnded(held) : Boolean(opening.isExpired),
    isLoading: (Boolean(mobileNumber) && state === 'loading') || isPageLoading,
    /** The plans could not be loaded; what was known before still shows. */
    hasFailed: state === 'failed',
    corporatePage,
    corporatePlan: corporatePlan ? toPlanSummary(corporatePlan, true) : undefined,
    /** For a second try, and once a benefit was used. */
    loadAgain() {
      if (!mobileNumber) return;
      // What is shown changes in place.
      if (state === 'failed') setState('loading');
      load(mobileNumber);
    },
  };
}
