import { useState } from 'react';
import type { PaymentMethodsAnswer } from '@/components/shared/payment/types';
import { useClient } from '@/graphql/client/context';
import { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';

/**
 * The ways to pay an amount. No `useLoad`: when the amount changes, the last ways to pay stay in sight until the new
 * ones are loaded, or if they cannot be.
 */
export function useGetPaymentMethods(tellFailure: (operation: string, error: unknown) => void) {
  const client = useClient();
  const loads = useNewestWins();
  const [paymentMethods, setPaymentMethods] = useState<PaymentMethodsAnswer>();
  const [fetching, setFetching] = useState(true);

  function load(payment_order_id: string, prepaid_amount: number, onAnswer?: () => void) {
    setFetching(true);
    const variables = { payment_order_id, prepaid_amount };
    loads.run(() => client.query({ query: GET_PAYMENT_METHODS, variables }), {
      onAnswer: ({ data }) => {
        setPaymentMethods((last) => data.getPaymentMethodsV3 ?? last);
        setFetching(false);
        onAnswer?.();
      },
      onFailure: (error) => {
        tellFailure('getPaymentMethodsV3', error);
        handleGraphQlError(error);
        setFetching(false);
      },
    });
  }

  return { paymentMethods, fetching, load };
}
