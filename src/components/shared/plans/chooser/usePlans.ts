import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { CommonBugFender } from '@/platform/logging';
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
  const { membershipPlans: given, buyNow, onEndApiCall } = props;
  const client = useClient();
  const patient = useCurrentPatient();
  const [plans, setPlans] = useState(given ?? []);
  const [isGiven] = useState(plans.length > 0);
  const [isLoading, setIsLoading] = useState(!isGiven);
  const [attempt, setAttempt] = useState(0);
  const [hadPlan] = useState(picked.selected !== null);

  function settle(found: MembershipPlan[]) {
    const usual = selectDefaultPlan(found) ?? null;
    if (!mayPreselect(props)) {
      if (store.getState().orvanaMembership.defaultOrvanaPlan) picked.clear();
      dispatch(setDefaultOrvanaPlan(null));
      dispatch(setAutoOrvanaPlanAdded(false));
      return;
    }
    if (!buyNow && usual && !picked.selected) picked.add(usual);
    if (!hadPlan) dispatch(setDefaultOrvanaPlan(usual));
    dispatch(setAutoOrvanaPlanAdded(!hadPlan));
  }

  const end = useEffectEvent(() => onEndApiCall?.());
  const load = useEffectEvent(async () => {
    try {
      return await plansOnSale(client);
    } catch (error) {
      postCTConsultAPIError(patient, 'orvana_membership_plans', 'GetPlanDetailsByPlanId', error);
      void CommonBugFender('CareSelectPlans_GetPlanDetailsByPlanId', error);
      return undefined;
    }
  });
  const take = useEffectEvent(settle);
  const forgetDefault = useEffectEvent(() => {
    if (buyNow) dispatch(setDefaultOrvanaPlan(null));
  });

  useEffect(() => {
    if (isGiven) {
      forgetDefault();
      end();
      return undefined;
    }
    let isShown = true;
    void load().then((found) => {
      // Nothing goes into the cart of somebody who has closed the picker.
      if (!isShown) return;
      if (found) {
        setPlans(found);
        dispatch(setMembershipPlans(found));
        take(found);
      }
      setIsLoading(false);
      end();
    });
    return () => {
      isShown = false;
    };
  }, [isGiven, attempt]);

  return {
    plans,
    isLoading,
    retry() {
      setIsLoading(true);
      setAttempt(attempt + 1);
    },
  };
}
