/*
 * Loads the membership plans for a doctor with a member price, and tells the page whether to offer
 * one. The loaded plans go into the Redux store along with a default plan, and the offer is read
 * back from there. Opening and closing the choice is local state.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { plansOnSale } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import {
  isOrvanaSubscribed,
  orvanaMembershipSelector,
  selectDefaultPlan,
  setDefaultOrvanaPlan,
  setMembershipPlans,
} from '@/store/orvanaMembership/slice';
import { useForgetPlanOnLeave } from '../../booking/useForgetPlanOnLeave';

type Options = { hasMemberPrice: boolean; report: (operation: string, error: unknown) => void };

/** Offers the membership where it makes the doctor cheaper and the user has none. */
export function useMembershipOffer({ hasMemberPrice, report }: Options) {
  const client = useClient();
  const dispatch = useDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const isFocused = useIsFocused();
  useForgetPlanOnLeave();
  const isMember = useSelector(isOrvanaSubscribed);
  const { orvanaSubscriptionId, consultationPlan, defaultOrvanaPlan, isMembershipUnknown } =
    useSelector(orvanaMembershipSelector);

  // Plans are loaded only while they can still be of use: a subscription or a plan already picked
  // for the consultation makes them needless.
  const mayOffer = isFocused && hasMemberPrice && !orvanaSubscriptionId && !consultationPlan;
  const { answer: plans = [] } = useLoad(
    'OrvanaMembershipPlans_GetPlanDetailsByPlanId',
    () => plansOnSale(client),
    {
      isWanted: mayOffer,
      onAnswer(found) {
        dispatch(setMembershipPlans(found));
        // Null stands for no suitable default, and isOffered is then false.
        dispatch(setDefaultOrvanaPlan(selectDefaultPlan(found) ?? null));
      },
      onFailure: (error) => report('GetPlanDetailsByPlanId', error),
    },
  );

  // An unknown membership holds the offer back, so that a member is not asked to buy while the
  // status is open. The price can be undefined whenever there is no default plan.
  return {
    isOffered: hasMemberPrice && !isMember && !isMembershipUnknown && Boolean(defaultOrvanaPlan),
    price: defaultOrvanaPlan?.currentSellingPrice,
    isPlanInCart: hasMemberPrice && !defaultOrvanaPlan && Boolean(consultationPlan),
    plans,
    isChoosing: hasMemberPrice && isChoosing,
    choose: () => setIsChoosing(true),
    endChoice: () => setIsChoosing(false),
  };
}
