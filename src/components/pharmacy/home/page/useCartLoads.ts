import { useEffect, useEffectEvent } from 'react';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { store } from '@/store/store';

/** Fetches the patient's cart, and how soon an order without one would come. */
export function useCartLoads() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const load = useEffectEvent(() => {
    const payload = { patientId, client };
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload });
    store.dispatch({ type: PharmacyActionTypes.FETCH_NON_CART_DATA, payload });
  });
  useEffect(() => load(), [patientId]);
}
