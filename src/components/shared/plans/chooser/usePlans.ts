/*
 * Supplies the plans to choose from and decides whether the usual one is proposed. Plans handed in
 * by the host are used as they are; otherwise they are loaded, stored, and passed to `settle`,
 * which sets the default plan and may put it into the purchase. `onEndApiCall` is called in either
 * case, after a failed load as well, so a host can wait for it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import {
  selectDefaultPlan,
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setMembershipPlans,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { mayPreselect, type OrvanaMembershipPlansProps } from './model';
import type { PickedPlan } from './usePickedPlan';

const { dispatch } = store;

/** The plans that the host hands in, or else those of the back end with the usual one picked. */
export function usePlans(props: OrvanaMembershipPlansProps, picked: PickedPlan) {
  const { membershipPlans: given, issue = 'CareSelectPlans_GetPlanDetailsByPlanId' } = props;
  const { buyNow, onEndApiCall } = props;
  const client = useClient();
  const patient = useCurrentPatient();
  // Fixed at the first render, so a host whose list fills or empties later does not switch between
  // its own plans and loaded ones.
  const [isGiven] = useState(Boolean(given?.length));
  // Remembers whether a plan was picked before the chooser opened, since `settle` may add one
  // itself.
  const [hadPlan] = useState(picked.selected !== null);

  // Plans that come late leave the price alone that the page has shown without them.
  const [areLate, setAreLate] = useState(false);

  function settle(found: MembershipPlan[]) {
    const usual = selectDefaultPlan(found) ?? null;
    if (!mayPreselect(props) || areLate) {
      // A default in the store means that the plan in place may be a proposal, so it is taken out.
      // Without one, what the user picked stays.
      if (store.getState().orvanaMembership.defaultOrvanaPlan) picked.clear();
      dispatch(setDefaultOrvanaPlan(null));
      dispatch(setAutoOrvanaPlanAdded(false));
      return;
    }
    // With `buyNow` the usual plan is proposed but not put into the cart yet. A plan picked
    // already is not replaced.
    if (!buyNow && usual && !picked.selected) picked.add(usual);
    // A plan from before is the user's own: no default is set over it, and it does not count as
    // added automatically.
    if (!hadPlan) dispatch(setDefaultOrvanaPlan(usual));
    dispatch(setAutoOrvanaPlanAdded(!hadPlan));
  }

  const load = useLoad(issue, () => plansOnSale(client), {
    // Not live: another answer would pick the plan anew that the user has removed.
    isWanted: !isGiven,
    onAnswer(found) {
      dispatch(setMembershipPlans(found));
      settle(found);
      onEndApiCall?.();
    },
    onFailure(error) {
      // From the first failure on, an answer takes the early way out in `settle`, even where the
      // fee or popup would allow a proposal.
      setAreLate(true);
      postCTConsultAPIError(patient, 'orvana_membership_plans', 'GetPlanDetailsByPlanId', error);
      handleGraphQlError(error);
      onEndApiCall?.();
    },
  });

  // There is nothing to load for given plans, so the host hears at once that loading is over. A
  // proposal left in the store must not decide an immediate purchase.
  const begin = useEffectEvent(() => {
    if (buyNow) dispatch(setDefaultOrvanaPlan(null));
    onEndApiCall?.();
  });
  useEffect(() => {
    if (isGiven) begin();
  }, [isGiven]);

  return {
    plans: (isGiven ? given : load.answer) ?? [],
    isLoading: !isGiven && load.state === 'loading',
  };
}
