/*
 * Fetches orders and patient feedback over GraphQL and unwraps the nested, nullable answers for
 * callers. Both requests are awaited through inTime with a label for what is loading. A missing
 * order is an error, whereas missing feedback is an empty list. collectorIn makes no request: it
 * flattens one entry of the bulk collector answer into the field names that the card's model and
 * noticeOf read.
 */
import { inTime } from '@/common/inTime';
import type { Maybe } from '@/common/maybe';
import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import type { GET_PHLEBO_DETAILS } from '@/graphql/documents/labTests/collection';
import type { ResultOf } from '@/graphql/graphql';

/** An order, and what can be asked for where the laboratory could not use a sample. */
export async function loadOrder(client: VeloraClient, orderId: string) {
  const asked = diagnosticOrderDetails(client, orderId);
  const { data } = await inTime(asked, 'Loading the order');
  // Despite its plural name, ordersList holds a single order here. The empty object lets a null
  // answer reach the check below instead of failing in the destructuring.
  const { ordersList: order, refund, resample } = data.getDiagnosticOrderDetails ?? {};
  if (!order) throw new Error('The order is not there');
  // Flags that are null or absent count as not allowed.
  return { order, refund: Boolean(refund), resample: Boolean(resample) };
}

/**
 * For callers that need the order alone; it rejects in the same cases as loadOrder.
 */
export const loadOrderDetails = async (client: VeloraClient, orderId: string) =>
  (await loadOrder(client, orderId)).order;

type Bulk = NonNullable<ResultOf<typeof GET_PHLEBO_DETAILS>['getOrderPhleboDetailsBulk']>;
export type Visits = NonNullable<Bulk['orderPhleboDetailsBulk']>;

/** What is known by now of who collects the samples. */
export function collectorIn(visit: NonNullable<Visits[number]>) {
  // May be null, which leaves the fields taken from it undefined while those read from the visit
  // itself are kept. The estimated arrival is passed on as checkinDateTime.
  const details = visit.orderPhleboDetails;
  return {
    phleboOTP: details?.phleboOTP,
    phleboTrackLink: details?.phleboTrackLink,
    phleboRating: details?.phleboRating,
    isPhleboChanged: details?.isPhleboChanged,
    diagnosticPhlebotomists: details?.diagnosticPhlebotomists,
    checkinDateTime: visit.phleboEta?.estimatedArrivalTime,
    allowCalling: visit.allowCalling,
    showPhleboDetails: visit.showPhleboDetails,
    phleboDetailsETAText: visit.phleboDetailsETAText,
    allowCallingETAText: visit.allowCallingETAText,
  };
}

type Answer = NonNullable<ResultOf<typeof GET_PATIENT_FEEDBACK>['getPatientFeedback']>;
export type OrderFeedback = NonNullable<Answer['feedback']>;

/** What the patient has said about an order; empty where nothing was said. */
export async function loadOrderFeedback(
  client: VeloraClient,
  patientId: Maybe<string>,
  orderId: string,
): Promise<OrderFeedback> {
  const asked = client.query({
    query: GET_PATIENT_FEEDBACK,
    variables: { patientId: patientId ?? '', transactionId: orderId },
  });
  const { data } = await inTime(asked, 'Loading the feedback');
  return data.getPatientFeedback?.feedback ?? [];
}
