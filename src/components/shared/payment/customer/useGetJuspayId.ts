import { useClient } from '@/graphql/client/context';
import { FETCH_JUSPAY_CUSTOMERID } from '@/graphql/documents/payments/instruments';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/** The user's number at the payment service. Until it is known, and where it cannot be had, the patient's id. */
export function useGetJuspayId() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { state, answer } = useLoad('generateUniqueCustomerId', async () => {
    const { data } = await client.mutate({ mutation: FETCH_JUSPAY_CUSTOMERID });
    return data.generateUniqueCustomerId?.customer_id;
  });
  return { cusId: answer || patientId || '', isfetchingId: state === 'loading' };
}
