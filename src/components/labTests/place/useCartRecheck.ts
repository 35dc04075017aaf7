import { useEffect, useRef } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { idsToAsk, recheckedCart, type CartNews } from './recheck';

const nothingNew: CartNews = { isNothingOffered: false, missing: [], isPriceChanged: false };

export type RecheckOptions = {
  /** Tests are being added to a placed order. */
  isModification?: boolean;
  /** The cart stays as it is where none of its tests are offered. */
  keepsCartWithoutOffer?: boolean;
};

/** Brings the cart to the prices and the offer of a city. */
export function useCartRecheck({ isModification = false, keepsCartWithoutOffer = false }: RecheckOptions) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  const latest = useRef(cart);
  useEffect(() => {
    latest.current = cart;
  });

  /** Resolves with nothing when the cart could not be checked, which the user is told, or came too late. */
  return async (cityId: number, pincode: number, isNewest: () => boolean): Promise<CartNews | undefined> => {
    const ids = idsToAsk(latest.current);
    if (!ids.length) return nothingNew;
    try {
      const asked = getDiagnosticsByItemIdCityId(client, cityId, ids, pincode);
      const { data } = await inTime(asked, 'Checking the cart');
      if (!isNewest()) return undefined;
      const records = (data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? []).filter(
        (one) => one !== null,
      );
      const isNothingOffered = !records.length;
      if (isNothingOffered && keepsCartWithoutOffer) return { ...nothingNew, isNothingOffered };

      const { paysMemberPrices: isMember, modifiedPatientCart } = latest.current;
      const result = recheckedCart(latest.current, records, isMember, isModification);
      if (result.isChanged) {
        latest.current.setCartItems(result.lists.cartItems);
        latest.current.setPatientCartItems(result.lists.patientCartItems);
        if (modifiedPatientCart.length)
          latest.current.setModifiedPatientCart(result.lists.modifiedPatientCart);
      }
      const { missing, isPriceChanged } = result;
      return { isNothingOffered, missing, isPriceChanged };
    } catch (error) {
      void CommonBugFender('AddPatients_getAddressServiceability_getDiagnosticsAvailability', error);
      if (isNewest())
        showVelAlert({ title: common.uhOh, description: diagnostics.disabledDiagnosticsFailureMsg });
      return undefined;
    }
  };
}
