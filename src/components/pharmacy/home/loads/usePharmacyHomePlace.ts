/*
 * Brings together the chooser of the delivery place, the serviceability held in the store and the
 * offer to call a pharmacy. One derived value, the unserved pincode, drives both the message on
 * the page and that offer. A place just taken waits in `placed` until the store has checked the
 * same pincode, and is then reported to analytics. Serviceability is also passed on to the
 * application's common data.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { Geohash } from '@/components/shared/addresses/geohash';
import { postPharmacyEditAddressClick } from '@/components/shared/addresses/pharmacyEvents';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useDeliveryPlace } from '../../places/useDeliveryPlace';
import {
  CleverTapDeliveryPincodeEntered,
  CleverTapEventAutoDetectLocation,
} from '../../productCards/hotSellers/events';
import type { PharmacyHomePlace } from '../types';
import { useNearestPharmacy } from './useNearestPharmacy';

const UNSERVED = 'Services unavailable. Change delivery location.';

const reporters = {
  autoDetect: CleverTapEventAutoDetectLocation,
  pincode: CleverTapDeliveryPincodeEntered,
} as const;

function reportEdit({ latitude, longitude }: SavedAddress) {
  // Compared with null, because 0 is a valid latitude or longitude.
  const isPlaced = latitude != null && longitude != null;
  const point = isPlaced ? { latitude, longitude } : {};
  const geohash = isPlaced ? Geohash.encode(latitude, longitude, 6) : '';
  postPharmacyEditAddressClick('map_view', 'Map_view_changed', point, geohash);
}

/** Where the medicines go, the ways to change it, and what happens where none are delivered. */
export function usePharmacyHomePlace(): PharmacyHomePlace & {
  isCallingPharmacy: boolean;
  hasLookupFailed: boolean;
} {
  const patient = useCurrentPatient();
  const { setPharmacyLocationServiceable } = useAppCommonData();
  const { cartAddressId, isFetchingServerCart } = useSelector(pharmacyCartSelector);
  const { addresses, checkedPincode, isPharmacyPincodeServiceable } = useSelector(pharmacyHomepageSelector);
  const [hasLookupFailed, setHasLookupFailed] = useState(false);
  const placed = useRef<{ pincode: string; how: keyof typeof reporters }>(undefined);

  /** Events tell whether the new place is served, which is known a moment after it was taken. */
  function report() {
    // Read from the store itself, since `onPlaced` may run before this component has rendered with
    // the new state.
    const known = pharmacyHomepageSelector(store.getState());
    if (!placed.current || placed.current.pincode !== known.checkedPincode) return;
    const { pincode, how } = placed.current;
    // Cleared before the event goes out, so a place is reported once although `report` is called
    // from two sides.
    placed.current = undefined;
    reporters[how](pincode, known.isPharmacyPincodeServiceable, patient);
  }

  const { openChooser, offerChooser, loadAddresses } = useDeliveryPlace({
    page: 'home',
    onPlaced(pincode, how) {
      placed.current = { pincode, how };
      // If the chosen pincode is the one already checked, `checkedPincode` does not change and the
      // effect below stays quiet; this call reports it. Otherwise nothing matches yet and the
      // effect does it.
      report();
    },
    onLookupFailed: () => setHasLookupFailed(true),
    onEdit: reportEdit,
  });
  // Empty both where delivery is possible and while no pincode has been checked.
  const unservedPincode = isPharmacyPincodeServiceable ? '' : checkedPincode;
  const isCallingPharmacy = useNearestPharmacy(unservedPincode, openChooser);

  const begin = useEffectEvent(() => {
    if (!addresses) return;
    // A list that lacks the cart's address is read anew anyway.
    if (!cartAddressId) loadAddresses();
    // Not offered while the cart is being fetched. As the effect runs on mounting only, a cart
    // that arrives later does not trigger it from here.
    if (!isFetchingServerCart) offerChooser();
  });
  useEffect(() => begin(), []);

  useEffect(
    () => setPharmacyLocationServiceable(isPharmacyPincodeServiceable),
    [isPharmacyPincodeServiceable, setPharmacyLocationServiceable],
  );

  const reportChecked = useEffectEvent(report);
  // The second chance for a place whose check had not finished when it was taken.
  useEffect(() => reportChecked(), [checkedPincode]);

  return {
    serviceabilityMsg: unservedPincode && UNSERVED,
    showLocationChooser: openChooser,
    isCallingPharmacy,
    hasLookupFailed,
  };
}
