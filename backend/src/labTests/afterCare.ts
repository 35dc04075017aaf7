/*
 * Handles what a user does with a lab test order once it is booked: following and calling the
 * collector, rating, adding a passport number, and choosing a refund for a rejected sample. Each
 * handler gets the order through ownOrder with the caller's context and, where the step depends on
 * the order's progress, checks that before acting. Changes are made on the order object itself, so
 * later calls see them.
 */
import type { Context } from '../core/context.ts';
import { originOf } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { giveCredits } from '../core/healthCredits.ts';
import { send } from '../core/outbox.ts';
import { toldBack } from '../core/refunds.ts';
import { standIn } from './collectors.ts';
import {
  canChooseAfterRejection,
  hasBeen,
  ownOrder,
  priceOf,
  rejectedLines,
  replaceAhead,
} from './orders.ts';
import { refund } from './payment.ts';
import { liveVisit, mayCall } from './visit.ts';

export const getOrderPhleboDetailsBulk = (
  _: unknown,
  { diagnosticOrdersIds }: { diagnosticOrdersIds: (string | null)[] },
  context: Context,
) => ({
  orderPhleboDetailsBulk: diagnosticOrdersIds.map((id) =>
    liveVisit(originOf(context), ownOrder(context, id)),
  ),
});

/** Calls the user and connects the collector; neither learns the other's number. */
export function diagnosticExotelCalling(_: unknown, { orderId }: { orderId: string }, context: Context) {
  const order = ownOrder(context, orderId);
  if (!mayCall(order))
    return { success: false, errorMessage: 'You can call the Velora Agent from an hour before the visit.' };
  const { account, collector, number } = order;
  // Who stands in for another is not known to the exchange yet.
  if (collector === standIn) return { success: false, errorMessage: '' };
  send(account.mobile, { channel: 'call', text: `${collector.name} is on the line for order #${number}.` });
  return { success: true, sid: `call-${number}-${Date.now()}`, errorMessage: '' };
}

type RatingArguments = { orderId: string; rating: string; feedback?: string | null };

export function saveDiagnosticCSATRating(
  _: unknown,
  { orderId, rating, feedback }: RatingArguments,
  context: Context,
) {
  // Replaces an earlier answer, whereas savePhleboFeedback accepts one rating only.
  ownOrder(context, orderId).feedback = { rating, text: feedback ?? '' };
  return { status: true };
}

/** Health credits. */
const FOR_A_RATING = 20;

export function savePhleboFeedback(
  _: unknown,
  { diagnosticOrdersId, phleboRating }: { diagnosticOrdersId: string; phleboRating: number },
  context: Context,
) {
  const order = ownOrder(context, diagnosticOrdersId);
  if (phleboRating < 1 || phleboRating > 5) throw refuse('INVALID_RATING');
  // A stored rating is at least 1 and so counts as true, which is enough to give the credits only
  // once. A rating before PHLEBO_COMPLETED changes nothing.
  if (order.collectorRating || !hasBeen(order, 'PHLEBO_COMPLETED')) return { status: false };
  order.collectorRating = phleboRating;
  giveCredits(order.account, 'Lab Tests', FOR_A_RATING);
  return { status: true };
}

type PassportArguments = {
  passportDetailsInput?: ({ passportNo?: string | null; displayId?: number | null } | null)[] | null;
};

/** Travel documents need the number on the report. */
export const updatePassportDetails = (
  _: unknown,
  { passportDetailsInput }: PassportArguments,
  context: Context,
) =>
  (passportDetailsInput ?? []).map((given) => {
    const order = ownOrder(context, given?.displayId);
    const passport = given?.passportNo?.trim().toUpperCase() ?? '';
    // After trimming and upper-casing, " k1234567 " becomes K1234567 and passes with 8 characters.
    // A number that fails leaves the stored one as it was.
    const status = /^[A-Z0-9]{6,9}$/.test(passport);
    if (status) order.passport = passport;
    return {
      status,
      message: status ? '' : 'Please enter a valid passport number.',
      displayId: order.number,
    };
  });

type RefundArguments = {
  orderId: string;
  amountToRefund: number;
  type: 'REFUND_TO_BANK' | 'REFUND_TO_PREPAID' | 'REFUND_TO_UPI';
  accountName: string;
  accountNo: string;
  ifscCode: string;
  upiId: string;
};

/**
 * A prepaid refund needs no account details, and UPI only the upiId. For a bank the account number
 * must have 6 to 18 digits, and the IFSC code four letters, a zero and six more characters.
 */
const isComplete = ({ type, accountName, accountNo, ifscCode, upiId }: RefundArguments) =>
  type === 'REFUND_TO_PREPAID' ||
  (type === 'REFUND_TO_UPI'
    ? /^[\w.-]+@[\w.-]+$/.test(upiId.trim())
    : !!accountName.trim() &&
      /^\d{6,18}$/.test(accountNo.trim()) &&
      /^[a-z]{4}0\w{6}$/i.test(ifscCode.trim()));

/** The money for tests whose sample the laboratory could not use. */
export function createRefundForSampleRejected(_: unknown, given: RefundArguments, context: Context) {
  const order = ownOrder(context, given.orderId);
  const lines = rejectedLines(order);
  const due = priceOf(lines);
  if (!canChooseAfterRejection(order, 'REFUND')) throw refuse('REFUND_NOT_ALLOWED');
  // Only a check: what is paid back below is due, reckoned from the rejected lines. With 500 due,
  // a request for 500 passes, while 0 or 501 is refused.
  if (given.amountToRefund <= 0 || given.amountToRefund > due) throw refuse('INVALID_AMOUNT');
  if (!isComplete(given)) throw refuse('INVALID_REFUND_ACCOUNT');
  // Set only after the three refusals above, so a refused request does not use up the choice.
  order.afterRejection = 'REFUND';
  const now = Date.now();
  const refunds = refund(order, due, 'The sample could not be used', now);
  send(order.account.mobile, {
    channel: 'sms',
    text: `Velora Diagnostics: we could not use a sample of your order #${order.number}.${toldBack(...refunds)}`,
  });
  // Both statuses carry the same time, so their place in this list is what orders them. The
  // partial refund comes last and holds the rejected lines.
  replaceAhead(order, [
    { status: 'REFUND_REQUEST_INITIATED', at: now },
    { status: 'PARTIAL_REFUND_INITIATED', at: now, givenBack: lines },
  ]);
  return 'REFUND_REQUEST_INITIATED';
}
