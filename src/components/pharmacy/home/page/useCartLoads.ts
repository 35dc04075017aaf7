import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

/**
 * Fetches the patient's cart, and how soon an order without one would come, when the page opens. Who chooses another
 * patient brings theirs.
 */
export function useCartLoads() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { serverCartItems, isFetchingServerCart } = useSelector(pharmacyCartSelector);

  function load() {
    const payload = { patientId, client };
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload });
    store.dispatch({ type: PharmacyActionTypes.FETCH_NON_CART_DATA, payload });
  }
  const begin = useEffectEvent(load);
  const hasPatient = patientId !== '';
  useEffect(() => {
    if (hasPatient) begin();
  }, [hasPatient]);
  useAgainOnNews(!serverCartItems && !isFetchingServerCart, load);
}
