import { useSelector } from 'react-redux';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import {
  holdsMembership,
  isOrvanaSubscribed,
  orvanaMembershipSelector,
} from '@/store/orvanaMembership/slice';

/** What a booking has to know of the user's membership, or of the one that is bought along. */
export function useMembershipTerms() {
  const { orvanaMembershipPlans } = useDiagnosticsCart();
  const membership = useSelector(orvanaMembershipSelector);
  const isSubscribed = useSelector(isOrvanaSubscribed);
  const { consultationPlan, orvanaPlanValidity, isMembershipUnknown } = membership;
  const isMember = useSelector(holdsMembership);
  const own = orvanaMembershipPlans.find(({ subPlanId }) => subPlanId === orvanaPlanValidity?.plan_id);
  return {
    isMember,
    // Who may be a member already is sold no membership.
    mayBuyPlan: !isMember && !isMembershipUnknown,
    plan: isMembershipUnknown ? null : consultationPlan,
    /** As analytics are told of it. */
    reported: { isMember: isSubscribed, membershipValue: own?.price ?? 0 },
  };
}
