import { useSelector } from 'react-redux';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import {
  holdsMembership,
  isOrvanaSubscribed,
  orvanaMembershipSelector,
} from '@/store/orvanaMembership/slice';

/** The user's membership, or the plan that they buy together with the consultation, for a checkout. */
export function useMembershipTerms() {
  const { orvanaMembershipPlans } = useDiagnosticsCart();
  const membership = useSelector(orvanaMembershipSelector);
  const isSubscribed = useSelector(isOrvanaSubscribed);
  const { consultationPlan, orvanaPlanValidity, isMembershipUnknown } = membership;
  const isMember = useSelector(holdsMembership);
  const own = orvanaMembershipPlans.find(({ subPlanId }) => subPlanId === orvanaPlanValidity?.plan_id);
  return {
    isMember,
    // No plan is sold while it is unknown whether the user is a member.
    mayBuyPlan: !isMember && !isMembershipUnknown,
    plan: isMembershipUnknown ? null : consultationPlan,
    /** The membership as analytics count it. */
    reported: { isMember: isSubscribed, membershipValue: own?.price ?? 0 },
  };
}
