/*
 * Gathers patient, membership, address and cart from the stores and reports two events with them:
 * the cart was viewed, and an item was removed. Nothing is sent by the hook itself, only when the
 * caller uses one of the returned functions.
 */
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE } from '@/config/tables/labTestWords';
import { DiagnosticCartViewed, DiagnosticRemoveFromCartClicked } from '@/helpers/analytics/labTests/cart';
import type { LocationDetails } from '@/helpers/address';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';

type Address = { city?: string | null; zipcode?: string | null };

const { CART_WIDGET, EMPTY_CART_PAGE } = DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE;

/**
 * Takes the first price that is not zero or missing. With no special price, a member price of 70
 * and a price of 100, an item counts 70 for a member and 100 for others. An item without any price
 * adds 0.
 */
const valueOf = (items: readonly DiagnosticsCartItem[], isMember: boolean) =>
  items.reduce(
    (sum, item) => sum + (item.discountSpecialPrice || (isMember && item.orvanaPrice) || item.price || 0),
    0,
  );

export function useSummaryEvents(cartItems: readonly DiagnosticsCartItem[], isMember: boolean) {
  const patient = useCurrentPatient();
  const cart = useDiagnosticsCart();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const hasPlan = useSelector(holdsMembership);
  const { addresses, deliveryAddressId } = cart;
  const chosenAddress = addresses.find(({ id }) => id === deliveryAddressId);
  // The address of an order being modified comes first, then the chosen one, then the default. It
  // stays undefined if there is none, hence the optional reads below.
  const address = (cart.modifiedOrder.patientAddressObj ??
    chosenAddress ??
    addresses.find(({ defaultAddress }) => defaultAddress)) as Address | undefined;

  return {
    tellViewed(suggested: readonly DiagnosticsCartItem[], location: LocationDetails, source?: string) {
      // The selected items and their ids are sent apart from the whole cart, on which the net
      // value is based.
      const selected = cartItems.filter(({ isSelected }) => isSelected);
      DiagnosticCartViewed({
        patient,
        isMember,
        pageSource: source === AppRoutes.EmptyTestsCart ? EMPTY_CART_PAGE : CART_WIDGET,
        cartItems: selected,
        allCartItems: cartItems,
        netAfterDiscount: valueOf(cartItems, isMember),
        isPrescriptionNeeded: cart.uploadPrescriptionRequired,
        slot: cart.diagnosticSlot,
        validity: orvanaPlanValidity,
        hasPlan,
        pincode: location.pincode,
        city: address?.city,
        areRecommendationsShown: suggested.length > 0,
        recommendations: suggested,
        addressId: deliveryAddressId,
        itemIdsPerPatient: selected.map(({ id }) => id),
      });
    },
    // Uses the postal code of the chosen address alone, without the fallbacks that the viewed
    // event has for its city.
    tellRemoved: ({ id, name }: DiagnosticsCartItem) =>
      DiagnosticRemoveFromCartClicked({
        patient,
        isMember,
        itemId: id,
        itemName: name,
        pincode: chosenAddress?.zipcode,
        mode: 'Customer',
        source: CART_WIDGET,
        cartItems,
      }),
  };
}
