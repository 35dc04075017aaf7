import { randomUUID } from 'node:crypto';
import { perAccount, type Account } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import {
  businessUnits,
  holdCredits,
  holdUntilDecided,
  releaseCredits,
  spendCredits,
} from '../core/healthCredits.ts';
import { plus } from '../core/ledger.ts';
import { membershipOf } from '../core/membership.ts';
import { round, sumOf } from '../core/money.ts';
import {
  paidFor,
  paymentStatus,
  purchasesPaidBy,
  standingOf,
  type Purchase,
  type Share,
} from '../core/purchases.ts';
import { tellOfLateMoney } from '../core/refunds.ts';
import { settle } from '../core/settle.ts';
import {
  dueOf,
  owedBy,
  partsOf,
  takesCash,
  type Instrument,
  type PaymentOrder,
  type Split,
  type Voucher,
} from './orderAmounts.ts';
import { spendVoucher, voucherBalance } from './vouchers.ts';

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
  return {
    id,
    account,
    purchases,
    status: isCash ? 'COD_COMPLETE' : payment ? paymentStatus(payment) : 'PAYMENT_NOT_INITIATED',
    split: nothing,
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

/** The bank need not decide on what was given up, or is over: the user must not wait for it. */
function closeIdle(order: PaymentOrder) {
  if (order.status !== 'PENDING') return order;
  if (order.purchases.some(({ isWithdrawn }) => isWithdrawn)) {
    order.status = 'TXN_FAILURE';
    order.split = nothing;
    releaseCredits(order.account, order.id);
  } else if (!owedBy(order).length) finishPayment(order, 'failure');
  return order;
}

export function paymentOrderOf(account: Account, id: string | null | undefined) {
  const known = orders(account).get(id ?? '');
  if (known) return closeIdle(known);
  const purchases = purchasesPaidBy(account, id);
  if (!purchases.length) return undefined;
  const order = newOrder(account, purchases[0]!.paymentOrderId, purchases);
  orders(account).set(order.id, order);
  return order;
}

/** A payment order of the signed-in account; refuses the number of anybody else's. */
export function ownPaymentOrder(context: Context, id: string | null | undefined) {
  const order = paymentOrderOf(signedIn(context), id);
  if (!order) throw refuse('INVALID_PAYMENT_ORDER_ID');
  return order;
}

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

/** Less than a voucher holds, while a bank decides on payments that take a part of it. */
const usableOf = (account: Account, { number, pin }: Voucher, paymentOrderId: string) =>
  round(
    voucherBalance(account, number, pin) -
      sumOf([...orders(account).values()], ({ id, status, split: { voucher } }) =>
        id !== paymentOrderId && status === 'PENDING' && voucher?.number === number ? voucher.amount : 0,
      ),
  );

/** Begins an attempt to pay. What leaves nothing to pay online succeeds at once. */
export function beginPayment(order: PaymentOrder, input: SplitInput) {
  if (order.status === 'TXN_SUCCESS' || (order.status === 'COD_COMPLETE' && input.cash)) return;
  const asks = owedBy(order);
  if (!asks.length || !isPayable(order)) throw refuse('PAYMENT_ORDER_CLOSED');
  const amounts = [input.healthCredits, input.cash, input.online, input.voucher?.amount ?? 0];
  if (amounts.some((amount) => !(amount >= 0))) throw refuse('INVALID_AMOUNT');
  const due = dueOf(order);
  // The user has agreed to an amount, of which a part may be cancelled since; less than a rupee comes from rounding.
  if (Math.abs(sumOf(amounts, (amount) => amount) - due) >= 1) throw refuse('INVALID_AMOUNT');
  const healthCredits = Math.min(input.healthCredits, due);
  const voucher = input.voucher?.amount
    ? { ...input.voucher, amount: Math.min(input.voucher.amount, round(due - healthCredits)) }
    : null;
  const rest = round(due - healthCredits - (voucher?.amount ?? 0));
  const cash = input.cash ? rest : 0;
  const online = input.cash ? 0 : rest;
  if (cash && !takesCash(order)) throw refuse('CASH_NOT_ALLOWED');
  if (voucher && voucher.amount > usableOf(order.account, voucher, order.id)) throw refuse('INVALID_VOUCHER');
  if (!holdCredits(order.account, order.id, healthCredits)) throw refuse('INSUFFICIENT_HEALTH_CREDITS');

  order.attempt += 1;
  order.split = { healthCredits, voucher, cash, online };
  order.asks = asks;
  order.offer = undefined;
  if (online) {
    order.status = order.status === 'COD_COMPLETE' ? order.status : 'PAYMENT_NOT_INITIATED';
    return;
  }
  const type = cash ? 'COD' : voucher ? 'VOUCHER' : healthCredits ? 'HEALTH_CREDITS' : 'NONE';
  finishPayment(order, 'success', { type, method: type });
}

/** Spends the health credits and the voucher of a payment. False if they do not suffice any more. */
function takeCover({ account, id, split, asks, purchases }: PaymentOrder, money: number) {
  const { voucher, healthCredits } = split;
  if (voucher && voucher.amount > voucherBalance(account, voucher.number, voucher.pin)) return false;
  const businessUnit = businessUnits[purchases[0]!.businessLine];
  const grossAmount = sumOf(asks ?? [], ({ amount }) => amount);
  const amounts = { businessUnit, grossAmount, netAmount: round(money + (voucher?.amount ?? 0)) };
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

/** On what a bank still decides, for some orders or for all of a purchase. */
function undecidedOf(purchase: Purchase, orderIds: readonly string[]) {
  const order = paymentOrderOf(purchase.account, purchase.paymentOrderId);
  if (order?.status !== 'PENDING') return [];
  const isMeant = ({ orderId }: Share) => !orderIds.length || orderIds.includes(orderId);
  return partsOf(order).filter(
    ({ purchase: paid, share }) =>
      paid === purchase && isMeant(share) && standingOf(purchase, share) === 'awaited',
  );
}

/** Also where it was first to be paid in cash. */
export const isUndecided = (purchase: Purchase, ...orderIds: string[]) =>
  undecidedOf(purchase, orderIds).length > 0;

/** How a purchase was paid; while a bank decides, what that will make of it. */
export const paidOrAskedFor = (purchase: Purchase, ...orderIds: string[]) =>
  undecidedOf(purchase, orderIds).reduce(
    (total, { part }) => plus(total, part),
    paidFor(purchase, ...orderIds),
  );

/** Tells each purchase how the payment went, and what of it is for each of its orders. */
function tellPurchases(order: PaymentOrder, outcome: Outcome) {
  const { purchases, instrument, transactionId, offer } = order;
  const parts = partsOf(order);
  const payment = {
    status: statuses[outcome],
    method: instrument?.cardType ? `${instrument.cardType}_CARD` : (instrument?.type ?? ''),
    reference: transactionId ?? '',
    offer: offer?.offer,
  };
  for (const purchase of purchases)
    settle(
      purchase,
      payment,
      new Map(parts.flatMap((one) => (one.purchase === purchase ? [[one.share, one.part]] : []))),
    );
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
  // An attempt that was never begun, or was given up since, cannot succeed; nor can one for what is over by now.
  if (wanted !== 'failure' && !order.asks) return 'failure';
  if (wanted === 'success' && !owedBy(order).length) return finishPayment(order, 'failure', instrument);
  const { split } = order;
  const online = round(split.online - (offer?.amount ?? 0));
  const outcome = wanted === 'success' && !takeCover(order, online) ? 'failure' : wanted;
  order.instrument = instrument;
  order.offer = offer;
  order.transactionId = `VT${randomUUID().replaceAll('-', '').slice(0, 14).toUpperCase()}`;
  order.pendingSince = outcome === 'pending' ? Date.now() : undefined;
  if (outcome === 'success') order.status = split.cash ? 'COD_COMPLETE' : 'TXN_SUCCESS';
  else if (outcome === 'pending') {
    order.status = 'PENDING';
    holdUntilDecided(order.account, order.id);
  } else {
    order.status = 'TXN_FAILURE';
    releaseCredits(order.account, order.id);
  }
  tellPurchases(order, outcome);
  if (outcome !== 'pending') order.asks = undefined;
  if (outcome === 'failure' || outcome === 'aborted') order.split = nothing;
  return outcome;
}

/** Ends an attempt to pay after some time, as a bank does that answers late. */
export function finishLater(order: PaymentOrder, outcome: Outcome, milliseconds: number) {
  const { attempt, account, id, split, offer } = order;
  setTimeout(() => {
    const isAwaited = order.attempt === attempt && paymentOrderOf(account, id)?.status === 'PENDING';
    if (isAwaited) finishPayment(order, outcome);
    else if (outcome === 'success')
      tellOfLateMoney(account, [{ amount: round(split.online - (offer?.amount ?? 0)), healthCredits: 0 }]);
  }, milliseconds).unref();
}
