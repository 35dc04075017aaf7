import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMA_TRANSACTION_STATUS_V2 } from '@/graphql/documents/payments/history';
import { GET_PHARMA_PAYMENT_INFO } from '@/graphql/documents/payments/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { modeOf, type PaymentRecord } from './model';

type Paid = { record: PaymentRecord; mode?: string };

/** The payment as the back end has it. Without one there is nothing to ask for. */
export function usePharmacyPayment(
  paymentId: string | null | undefined,
  onAnswer: (record: PaymentRecord) => void,
) {
  const client = useClient();
  const loads = useNewestWins();
  const [hasFailed, setHasFailed] = useState(false);
  const [paid, setPaid] = useState<Paid>();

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

  function load() {
    if (!paymentId) return;
    setHasFailed(false);
    loads.run(() => Promise.all([fetchStatus(), fetchMode(paymentId)]), {
      onAnswer: ([record, mode]) => {
        setPaid({ record, mode });
        onAnswer(record);
      },
      onFailure: (error) => {
        void CommonBugFender('getOrderInternal_API', error);
        setHasFailed(true);
      },
    });
  }

  return { ...paid, hasFailed, load, fetchStatus };
}
