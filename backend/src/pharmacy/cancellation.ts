import { randomUUID } from 'node:crypto';
import type { Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { round } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import { cancelReasons } from './cancelReasons.ts';
import { hasBeen, ownOrder, statusOf, replaceAhead, type Order } from './orders.ts';
import { paidFor } from './orderRecord.ts';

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
  const cancellationAllowed = order.billNumber === null && [...early, ...late].includes(status);
  const isOver = order.billNumber !== null || hasBeen(order, 'CANCELLED') || hasBeen(order, 'DELIVERED');
  const until = order.events.find((event) => event.status === 'ORDER_BILLED')?.at;
  return {
    cancellationAllowed,
    cancellationTime: until ? new Date(until).toISOString() : null,
    cancellationRequestRaised: isRaised,
    cancellationRequestRejected: false,
    message: isRaised
      ? 'Your cancellation request is under process.'
      : cancellationAllowed || isOver
        ? ''
        : 'This order can no longer be cancelled, as it has been packed.',
  };
}

/** Gives back what was paid for an order, or a part of it. Money goes back the way it came. */
export function refund(order: Order, reason: string, at: number, share = 1, mode?: string) {
  const paid = paidFor(order);
  const [money, healthCredits] = [paid.money, paid.healthCredits].map((amount) => round(amount * share)) as [
    number,
    number,
  ];
  const id = randomUUID();
  if (money || healthCredits)
    order.purchase?.refunds.push({ id, amount: money, healthCredits, at: new Date(at).toISOString() });
  const method = mode ?? order.purchase?.payment?.method ?? '';
  if (money) order.refunds.push({ id, amount: money, reason, mode: method, at });
  if (healthCredits)
    order.refunds.push({ id: `${id}-hc`, amount: healthCredits, reason, mode: 'HEALTH_CREDITS', at });
}

type ReasonsArguments = { getMedicineOrderCancelReasonsV2Input: { orderId: number } };

export function getMedicineOrderCancelReasonsV2(
  _: unknown,
  { getMedicineOrderCancelReasonsV2Input: { orderId } }: ReasonsArguments,
  context: Context,
) {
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
  const reason = cancelReasons
    .flatMap(({ reasons }) => reasons)
    .find(({ reasonCode }) => reasonCode === input?.cancelReasonCode);
  if (!reason) throw refuse('INVALID_CANCEL_REASON');
  if (!cancellationOf(order).cancellationAllowed) throw refuse('CANCELLATION_NOT_ALLOWED');

  const now = Date.now();
  const isEarly = early.includes(statusOf(order));
  const cancelledAt = isEarly ? now : now + MINUTE;
  const message = `Your order #${order.number} has been cancelled.`;
  replaceAhead(order, [
    ...(isEarly ? [] : [{ status: 'CANCEL_REQUEST', at: now }]),
    { status: 'CANCELLED', at: cancelledAt, message },
  ]);
  refund(order, 'Order cancelled', cancelledAt);
  send(order.account.mobile, { channel: 'sms', text: `Velora Pharmacy: ${message}` });
  return { orderStatus: statusOf(order) };
}
