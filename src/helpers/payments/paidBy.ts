import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import type { InternalOrder } from '@/graphql/calls/payments';
import { twoDecimals } from '@/helpers/money';
import { paymentStateOf } from './paymentStates';

/**
 * By which ways an amount was paid, as far as the back end tells. What a voucher paid stands among the money. No page
 * reckons any of it for itself.
 */
type PaidBy = {
  money: number;
  healthCredits: number;
  /** Taken off by an offer of the bank, and paid by nobody. */
  offer: number;
};

/** A whole payment order; nothing before it is paid. */
export function paidInOrder(
  order: Maybe<Pick<InternalOrder, 'payment_status' | 'total_amount' | 'internal_orders' | 'offers'>>,
): PaidBy | undefined {
  if (!order || paymentStateOf(order.payment_status) !== 'paid') return undefined;
  const credits = sumBy(order.internal_orders ?? [], (one) => one?.health_credits_redeemed ?? 0);
  const offer = sumBy(order.offers ?? [], (one) =>
    sumBy(one?.benefits ?? [], (benefit) => benefit?.amount ?? 0),
  );
  const money = Math.max(0, twoDecimals((order.total_amount ?? 0) - credits - offer));
  return { money, healthCredits: credits, offer };
}
