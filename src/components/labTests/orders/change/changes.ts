/*
 * Sends the cancellation or the move of an order and finds out what came of it. Both hand `settle`
 * three things: how to send the change, how to ask for the order, and how to read from that order
 * whether the change took place. A refused change is thrown as a failure, which the two functions
 * at the end turn into a text for the user.
 */
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { diagnosticCancelOrder, diagnosticRescheduleOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { networkRead } from '@/helpers/days';
import { isRefused, isUnsure, noResult, refusalOf, settle } from '@/helpers/settle';
import type { SlotInfo } from '../../slots/picker/model';
import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { unsure } from '@/config/strings/lostAnswers';

export type Cancellation = {
  reason: string;
  comment: string;
  /** The order is cancelled at once; otherwise somebody at the laboratory decides. */
  isDirect: boolean;
};

/**
 * The order is not cancelled yet in these states; the request for it is only noted.
 */
const isOnlyRequested = (status: string | null | undefined) =>
  status === 'CANCELLATION_REQUESTED' || status === 'ORDER_CANCELLED_REQUEST';

/** Resolves with what to tell the user. */
export async function cancelOrder(client: VeloraClient, order: ShownOrder, cancellation: Cancellation) {
  const id = order.id ?? '';
  const { reason, comment, isDirect } = cancellation;
  const message = await settle({
    async send() {
      const { data } = await diagnosticCancelOrder(client, {
        comment,
        orderIds: [id],
        patientId: order.patientId ?? '',
        reason,
        allowCancellationRequest: true,
      });
      const answer = data.cancelDiagnosticOrdersv2;
      // A missing answer counts as a refusal too, and the generic text stands in where the back
      // end gives none.
      if (!answer?.status) throw noResult(answer?.status, answer?.message || failures.genericError);
      return answer.message ?? '';
    },
    ask: () => loadOrderDetails(client, id),
    resultIn({ orderStatus }) {
      // Undefined says that the order shows no cancellation. The empty text below is different:
      // the order is cancelled, but there are no words for it yet.
      if (!DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(orderStatus ?? '')) return undefined;
      return isOnlyRequested(orderStatus) ? diagnostics.cancelRequestedText : '';
    },
    isEnding: true,
  });
  // An empty message, from the answer or from the order, falls back to a text chosen by
  // `isDirect`.
  return (
    message || (isDirect ? diagnosticsOrders.orderCancelledSuccessText : diagnostics.cancelRequestedText)
  );
}

type Move = {
  /** "YYYY-MM-DD" */
  day: string;
  /**
   * Its `startTime` must read like "10:00 AM", since it is compared as text with the time of the
   * order.
   */
  slot: SlotInfo;
  reason: string;
};

/** Moves the visit, and with it everybody who was booked for it. */
export const moveVisit = (client: VeloraClient, order: ShownOrder, { day, slot, reason }: Move) =>
  settle({
    // The id of the parent order goes first, so that the whole visit moves; the order's own id
    // serves where there is no parent.
    async send() {
      const { data } = await diagnosticRescheduleOrder(
        client,
        order.parentOrderId || order.id || '',
        {
          slotDetails: {
            slotDisplayTime: slot.startTime,
            internalSlots: slot.internalSlots as string[],
          },
          paidSlot: slot.isPaidSlot,
        },
        day,
        '',
        reason,
        'MOBILE',
      );
      const answer = data.rescheduleDiagnosticsOrderv2;
      if (!answer?.status) throw noResult(answer?.status, answer?.message ?? '');
      return true;
    },
    ask: () => loadOrderDetails(client, order.id ?? ''),
    // Day and time must both match the ones chosen: an order at 10:00 AM does not prove a move to
    // 01:00 PM. A mismatch becomes undefined, because false would be a result.
    resultIn: ({ slotDateTimeInUTC }) =>
      networkRead(slotDateTimeInUTC).format('YYYY-MM-DD hh:mm A') === `${day} ${slot.startTime}` || undefined,
  });

/** Why an order still stands; empty where nobody says. */
export const whyNotCancelled = (failure: unknown) =>
  isUnsure(failure) ? unsure.orderChanged : refusalOf(failure);

/** Why a visit keeps its time; empty where nobody says. */
export function whyNotMoved(failure: unknown) {
  // Asked first, since an unsure outcome is no refusal and must not be told as one.
  if (isUnsure(failure)) return unsure.orderChanged;
  if (!isRefused(failure)) return '';
  // The codes are searched for within the message, so text around them does no harm.
  if (failure.message.includes('RESCHEDULE_COUNT_EXCEEDED')) return diagnosticsOrders.reschduleCountExceed;
  if (failure.message.includes('SLOT_ALREADY_BOOKED')) return diagnosticsOrders.sameSlotError;
  // A refusal with a code that matched nothing above stays empty; without a code the user is asked
  // to try later.
  return failure.code ? '' : common.tryAgainLater;
}
