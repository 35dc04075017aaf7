import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { lowestPrice, plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { CommonBugFender } from '@/platform/logging';
import {
  isOrvanaSubscribed,
  orvanaMembershipSelector,
  selectDefaultPlan,
  setDefaultOrvanaPlan,
  setMembershipPlans,
} from '@/store/orvanaMembership/slice';
import { usePlanOfPage } from '../../booking/usePlanOfPage';

type Options = { hasMemberPrice: boolean; report: (operation: string, error: unknown) => void };

/** Offers the membership where it makes the doctor cheaper and the user has none. */
export function useMembershipOffer({ hasMemberPrice, report }: Options) {
  const client = useClient();
  const dispatch = useDispatch();
  const [plans, setPlans] = useState<MembershipPlan[]>([]);
  const [isChoosing, setIsChoosing] = useState(false);
  const isFocused = useIsFocused();
  usePlanOfPage();
  const isMember = useSelector(isOrvanaSubscribed);
  const { orvanaSubscriptionId, consultationPlan, defaultOrvanaPlan, isMembershipUnknown, membershipPlans } =
    useSelector(orvanaMembershipSelector);

  const loadPlans = useEffectEvent(async () => {
    try {
      const found = await plansOnSale(client);
      dispatch(setMembershipPlans(found));
      dispatch(setDefaultOrvanaPlan(selectDefaultPlan(found) ?? null));
      return found;
    } catch (error) {
      void CommonBugFender('OrvanaMembershipPlans_GetPlanDetailsByPlanId', error);
      report('GetPlanDetailsByPlanId', error);
      return undefined;
    }
  });
  const mayOffer = isFocused && hasMemberPrice && !orvanaSubscriptionId && !consultationPlan;
  useEffect(() => {
    if (mayOffer) void loadPlans().then((found) => found && setPlans(found));
  }, [mayOffer]);

  return {
    isOffered: hasMemberPrice && !isMember && !isMembershipUnknown && Boolean(defaultOrvanaPlan),
    lowestPrice: lowestPrice(membershipPlans),
    isPlanInCart: hasMemberPrice && !defaultOrvanaPlan && Boolean(consultationPlan),
    plans,
    isChoosing: hasMemberPrice && isChoosing,
    choose: () => setIsChoosing(true),
    endChoice: () => setIsChoosing(false),
  };
}
