import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import { failures } from '@/config/strings/failures';
import { diagnosticsUpdateRefundRequest } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { SaveError, settle, type SaveOutcome } from '@/helpers/settle';
import type { RefundRequest } from './model';

/** Asks for a refund. It also succeeds where an earlier attempt did whose answer was lost. */
export async function requestRefund(client: VeloraClient, request: RefundRequest) {
  const ask = () => loadOrderDetails(client, request.orderId);
  const resultIn = ({ orderStatus }: Awaited<ReturnType<typeof ask>>) =>
    orderStatus === 'REFUND_REQUEST_INITIATED' || undefined;
  try {
    await settle({
      send: async () => Boolean(await diagnosticsUpdateRefundRequest(client, request)),
      ask,
      resultIn,
    });
  } catch (failure) {
    const isRefused = failure instanceof SaveError && failure.outcome === 'refused';
    if (!isRefused || !resultIn(await ask())) throw failure;
  }
}

const texts: Record<SaveOutcome, string> = {
  refused: 'Your refund could not be requested. Please check the details and try again.',
  notSaved: failures.genericError,
  unsure:
    'The connection was lost, so we cannot tell yet whether your refund was requested. Please try again when you are connected.',
};

export const whyNotRequested = (failure: unknown) =>
  texts[failure instanceof SaveError ? failure.outcome : 'notSaved'];
