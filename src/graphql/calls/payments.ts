import { sumBy } from 'es-toolkit/math/sumBy';
import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_JUSPAY_SDK_RESPONSE } from '@/graphql/documents/payments/instruments';
import {
  CREATE_INTERNAL_ORDER,
  GET_INTERNAL_ORDER,
  GET_PAYMENT_STATUS,
} from '@/graphql/documents/payments/orders';
import { PS_PAYMENT_STATUS } from '@/graphql/enums/payments';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { logged } from './logged';

/** Puts the orders of a checkout under one payment order. */
export const createInternalOrder = (
  client: VeloraClient,
  order: VariablesOf<typeof CREATE_INTERNAL_ORDER>['order'],
) => client.mutate({ mutation: CREATE_INTERNAL_ORDER, variables: { order } });

type PaymentAnswer = NonNullable<ResultOf<typeof GET_PAYMENT_STATUS>['getOrderInternal']>;

/** Whether what was paid for does not stand any more. */
function isGivenBack({ paid, refunds, ...orders }: PaymentAnswer) {
  const back = sumBy(refunds ?? [], (refund) => refund?.amount ?? 0);
  const hasParts =
    orders.PharmaOrderDetails?.medicineOrderDetails?.length ||
    orders.DiagnosticsPaymentDetails?.ordersList?.length ||
    (orders.AppointmentDetails?.length && orders.SubscriptionOrderDetails);
  // Of medicines and tests a part may be called off. A membership that was bought with a consultation stays.
  return back > 0 && (!hasParts || back > (paid?.money ?? 0) - 0.01);
}

/**
 * What became of a payment: one for what was cancelled since counts as returned. `calledOff` is what of the order does
 * not stand any more, by its names in `goods` of `helpers/payments/bankPayments`. `total` is still to be paid, unless
 * it is paid. `credits` are those that the user can pay it with.
 */
export async function paymentOutcomeOf(client: VeloraClient, paymentId: string) {
  const variables = { order_id: paymentId };
  const { data } = await client.query({ query: GET_PAYMENT_STATUS, variables });
  const order = data.getOrderInternal;
  const isReturned = order?.payment_status === 'TXN_SUCCESS' && isGivenBack(order);
  return {
    status: isReturned ? PS_PAYMENT_STATUS.AUTO_REFUNDED : order?.payment_status,
    calledOff: order?.called_off ?? [],
    total: order?.total_amount ?? undefined,
    credits: order?.available_health_credits ?? undefined,
  };
}

export const paymentStatusOf = async (client: VeloraClient, paymentId: string) =>
  (await paymentOutcomeOf(client, paymentId)).status;

/** A payment order with its lab-test orders and refunds. */
export const getDiagnosticRefundOrders = (client: VeloraClient, orderId: string) =>
  logged(
    'getDiagnosticRefundOrders',
    client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: orderId } }),
  );

/** Keeps the payment kit's answer at the back end. Does not wait, and ignores a failure. */
export function saveJusPaySDKresponse(
  client: VeloraClient,
  variables: VariablesOf<typeof SAVE_JUSPAY_SDK_RESPONSE>,
) {
  client.query({ query: SAVE_JUSPAY_SDK_RESPONSE, variables }).catch(() => {});
}
