/*
 * Decides whether a doctor's profile offers the membership and loads the plan that the offer
 * names. The plan travels through the store: `loadPlans` dispatches the default plan, and the
 * selector brings it back for `offer`. The caller passes in whether the doctor has a member price
 * and how to report a failed request.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/helpers/logging';
import {
  isOrvanaSubscribed,
  orvanaMembershipSelector,
  selectDefaultPlan,
  setDefaultOrvanaPlan,
  type MembershipPlan,
} from '@/store/orvanaMembership/slice';
import { useMembershipPage } from '../card/useMembershipPage';
import { EVENT_SOURCE } from './model';

type Options = { hasMemberPrice: boolean; report: (operation: string, error: unknown) => void };

/** Offers the membership where it makes the doctor cheaper and the user has none. */
export function useMembershipOffer({ hasMemberPrice, report }: Options) {
  const client = useClient();
  const dispatch = useDispatch();
  const openMembership = useMembershipPage();
  const isFocused = useIsFocused();
  const isMember = useSelector(isOrvanaSubscribed);
  const { orvanaSubscriptionId, orvanaPlanSelected, defaultOrvanaPlan } =
    useSelector(orvanaMembershipSelector);

  const loadPlans = useEffectEvent(async () => {
    try {
      const { data } = await fetchOrvanaMembershipPlans(client);
      const plans = data.GetPlanDetailsByPlanId?.response?.plan_summary as MembershipPlan[] | undefined;
      // An answer without a plan list leaves the stored plan alone, whereas a list without a
      // default plan sets it to null.
      if (plans) dispatch(setDefaultOrvanaPlan(selectDefaultPlan(plans) ?? null));
    } catch (error) {
      void CommonBugFender('OrvanaMembershipPlans_GetPlanDetailsByPlanId', error);
      report('GetPlanDetailsByPlanId', error);
    }
  });
  // Turns false when the screen loses focus and true when it regains it, so the plans load again
  // on return if the user has still neither subscribed nor chosen a plan.
  const mayOffer = isFocused && hasMemberPrice && !orvanaSubscriptionId && !orvanaPlanSelected;
  useEffect(() => {
    if (mayOffer) void loadPlans();
  }, [mayOffer]);

  return {
    /** The plan whose price the offer names. */
    offer: hasMemberPrice && !isMember ? defaultOrvanaPlan : null,
    isPlanInCart: hasMemberPrice && !defaultOrvanaPlan && Boolean(orvanaPlanSelected),
    openMembership: () => openMembership({ orvanaEventSource: EVENT_SOURCE }),
  };
}
