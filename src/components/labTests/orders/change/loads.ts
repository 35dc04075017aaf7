/*
 * Reads what has to be known before an order is moved or cancelled: the reasons on offer, whether
 * an order is already cancelled, and which other orders share its visit. The loaders get the
 * client passed in and keep no state. `loadLinkedOrders` builds on `isCancelled`, asking once for
 * each other order and leaving out those that are cancelled. They fail differently: a failed
 * request in `isCancelled` counts as an unknown status, while the other two let the failure of
 * their own request reach the caller.
 */
import { compact } from 'es-toolkit/array/compact';
import { inTime, PART_LIMIT } from '@/common/inTime';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { diagnosticsOrderListByParentId, getDiagnosticReasons } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID } from '@/graphql/documents/labTests/orders';

const { otherReasons } = diagnostics.reasonForCancel_TestOrder;
const ownReason = { reason: otherReasons, isDirectCancellation: null, ctaOptions: null };

/** Where the back end names no reason, the user writes one: without any, nothing could be changed. */
export async function loadReasons(client: VeloraClient, visitAt: string) {
  const { data } = await getDiagnosticReasons(client, visitAt);
  const { rescheduleReasons, cancellationReasonsv2 } = data.getRescheduleAndCancellationReasons ?? {};
  // Null entries become empty arrays, which `flatMap` drops.
  const toReschedule = (rescheduleReasons ?? []).flatMap((reason) => reason || []);
  // Entries without a reason text go as well, as there would be nothing to choose by.
  const toCancel = (cancellationReasonsv2 ?? []).flatMap((one) => (one?.reason ? one : []));
  return {
    toReschedule: toReschedule.length ? toReschedule : [otherReasons],
    toCancel: toCancel.length ? toCancel : [ownReason],
  };
}

/** An order counts as standing where nobody can tell: the visit is for it, too. */
export async function isCancelled(client: VeloraClient, displayId: number) {
  const asked = client.query({ query: GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID, variables: { displayId } });
  // Because of the catch, one failed check cannot make the `Promise.all` in `loadLinkedOrders`
  // reject and lose the answers about the other orders.
  const answer = await inTime(asked, 'Asking for an order of the visit', PART_LIMIT).catch(() => undefined);
  const order = answer?.data.getDiagnosticOrderDetailsByDisplayID?.ordersList;
  return DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(order?.orderStatus ?? '');
}

/** The other orders of the same visit, which can only be moved together. */
export async function loadLinkedOrders(client: VeloraClient, { id, displayId, parentOrderId }: ShownOrder) {
  // An order without a parent is asked for by its own id.
  const asked = diagnosticsOrderListByParentId(client, parentOrderId || id || '');
  const { data } = await inTime(asked, 'Asking for the orders of the visit');
  const orders = compact(data.getDiagnosticOrdersListByParentOrderID?.ordersList ?? []);
  const others = orders.filter((order) => order.displayId !== displayId);
  const areOff = await Promise.all(others.map((order) => isCancelled(client, order.displayId ?? 0)));
  // `Promise.all` keeps the order of its input, so both lists share their positions: with `areOff`
  // as [false, true], only the first order stays.
  return others.filter((_, at) => !areOff[at]);
}

export type LinkedOrder = Awaited<ReturnType<typeof loadLinkedOrders>>[number];
