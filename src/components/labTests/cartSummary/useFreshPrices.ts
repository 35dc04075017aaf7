/*
 * Returns a function that fetches current prices for given items and writes the corrected lists
 * back to the cart. It reads the cart only after the reply, works out all lists in one go with
 * recheckedCart, and sets them only if something changed.
 */
import { useEffect, useRef } from 'react';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { recheckedCart } from '../place/recheck';
import type { Place } from './suggestions';

const LIMIT = 20_000;

/** Brings items of the cart to today's prices, and takes out what the city does not offer. */
export function useFreshPrices() {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { setLoading } = useUIElements();
  // Lets the function see the cart as of the last render, not as it was when the request began.
  const latest = useRef(cart);
  useEffect(() => {
    latest.current = cart;
  });

  return async (ids: readonly number[], { cityId, pincode }: Place, isNewest: () => boolean) => {
    setLoading(true);
    try {
      const asked = getDiagnosticsByItemIdCityId(client, cityId, [...ids], pincode);
      const { data } = await within(LIMIT, asked, 'Asking for prices');
      const records = data.findDiagnosticsByItemIDsAndCityID?.diagnostics?.filter((one) => one !== null);
      // Without records, or when a newer run has begun, the cart stays as it is.
      if (!records || !isNewest()) return;

      const { cartItems, patientCartItems, modifiedPatientCart, ...now } = latest.current;
      const held = [...cartItems, ...patientCartItems.flatMap((patient) => patient.cartItems)];
      const { isChanged, lists } = recheckedCart(
        latest.current,
        records,
        now.isDiagnosticOrvanaSubscription,
        false,
        held.filter(({ id }) => ids.includes(Number(id))),
      );
      // Spares the cart's users a render when the prices are still the same.
      if (!isChanged) return;
      now.setCartItems(lists.cartItems);
      now.setPatientCartItems(lists.patientCartItems);
      // An empty list for a modified order is left alone, so none is written where there was none.
      if (modifiedPatientCart.length) now.setModifiedPatientCart(lists.modifiedPatientCart);
    } catch (error) {
      void CommonBugFender('fetchPricesforItem_CartSummaryView', error);
    } finally {
      setLoading(false);
    }
  };
}
