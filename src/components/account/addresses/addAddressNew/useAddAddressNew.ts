/*
 * Runs the map step of entering an address: it places a pin, follows it as the map moves, and
 * leads on to the form. The route parameters and the shared app data decide where the pin starts.
 * After that usePinnedPlace owns the pin, and confirm passes its saved point and place to
 * EditAddress along with the parameters that came in.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { AppConfig } from '@/config/AppConfig';
import type { LocationDetails } from '@/helpers/address';
import { isEmptyObject } from '@/helpers/safeAccess';
import type { Region } from '@/platform/map/region';
import { Geohash } from '@/components/shared/addresses/geohash';
import { postPharmacyEditAddressClick } from '@/components/shared/addresses/pharmacyEvents';
import type { AddAddressParams } from '@/components/shared/addresses/map/model';
import { usePinnedPlace } from '@/components/shared/addresses/map/usePinnedPlace';

const reportClick = (action: string, { latitude, longitude }: Region) =>
  postPharmacyEditAddressClick(
    'map_view',
    action,
    { latitude, longitude },
    Geohash.encode(latitude, longitude, 6),
  );

export function useAddAddressNew(params: AddAddressParams) {
  const { addressDetails, ...passedOn } = params;
  const { KeyName, source, ComingFrom } = params;
  const navigation = useNavigation<Navigation>();
  const { diagnosticLocation, pharmacyLocation } = useAppCommonData();
  // An empty object is truthy, so emptiness is tested separately before falling back to the
  // configured default.
  const labTestPlace: LocationDetails =
    diagnosticLocation && !isEmptyObject(diagnosticLocation)
      ? diagnosticLocation
      : AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION;

  // Without KeyName 'Update' any addressDetails are ignored: passedOn leaves them out, and
  // DataAddress becomes undefined.
  const address = KeyName === 'Update' ? addressDetails : undefined;
  const { pin, moveTo, locate, searchOn } = usePinnedPlace({
    address,
    known: !address && ComingFrom === AppRoutes.AddPatients ? labTestPlace : undefined,
    near: source === 'Diagnostics Cart' ? labTestPlace : pharmacyLocation,
  });

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  return {
    pin,
    goBack,
    locate,
    moved: (region: Region) => {
      moveTo(region);
      reportClick('Map_view_changed', region);
    },
    search: () => {
      // The event is posted only while no place is found for the pin, but the search opens in
      // either case.
      if (pin.isNotFound) reportClick('Search_location_clicked', pin.region);
      searchOn(AppRoutes.LocationSearch);
    },
    confirm: () =>
      navigation.navigate(AppRoutes.EditAddress, {
        ...passedOn,
        DataAddress: address,
        savedPoint: pin.savedPoint,
        locationResponse: pin.place,
        formattedAddressFromGoogleMapApi: pin.place?.formattedAddressFromGoogleMapApi ?? '',
      }),
  };
}
