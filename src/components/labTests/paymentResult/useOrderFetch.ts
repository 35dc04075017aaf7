import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { paymentIn, type ChangedOrder, type LabTestResultParams, type Payment } from './model';

type Listeners = { onPaid: (payment: Payment) => void; onChanged: (order: ChangedOrder) => void };

/** What was paid for, as the back end has it. Until that has answered the page knows what the checkout knew. */
export function useOrderFetch({ paymentId = '', isModify }: LabTestResultParams, listeners: Listeners) {
  const client = useClient();
  const paid = useLoad(
    '',
    async () => paymentIn((await getDiagnosticRefundOrders(client, paymentId)).data.data),
    { onAnswer: listeners.onPaid, onFailure: (error) => handleGraphQlError(error) },
  );
  // Loaded by itself: without it, or until it comes, the page tells of the payment.
  const changed = useLoad(
    '',
    async () =>
      (await diagnosticOrderDetails(client, isModify?.id ?? '')).data.getDiagnosticOrderDetails?.ordersList,
    { isWanted: Boolean(isModify), onAnswer: (order) => order && listeners.onChanged(order) },
  );
  return { status: paid.state, payment: paid.answer, changed: changed.answer ?? undefined };
}
