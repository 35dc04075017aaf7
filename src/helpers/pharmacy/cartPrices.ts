import type { Maybe } from '@/common/maybe';
import { percentageOf, rupees } from '@/helpers/money';
import { splitAmount } from '@/helpers/payments/splitAmount';

/**
 * Whether the cart is worth enough to be ordered, and what is missing, towards which a membership plan in it does
 * not count.
 */
export function isValidCart(
  minimum: number,
  estimatedAmount: Maybe<number>,
  membershipCharges: Maybe<number>,
  estimatedAmountPreCoupon: Maybe<number>,
) {
  const amount = estimatedAmountPreCoupon || estimatedAmount || 0;
  return {
    isValidCartValue: minimum <= amount,
    toAdd: (minimum - amount + (membershipCharges || 0)).toFixed(2),
  };
}

/** In percent of the list price, with one decimal. */
export function getDiscountPercent(
  hasCoupon: boolean,
  couponDiscountPrice: Maybe<number>,
  price: number,
  specialPrice: Maybe<number>,
) {
  const discount = hasCoupon && couponDiscountPrice ? couponDiscountPrice : price - (specialPrice || price);
  return percentageOf(discount, price).toFixed(1);
}

/** What a membership would save on a cart: small sums are told in percent, to the half below. */
export function savingsByOrvana(savings: number, threshold: number, cartAmount: number) {
  if (savings >= threshold || !cartAmount) return rupees(savings);
  // Multiplied first: 29 of 100 must not fall a hair short of 29 percent.
  return `${Math.floor((savings * 200) / cartAmount) / 2}%`;
}

/** The cart counts as a member's: the user is one, or the cart makes them one. */
export const isCartOrvanaSubscribed = (
  orvanaSubscriptionId?: Maybe<string>,
  userSubscriptionId?: Maybe<string>,
  subscriptionApplied?: Maybe<boolean>,
  orvanaAddedToCart?: Maybe<boolean>,
) => Boolean(orvanaSubscriptionId || userSubscriptionId || subscriptionApplied || orvanaAddedToCart);

/** What is left to pay of the back end's amount, and which part of it health credits take. */
export function paymentOf(estimatedAmount: Maybe<number>, availableCredits: number, usesCredits: boolean) {
  const { toPay, burnt } = splitAmount(estimatedAmount ?? 0, 0, usesCredits ? availableCredits : 0);
  return { healthCreditsUsed: burnt, amountToPay: toPay };
}
