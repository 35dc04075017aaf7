import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_JUSPAY_SDK_RESPONSE } from '@/graphql/documents/payments/instruments';
import { CREATE_INTERNAL_ORDER, GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { logged } from './logged';

/** Puts the orders of a checkout under one payment order. */
export const createInternalOrder = (
  client: VeloraClient,
  order: VariablesOf<typeof CREATE_INTERNAL_ORDER>['order'],
) => client.mutate({ mutation: CREATE_INTERNAL_ORDER, variables: { order } });

export type InternalOrder = NonNullable<ResultOf<typeof GET_INTERNAL_ORDER>['getOrderInternal']>;

/** A payment order with what it pays for, how it was paid and what of it went back. */
export async function getInternalOrder(client: VeloraClient, paymentId: string): Promise<InternalOrder> {
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: paymentId } });
  if (!data.getOrderInternal) throw new Error('There is no such payment');
  return data.getOrderInternal;
}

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
