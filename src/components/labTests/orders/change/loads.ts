import { inTime } from '@/common/inTime';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { diagnosticsOrderListByParentId, getDiagnosticReasons } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';

export async function loadReasons(client: VeloraClient, visitAt: string) {
  const { data } = await getDiagnosticReasons(client, visitAt);
  const { rescheduleReasons, cancellationReasonsv2 } = data.getRescheduleAndCancellationReasons ?? {};
  return {
    toReschedule: (rescheduleReasons ?? []).flatMap((reason) => reason || []),
    toCancel: (cancellationReasonsv2 ?? []).flatMap((one) => one ?? []),
  };
}

export type Reasons = Awaited<ReturnType<typeof loadReasons>>;

/** The other orders of the same visit, which can only be moved together. */
export async function loadLinkedOrders(client: VeloraClient, { id, parentOrderId }: ShownOrder) {
  const asked = diagnosticsOrderListByParentId(client, parentOrderId || id || '');
  const { data } = await inTime(asked, 'Asking for the orders of the visit');
  const orders = data.getDiagnosticOrdersListByParentOrderID?.ordersList ?? [];
  return orders
    .filter((order) => order !== null)
    .filter(
      (order) => order.id !== id && !DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(order.orderStatus ?? ''),
    );
}

export type LinkedOrder = Awaited<ReturnType<typeof loadLinkedOrders>>[number];
