import { sumBy } from 'es-toolkit/math/sumBy';
import { inTime, PART_LIMIT } from '@/common/inTime';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { getInternalOrder, type InternalOrder } from '@/graphql/calls/payments';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_ONEVELORA_USER_AVAILABLE_HC } from '@/graphql/documents/membership/membership';
import { GET_PAYMENT_STATUS } from '@/graphql/documents/payments/orders';
import { PS_PAYMENT_STATUS } from '@/graphql/enums/payments';
import { calledOffIn, type PaidThings } from './calledOff';
import { paidInOrder } from './paidBy';

/** Whether all that was paid for is called off. Of medicines the payment order does not tell it. */
function isCalledOff(order: InternalOrder) {
  const { AppointmentDetails, DiagnosticsPaymentDetails, SubscriptionOrderDetails: plan } = order;
  if (plan) return plan.status === 'CANCELLED';
  const tests = DiagnosticsPaymentDetails?.ordersList ?? [];
  return tests.length
    ? tests.every((test) => DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(test?.orderStatus ?? ''))
    : Boolean(AppointmentDetails?.length);
}

/** Whether what was paid for does not stand any more. Of several things a part may have been given back. */
function isGivenBack(order: InternalOrder) {
  const back = sumBy(order.refunds ?? [], (refund) => refund?.amount ?? 0);
  return back > 0 && (back > (paidInOrder(order)?.money ?? 0) - 0.01 || isCalledOff(order));
}

const statusIn = (order: InternalOrder, told = order.payment_status) =>
  told === 'TXN_SUCCESS' && isGivenBack(order) ? PS_PAYMENT_STATUS.AUTO_REFUNDED : told;

/**
 * What became of a payment: one for what was cancelled since counts as returned. Fails where nobody can tell, which
 * must not pass for a payment that is pending or has failed.
 */
export async function paymentStatusOf(client: VeloraClient, paymentId: string) {
  const asked = client.query({ query: GET_PAYMENT_STATUS, variables: { order_id: paymentId } });
  const told = await asked.then(
    ({ data }) => data.getOrderInternal?.payment_status,
    () => undefined,
  );
  if (told && told !== 'TXN_SUCCESS') return told;
  // The whole order tells what went back since, and makes up for a status that could not be read.
  const order = await inTime(getInternalOrder(client, paymentId), 'Asking for the order', PART_LIMIT).catch(
    (error: unknown) => {
      if (!told) throw error;
    },
  );
  return order ? statusIn(order, told ?? undefined) : told;
}

async function availableCredits(client: VeloraClient, patientId: string) {
  const { data } = await client.query({ query: GET_ONEVELORA_USER_AVAILABLE_HC, variables: { patientId } });
  return data.getOneVeloraUser?.availableHC ?? undefined;
}

/** Health credits that an earlier attempt to pay keeps for the order. */
const creditsKeptFor = ({ internal_orders: orders }: InternalOrder) =>
  sumBy(orders ?? [], (one) =>
    Math.max(0, (one?.health_credits?.health_credits_blocked ?? 0) - (one?.health_credits_redeemed ?? 0)),
  );

/** What is left to pay for an order, and the health credits that the patient can pay it with. */
export async function owedFor(client: VeloraClient, payment: PaidThings, patientId = '') {
  const { paysFor = [] } = payment;
  const [order, credits, calledOff] = await Promise.all([
    getInternalOrder(client, payment.paymentId),
    availableCredits(client, patientId).catch(() => undefined),
    calledOffIn(client, payment),
  ]);
  const isOver = paysFor.length > 0 && paysFor.every((thing) => calledOff.includes(thing));
  return {
    status: statusIn(order),
    total: isOver ? 0 : (order.total_amount ?? undefined),
    credits: credits === undefined ? undefined : credits + creditsKeptFor(order),
  };
}
