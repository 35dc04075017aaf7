import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { formatAddressForApi, type LocationDetails } from '@/helpers/address';
import { postFirebaseEvent } from '@/helpers/analytics/senders';
import { isEmptyObject } from '@/helpers/safeAccess';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import type { Region } from '@/platform/map/region';
import { Geohash } from '../geohash';
import { postPharmacyEditAddressClick } from '../pharmacyEvents';
import type { SavedAddress } from '../savedAddresses';
import { placeAt, placeOfDevice, placeOfSaved, placeToStartFrom } from './findPlace';
import { fromRecord, pinAt, regionAt, type AddAddressParams, type Pin } from './model';

type Point = { latitude: number; longitude: number };

const hasPoint = ({ latitude, longitude }: SavedAddress) => Number(latitude) > 0 && Number(longitude) > 0;

const reportPoint = (place?: Partial<Point> | SavedAddress) =>
  postFirebaseEvent('AddAddressLatLng', {
    latitude: place?.latitude ?? 0,
    longitude: place?.longitude ?? 0,
  });

const reportClick = (action: string, { latitude, longitude }: Point) =>
  postPharmacyEditAddressClick(
    'map_view',
    action,
    { latitude, longitude },
    Geohash.encode(latitude, longitude, 6),
  );

export function useAddAddressNew(params: AddAddressParams) {
  const { addressDetails, ...passedOn } = params;
  const { KeyName, source, ComingFrom } = params;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { setLoading } = useUIElements();
  const { diagnosticLocation, pharmacyLocation } = useAppCommonData();
  const labTestPlace: LocationDetails =
    diagnosticLocation && !isEmptyObject(diagnosticLocation)
      ? diagnosticLocation
      : AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION;

  const address = KeyName === 'Update' ? addressDetails : undefined;
  const isForLabTests = !address && ComingFrom === AppRoutes.AddPatients;
  const [pin, setPin] = useState<Pin>(() => {
    if (isForLabTests) return pinAt(labTestPlace, fromRecord(labTestPlace));
    return pinAt(address, { text: address && hasPoint(address) ? formatAddressForApi(address) : '' });
  });
  const searches = useRef(0);

  /** Shows what a search finds, unless the pin has moved on meanwhile. */
  async function show(search: Promise<Partial<Pin>>) {
    const number = ++searches.current;
    const found = await search;
    if (number === searches.current) setPin((now) => ({ ...now, ...found }));
  }

  async function showWithLoader(search: Promise<Partial<Pin>>) {
    setLoading(true);
    await show(search);
    setLoading(false);
  }

  const start = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.myAccountScreenAddressPage);
    reportPoint(address);
    if (isForLabTests) reportPoint(labTestPlace);
    else if (!address)
      return placeToStartFrom(source === 'Diagnostics Cart' ? labTestPlace : pharmacyLocation);
    else if (!hasPoint(address)) return placeOfSaved(address);
    return undefined;
  });
  const showFirst = useEffectEvent(showWithLoader);
  useEffect(() => {
    const search = start();
    if (search) void showFirst(search);
  }, []);

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  function moveTo(region: Region) {
    setPin((now) => ({ ...now, region }));
    void showWithLoader(placeAt(region.latitude, region.longitude));
  }

  return {
    pin,
    goBack,
    moved: (region: Region) => {
      moveTo(region);
      reportClick('Map_view_changed', region);
    },
    locate: () => void show(placeOfDevice()),
    search: () => {
      if (pin.isNotFound) reportClick('Search_location_clicked', pin.region);
      navigation.navigate(AppRoutes.LocationSearch, {
        goBackCallback: ({ latitude = 0, longitude = 0 }: LocationDetails) => {
          setPin((now) => ({ ...now, isNotFound: false, hasNoMap: false }));
          moveTo(regionAt(latitude, longitude));
        },
      });
    },
    confirm: () =>
      navigation.navigate(AppRoutes.EditAddress, {
        ...passedOn,
        DataAddress: address && { ...address, ...pin.savedPoint },
        locationDetails: pin.place,
        locationResponse: pin.place,
        formattedAddressFromGoogleMapApi: pin.place?.formattedAddressFromGoogleMapApi ?? '',
      }),
  };
}
