/*
 * Drives the map on which the point of a delivery address is picked or corrected. usePinnedPlace
 * follows the pin, and `confirm` either saves the address at once, if it has not moved to another
 * place, or hands the place to the address form.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { hasPoint } from '@/components/shared/addresses/map/model';
import { usePinnedPlace } from '@/components/shared/addresses/map/usePinnedPlace';
import { useBackPress } from '@/components/ui/useBackPress';
import { useAppCommonData } from '@/providers/AppCommonData';
import { confirmedAt, placeOfAddress, type FormParams, type MapParams } from '../model';
import { useSavePharmacyAddress } from '../useSavePharmacyAddress';

export function useAddNewAddressPharmacy({ KeyName, source, addOnly, addressDetails }: MapParams) {
  const navigation = useNavigation<StackNavigation>();
  const { pharmacyLocation } = useAppCommonData();
  // With a KeyName other than 'Update' the address is a new one, even if addressDetails came
  // along.
  const address = KeyName === 'Update' ? addressDetails : undefined;
  const { pin, moveTo, locate, searchOn } = usePinnedPlace({ address, near: pharmacyLocation });
  const { isBusy, goBack, update } = useSavePharmacyAddress();
  useBackPress(true, goBack);

  // Until the pin has a place of its own, the saved address stands in for it, provided that its
  // saved point is known.
  const place = pin.place ?? (address && pin.savedPoint && placeOfAddress(address, pin.savedPoint));
  const isNotFound = pin.isNotFound || pin.hasNoMap;

  function confirm() {
    // The points are compared exactly: 17.4001 against a saved 17.4 counts as a move.
    const isAsBefore =
      !place ||
      (place.latitude === Number(address?.latitude) && place.longitude === Number(address?.longitude));
    if (address && isAsBefore) {
      // The 2 closes this map and the screen beneath it.
      void update(address, confirmedAt(address, pin.region, place), 2);
      return;
    }
    const params: FormParams = {
      KeyName,
      source,
      addOnly,
      DataAddress: address,
      locationDetails: place,
      formattedAddressFromGoogleMapApi: place?.formattedAddressFromGoogleMapApi ?? '',
      movedFromMapAfterEditing: Boolean(address),
    };
    // popTo returns to the form already in the stack with the new params, where navigate could lay
    // a second form on top.
    if (address) navigation.popTo(AppRoutes.EditAddressPharmacy, params);
    else navigation.navigate(AppRoutes.EditAddressPharmacy, params);
  }

  return {
    isEdit: Boolean(address),
    pin,
    isNotFound,
    /** A saved address is confirmed with a point on the map only: riders need one. */
    canConfirm: !isNotFound && (!address || hasPoint(place ?? pin.region)),
    isBusy,
    goBack,
    moved: moveTo,
    locate,
    search: () => searchOn(AppRoutes.LocationSearchPharmacy),
    confirm,
  };
}
