import { randomUUID } from 'node:crypto';
import type { PaymentOfferRow } from '../../demo/paymentMethods.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { businessUnits, holdCredits, releaseCredits, spendCredits } from '../core/healthCredits.ts';
import { membershipOf } from '../core/membership.ts';
import { round, sumOf } from '../core/money.ts';
import { purchasesPaidBy, settle, undecidedFor, type Purchase } from '../core/purchases.ts';
import { spendVoucher, voucherBalance } from './vouchers.ts';

/** With what somebody pays: the group of a method, and the method. */
export type Instrument = { type: string; method: string; cardType?: 'CREDIT' | 'DEBIT' };

type Voucher = { number: string; pin: string; amount: number };

/** How the amount is split in the attempt to pay that is under way. */
type Split = { healthCredits: number; voucher: Voucher | null; cash: number; online: number };

export type PaymentOrder = {
  id: string;
  account: Account;
  /** What is paid at once: an appointment and a membership, say. */
  purchases: Purchase[];
  total: number;
  status: 'PAYMENT_NOT_INITIATED' | 'PENDING' | 'TXN_SUCCESS' | 'TXN_FAILURE' | 'COD_COMPLETE';
  split: Split;
  /** Paid already, when the rest was to be paid in cash. */
  covered: { healthCredits: number; vouchers: number };
  instrument?: Instrument;
  transactionId?: string;
  offer?: { offer: PaymentOfferRow; amount: number };
  pendingSince?: number;
  /** The number of the attempt under way: a late answer to an earlier one changes nothing. */
  attempt: number;
};

/** The split while no attempt to pay is under way. */
const nothing: Split = { healthCredits: 0, voucher: null, cash: 0, online: 0 };

export type Outcome = 'success' | 'failure' | 'aborted' | 'pending';

const orders = perAccount(() => new Map<string, PaymentOrder>());

/** Cards are told apart by their kind where others look at a payment. */
const instrumentOf = (method: string): Instrument =>
  method.endsWith('_CARD')
    ? { type: 'CARD', method: 'CARD', cardType: method.startsWith('DEBIT') ? 'DEBIT' : 'CREDIT' }
    : { type: method, method };

function newOrder(account: Account, id: string, purchases: Purchase[]): PaymentOrder {
  const payment = purchases[0]?.payment;
  const isCash = payment?.method === 'COD' && payment.status === 'TXN_SUCCESS';
  const status = payment?.status === 'TXN_ABORTED' ? 'TXN_FAILURE' : payment?.status;
  return {
    id,
    account,
    purchases,
    total: round(purchases.reduce((total, { amount }) => total + amount, 0)),
    status: isCash ? 'COD_COMPLETE' : (status ?? 'PAYMENT_NOT_INITIATED'),
    split: nothing,
    covered: { healthCredits: isCash ? payment.healthCredits : 0, vouchers: 0 },
    attempt: 0,
    ...(payment && { instrument: instrumentOf(payment.method), transactionId: payment.reference }),
  };
}

const isPaid = ({ payment }: Purchase) => payment?.status === 'TXN_SUCCESS' && payment.method !== 'COD';

/** Puts purchases under one payment order. The same ones again give the same order. */
export function openPaymentOrder(account: Account, purchases: Purchase[]) {
  if (purchases.some(isPaid)) throw refuse('ORDER_ALREADY_PAID');
  if (purchases.some(({ isWithdrawn }) => isWithdrawn)) throw refuse('PAYMENT_ORDER_CLOSED');
  const id = purchases[0]!.paymentOrderId;
  const before = orders(account).get(id);
  const isSame = before && purchases.every((one) => before.purchases.includes(one));
  if (isSame && before.purchases.length === purchases.length) return before;
  for (const purchase of purchases) purchase.paymentOrderId = id;
  const order = newOrder(account, id, purchases);
  orders(account).set(id, order);
  return order;
}

/** What was to be paid in cash asks only for what is not over yet. */
function withoutEnded(order: PaymentOrder) {
  const isInCash = order.purchases.some(({ payment }) => payment?.method === 'COD');
  if (!isInCash || order.status === 'PENDING') return order;
  for (const purchase of order.purchases) purchase.partFromEnded?.();
  order.total = sumOf(order.purchases, ({ amount }) => amount);
  order.covered = {
    healthCredits: sumOf(order.purchases, ({ payment }) => payment?.healthCredits ?? 0),
    vouchers: sumOf(order.purchases, ({ payment }) => payment?.amountPaid ?? 0),
  };
  return order;
}

/** What was given up while a bank decides is never paid: the user must not wait for it. */
function closeWithdrawn(order: PaymentOrder) {
  if (order.status !== 'PENDING' || !order.purchases.some(({ isWithdrawn }) => isWithdrawn)) return order;
  order.status = 'TXN_FAILURE';
  order.split = nothing;
  releaseCredits(order.account, order.id);
  return order;
}

export function paymentOrderOf(account: Account, id: string | null | undefined) {
  const known = orders(account).get(id ?? '');
  if (known) return withoutEnded(closeWithdrawn(known));
  const purchases = purchasesPaidBy(account, id);
  if (!purchases.length) return undefined;
  const order = newOrder(account, purchases[0]!.paymentOrderId, purchases);
  orders(account).set(order.id, order);
  return withoutEnded(order);
}

/** A payment order of the signed-in account; refuses the number of anybody else's. */
export function ownPaymentOrder(context: Context, id: string | null | undefined) {
  const order = paymentOrderOf(signedIn(context), id);
  if (!order) throw refuse('INVALID_PAYMENT_ORDER_ID');
  return order;
}

/** Still to pay. */
export const dueOf = ({ total, covered }: PaymentOrder) =>
  round(total - covered.healthCredits - covered.vouchers);

export const takesCash = ({ purchases }: PaymentOrder) =>
  purchases.some(({ cashOnDelivery }) => cashOnDelivery) &&
  purchases.every((one) => one.cashOnDelivery || one.businessLine === 'subscription');

const makesMember = ({ account, purchases }: PaymentOrder) =>
  purchases.some(({ businessLine }) => businessLine === 'subscription') || !!membershipOf(account);

const isPayable = (order: PaymentOrder) =>
  order.purchases.every(
    (one) =>
      one.paymentOrderId === order.id &&
      !one.isWithdrawn &&
      !isPaid(one) &&
      (!one.needsMembership || makesMember(order)),
  );

export type SplitInput = {
  healthCredits: number;
  cash: number;
  online: number;
  voucher?: Voucher | null;
};

/** Begins an attempt to pay. What leaves nothing to pay online succeeds at once. */
export function beginPayment(order: PaymentOrder, input: SplitInput) {
  if (order.status === 'TXN_SUCCESS' || (order.status === 'COD_COMPLETE' && input.cash)) return;
  const isSettled = order.status === 'COD_COMPLETE' && dueOf(order) <= 0;
  if (isSettled || !isPayable(order)) throw refuse('PAYMENT_ORDER_CLOSED');
  if (order.purchases.some(({ goods }) => undecidedFor(order.account, goods, order.id)))
    throw refuse('PAYMENT_IN_PROGRESS');
  const amounts = [input.healthCredits, input.cash, input.online, input.voucher?.amount ?? 0];
  if (amounts.some((amount) => !(amount >= 0))) throw refuse('INVALID_AMOUNT');
  const due = dueOf(order);
  const healthCredits = Math.min(input.healthCredits, due);
  const voucher = input.voucher?.amount
    ? { ...input.voucher, amount: Math.min(input.voucher.amount, round(due - healthCredits)) }
    : null;
  const rest = round(due - healthCredits - (voucher?.amount ?? 0));
  const cash = input.cash ? rest : 0;
  const online = input.cash ? 0 : rest;
  if (cash && !takesCash(order)) throw refuse('CASH_NOT_ALLOWED');
  // Less than a rupee comes from rounding.
  if (online - input.online >= 1) throw refuse('INVALID_AMOUNT');
  if (voucher && voucher.amount > voucherBalance(order.account, voucher.number, voucher.pin))
    throw refuse('INVALID_VOUCHER');
  if (!holdCredits(order.account, order.id, healthCredits)) throw refuse('INSUFFICIENT_HEALTH_CREDITS');

  order.attempt += 1;
  order.split = { healthCredits, voucher, cash, online };
  order.offer = undefined;
  if (online) {
    order.status = order.status === 'COD_COMPLETE' ? order.status : 'PAYMENT_NOT_INITIATED';
    return;
  }
  const type = cash ? 'COD' : voucher ? 'VOUCHER' : healthCredits ? 'HEALTH_CREDITS' : 'NONE';
  finishPayment(order, 'success', { type, method: type });
}

/** Spends the health credits and the voucher of a payment. False if they do not suffice any more. */
function takeCover({ account, id, split, purchases, total }: PaymentOrder, money: number) {
  const { voucher, healthCredits } = split;
  if (voucher && voucher.amount > voucherBalance(account, voucher.number, voucher.pin)) return false;
  const businessUnit = businessUnits[purchases[0]!.businessLine];
  const amounts = { businessUnit, grossAmount: total, netAmount: money };
  if (!spendCredits(account, id, healthCredits, amounts)) return false;
  if (voucher) spendVoucher(account, voucher.number, voucher.amount);
  return true;
}

const statuses = {
  success: 'TXN_SUCCESS',
  failure: 'TXN_FAILURE',
  aborted: 'TXN_ABORTED',
  pending: 'PENDING',
} as const;

/** Tells each purchase its part of the payment, health credits first. */
function share(order: PaymentOrder, outcome: Outcome, money: number) {
  const { instrument, covered, transactionId } = order;
  let [credits, left] = outcome === 'success' ? [covered.healthCredits, money] : [0, 0];
  for (const purchase of order.purchases) {
    const healthCredits = Math.min(credits, purchase.amount);
    const amountPaid = Math.min(left, round(purchase.amount - healthCredits));
    credits = round(credits - healthCredits);
    left = round(left - amountPaid);
    settle(purchase, {
      status: statuses[outcome],
      method: instrument?.cardType ? `${instrument.cardType}_CARD` : (instrument?.type ?? ''),
      amountPaid,
      healthCredits,
      reference: transactionId ?? '',
    });
  }
}

/** The outcome of an attempt to pay. An order is paid once, whatever is sent again. */
export function finishPayment(
  order: PaymentOrder,
  wanted: Outcome,
  instrument = order.instrument,
  offer = order.offer,
): Outcome {
  if (order.status === 'TXN_SUCCESS') return 'success';
  if (!isPayable(order)) return 'failure';
  const { split, covered } = order;
  const sum = split.healthCredits + (split.voucher?.amount ?? 0) + split.cash + split.online;
  // An attempt that was never begun, or was given up since, cannot succeed.
  if (wanted !== 'failure' && round(sum) !== dueOf(order)) return 'failure';
  const online = round(split.online - (offer?.amount ?? 0));
  const outcome = wanted === 'success' && !takeCover(order, online) ? 'failure' : wanted;
  order.instrument = instrument;
  order.offer = offer;
  order.transactionId = `VT${randomUUID().replaceAll('-', '').slice(0, 14).toUpperCase()}`;
  order.pendingSince = outcome === 'pending' ? Date.now() : undefined;
  if (outcome === 'success') {
    covered.healthCredits = round(covered.healthCredits + split.healthCredits);
    covered.vouchers = round(covered.vouchers + (split.voucher?.amount ?? 0));
    order.status = split.cash ? 'COD_COMPLETE' : 'TXN_SUCCESS';
  } else {
    order.status = outcome === 'pending' ? 'PENDING' : 'TXN_FAILURE';
    if (outcome !== 'pending') releaseCredits(order.account, order.id);
  }
  share(order, outcome, round(online + covered.vouchers));
  if (outcome === 'failure' || outcome === 'aborted') order.split = nothing;
  return outcome;
}

/** Ends an attempt to pay after some time, as a bank does that answers late. */
export function finishLater(order: PaymentOrder, outcome: Outcome, milliseconds: number) {
  const { attempt } = order;
  setTimeout(() => {
    if (order.attempt === attempt && order.status === 'PENDING') finishPayment(order, outcome);
  }, milliseconds).unref();
}
