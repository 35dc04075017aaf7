/*
 * Looks up the pharmacy nearest to an unserved pincode and offers a call to it, or just a change
 * of address when no number is found. Answer and failure both pass through `tell`, which notes the
 * pincode in `toldOf` so that the user is told once. A failed call leads through a second alert
 * back to the offer.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { callToExotelApi, getNearByStoreDetailsApi } from '@/api/delivery';
import { inTime } from '@/common/inTime';
import { useUIElements, type AlertAction } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import { common } from '@/config/strings/common';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

const texts = {
  title: 'We’ve got you covered !!',
  description: 'We are servicing your area through the nearest Pharmacy, Call to Order!',
  noneTitle: 'We’re sorry!',
  none: `We are not serviceable in your area. Please change your location or call ${settings.phones.pharmacyCare} for Pharmacy stores nearby.`,
  notConnected: 'We could not connect to the pharmacy now. Please try later.',
} as const;

/**
 * Offers a call to the nearest pharmacy once the medicines are to go where nothing is delivered. Returns whether it is
 * being called.
 */
export function useNearestPharmacy(unservedPincode: string, changePlace: () => void) {
  const isFocused = useIsFocused();
  const { showVelAlert, hideVelAlert, setLoading } = useUIElements();
  const { returnAuthToken } = useAuth();
  const patient = useCurrentPatient();
  const { cartLocationDetails } = useSelector(pharmacyCartSelector);
  const [toldOf, setToldOf] = useState('');
  const [isCalling, setIsCalling] = useState(false);
  // Set while rendering, as soon as the place is served again. Going from 682024 to 500033 and
  // back to 682024 thus brings a new offer.
  if (toldOf && !unservedPincode) setToldOf('');

  async function callNearestPharmacy(phone: string) {
    hideVelAlert();
    setLoading(true);
    setIsCalling(true);
    try {
      const token = (await returnAuthToken()) ?? '';
      const fromPhone = patient?.mobileNumber ?? '';
      const callerId = AppConfig.Configuration.EXOTEL_CALLER_ID;
      await inTime(callToExotelApi({ fromPhone, toPhone: phone, callerId }, token), 'Calling');
    } catch (error) {
      void CommonBugFender('Medicine_callNearestPharmacy', error);
      const description = texts.notConnected;
      // Keeps the phone number in the handler, so the call can be tried again without another
      // lookup.
      showVelAlert({ title: common.uhOh, description, onPressOk: () => showNearestPharmacyOffer(phone) });
    } finally {
      // Runs after success and failure alike; otherwise a failed call would leave the loading
      // state on.
      setLoading(false);
      setIsCalling(false);
    }
  }

  function showNearestPharmacyOffer(phone?: string) {
    const change = { text: 'CHANGE THE ADDRESS', onPress: changePlace } satisfies AlertAction;
    if (!phone) {
      const CTAs = [{ ...change, type: 'orange-link' } as const];
      // The alert can be dismissed only if the cart already has a zipcode to fall back on.
      const unDismissable = !cartLocationDetails?.zipcode;
      return showVelAlert({ title: texts.noneTitle, description: texts.none, unDismissable, CTAs });
    }
    const callIt = { text: 'CALL THE NEAREST PHARMACY', onPress: () => void callNearestPharmacy(phone) };
    return showVelAlert({
      title: texts.title,
      description: texts.description,
      unDismissable: true,
      CTAs: [{ ...callIt, type: 'white-button' }, change],
    });
  }

  const tell = (phone?: string) => {
    // Noted before the alert opens and also after a failed lookup, so the same pincode is not
    // looked up again when the page regains focus.
    setToldOf(unservedPincode);
    showNearestPharmacyOffer(phone);
  };
  // The key is empty while the page is out of focus, the place is served or the user has been
  // told, so there is nothing to look up then.
  useLoad('Medicine_getNearByStoreDetails', () => getNearByStoreDetailsApi(unservedPincode), {
    key: isFocused && toldOf !== unservedPincode ? unservedPincode : '',
    // An answer without a phone number is treated like a failure: the alert then offers no call.
    onAnswer: ({ data }) => tell(data.phoneNumber),
    onFailure: () => tell(),
  });
  return isCalling;
}
