/*
 * Fetches the parts of one order's page: the order by its display number, its tracking, its
 * collector and its bill. The first two throw when the answer lacks what is needed, so the caller
 * sees a failed load and not an empty one. The bill takes two steps: the order comes first,
 * because its fields decide whether a membership and a group are asked for at all, and then these
 * two load side by side.
 */
import { compact } from 'es-toolkit/array/compact';
import { inTime, PART_LIMIT } from '@/common/inTime';
import { collectorIn, loadOrder } from '@/components/shared/orders/labTests/loads';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import {
  diagnosticsOrderListByParentId,
  fetchOrderLevelStatus,
  getDiagnosticPhelboDetails,
} from '@/graphql/calls/labTestOrders';
import { getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID } from '@/graphql/documents/labTests/orders';
import { CommonBugFender } from '@/platform/logging';

/** An order by the number that users know. */
export async function findOrder(client: VeloraClient, displayId: number) {
  const { data } = await client.query({
    query: GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID,
    variables: { displayId },
  });
  const order = data.getDiagnosticOrderDetailsByDisplayID?.ordersList;
  // The id is checked too, because the tracking, the bill and the collector are loaded by it
  // afterwards.
  if (!order?.id) throw new Error('There is no order of this number');
  return order;
}

export async function loadTracking(client: VeloraClient, orderId: string) {
  const { data } = await fetchOrderLevelStatus(client, orderId);
  if (!data.getHCOrderFormattedTrackingHistory) throw new Error('Nothing is told of the order');
  return data.getHCOrderFormattedTrackingHistory;
}

/** Undefined as long as the user is not to know who comes. */
export async function loadCollector(client: VeloraClient, orderId: string) {
  const { data } = await getDiagnosticPhelboDetails(client, [orderId]);
  const [visit] = data.data.getOrderPhleboDetailsBulk?.orderPhleboDetailsBulk ?? [];
  // Null stands both for no visit and for a visit whose collector is not to be shown yet.
  return visit?.showPhleboDetails ? collectorIn(visit) : null;
}

/** A membership that was paid together with the order. */
async function loadPlan(client: VeloraClient, { paymentType, paymentOrderId }: OrderDetails) {
  // An order paid in another way, or without a payment order, sends no request.
  if (paymentType !== 'ONLINE_PAYMENT' || !paymentOrderId) return undefined;
  const asked = getDiagnosticRefundOrders(client, paymentOrderId);
  const { data } = await inTime(asked, 'Loading the payment', PART_LIMIT);
  return data.data.getOrderInternal?.SubscriptionOrderDetails;
}

/** The orders that are paid together with this one. */
async function loadGroup(client: VeloraClient, order: OrderDetails) {
  if (!order.parentOrderId || !order.attributesObj?.isMultiUhid) return [order];
  const asked = diagnosticsOrderListByParentId(client, order.parentOrderId);
  const { data } = await inTime(asked, 'Loading the orders of the booking', PART_LIMIT);
  return compact(data.getDiagnosticOrdersListByParentOrderID?.ordersList ?? []);
}

/** The order, and what its bill and its payment need beside it. */
export async function loadBill(client: VeloraClient, orderId: string) {
  // A failure here fails the whole bill, while the two loads below have a `catch` of their own.
  // Without those, `Promise.all` would reject as soon as one part failed, and the order would not
  // show.
  const answer = await loadOrder(client, orderId);
  const [plan, group] = await Promise.all([
    loadPlan(client, answer.order).catch(
      (error: unknown) => void CommonBugFender('getOrderInternal_TestOrderDetails', error),
    ),
    loadGroup(client, answer.order).catch((error: unknown) => {
      void CommonBugFender('TestOrderDetails_callMultiUhidApi', error);
      // Keeps the group usable: it then holds just the order itself.
      return [answer.order];
    }),
  ]);
  return { ...answer, plan, group };
}
