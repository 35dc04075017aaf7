import { banks, cred, payLater, rewards, upiApps, wallets } from '../../demo/paymentMethods.ts';
import type { Account } from '../core/accounts.ts';
import { round } from '../core/money.ts';
import {
  binDetails,
  instrumentsOf,
  isExpired,
  keepCard,
  rememberInstrument,
  type NewCard,
} from './instruments.ts';
import { discountOf } from './offers.ts';
import type { PaymentOrder } from './orderAmounts.ts';
import { finishLater, finishPayment, paymentOrderOf, type Outcome } from './paymentOrders.ts';

/** The way in which somebody wants to pay an order. */
export type Means = {
  orderId: string;
  type: string;
  method: string;
  offerId?: string | null;
  /** A new card, never with its whole number. */
  card?: NewCard & { save?: boolean };
  /** A saved one. */
  cardToken?: string;
};

export type Settlement = Means & {
  /** "declined" refuses the offer alone. */
  outcome: Outcome | 'declined';
  /** How a pending payment ends, some seconds later; it stays pending without. */
  then?: 'success' | 'failure';
  /** Fills a wallet that holds too little. */
  addMoney?: boolean;
};

const SOON = 10_000;

const isCard = ({ bin, lastFour, month, year }: NewCard) =>
  /^\d{6}$/.test(bin) && /^\d{4}$/.test(lastFour) && /^\d{2}$/.test(month) && /^\d{4}$/.test(year);

const named = [...banks, ...upiApps, ...wallets, ...payLater, ...rewards, ...cred];

/** Undefined for an order that is not the account's or waits for no payment, and for means that do not exist. */
function paymentWith(account: Account, { orderId, type, method, offerId, card: given, cardToken }: Means) {
  const order = paymentOrderOf(account, orderId);
  const { cards, wallets: linked, points } = instrumentsOf(account);
  const card = given ?? cards.find(({ token }) => token === cardToken);
  if (!order || (type === 'CARD' && !(card && isCard(card)))) return undefined;
  const bin = card && binDetails(card.bin);
  const group = payLater.some(({ code }) => code === method) ? 'PAY_LATER' : type;
  const offer = offerId ? discountOf(offerId, group, method, order.split.online) : undefined;
  const price = round(order.split.online - (offer?.amount ?? 0));
  const wallet = linked.find(({ code }) => code === method);
  const balance = group === 'REWARD' ? points : (wallet?.balance ?? Infinity);
  return {
    order,
    card,
    wallet,
    offer,
    price,
    missing: Math.max(round(price - balance), 0),
    payer: bin?.bank.name ?? named.find(({ code }) => code === method)?.name ?? method.split('://')[0],
    instrument: { type: group, method, ...(bin && { cardType: bin.type }) },
  };
}

const isPaid = (order: PaymentOrder | undefined) => order?.status === 'TXN_SUCCESS';
const isBegun = ({ split }: PaymentOrder) => split.online > 0;

/** The amount that the payer is asked for, and by whom. */
export function quote(account: Account, means: Means) {
  if (isPaid(paymentOrderOf(account, means.orderId)))
    return { orderId: means.orderId, status: 'TXN_SUCCESS', amount: 0, missing: 0 };
  const payment = paymentWith(account, means);
  if (!payment || !isBegun(payment.order)) return undefined;
  const { order, price, payer, missing, instrument } = payment;
  const isFillable = instrument.type === 'WALLET';
  return { orderId: order.id, status: order.status, amount: price, payer, missing: isFillable ? missing : 0 };
}

/** The answers in the kit's own words. */
const answers: Record<Outcome, { status: string; errorCode?: string }> = {
  success: { status: 'CHARGED' },
  pending: { status: 'AUTHORIZING' },
  aborted: { status: 'PENDING_VBV', errorCode: 'JP_002' },
  failure: { status: 'AUTHORIZATION_FAILED', errorCode: 'JP_005' },
};

/** Ends an attempt to pay. An order that is paid refuses every further one. */
export function settle(account: Account, given: Settlement) {
  const { orderId, outcome: wanted, offerId, then, addMoney } = given;
  if (isPaid(paymentOrderOf(account, orderId))) return { ...answers.success, orderId, error: 'already-paid' };
  if (wanted !== 'declined' && !Object.hasOwn(answers, wanted)) return undefined;
  const payment = paymentWith(account, given);
  if (!payment) return undefined;
  const { order, card, wallet, offer, price, instrument } = payment;
  // The attempt to pay was given up, or has ended before.
  if (!isBegun(order)) return { ...answers.failure, orderId };
  if (wanted === 'declined' || (offerId && !offer)) {
    // A cashback fails at its sponsor, any other offer does not fit.
    const offerErrorCode = offer?.offer.cashback ? 'JP702' : 'JP704';
    return { status: 'JUSPAY_DECLINED', offerErrorCode, orderId };
  }

  if (addMoney && wallet && instrument.type === 'WALLET') wallet.balance = Math.max(wallet.balance, price);
  const isRefused = (payment.missing > 0 && !addMoney) || (card && isExpired(card));
  const outcome = finishPayment(
    order,
    wanted === 'success' && isRefused ? 'failure' : wanted,
    instrument,
    offer,
  );
  if (outcome === 'success') {
    if (wallet) wallet.balance = round(wallet.balance - price);
    if (instrument.type === 'REWARD') instrumentsOf(account).points -= price;
    if (given.card?.save) keepCard(account, given.card);
    rememberInstrument(account, instrument);
  }
  if (outcome === 'pending' && then) finishLater(order, then, SOON);
  return { ...answers[outcome], orderId };
}
