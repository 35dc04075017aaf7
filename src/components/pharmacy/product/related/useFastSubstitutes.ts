/*
 * Finds substitutes for a product near the user's place and shares them through the store. The
 * loaded list is written to the store, and the hook returns what it selects from there, not the
 * answer itself. A failed load empties the list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { GET_PRODUCT_SUBSTITUTES } from '@/graphql/documents/pharmacy/discovery';
import type { ResultOf } from '@/graphql/graphql';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { placeOfCart } from '../../places/placeOfCart';
import { roughPointOf } from './roughPoint';

type Answer = NonNullable<ResultOf<typeof GET_PRODUCT_SUBSTITUTES>['pharmaSubstitution']>;
export type FastSubstitute = NonNullable<Answer['substitutes']>[number];

const fastSubstitutesOf = (state: Parameters<typeof pharmacyHomepageSelector>[0]) =>
  pharmacyHomepageSelector(state).productSubstitutes as FastSubstitute[];

/**
 * Copies the list, because the parameter is read-only.
 */
const keep = (substitutes: readonly FastSubstitute[]) =>
  store.dispatch(pharmacyHomepageActions.setProductSubstitutes([...substitutes]));

/**
 * What can replace the product and be delivered soon. The store holds it for the page in front: another page's
 * never show here.
 */
export function useFastSubstitutes(sku: string, isPharma: boolean) {
  const client = useClient();
  const { pincode } = useSelector(placeOfCart);
  const isFocused = useIsFocused();

  async function ask() {
    const point = await roughPointOf(pincode).catch(() => undefined);
    // When the lookup of the place fails, the list in the store is handed back, so that writing
    // the answer changes nothing.
    if (!point) return fastSubstitutesOf(store.getState());
    const { data } = await client.query({
      query: GET_PRODUCT_SUBSTITUTES,
      variables: { substitutionInput: { sku, pincode, isPharma, ...point } },
    });
    return data.pharmaSubstitution?.substitutes ?? [];
  }
  // Holds all that the query depends on, so another place or SKU gives another key. It is empty
  // while the page is not in front.
  const key = isFocused && sku ? `${sku} ${pincode} ${isPharma}` : '';
  // Only an offer: nobody misses it.
  useLoad('', ask, { key, onAnswer: keep, onFailure: () => keep([]) });
  useEffect(() => {
    // Clears on arrival, and the cleanup clears on leaving or before another SKU, so one product's
    // substitutes do not stay for the next.
    keep([]);
    return () => void keep([]);
  }, [sku]);

  return useSelector(fastSubstitutesOf);
}
