import { useEffect, useRef } from 'react';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { idsOf, itemsAt, newsOf, type CartNews } from './recheck';

const nothingNew: CartNews = { isNothingOffered: false, isSomethingGone: false, isPriceChanged: false };

/** Brings the cart to the prices and the offer of a city. */
export function useCartRecheck() {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const latest = useRef(cart);
  useEffect(() => {
    latest.current = cart;
  });

  /**
   * Resolves with nothing when the answer came too late, or for another cart. With `keepsAll` the cart stays as it is
   * where nothing of it is offered.
   */
  return async (
    { cityId, pincode = 0 }: { cityId: number; pincode?: number },
    isNewest: () => boolean,
    keepsAll = false,
  ): Promise<CartNews | undefined> => {
    const { sideBooking } = latest.current;
    const ids = idsOf(latest.current.cartItems);
    if (!ids.length) return nothingNew;
    const asked = getDiagnosticsByItemIdCityId(client, cityId, ids, pincode);
    const { data } = await inTime(asked, 'Checking the cart');
    if (!isNewest() || latest.current.sideBooking !== sideBooking) return undefined;
    const offered = data.findDiagnosticsByItemIDsAndCityID?.diagnostics;
    const records = (offered ?? []).filter((one) => one !== null);
    if (keepsAll && !records.length) return { ...nothingNew, isNothingOffered: true };
    // Without a list nobody knows what is offered.
    if (!offered) return nothingNew;

    const { cartItems, modifiedPatientCart, patientCartItems, ...now } = latest.current;
    const carts = modifiedPatientCart.length ? modifiedPatientCart : patientCartItems;
    now.setCartItems((items) => itemsAt(items, ids, records, carts));
    return newsOf(cartItems, itemsAt(cartItems, ids, records, carts), carts, now.paysMemberPrices);
  };
}
