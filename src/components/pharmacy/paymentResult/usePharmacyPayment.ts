import type { Maybe } from '@/common/maybe';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMA_TRANSACTION_STATUS_V2 } from '@/graphql/documents/payments/history';
import { GET_PHARMA_PAYMENT_INFO } from '@/graphql/documents/payments/orders';
import type { PaidBy } from '@/helpers/payments/paidBy';
import { useLoad } from '@/helpers/useLoad';
import { modeOf, type PaymentRecord } from './model';

/** Loads the payment from the back end. Without a `paymentId` nothing is asked. */
export function usePharmacyPayment(
  paymentId: string | null | undefined,
  onAnswer: (record: PaymentRecord, paid: Maybe<PaidBy>) => void,
) {
  const client = useClient();

  async function fetchStatus() {
    const { data } = await client.query({
      query: GET_PHARMA_TRANSACTION_STATUS_V2,
      variables: { paymentOrderId: paymentId },
    });
    if (!data.pharmaPaymentStatusV2) throw new Error('There is no such payment');
    return data.pharmaPaymentStatusV2;
  }

  async function fetchOrder(order_id: string) {
    const { data } = await client.query({
      query: GET_PHARMA_PAYMENT_INFO,
      variables: { order_id },
    });
    const order = data.getOrderInternal;
    return { mode: modeOf(order), paid: order?.paid, refunds: order?.refunds };
  }

  const { state, answer, retry } = useLoad(
    'getOrderInternal_API',
    async () => {
      const [record, order] = await Promise.all([fetchStatus(), fetchOrder(paymentId ?? '')]);
      return { record, ...order };
    },
    { key: paymentId ?? '', onAnswer: ({ record, paid }) => onAnswer(record, paid) },
  );

  return { ...answer, hasFailed: state === 'failed', load: retry, fetchStatus };
}
