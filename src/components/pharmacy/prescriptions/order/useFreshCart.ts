/*
 * Dispatches a fetch of the server cart on mount and again whenever the patient id changes, then
 * derives loading and failure from the store's cart state and the id last asked for.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

/** Brings the patient's cart up to date when a screen opens. */
export function useFreshCart() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { serverCartItems, isFetchingServerCart } = useSelector(pharmacyCartSelector);
  const [askedFor, setAskedFor] = useState<string>();

  const load = useEffectEvent(fetchCart);
  useEffect(() => load(), [patientId]);

  function fetchCart() {
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
    setAskedFor(patientId);
  }

  // On the first render `askedFor` is undefined, so this is already true before the effect has
  // dispatched anything. Without that part, a cart not yet asked for would pass for a failed one.
  const isLoading = isFetchingServerCart || askedFor !== patientId;
  return {
    isLoading,
    /** The cart could not be loaded. */
    hasFailed: !isLoading && !serverCartItems,
  };
}
