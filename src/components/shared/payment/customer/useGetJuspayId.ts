import { useClient } from '@/graphql/client/context';
import { FETCH_JUSPAY_CUSTOMERID } from '@/graphql/documents/payments/instruments';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/**
 * The user's number at the payment service, empty where they have none. Until that is known, and where it cannot be
 * asked for, the patient's id.
 */
export function useGetJuspayId() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { state, answer } = useLoad('generateUniqueCustomerId', async () => {
    const { data } = await client.mutate({ mutation: FETCH_JUSPAY_CUSTOMERID });
    return data.generateUniqueCustomerId?.customer_id;
  });
  const cusId = state === 'loaded' ? answer : patientId;
  return { cusId: cusId ?? '', isfetchingId: state === 'loading' };
}
