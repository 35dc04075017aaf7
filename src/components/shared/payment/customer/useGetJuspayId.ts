import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { FETCH_JUSPAY_CUSTOMERID } from '@/graphql/documents/payments/instruments';
import { useCurrentPatient } from '@/providers/patients';

/** The user's number at the payment service. Until it is known, and where it cannot be had, the patient's id. */
export function useGetJuspayId() {
  const client = useClient();
  const patient = useCurrentPatient();
  const [cusId, setCusId] = useState(patient?.id ?? '');
  const [isfetchingId, setFetching] = useState(true);

  const ask = useEffectEvent(() => {
    void client
      .mutate({ mutation: FETCH_JUSPAY_CUSTOMERID })
      .then(({ data }) => setCusId(data.generateUniqueCustomerId?.customer_id ?? ''))
      // The payment service takes the patient's id as well.
      .catch(() => {})
      .finally(() => setFetching(false));
  });
  useEffect(() => ask(), []);

  return { cusId, isfetchingId };
}
