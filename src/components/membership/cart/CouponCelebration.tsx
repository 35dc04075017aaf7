/*
 * Shows the savings of a coupon until five seconds have passed or the image dismisses itself.
 * Either way the coupon is stored as seen, and visibility follows from comparing it with the
 * current one.
 */
import { useEffect, useState } from 'react';
import { CouponDiscountCashbackImage } from '@/components/shared/offers/coupons/CouponDiscountCashbackImage';
import type { PlanCoupon } from '@/helpers/membership/membershipPlans';

const SHOWN_FOR = 5000;

/** Celebrates each coupon for a while, once it is applied. */
export function CouponCelebration({ coupon }: { coupon: PlanCoupon | null }) {
  const [seen, setSeen] = useState<PlanCoupon | null>(null);
  // Compares by reference, so a new object with the same code is celebrated again.
  const isShown = Boolean(coupon?.discount) && coupon !== seen;
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setSeen(coupon), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isShown, coupon]);

  return (
    isShown && (
      <CouponDiscountCashbackImage
        setShowCouponImage={() => setSeen(coupon)}
        couponCashBack={0}
        couponSavings={coupon?.discount}
        coupon={coupon?.coupon}
      />
    )
  );
}
