import { useClient } from '@/graphql/client/context';
import { GET_PHARMA_TRANSACTION_STATUS_V2 } from '@/graphql/documents/payments/history';
import { GET_PHARMA_PAYMENT_INFO } from '@/graphql/documents/payments/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { modeOf, type PaymentRecord } from './model';

/** Loads the payment from the back end. Without a `paymentId` nothing is asked. */
export function usePharmacyPayment(
  paymentId: string | null | undefined,
  onAnswer: (record: PaymentRecord) => void,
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

  async function fetchMode(order_id: string) {
    const { data } = await client.query({
      query: GET_PHARMA_PAYMENT_INFO,
      variables: { order_id },
    });
    return modeOf(data.getOrderInternal);
  }

  const { answer } = useLoad(
    'getOrderInternal_API',
    async () => {
      const [record, mode] = await Promise.all([fetchStatus(), fetchMode(paymentId ?? '')]);
      return { record, mode };
    },
    {
      key: paymentId ?? '',
      onAnswer: ({ record }) => onAnswer(record),
      onFailure: (error) => handleGraphQlError(error),
    },
  );

  return { ...answer, fetchStatus };
}
