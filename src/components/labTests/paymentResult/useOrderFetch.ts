import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { paymentIn, type ChangedOrder, type LabTestResultParams, type Payment } from './model';

export type PaidFor = { payment: Payment; changed?: ChangedOrder };

/** What was paid for, as the back end has it. Until that has answered the page knows what the checkout knew. */
export function useOrderFetch(
  { paymentId = '', isModify }: LabTestResultParams,
  onAnswer: (paidFor: PaidFor) => void,
) {
  const client = useClient();

  async function fetchOrder(): Promise<PaidFor> {
    const [paid, changed] = await Promise.all([
      getDiagnosticRefundOrders(client, paymentId),
      // Without it the page still tells of the payment.
      isModify ? diagnosticOrderDetails(client, isModify.id).catch(() => undefined) : undefined,
    ]);
    return {
      payment: paymentIn(paid.data.data),
      changed: changed?.data.getDiagnosticOrderDetails?.ordersList ?? undefined,
    };
  }

  const { state, answer } = useLoad('', fetchOrder, {
    onAnswer,
    onFailure: (error) => handleGraphQlError(error),
  });
  return { status: state, ...answer };
}
