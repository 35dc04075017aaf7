import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAppliedCoupon } from '../coupon/useAppliedCoupon';
import type { Review, ReviewAmounts } from '../review/types';
import { sumsOf } from './model';
import { usePlanChoice } from './usePlanChoice';

/** What the order comes to, with the coupon and the membership plan in the cart. Call it once on the page. */
export function useReviewAmounts(review: Review): ReviewAmounts {
  const cart = useDiagnosticsCart();
  const { isJudged } = useAppliedCoupon(review);
  usePlanChoice(review);
  const { toPayPrice, areMemberPricesShown } = sumsOf(cart, review);
  return { toPayPrice, areMemberPricesShown, isChecking: !isJudged || review.isPlanAwaited };
}
