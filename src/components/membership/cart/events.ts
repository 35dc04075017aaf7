import { paymentPageViewed, planToCart, type Reader } from '@/components/shared/plans/webPage/events';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';

const PAUSE = 1000;

/** The user goes on from the review of the plan to its payment. They tell the plan that the user has picked. */
export function goesToPay(reader: Reader, source: string | undefined, picked: MembershipPlan | null) {
  planToCart(reader, source, picked ?? {});
  // The pause makes the two events arrive in their order.
  setTimeout(() => paymentPageViewed(reader, source, picked ?? {}), PAUSE);
}
