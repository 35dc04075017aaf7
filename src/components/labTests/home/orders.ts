import { inTime } from '@/common/inTime';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import type { GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE } from '@/graphql/documents/labTests/orders';
import type { ResultOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';

type Answer = ResultOf<typeof GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE>['getDiagnosticOrdersListByMobile'];
export type Order = Partial<NonNullable<NonNullable<NonNullable<Answer>['ordersList']>[number]>>;

/** The newest lab-test orders of the whole family. */
export async function fetchOrders(
  client: VeloraClient,
  mobileNumber: string,
  count: number,
): Promise<Order[]> {
  const asked = getDiagnosticsOrder(client, mobileNumber, count, 1);
  const { data } = await inTime(asked, 'Reading the orders');
  return (data.getDiagnosticOrdersListByMobile?.ordersList ?? []).filter((order) => order !== null);
}

export const logOrdersFailure = (error: unknown) => void CommonBugFender('Tests_fetchOrders', error);

/** The newest order with tests. If none has any: the newest of several, but nothing for a single one. */
export function recentOrderOf(orders: readonly Order[]): Order {
  const withTests = orders.find(({ diagnosticOrderLineItems }) => diagnosticOrderLineItems?.length);
  return withTests ?? (orders.length === 1 ? {} : (orders[0] ?? {}));
}
