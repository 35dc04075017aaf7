import { getDiscountPercentage } from '@/helpers/money';
import type { CartData } from '@/store/pharmacyCart/serverCalls';

type Amount = NonNullable<CartData['amount']>;
type Subscription = Pick<
  NonNullable<CartData['subscriptionDetails']>,
  'userSubscriptionId' | 'subscriptionApplied' | 'orvanaAddedToCart'
>;

/** Which price the bar shows: what a member pays in the end, what one would get back, or the price alone. */
export function priceBlockOf(cashback: number, subscription: Subscription | null) {
  if (!cashback) return 'plain';
  if (subscription?.subscriptionApplied) return 'membership';
  return subscription?.userSubscriptionId || subscription?.orvanaAddedToCart ? 'plain' : 'upgrade';
}

/**
 * What the cart saves on its products, in percent of the amount that it is struck from. Nothing to tell without
 * savings, or where nothing is left to pay.
 */
export function discountOf(
  amount: Partial<Pick<Amount, 'cartSavings' | 'couponSavings'>> | null,
  amountToPay: number,
) {
  const before = amountToPay + (amount?.cartSavings ?? 0) + (amount?.couponSavings ?? 0);
  const percent = getDiscountPercentage(before, amountToPay);
  return percent > 0 && amountToPay > 0 ? { percent, before } : undefined;
}

/** The line about the membership that the remote settings put above the bar. */
export type NudgeSettings = {
  show?: string;
  nudgeMessage?: string;
  nudgeMessageNonOrvana?: string;
};

export const isNudgeShown = (nudge: NudgeSettings | null, isMember: boolean) =>
  nudge?.show === 'yes' && Boolean(isMember ? nudge.nudgeMessage : nudge.nudgeMessageNonOrvana);
