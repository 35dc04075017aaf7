/*
 * Adds tests to an order whose visit is still awaited, and settles orders that are paid in cash.
 * An addition is priced and checked first, and a refusal is returned as an answer while the order
 * is still untouched. After that a purchase is set up for the new tests alone. They become lines
 * of the order only when the payment callback reports success, so the callback and the order's
 * events carry the state in between.
 */
import { randomUUID } from 'node:crypto';
import { signedIn, type Context } from '../core/context.ts';
import { purchaseOfOrder, type Payment } from '../core/purchases.ts';
import { dueOf } from '../payments/orderAmounts.ts';
import { beginPayment, ownPaymentOrder } from '../payments/paymentOrders.ts';
import { isMember, refusalRecord } from './booking.ts';
import type { LineInput } from './inputs.ts';
import { differs, obstacle, priced, type Refusal } from './lines.ts';
import {
  addEvent,
  ahead,
  isBeforeVisit,
  ownOrder,
  priceOf,
  replaceAhead,
  type Line,
  type Order,
  type OrderEvent,
} from './orders.ts';
import { askToPay } from './payment.ts';

/** The tests join the order once they are paid for, or are to be paid in cash. */
function addLines(order: Order, lines: Line[]) {
  const now = Date.now();
  // The lines must be in the order before `ahead` runs, because it takes the report time from the
  // longest test. If a test of 24 hours joins one of 12, the report moves from 9.6 to 19.2 hours
  // after the visit starts.
  order.lines.push(...lines);
  replaceAhead(order, [
    { status: 'ORDER_MODIFIED', at: now, added: lines },
    // The collector may have set out while the user paid.
    ...ahead(order).filter(({ at }) => at > now),
  ]);
}

type Arguments = {
  saveModifyDiagnosticOrder: {
    orderId: string;
    items?: (LineInput | null)[] | null;
    userSubscriptionId?: string | null;
  };
};

/** Adds tests to an order that nobody has come for yet. */
export function saveModifyDiagnosticOrder(
  _: unknown,
  { saveModifyDiagnosticOrder: { orderId, items, userSubscriptionId } }: Arguments,
  context: Context,
) {
  const order = ownOrder(context, orderId);
  const answer = { orderId: order.id, displayId: order.number };
  const refused = (refusal: Refusal) => ({
    ...answer,
    status: false,
    errorMessageToDisplay: refusal.message,
    attributes: refusalRecord(
      (items ?? []).flatMap((line) => line?.itemId ?? []),
      refusal,
    ),
  });
  // Notes such as ORDER_MODIFIED do not count as a status, so an order that was changed before can
  // be changed again.
  if (!isBeforeVisit(order) || order.resampledOrderId)
    return refused({ message: 'This order can no longer be changed.' });

  const before = order.lines.map(({ item }) => item);
  // The request may repeat tests that the order already holds; only new ones are priced and paid.
  const given = (items ?? []).filter((line) => !before.some(({ id }) => id === line?.itemId));
  if (!given.length) return refused({ message: 'Please add a test to the order.' });
  const member = isMember(order.account, { userSubscriptionId });
  const result = priced(given, order.city, member);
  if ('refusal' in result) return refused(result.refusal);
  const { lines } = result;
  // Conflicts are sought among old and new tests together, but prices are compared for the new
  // ones only. Two new tests due at 750 pass if 748 was shown, and are refused at 747.
  const refusal =
    obstacle([...before, ...lines.map(({ item }) => item)], order.patient) ?? differs(given, lines);
  if (refusal) return refused(refusal);

  const changeId = randomUUID();
  order.changeIds.push(changeId);
  for (const line of lines) line.changeId = changeId;
  const costs = [{ orderId: order.id, asked: priceOf(lines) }];
  let unpaid: OrderEvent | undefined;
  // An earlier unpaid note is removed by identity, so a pending payment that succeeds later leaves
  // no pending event behind. `purchase` is assigned only when `askToPay` returns, so success must
  // not be reported from within that call.
  const join = ({ status }: Payment) => {
    order.events = order.events.filter((event) => event !== unpaid);
    if (status === 'TXN_SUCCESS') {
      addLines(order, lines);
      order.payments.push(purchase);
      return;
    }
    const subStatus = status === 'PENDING' ? 'PAYMENT_PENDING' : 'PAYMENT_FAILED';
    unpaid = { status: 'ORDER_MODIFIED', at: Date.now(), subStatus };
    addEvent(order, unpaid);
  };
  const purchase = askToPay([order], costs, join);
  purchase.orderIds.push(changeId);
  purchase.needsMembership = member;
  return {
    ...answer,
    orderId: changeId,
    status: true,
    errorMessageToDisplay: '',
    attributes: refusalRecord(lines.map(({ item }) => item.id)),
  };
}

type CashArguments = { processDiagnosticHCOrdersInput?: ({ orderID: string } | null)[] | null };

/** The user pays the collector: what is due for each order is settled with that. */
export function wrapperProcessDiagnosticHCOrderCOD(
  _: unknown,
  { processDiagnosticHCOrdersInput: given }: CashArguments,
  context: Context,
) {
  const result = (given ?? []).map((one) => {
    const order = ownOrder(context, one?.orderID);
    const purchase = purchaseOfOrder(signedIn(context), order.id, ['diagnostics']);
    // A purchase that has succeeded is not begun again.
    if (purchase && purchase.payment?.status !== 'TXN_SUCCESS') {
      const due = ownPaymentOrder(context, purchase.paymentOrderId);
      beginPayment(due, { healthCredits: 0, cash: dueOf(due), online: 0 });
    }
    const status = purchase?.payment?.status === 'TXN_SUCCESS';
    return {
      status,
      preBookingID: `HC${order.number}`,
      message: status ? '' : 'The order could not be confirmed.',
    };
  });
  return { result };
}
