import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import type { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { formatAddressForApi, type LocationDetails } from '@/helpers/address';
import { postFirebaseEvent } from '@/helpers/analytics/senders';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import type { Region } from '@/platform/map/region';
import type { SavedAddress } from '../savedAddresses';
import { placeAt, placeOfDevice, placeOfPincode, placeOfSaved, placeOfUser } from './findPlace';
import { fromRecord, hasPoint, pinAt, regionAt, type Pin, type Position } from './model';

type Start = {
  /** A saved address whose place is to be confirmed or changed. */
  address?: SavedAddress;
  /** Where to begin without asking the device. */
  known?: LocationDetails;
  /** Where to begin when the device does not tell where it is. */
  near?: LocationDetails | null;
};

const reportPoint = (place?: Position) =>
  postFirebaseEvent('AddAddressLatLng', {
    latitude: place?.latitude ?? 0,
    longitude: place?.longitude ?? 0,
  });

/** A map that moves under a pin, and the place that lies there. */
export function usePinnedPlace({ address, known, near }: Start) {
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const [pin, setPin] = useState<Pin>(() => {
    if (known) return pinAt(known, fromRecord(known));
    return pinAt(address, { text: address && hasPoint(address) ? formatAddressForApi(address) : '' });
  });
  const searches = useRef(0);

  /** Shows what a search finds, unless the pin has moved on meanwhile. */
  async function show(search: Promise<Partial<Pin> | undefined>) {
    const number = ++searches.current;
    const found = await search;
    if (number === searches.current) setPin((now) => ({ ...now, ...found }));
    return found;
  }

  async function showWithLoader(search: Promise<Partial<Pin> | undefined>) {
    setLoading(true);
    const found = await show(search);
    setLoading(false);
    return found;
  }

  /** The page can be used while the place that was saved before is looked up. */
  async function startFromUser() {
    if (!(await showWithLoader(placeOfUser()))) await show(placeOfPincode(near));
  }

  const start = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.myAccountScreenAddressPage);
    reportPoint(address);
    if (known) reportPoint(known);
    else if (!address) void startFromUser();
    else if (!hasPoint(address)) void showWithLoader(placeOfSaved(address));
  });
  useEffect(() => start(), []);

  function moveTo(region: Region) {
    setPin((now) => ({ ...now, region }));
    void showWithLoader(placeAt(region.latitude, region.longitude));
  }

  return {
    pin,
    moveTo,
    locate: () => void show(placeOfDevice()),
    /** Lets the user find a place by its name. */
    searchOn: (screen: typeof AppRoutes.LocationSearch | typeof AppRoutes.LocationSearchPharmacy) =>
      navigation.navigate(screen, {
        goBackCallback: ({ latitude = 0, longitude = 0 }: LocationDetails) => {
          setPin((now) => ({ ...now, isNotFound: false, hasNoMap: false }));
          moveTo(regionAt(latitude, longitude));
        },
      }),
  };
}
