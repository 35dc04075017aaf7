/*
 * Mounted once the page has first been ready, it holds what stands around the sections and starts
 * the work that can wait until then: the tag for session recording, the fetch of patients and the
 * search set-up. The cart bar needs isReady; the Medibar also needs a cart without server items,
 * so it gives way when the first product goes in. The update pop-up depends on focus instead, so
 * it doesn't show over another screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { callSearchInitApi } from '@/api/productSearch';
import { UpdateAppPopup } from '@/components/shared/homePages/UpdateAppPopup';
import { useCallToken } from '@/components/shared/homePages/useCallToken';
import { useDeprecatedVersion } from '@/components/shared/homePages/useDeprecatedVersion';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAuth } from '@/providers/Auth';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { CartBar } from './CartBar';
import { PharmacyMedibar } from './PharmacyMedibar';

/** What belongs to the page but not to its first screenful: bars, pop-ups and background work. */
export function Attendants({ isReady }: { isReady: boolean }) {
  const isFocused = useIsFocused();
  const { getPatientApiCall } = useAuth();
  const { serverCartItems } = useSelector(pharmacyCartSelector);
  const depricatedAppData = useDeprecatedVersion('isAppVersionDeprecated_Medicine');
  useCallToken();
  useSearchOfPlace();

  const start = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.pharmacyHomePage);
    // If this fails the profiles that are known stay.
    void getPatientApiCall().catch(() => {});
  });
  // Runs once per mount; as an effect event, start reads current values without being a
  // dependency.
  useEffect(() => start(), []);

  return (
    <>
      {isReady && <CartBar />}
      <PharmacyMedibar isShown={isReady && !serverCartItems?.length} />
      {isFocused && <UpdateAppPopup depricatedAppData={depricatedAppData} />}
    </>
  );
}

/** The search service learns of every new place to which the cart goes. */
function useSearchOfPlace() {
  const { authToken } = useAuth();
  const { zipcode, coordinate } = useSelector(pharmacyCartSelector).cartLocationDetails ?? {};
  // Undefined until the cart's location has both a pin code and a longitude, so a half-filled
  // location doesn't reach the search service.
  const latitude = zipcode && coordinate?.longitude ? coordinate.latitude : undefined;
  // The token is read at the time of the call; a renewed token alone doesn't repeat it.
  const tell = useEffectEvent(() => void callSearchInitApi(authToken));
  useEffect(() => {
    if (latitude) tell();
  }, [latitude]);
}
