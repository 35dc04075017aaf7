/*
 * Joins the address, the check of the place and the booking into what the checkout page draws and
 * calls. Prescriptions and patient come from the route, the address from the diagnostics cart.
 * Each change of address starts a new check, whose outcome opens or closes the button, and the
 * button then books with the same address.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { postPharmacyAddNewAddressClick } from '@/components/shared/addresses/pharmacyEvents';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { formatAddressForApi } from '@/helpers/address';
import { publish } from '@/platform/bus';
import type { Patient } from '@/providers/appCommonValues';
import { useAddressWays } from '../../cart/page/useAddressWays';
import type { HeldPrescription } from '../booking/types';
import { usePrescriptionBooking } from '../booking/usePrescriptionBooking';
import { useVisitAddress } from '../booking/useVisitAddress';
import { useVisitPlace } from '../booking/useVisitPlace';

export type PrescriptionCheckoutParams = {
  uploadedPrescriptions?: readonly HeldPrescription[];
  userComment?: string;
  /** The user asked to be called. */
  callMeChecked?: boolean;
  selectedPatient?: Patient;
  /** From where the prescriptions came. */
  prescriptionType?: string;
  /**
   * Only the starting value: it is read on the first render, and later changes of the params are
   * not followed.
   */
  isAddressSelectedManually?: boolean;
};

export function usePrescriptionCheckout() {
  const params = (useRoute().params ?? {}) as PrescriptionCheckoutParams;
  const {
    uploadedPrescriptions: prescriptions = [],
    selectedPatient: patient,
    prescriptionType = '',
  } = params;
  const { hideVelAlert } = useUIElements();
  const ways = useAddressWays();
  // Separate from the flag in useVisitAddress, whose popup this page does not use. It tells the
  // report of the place check whether the address was picked by hand.
  const [isManual, setIsManual] = useState(Boolean(params.isAddressSelectedManually));
  const where = useVisitAddress('fetching_Addresses_on_CartPage');
  const { address } = where;
  const place = useVisitPlace(address, { isManual, prescriptionType });
  const book = usePrescriptionBooking(AppRoutes.PrescriptionCheckout);
  // Empty while there is no address, which makes the page offer to add one instead of placing the
  // order.
  const addressText = address ? formatAddressForApi(address) : '';

  // Shared by the card and the button of the page; the button also reports the tap.
  function add() {
    hideVelAlert();
    setIsManual(true);
    ways.navigateToAddAddress();
  }

  return {
    prescriptions,
    patient,
    isLoading: where.state === 'loading' || place.state === 'checking',
    card: {
      ...ways,
      addressText,
      noAddressFound: !address && where.state === 'loaded',
      showNonServiceableText: place.state === 'notServed',
      openAddressPopUp: false,
      // What the cart holds is not part of this order.
      takesCentreTests: true,
      navigateToAddAddress: add,
      // The card changes the address in its own way, so this has only to note that the user did
      // it.
      onSelectAddress: () => setIsManual(true),
    },
    canPlace: place.canBook && patient !== undefined && prescriptions.length > 0,
    change: () => publish(PubSubTypes.Back),
    add() {
      postPharmacyAddNewAddressClick('Diagnostics Cart');
      add();
    },
    // A failed check leaves the button enabled, and the first press then only repeats the check.
    // If the place turns out to be served, a second press books; if not, the button is disabled.
    placeOrder() {
      if (place.askAgain) return place.askAgain();
      // Guards the call itself, whatever state the button is in, and narrows both values for the
      // booking.
      if (!patient || !address?.id) return undefined;
      return book({
        patient,
        addressId: address.id,
        prescriptions,
        comment: params.userComment,
        callMeChecked: params.callMeChecked,
        prescriptionType,
      });
    },
  };
}
