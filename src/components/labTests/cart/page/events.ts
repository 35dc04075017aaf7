/*
 * Sends the analytics of the cart page. A view is reported from an effect once the page is
 * focused, loading is over and both items and suggestions are there; a cart without suggestions is
 * not reported. The returned functions report taps on adding tests and removals, and the caller
 * has to call them at the right moment. Both kinds draw on the cart, patient and place as last
 * rendered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE } from '@/config/tables/labTestWords';
import {
  DiagnosticAddToCartClicked,
  DiagnosticCartViewed,
  DiagnosticRemoveFromCartClicked,
} from '@/helpers/analytics/labTests/cart';
import { getSelectedAddress } from '@/helpers/labTests/addresses';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { bookingOf } from '../../patients/bookingOf';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { CartPackages } from './useCartPackages';
import type { FurtherChoice } from './useFurtherItems';

const { CART_PAGE, CART_WIDGET } = DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE;

type Shown = {
  carts: readonly DiagnosticsPatientCartItem[];
  address?: PlaceAddress;
  further: FurtherChoice;
  packages: CartPackages;
};

/** Reports the page with each offer that it shows, and what the user does to the cart. */
export function useCartEvents({ carts, address, further, packages }: Shown) {
  // Checked when a view is about to be reported, but not among the effect's triggers: regaining
  // focus alone sends nothing.
  const isFocused = useIsFocused();
  const { loading } = useUIElements();
  const { diagnosticLocation, locationDetails } = useAppCommonData();
  const cart = useDiagnosticsCart();
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const hasPlan = useSelector(holdsMembership);
  // The subscription flag of the cart, sent as isMember; hasPlan comes separately from the store.
  const isMember = cart.isDiagnosticOrvanaSubscription;
  const pincode = address?.zipcode;

  // The empty dependency list tags the screen at mount, not at each render.
  useEffect(() => tagScreenForUxCam(uxCamScreenName.diagCartPage), []);

  // Only the numbers trigger the view event. Going from two items to three reports again, while a
  // new array of the same length does not.
  const itemCount = cart.cartItems.length;
  const offerCount = further.suggested.length;
  // An effect event sees the latest props and state without listing them as dependencies.
  // Otherwise a change of discount, slot or address would each send a further view.
  const reportViewed = useEffectEvent(() => {
    if (!isFocused || loading || !itemCount || !offerCount) return;
    DiagnosticCartViewed({
      patient,
      isMember,
      pageSource: CART_PAGE,
      cartItems: cart.cartItems,
      allCartItems: carts.flatMap(({ cartItems }) => cartItems),
      totalDiscount: cart.couponDiscount,
      netAfterDiscount: cart.grandTotal,
      isPrescriptionNeeded: cart.uploadPrescriptionRequired,
      slot: cart.diagnosticSlot,
      deliveryCharge: cart.hcCharges,
      validity: orvanaPlanValidity,
      hasPlan,
      pincode,
      city: address?.city,
      areRecommendationsShown: further.areRecommended,
      recommendations: further.suggested,
      packages: packages.recommended,
      addressId: address?.id,
      ...bookingOf(carts, allCurrentPatients),
    });
  });
  // Who comes back to the page is reported once, after the loader of the place's check.
  useEffect(() => reportViewed(), [loading, itemCount, offerCount]);

  return {
    // Takes no item: it reports the wish to add tests, before one is chosen.
    tellAddTests: () => DiagnosticAddToCartClicked({ patient, isMember, pincode }),
    // The source defaults to the cart widget. The pincode is that of the chosen delivery address;
    // if an address id is set but not found, it stays undefined. Only without an id does it fall
    // back to the diagnostic location and then to the general one.
    tellRemoved: ({ id, name }: DiagnosticsCartItem, source: string = CART_WIDGET) =>
      DiagnosticRemoveFromCartClicked({
        patient,
        isMember,
        itemId: id,
        itemName: name,
        pincode: cart.deliveryAddressId
          ? getSelectedAddress(cart.addresses, cart.deliveryAddressId)?.zipcode
          : diagnosticLocation?.pincode || locationDetails?.pincode,
        mode: 'Customer',
        source,
        cartItems: cart.cartItems,
      }),
  };
}
