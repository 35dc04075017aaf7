import { randomInt } from 'node:crypto';
import type { Account } from './accounts.ts';
import { MINUTE } from './dates.ts';
import { minus, partOf, type Paid } from './ledger.ts';
import { healthCredits, round, rupees, sumOf } from './money.ts';
import { send } from './outbox.ts';
import { paidOf, type Purchase, type Refund } from './purchases.ts';

type Maybe<Value> = Value | null | undefined;

type Way = {
  reason?: string;
  at?: number;
  /** Where the user wants the money, in place of the way it came. */
  mode?: string;
  asCredits?: boolean;
};

/** Gives back a part of a payment. */
export function refundPart(
  purchase: Purchase,
  orderId: string,
  part: Paid,
  { reason = '', at = Date.now(), mode, asCredits }: Way = {},
) {
  const money = round(part.bank + part.cash);
  // A voucher may have expired by now, or be good for one purchase alone: health credits always help.
  const credits = round(part.credits + part.voucher);
  if (money + credits <= 0) return undefined;
  const refund: Refund = {
    id: `R${randomInt(1e11, 1e12)}`,
    orderId,
    part,
    amount: asCredits ? 0 : money,
    healthCredits: asCredits ? round(money + credits) : credits,
    at: new Date(at).toISOString(),
    reason,
    mode,
  };
  purchase.refunds.push(refund);
  return refund;
}

/**
 * Gives back what was paid for an order, or for a part of it, and has not gone back yet. The amount is a price, of
 * which an offer may have taken something off, or `isGiven`: what the user gave.
 */
export function giveBack(
  purchase: Maybe<Purchase>,
  orderId: string,
  { amount = Infinity, isGiven, ...way }: Way & { amount?: number; isGiven?: boolean } = {},
) {
  const share = purchase?.shares.find((one) => one.orderId === orderId);
  if (!purchase || !share) return undefined;
  const left = purchase.refunds
    .filter((one) => one.orderId === orderId)
    .reduce((rest, { part }) => minus(rest, part), paidOf(purchase, share));
  return refundPart(purchase, orderId, partOf(isGiven ? { ...left, offer: 0 } : left, amount), way);
}

/** How long users are told that a bank needs; here it takes minutes. Health credits are back at once. */
export const REFUND_TAKES = '7 to 14 business days';
const BANK_TAKES = 2 * MINUTE;
export const backAt = ({ amount, at }: Pick<Refund, 'amount' | 'at'>) =>
  Date.parse(at) + (amount ? BANK_TAKES : 0);
export const isBack = (refund: Pick<Refund, 'amount' | 'at'>) => backAt(refund) <= Date.now();

/** Those made by now, for some orders or for all of a purchase. */
export const refundsFor = (purchase: Maybe<Purchase>, ...orderIds: string[]) =>
  (purchase?.refunds ?? []).filter(
    ({ orderId, at }) => (!orderIds.length || orderIds.includes(orderId)) && Date.parse(at) <= Date.now(),
  );

type GivenBack = Pick<Refund, 'amount' | 'healthCredits'>;

/** How a message goes on, after a blank; empty where nobody gets anything back. */
export function toldBack(...given: (GivenBack | undefined)[]) {
  const refunds = given.filter((refund) => refund !== undefined);
  const money = sumOf(refunds, ({ amount }) => amount);
  const credits = sumOf(refunds, ({ healthCredits }) => healthCredits);
  return [
    money ? ` ${rupees(money)} is on its way back to you.` : '',
    credits ? ` ${healthCredits(credits)} are yours again.` : '',
  ].join('');
}

/** Money that came for what does not stand any more goes back by itself, and its owner is told. */
export function tellOfLateMoney(
  { mobile }: Account,
  refunds: readonly (GivenBack | undefined)[],
  { isPart = false } = {},
) {
  const back = toldBack(...refunds);
  if (back)
    send(mobile, {
      channel: 'sms',
      text: `Velorahub: your payment came too late for ${isPart ? 'a part of ' : ''}what you had ordered.${back}`,
    });
}
