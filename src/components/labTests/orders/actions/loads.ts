/*
 * Loads an order and its feedback, each under the same time limit. They differ in what a missing
 * answer means: an order that is not there is an error, while missing feedback is an ordinary
 * empty list.
 */
import { within } from '@/common/within';
import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import type { ResultOf } from '@/graphql/graphql';
import type { Maybe } from '@/helpers/labTests/types';

export const LIMIT = 20_000;

export async function loadOrderDetails(client: VeloraClient, orderId: string) {
  const asked = diagnosticOrderDetails(client, orderId);
  const { data } = await within(LIMIT, asked, 'Loading the order');
  const order = data.getDiagnosticOrderDetails?.ordersList;
  // Thrown so that callers get an order or a rejection, and need no check for null.
  if (!order) throw new Error('The order is not there');
  return order;
}

type Answer = NonNullable<ResultOf<typeof GET_PATIENT_FEEDBACK>['getPatientFeedback']>;
export type OrderFeedback = NonNullable<Answer['feedback']>;

/** What the patient has said about an order; empty where nothing was said. */
export async function loadOrderFeedback(
  client: VeloraClient,
  patientId: Maybe<string>,
  orderId: string,
): Promise<OrderFeedback> {
  // With no-cache the answer is neither read from the client's cache nor written to it, so
  // feedback given since the last load is seen.
  const asked = client.query({
    query: GET_PATIENT_FEEDBACK,
    variables: { patientId: patientId ?? '', transactionId: orderId },
    fetchPolicy: 'no-cache',
  });
  const { data } = await within(LIMIT, asked, 'Loading the feedback');
  return data.getPatientFeedback?.feedback ?? [];
}
