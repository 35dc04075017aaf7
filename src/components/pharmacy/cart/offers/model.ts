import type { Offer } from '@/components/shared/offers/types';

/** The user's own coupon for a line of business. */
export function personalCoupon(offers: readonly Offer[], vertical: string) {
  const offer = offers.find(({ cta }) => cta?.path?.vertical?.toLowerCase() === vertical);
  return offer?.coupon_code ? { code: offer.coupon_code, offer: offer.title?.text ?? '' } : undefined;
}

/** How much of the order health credits can pay, and what is left of them. */
export function creditsFor(estimatedAmount: number, credits: number, isTicked: boolean) {
  const redeemable = Math.min(estimatedAmount, credits);
  return { redeemable, available: isTicked ? credits - redeemable : credits };
}
