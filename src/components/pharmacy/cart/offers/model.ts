import type { CouponCategory } from '@/api/coupons';
import type { Offer } from '@/components/shared/offers/types';

/** The first coupon that this cart can have. */
export const couponToOffer = (categories: readonly CouponCategory[]) =>
  categories
    .flatMap(({ couponDescList }) => couponDescList ?? [])
    .find(({ showCoupon, valid }) => showCoupon !== false && valid !== false);

/** The user's own coupon for a line of business. */
export function personalCoupon(offers: readonly Offer[], vertical: string) {
  const offer = offers.find(({ cta }) => cta?.path?.vertical?.toLowerCase() === vertical);
  return offer?.coupon_code ? { code: offer.coupon_code, offer: offer.title?.text ?? '' } : undefined;
}

/** The list already says that this cart cannot have the coupon. */
export const isRefused = (categories: readonly CouponCategory[], code?: string) =>
  categories
    .flatMap(({ couponDescList }) => couponDescList ?? [])
    .some(({ coupon, valid }) => coupon === code && valid === false);

/** How much of the order health credits can pay, and what is left of them. */
export function creditsFor(estimatedAmount: number, credits: number, isTicked: boolean) {
  const redeemable = Math.min(estimatedAmount, credits);
  return { redeemable, available: isTicked ? credits - redeemable : credits };
}
