/*
 * Sends a refund request, gives settle a way to look the order up again, and turns a failure into
 * a text for the user.
 */
import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import { failures } from '@/config/strings/failures';
import { unsure } from '@/config/strings/lostAnswers';
import { diagnosticsUpdateRefundRequest } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { SaveError, settle, type SaveOutcome } from '@/helpers/settle';
import type { RefundRequest } from './model';

export const requestRefund = (client: VeloraClient, request: RefundRequest) =>
  settle({
    send: async () => Boolean(await diagnosticsUpdateRefundRequest(client, request)),
    ask: () => loadOrderDetails(client, request.orderId),
    // Any other status gives undefined instead of false, so the order's status can confirm the
    // request but is never reported as a refusal.
    resultIn: ({ orderStatus }) => orderStatus === 'REFUND_REQUEST_INITIATED' || undefined,
  });

const texts: Record<SaveOutcome, string> = {
  refused: 'Your refund could not be requested. Please check the details and try again.',
  notSaved: failures.genericError,
  unsure: unsure.refundRequested,
};

/**
 * An error that is not a SaveError carries no outcome and gets the general text of notSaved.
 */
export const whyNotRequested = (failure: unknown) =>
  texts[failure instanceof SaveError ? failure.outcome : 'notSaved'];
