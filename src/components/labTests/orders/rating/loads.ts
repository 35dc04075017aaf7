import type { Maybe } from '@/common/maybe';
import { loadOrderFeedback } from '@/components/shared/orders/labTests/loads';
import { getDiagnosticPhelboDetails } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { findOrder } from '../details/loads';
import type { RatableOrder, TestRatingParams, Visit } from './model';

/** Who collected the samples, and how they were rated. */
export async function loadVisit(client: VeloraClient, orderId: string): Promise<Visit> {
  const { data } = await getDiagnosticPhelboDetails(client, [orderId]);
  const [visit] = data.data.getOrderPhleboDetailsBulk?.orderPhleboDetailsBulk ?? [];
  return visit?.orderPhleboDetails ?? {};
}

export type OrderToRate = {
  order: RatableOrder;
  collector: { name?: Maybe<string>; profilePic?: Maybe<string> };
  isCollectorRated: boolean;
  /** Only a completed order can be rated as a whole. */
  isOverallClosed: boolean;
};

/** What of an order can be rated, as far as that is known. */
export function orderToRate(
  order: RatableOrder = {},
  feedback: TestRatingParams['orderFeedBack'] = [],
  visit: Visit = {},
): OrderToRate {
  const known = order.diagnosticOrderPhlebotomists;
  return {
    order,
    collector: {
      name: known?.diagnosticPhlebotomists?.name || visit.diagnosticPhlebotomists?.name,
      profilePic: known?.diagnosticPhlebotomists?.profilePic || visit.diagnosticPhlebotomists?.profilePic,
    },
    isCollectorRated: Boolean(Number(visit.phleboRating || known?.phleboRating)),
    isOverallClosed: order.orderStatus !== 'ORDER_COMPLETED' || Boolean(feedback?.length),
  };
}

/** An order, and what of it can still be rated: the user may have done so elsewhere. */
export async function loadOrderToRate(
  client: VeloraClient,
  { orderDetails, orderFeedBack, orderId }: TestRatingParams,
  currentPatientId?: string,
): Promise<OrderToRate> {
  const order: RatableOrder = orderDetails ?? (await findOrder(client, Number(orderId)));
  const id = order.id ?? '';
  // What nobody tells now is asked again before a rating is sent.
  const [feedback, visit] = await Promise.all([
    order.orderStatus === 'ORDER_COMPLETED' && !orderFeedBack?.length
      ? loadOrderFeedback(client, order.patientId || currentPatientId, id).catch(() => undefined)
      : orderFeedBack,
    loadVisit(client, id).catch((): Visit => ({})),
  ]);
  return orderToRate(order, feedback, visit);
}
