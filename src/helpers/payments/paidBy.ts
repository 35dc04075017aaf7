import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import type { InternalOrder } from '@/graphql/calls/payments';
import { healthCredits, rupees, twoDecimals } from '@/helpers/money';
import { paymentStateOf } from './paymentStates';

/**
 * By which ways an amount was paid, as far as the back end tells. What a voucher paid stands among the money. No page
 * reckons any of it for itself.
 */
export type PaidBy = {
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

/** A membership or a package. Its record of the payment has no type of its own. */
export function paidForPlan(plan: Maybe<{ payment_reference?: unknown }>): PaidBy {
  const { amount_paid = 0, HC_used = 0 } = (plan?.payment_reference ?? {}) as {
    amount_paid?: number;
    HC_used?: number;
  };
  return { money: amount_paid, healthCredits: HC_used, offer: 0 };
}

/** What the user gave, in whatever way; an offer of the bank takes off what nobody pays. */
export const givenIn = (paid: Maybe<PaidBy>) => twoDecimals((paid?.money ?? 0) + (paid?.healthCredits ?? 0));

/** What an offer took off, and how the rest was paid; nothing where the amount alone says it all. */
export function waysOf(paid: Maybe<PaidBy>) {
  if (!paid) return [];
  return [
    ...(paid.offer ? [{ name: 'Payment Offer', value: `- ${rupees(paid.offer)}` }] : []),
    ...(paid.money && paid.healthCredits ? [{ name: 'Paid Online', value: rupees(paid.money) }] : []),
    ...(paid.healthCredits ? [{ name: 'By Health Credits', value: healthCredits(paid.healthCredits) }] : []),
  ];
}

/** What goes back to the user, each in its own way. A voucher comes back as health credits. */
export type GivenBack = { money: number; healthCredits: number };

type OneWay = { refundAmount?: Maybe<number>; mode?: Maybe<string> };

/** What refunds of medicines give back together: each has one way. */
export function givenBackBy(...refunds: readonly OneWay[]): GivenBack {
  const total = (isCredits: boolean) =>
    refunds
      .filter(({ mode }) => (mode === 'HEALTH_CREDITS') === isCredits)
      .reduce((sum, { refundAmount }) => twoDecimals(sum + (refundAmount ?? 0)), 0);
  return { money: total(false), healthCredits: total(true) };
}
