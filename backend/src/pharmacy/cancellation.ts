/*
 * Tells whether a pharmacy order can be cancelled, lists the reasons and carries the cancellation
 * out. An order in an early status is cancelled at once; in a late one the request is recorded
 * first and the cancellation follows a minute later. The resolver relies on cancellationOf for
 * permission, then rewrites the coming events, gives the money back and sends the texts.
 */
import { isOnBadDay } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { giveBack, toldBack } from '../core/refunds.ts';
import { cancelReasons } from './cancelReasons.ts';
import { hasBeen, ownOrder, statusOf, replaceAhead, type Order } from './orders.ts';
import { standingOf } from './standing.ts';

/** At these statuses nobody works on the order yet: it is cancelled at once. */
const early = [
  'ORDER_PLACED',
  'PRESCRIPTION_IN_VERIFICATION',
  'PRESCRIPTION_UPLOADED',
  'CONSULT_PENDING',
  'CONSULT_COMPLETED',
  'ON_HOLD',
];
/** At these statuses the pharmacy has to agree to a cancellation. */
const late = ['ORDER_VERIFIED', 'PRESCRIPTION_VERIFIED', 'READY_AT_STORE'];

export function cancellationOf(order: Order) {
  const status = statusOf(order);
  const isRaised = status === 'CANCEL_REQUEST';
  // Both conditions must hold: once there is a bill number, even a status from the lists no longer
  // allows it.
  const cancellationAllowed = order.billNumber === null && [...early, ...late].includes(status);
  // Who has missed a delivery is told by the application to refuse the next one.
  const isPacked = hasBeen(order, 'ORDER_BILLED') && status !== 'DELIVERY_ATTEMPTED';
  const until = order.events.find((event) => event.status === 'ORDER_BILLED')?.at;
  // A raised request takes precedence in the message. The text about packing appears only for a
  // packed order that cannot be cancelled and is still awaited; in other cases the message is
  // empty.
  return {
    cancellationAllowed,
    cancellationTime: until ? new Date(until).toISOString() : null,
    cancellationRequestRaised: isRaised,
    cancellationRequestRejected: false,
    message: isRaised
      ? 'Your cancellation request is under process.'
      : isPacked && !cancellationAllowed && standingOf(order) === 'awaited'
        ? 'This order can no longer be cancelled, as it has been packed.'
        : '',
  };
}

type ReasonsArguments = { getMedicineOrderCancelReasonsV2Input: { orderId: number } };

export function getMedicineOrderCancelReasonsV2(
  _: unknown,
  { getMedicineOrderCancelReasonsV2Input: { orderId } }: ReasonsArguments,
  context: Context,
) {
  // The order itself is not needed; the call is there for its check that the order belongs to the
  // user.
  ownOrder(context, { number: orderId });
  return { cancellationReasonBuckets: cancelReasons };
}

type CancelArguments = {
  medicineOrderCancelOMSInput?: {
    orderNo: number;
    cancelReasonCode?: string | null;
    cancelReasonText?: string | null;
  } | null;
};

export function cancelMedicineOrderOMS(
  _: unknown,
  { medicineOrderCancelOMSInput: input }: CancelArguments,
  context: Context,
) {
  const order = ownOrder(context, { number: input?.orderNo });
  // Codes are searched across all groups, and an unknown or missing one is refused before the
  // state of the order is looked at.
  const reason = cancelReasons
    .flatMap(({ reasons }) => reasons)
    .find(({ reasonCode }) => reasonCode === input?.cancelReasonCode);
  if (!reason) throw refuse('INVALID_CANCEL_REASON');
  if (!cancellationOf(order).cancellationAllowed) throw refuse('CANCELLATION_NOT_ALLOWED');
  // On a bad day a store keeps what it has got ready.
  if (statusOf(order) === 'READY_AT_STORE' && isOnBadDay(order.account))
    return { orderStatus: statusOf(order) };

  const now = Date.now();
  // Has to be read before replaceAhead, which changes the events that the status comes from.
  const isEarly = early.includes(statusOf(order));
  const cancelledAt = isEarly ? now : now + MINUTE;
  const message = `Your order #${order.number} has been cancelled.`;
  // A late order gets two events, for example CANCEL_REQUEST at 12:00 and CANCELLED at 12:01; an
  // early one gets just the second, dated now.
  replaceAhead(order, [
    ...(isEarly ? [] : [{ status: 'CANCEL_REQUEST', at: now }]),
    { status: 'CANCELLED', at: cancelledAt, message },
  ]);
  // Dated like the cancellation, so for a late order the refund lies a minute ahead too.
  const refund = giveBack(order.purchase, String(order.number), {
    reason: 'Order cancelled',
    at: cancelledAt,
  });
  const tell = (text: string) =>
    send(order.account.mobile, { channel: 'sms', text: `Velora Pharmacy: ${text}` });
  const tellOfRefund = () => tell(`${message}${toldBack(refund)}`);
  if (isEarly) tellOfRefund();
  else {
    tell(`we have your request to cancel order #${order.number}.`);
    // The timer waits as long as the CANCELLED event is ahead, so the text arrives when the status
    // changes. With unref it does not keep the process running, and a process that ends earlier
    // sends nothing.
    setTimeout(tellOfRefund, MINUTE).unref();
  }
  return { orderStatus: statusOf(order) };
}
