import type { PaymentOfferRow } from '../../demo/paymentMethods.ts';
import type { Account } from '../core/accounts.ts';
import { divide, paidBy, plus } from '../core/ledger.ts';
import { sumOf } from '../core/money.ts';
import { owedFor, paidOf, standingOf, type Purchase } from '../core/purchases.ts';

/** With what somebody pays: the group of a method, and the method. */
export type Instrument = { type: string; method: string; cardType?: 'CREDIT' | 'DEBIT' };

export type Voucher = { number: string; pin: string; amount: number };

/** How the amount is split in the attempt to pay that is under way. */
export type Split = { healthCredits: number; voucher: Voucher | null; cash: number; online: number };

export type PaymentOrder = {
  id: string;
  account: Account;
  /** What is paid at once: an appointment and a membership, say. */
  purchases: Purchase[];
  status: 'PAYMENT_NOT_INITIATED' | 'PENDING' | 'TXN_SUCCESS' | 'TXN_FAILURE' | 'COD_COMPLETE';
  split: Split;
  /** What the attempt under way pays for. */
  asks?: ReturnType<typeof owedFor>;
  instrument?: Instrument;
  transactionId?: string;
  offer?: { offer: PaymentOfferRow; amount: number };
  pendingSince?: number;
  /** The number of the attempt under way: a late answer to an earlier one changes nothing. */
  attempt: number;
};

export const owedBy = ({ purchases }: PaymentOrder) => purchases.flatMap(owedFor);

/** Still to pay. */
export const dueOf = (order: PaymentOrder) => sumOf(owedBy(order), ({ amount }) => amount);

const sharesOf = ({ purchases }: PaymentOrder) => purchases.flatMap(({ shares }) => shares);

/** The price of what was paid with it; cash is another matter. */
export const totalOf = (order: PaymentOrder) =>
  sumOf(
    sharesOf(order).filter(({ payment }) => payment && payment.method !== 'COD'),
    ({ asked }) => asked,
  );

/** What the attempt under way takes, and by which ways. */
const takenBy = ({ split: given, offer }: PaymentOrder) =>
  paidBy({
    bank: given.online - (offer?.amount ?? 0),
    credits: given.healthCredits,
    voucher: given.voucher?.amount,
    cash: given.cash,
    offer: offer?.amount,
  });

/** How it was paid, or is to be paid in cash; while a bank decides, what that will make of it. */
export const paidWith = (order: PaymentOrder) =>
  order.status === 'PENDING'
    ? takenBy(order)
    : order.purchases
        .flatMap((purchase) =>
          purchase.shares.map((share) =>
            // Nobody collects cash for what was cancelled.
            standingOf(purchase, share) === 'gone' ? paidOf(purchase, share) : share.paid,
          ),
        )
        .reduce(plus, paidBy());

export const takesCash = ({ purchases }: PaymentOrder) =>
  purchases.some(({ cashOnDelivery }) => cashOnDelivery) &&
  purchases.every((one) => one.cashOnDelivery || one.businessLine === 'subscription');

/** What the attempt under way takes for each order. */
export function partsOf(order: PaymentOrder) {
  const { asks = [] } = order;
  const parts = divide(
    takenBy(order),
    asks.map(({ amount }) => amount),
  );
  return asks.map(({ purchase, share }, at) => ({ purchase, share, part: parts[at]! }));
}
