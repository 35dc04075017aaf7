import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonLogEvent } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Review } from '../review/types';
import { couponIn, putCoupon, removeCoupon } from './cartCoupon';
import { judgeCoupon, keyOf } from './judge';
import { useCouponQuestion } from './useCouponQuestion';

/** Keeps the coupon of the cart true: it is judged again as the page opens, and whenever the cart changes. */
export function useAppliedCoupon({ lineItemWithQuantity, address }: Review) {
  const cart = useDiagnosticsCart();
  const { authToken } = useAuth();
  const { showVelAlert } = useUIElements();
  const checks = useNewestWins();
  const question = useCouponQuestion(lineItemWithQuantity, address?.zipcode);
  const coupon = couponIn(cart);
  const cartKey = coupon && keyOf(question);
  /** It may have ended since the page was last open. */
  const [found] = useState(coupon);
  const isJudged = !coupon || (coupon !== found && coupon.judgedFor === cartKey);

  const check = useEffectEvent(() => {
    if (!coupon) return;
    void CommonLogEvent('ReviewOrder', 'Revalidate applied coupon due to cart change');
    const issue = 'revalidateAppliedCoupon_ReviewOrder';
    checks.run(() => judgeCoupon(coupon.coupon, question, authToken, issue), {
      onAnswer(verdict) {
        if (verdict.kind === 'valid') return putCoupon(verdict.coupon, question.isMember, cart);
        removeCoupon(cart);
        const reason = verdict.kind === 'refused' ? verdict.reason : verdict.message;
        showVelAlert({ title: common.uhOh, description: reason || common.somethingWentWrong });
      },
    });
  });
  useEffect(() => {
    if (isJudged) return undefined;
    check();
    return checks.stop;
  }, [isJudged, cartKey, checks]);

  /** Until the coupon is judged, the discount is that of the former cart. */
  return { isJudged };
}
