/*
 * Resolvers that gather purchases under one payment order, begin an attempt to pay it or cancel
 * it, and answer questions from its state. The lists of a request become purchases, which
 * openPaymentOrder joins; beginPayment then takes the split that the user chose. The order object
 * is shared and changed in place, so answers are built from it after that call. Orders named by id
 * go through ownPaymentOrder, which refuses an id that the signed-in account does not have.
 * One-click payment goes from cart to spent health credits in a single request.
 */
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { purchaseOf, purchaseOfOrder, type BusinessLine } from '../core/purchases.ts';
import { placeCart } from '../pharmacy/placement.ts';
import { newClientToken, ownCustomer } from './customers.ts';
import type { PaymentOrder } from './orderAmounts.ts';
import { beginPayment, finishPayment, openPaymentOrder, ownPaymentOrder } from './paymentOrders.ts';

type Maybe<Value> = Value | null | undefined;
type Ordered = { order_id: string; amount?: Maybe<number>; patient_id?: Maybe<string> };

/** Each list of the request, and the purchases that can stand in it. */
const lines = {
  consult: ['consult'],
  diagnostics: ['diagnostics'],
  subscription: ['subscription', 'packages'],
  vaccination: ['vaccination'],
} as const satisfies Record<string, BusinessLine[]>;

type CreateInput = {
  order?: Maybe<{
    orders?: Maybe<Partial<Record<keyof typeof lines, Maybe<Ordered[]>>>>;
    total_amount?: Maybe<number>;
    customer_id?: Maybe<string>;
    previous_payment_order_id?: Maybe<string>;
  }>;
};

export function createOrderInternal(_: unknown, { order: input }: CreateInput, context: Context) {
  const account = signedIn(context);
  ownCustomer(context, input?.customer_id);
  // Looked up for its refusal alone: an id that is not of this account throws here, before
  // anything is opened.
  if (input?.previous_payment_order_id) ownPaymentOrder(context, input.previous_payment_order_id);
  // The payment service takes no consultation of somebody whose age it does not know.
  const isAgeMissing = (input?.orders?.consult ?? []).some(
    ({ patient_id }) => patient_id && !ownPerson(context, patient_id).dateOfBirth,
  );
  if (isAgeMissing) return { payment_order_id: null, success: false };
  // Goes by the order of `lines`, not of the request, which matters because openPaymentOrder takes
  // the id of the first purchase for all. A consultation sent with a subscription thus gives its
  // payment order id to both.
  const purchases = Object.entries(lines).flatMap(([line, kinds]) =>
    (input?.orders?.[line as keyof typeof lines] ?? []).map(({ order_id, patient_id }) => {
      if (patient_id) ownPerson(context, patient_id);
      const purchase = purchaseOfOrder(account, order_id, kinds);
      if (!purchase) throw refuse('INVALID_ORDER_ID');
      return purchase;
    }),
  );
  if (!purchases.length) throw refuse('INVALID_ORDER_ID');
  // Lab orders that were booked together can share a purchase.
  const all = [...new Set(purchases)];
  // Summed after duplicates are gone: two lab orders in one purchase of 500 count as 500, not
  // 1000.
  const total = all.reduce((sum, { amount }) => sum + amount, 0);
  // The user agreed to an amount; less than a rupee comes from rounding.
  if (Math.abs(total - (input?.total_amount ?? 0)) >= 1) throw refuse('INVALID_AMOUNT');
  const order = openPaymentOrder(account, all);
  return { payment_order_id: order.id, success: true };
}

type UpdateInput = {
  order_input?: Maybe<{
    payment_order_id?: Maybe<string>;
    health_credits_used?: Maybe<number>;
    cash_to_collect?: Maybe<number>;
    prepaid_amount?: Maybe<number>;
    voucher_amount?: Maybe<number>;
    card_number?: Maybe<string>;
    card_pin?: Maybe<string>;
  }>;
};

/** What is left to pay in cash counts as done here, too. */
const answerOf = ({ id, status, account, split }: PaymentOrder) => ({
  payment_order_id: id,
  payment_status: status === 'COD_COMPLETE' && !split.online ? 'TXN_SUCCESS' : status,
  mobile_token: newClientToken(account),
});

export function updateOrder(_: unknown, { order_input: input }: UpdateInput, context: Context) {
  const order = ownPaymentOrder(context, input?.payment_order_id);
  // The parts must add up to what is due, within a rupee. With 500 due, 100 in credits and 400 in
  // cash ends as COD_COMPLETE within this call, while 400 online only opens the attempt and waits
  // for the bank.
  beginPayment(order, {
    healthCredits: input?.health_credits_used ?? 0,
    cash: input?.cash_to_collect ?? 0,
    online: input?.prepaid_amount ?? 0,
    voucher: input?.card_number
      ? { number: input.card_number, pin: input.card_pin ?? '', amount: input.voucher_amount ?? 0 }
      : null,
  });
  // COD_COMPLETE goes out as TXN_SUCCESS unless the split has an online part, as when an order
  // first agreed in cash is now being paid online.
  return answerOf(order);
}

export const createAndUpdateOrder = (_: unknown, input: UpdateInput, context: Context) => ({
  ...updateOrder(_, input, context),
  // Lets a tester choose the outcome of card payments on a page of the application.
  bypassJuspay: signedIn(context).mobile.startsWith('98995'),
});

type IdArguments = { payment_order_id: string };

export function cancelPaymentOrder(_: unknown, { payment_order_id }: IdArguments, context: Context) {
  const order = ownPaymentOrder(context, payment_order_id);
  if (order.status === 'TXN_SUCCESS' || order.status === 'COD_COMPLETE') return { success: false };
  // A timer of finishLater compares this number with the one it remembered, so a late answer to
  // the cancelled attempt no longer settles the order.
  order.attempt += 1;
  // Releases held credits and clears the split. An order that has already failed went through that
  // before, and its purchases need not be told twice.
  if (order.status !== 'TXN_FAILURE') finishPayment(order, 'failure');
  return { success: true };
}

/** Banks can take hours: nobody waits for them beyond some minutes. */
export function getTimeoutByPaymentOrderId(_: unknown, { payment_order_id }: IdArguments, context: Context) {
  const { pendingSince = Date.now(), instrument } = ownPaymentOrder(context, payment_order_id);
  // Without a pending bank, pendingSince falls back to now and is not slow by age. Pending for six
  // minutes gives OFF, for two minutes by UPI 60; NB gives OFF from the start.
  const isSlow = instrument?.type === 'NB' || pendingSince < Date.now() - 5 * MINUTE;
  if (isSlow) return { wait_time: 'OFF' };
  // Who pays by UPI has to find the request in another application first.
  return { wait_time: instrument?.type === 'UPI' ? '60' : '30' };
}

type TestPaymentInput = { diagnosticInitiateOrderPaymentInput: { paymentOrderID?: Maybe<string> } };

export function initiateDiagonsticHCOrderPaymentv2(
  _: unknown,
  { diagnosticInitiateOrderPaymentInput: input }: TestPaymentInput,
  context: Context,
) {
  const { purchases } = ownPaymentOrder(context, input.paymentOrderID);
  return { status: purchases.some(({ businessLine }) => businessLine === 'diagnostics') };
}

type OneClickInput = {
  oneClickPaymentInput?: Maybe<{ patientID?: Maybe<string>; paymentMode?: Maybe<string> }>;
};

const no = (message: string) => ({ status: false, errorMessage: [message], data: null });

export function oneClickPayment(
  _: unknown,
  { oneClickPaymentInput: input }: OneClickInput,
  context: Context,
) {
  const account = signedIn(context);
  const { id } = ownPerson(context, input?.patientID);
  if (input?.paymentMode !== 'HEALTH_CREDITS') throw refuse('INVALID_PAYMENT_MODE');
  const placed = placeCart(context, id);
  if (!placed.data) return no(placed.message.value || 'Your cart has changed. Please check it again.');
  const { amount, paymentOrderId } = purchaseOf(account, placed.data.paymentAttrs.paymentOrderId)!;
  if (creditsOf(account).available < amount)
    return no('You do not have enough Health Credits for this order.');
  const order = ownPaymentOrder(context, paymentOrderId);
  // Credits that cover all that is due leave nothing for a bank, so beginPayment finishes the
  // payment itself and order.status below already holds the outcome.
  beginPayment(order, { healthCredits: amount, cash: 0, online: 0 });
  return {
    status: true,
    errorMessage: [],
    data: { paymentStatus: order.status, paymentOrderID: order.id },
  };
}
