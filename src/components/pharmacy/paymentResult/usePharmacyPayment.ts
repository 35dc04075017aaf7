import { useClient } from '@/graphql/client/context';
import { GET_PHARMA_TRANSACTION_STATUS_V2 } from '@/graphql/documents/payments/history';
import { GET_PHARMA_PAYMENT_INFO } from '@/graphql/documents/payments/orders';
import { useLoad } from '@/helpers/useLoad';
import { modeOf, type PaymentRecord } from './model';

/** Loads the payment from the back end. Without a `paymentId` nothing is asked. */
export function usePharmacyPayment(
  paymentId: string | null | undefined,
  onAnswer: (record: PaymentRecord) => void,
) {
  const client = useClient();
  const key = paymentId ?? '';

  async function fetchStatus() {
    const { data } = await client.query({
      query: GET_PHARMA_TRANSACTION_STATUS_V2,
      variables: { paymentOrderId: paymentId },
    });
    if (!data.pharmaPaymentStatusV2) throw new Error('There is no such payment');
    return data.pharmaPaymentStatusV2;
  }

  async function fetchMode() {
    const { data } = await client.query({ query: GET_PHARMA_PAYMENT_INFO, variables: { order_id: key } });
    return modeOf(data.getOrderInternal);
  }

  // Two loads: the order shows with what of its payment can be told.
  const { answer: record } = useLoad('', fetchStatus, { key, onAnswer });
  const { answer: mode } = useLoad('getOrderInternal_API', fetchMode, { key });
  return { record, mode, fetchStatus };
}
