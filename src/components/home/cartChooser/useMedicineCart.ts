import { useEffect, useEffectEvent } from 'react';
import { useClient } from '@/graphql/client/context';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { store } from '@/store/store';

/** Fetches the medicine cart when the screen opens, unless it is known to hold something. */
export function useMedicineCart() {
  const client = useClient();
  const load = useEffectEvent(() => {
    if (store.getState().pharmacyCart.serverCartItems?.length) return;
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
  });
  useEffect(() => load(), []);
}
