/*
 * Answers the queries about medicine orders: a page of the list, one order in full, the time it is
 * expected and the widgets of its page. Each resolver finds its orders within the signed-in
 * account, through ordersOf or ownOrder, and shapes them with orderRecord or the small rules here.
 * Nothing is stored: status and lateness come from comparing times with the clock at each call, so
 * the same query may answer differently a minute later.
 */
import { isOnBadDay } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { REFUND_TAKES } from '../core/refunds.ts';
import { cancellationOf } from './cancellation.ts';
import { hasBeen, ordersOf, ownOrder, statusOf, type Order } from './orders.ts';
import { orderRecord, refundsOf } from './orderRecord.ts';
import { standingOf } from './standing.ts';

const pageSizes = { usual: 20, most: 50 };

type ListArguments = { patientId?: string | null; pageSize?: number | null; refStartDate?: string | null };

/** The latest first, beginning before the given moment. */
export function getMedicineOrdersOMSList(
  _: unknown,
  { patientId, pageSize, refStartDate }: ListArguments,
  context: Context,
) {
  const before = refStartDate ? Date.parse(refStartDate) : Date.now();
  if (Number.isNaN(before)) throw refuse('INVALID_DATE');
  const person = patientId ? ownPerson(context, patientId) : null;
  // The comparison is strict, so a client that passes the creation time of the last order it has
  // does not get that order again.
  const orders = ordersOf(signedIn(context), person?.id).filter(({ createdAt }) =>
    refStartDate ? createdAt < before : true,
  );
  // Null gives 20, zero or a negative number gives 1, and 200 gives 50.
  const most = Math.min(Math.max(pageSize ?? pageSizes.usual, 1), pageSizes.most);
  return { medicineOrdersList: orders.slice(0, most).map((order) => orderRecord(context, order)) };
}

/**
 * hasBeen looks through the whole past of an order, so one that was ready at the store stays out
 * of the late ones whatever follows.
 */
const settled = ['READY_AT_STORE', 'PAYMENT_FAILED', 'PAYMENT_ABORTED'];
const isLate = (order: Order) =>
  standingOf(order) === 'awaited' &&
  order.promisedAt < Date.now() &&
  !settled.some((status) => hasBeen(order, status));

type Key = { patientId?: string | null; orderAutoId?: number | null; billNumber?: string | null };

export function getMedicineOrderOMSDetailsWithAddress(
  _: unknown,
  { patientId, orderAutoId, billNumber }: Key,
  context: Context,
) {
  // The person is not needed below: the order is found by its number or its bill within the
  // account.
  if (patientId) ownPerson(context, patientId);
  const order = ownOrder(context, { number: orderAutoId, bill: billNumber });
  const tatBreached = isLate(order);
  return {
    medicineOrderDetails: orderRecord(context, order),
    orderCancellationAllowedDetails: cancellationOf(order),
    tatBreached,
    delayMessage: tatBreached ? 'We are sorry, your order takes longer than planned.' : '',
    refundNotes: refundsOf(order).length
      ? [`Refunds reach your account within ${REFUND_TAKES}.`, 'Health credits are back at once.']
      : [],
  };
}

export function getMedicineOrderLiveTat(_: unknown, { orderAutoId }: Key, context: Context) {
  const order = ownOrder(context, { number: orderAutoId });
  const status = statusOf(order);
  const message = status === 'OUT_FOR_DELIVERY' ? 'Your order is on its way to you.' : '';
  // On a bad day nobody foresees when medicines come whose prescription is still being read.
  const isOpen = status === 'PRESCRIPTION_IN_VERIFICATION' && isOnBadDay(order.account);
  return { orderTat: isOpen ? null : new Date(order.promisedAt).toISOString(), message };
}

/** What the page of an order shows, from top to bottom. */
const widgetsOf = (order: Order) => ({
  // On a bad day a time that has passed is not repeated.
  ETA: !(isLate(order) && isOnBadDay(order.account)),
  OTP: true,
  ORDER_DELAY_NOTICE: true,
  ORDER_JOURNEY: true,
  UPLOADED_PRESCRIPTIONS: true,
  DELIVERY_EXECUTIVE_DETAILS: true,
  MDND: true,
  DELIVERY_LOCATION: true,
  SHIPMENT_DETAILS: true,
  PAYMENT_DETAILS: true,
  PAY_NOW: true,
  CHAT_WITH_US: statusOf(order) === 'ON_HOLD',
  ETA_REMAINING: false,
  MAP_TRACKING: false,
});

export function getMedicineOrderWidgetConfig(
  _: unknown,
  { orderAutoId }: { orderAutoId: number },
  context: Context,
) {
  const order = ownOrder(context, { number: orderAutoId });
  // The sequence follows the order of the keys in widgetsOf, so moving a key moves the widget.
  // Disabled widgets keep their place: CHAT_WITH_US is number 12 whether it is enabled or not.
  return {
    widgetConfig: Object.entries(widgetsOf(order)).map(([elementId, enabled], at) => ({
      elementId,
      enabled,
      sequence: at + 1,
    })),
  };
}
