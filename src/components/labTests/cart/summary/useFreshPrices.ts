/*
 * Returns a function that asks for the current prices of some items and corrects the three lists
 * of the cart with the reply. The request runs under a time limit, and its result is dropped if a
 * newer run has begun. Each list is then updated from its own current value, not from a copy taken
 * before the request.
 */
import { useEffect, useRef } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { recheckedCart, type CartLists } from '../../place/recheck';
import type { Place } from './suggestions';

/** Brings items of the cart to today's prices, and takes out what the city does not offer. */
export function useFreshPrices() {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { setLoading } = useUIElements();
  // The returned function outlives the render that made it, so it reads the cart through this ref,
  // which is renewed after every render.
  const latest = useRef(cart);
  useEffect(() => {
    latest.current = cart;
  });

  return async (ids: readonly number[], { cityId, pincode }: Place, isNewest: () => boolean) => {
    setLoading(true);
    try {
      const asked = getDiagnosticsByItemIdCityId(client, cityId, [...ids], pincode);
      const { data } = await inTime(asked, 'Asking for prices');
      const records = data.findDiagnosticsByItemIDsAndCityID?.diagnostics?.filter((one) => one !== null);
      if (!records || !isNewest()) return;

      const { paysMemberPrices: isMember, ...now } = latest.current;
      // Works on one list at a time: the other two are passed as empty, and only the items held in
      // that list whose ids were asked for go along as `asked`.
      const recheck = (part: Partial<CartLists>) => {
        const lists = { cartItems: [], patientCartItems: [], modifiedPatientCart: [], ...part };
        const held = [
          ...lists.cartItems,
          ...lists.patientCartItems.flatMap(({ cartItems }) => cartItems),
          ...lists.modifiedPatientCart.flatMap(({ cartItems }) => cartItems),
        ];
        const asked = held.filter(({ id }) => ids.includes(Number(id)));
        return recheckedCart(lists, records, isMember, false, asked).lists;
      };
      // Each list as it is by now: the user may have changed it while the prices were asked.
      now.setCartItems((cartItems) => recheck({ cartItems }).cartItems);
      now.setPatientCartItems((patientCartItems) => recheck({ patientCartItems }).patientCartItems);
      now.setModifiedPatientCart(
        (modifiedPatientCart) => recheck({ modifiedPatientCart }).modifiedPatientCart,
      );
    } catch (error) {
      void CommonBugFender('fetchPricesforItem_CartSummaryView', error);
    } finally {
      // Runs after the early return and after a failure too, so the loading sign does not stay.
      setLoading(false);
    }
  };
}
