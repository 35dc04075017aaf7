import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_JUSPAY_CLIENTAUTH_TOKEN } from '@/graphql/documents/payments/instruments';
import { CommonBugFender } from '@/platform/logging';

/** The payment service is not ready for a customer who was made just now. */
const PAUSE = 1000;

/** What opens the payment service for a customer; empty when it cannot be had. Medicines have another merchant. */
export function useGetClientAuthToken(customerId: string | null | undefined, businessLine: string) {
  const client = useClient();
  const [token, setToken] = useState<string>();

  const ask = useEffectEvent(async () => {
    if (!customerId) return setToken('');
    try {
      const { data } = await client.query({
        query: GET_JUSPAY_CLIENTAUTH_TOKEN,
        variables: {
          customer_id: customerId,
          is_pharma_juspay: businessLine === 'pharma',
          get_client_auth_token: true,
        },
      });
      setToken(data.getCustomer?.juspay?.client_auth_token ?? '');
    } catch (error) {
      setToken('');
      void CommonBugFender('GetClientAuthToken', error);
    }
  });
  useEffect(() => {
    const timer = setTimeout(() => void ask(), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  return token;
}
