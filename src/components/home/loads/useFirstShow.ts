/*
 * Runs the start-up work of home in one mount effect, and adds effects for what comes later: a new
 * configuration, a mobile number becoming known, and files shared into the application. The hook
 * returns nothing; answers end up in storage, the store or the state behind loads. The effect
 * events read the latest loads, which is a new object on each render and would restart the effects
 * if it were a dependency.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCache } from '@/providers/Cache';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { StorageKeys, USER_AGENT } from '@/common/storageKeys';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useConfiguration } from '@/config/useConfiguration';
import { configureInitialUxCamProperty, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { onFilesShared } from '@/platform/incomingShares';
import { storage } from '@/platform/storage';
import { getUserAgent } from '@/platform/userAgent';
import { setAgentReferralCode } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import type { HomeLoads } from './useHomeLoads';

/** What home does once, when the tab bar opens. All of it runs at the same time. */
export function useFirstShow(loads: HomeLoads) {
  const navigation = useNavigation<HomeNavigation>();
  const { getPatientApiCall } = useAuth();
  const { fetchMedicineTopSliderFirstImage } = useCache();
  const { postHomeCleverTapEvent } = useHomeEvents();
  const isUserKnown = Boolean(useCurrentPatient()?.mobileNumber);

  const start = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.homepage);
    void configureInitialUxCamProperty();
    store.dispatch(setAgentReferralCode(''));
    void fetchMedicineTopSliderFirstImage();
    void storage.removeMany(['deeplink', 'deeplinkReferalCode']).catch(() => {});
    void getUserAgent()
      .then((userAgent) => storage.set(USER_AGENT, userAgent))
      .catch(() => {});
    void getPatientApiCall().catch(() => {});
    // Both steps set the same count. The stored one goes first so that it cannot overwrite the
    // newer number from the server.
    void loads
      .loadNotificationCount()
      .then(loads.loadNotifications)
      .catch(() => {});
  });
  useEffect(() => start(), []);

  // The operator switches the banner on and off while the application runs.
  const configuration = useConfiguration();
  // This runs on mount too, so the flag has a value before the first change of configuration.
  const showReferralBanner = useEffectEvent(() => loads.loadReferralBannerFlag());
  useEffect(() => showReferralBanner(), [configuration]);

  const meetUser = useEffectEvent(async () => {
    void loads.loadOrvanaSavings();
    // Read first: the mark of a new start is removed as soon as home is in front.
    const isOpening = await storage.get(StorageKeys.appOpened).catch(() => null);
    const membership = await loads.loadActiveSubscriptions();
    // Where the status is undefined, membership is noMembership, so the view is still reported.
    if (isOpening) void postHomeCleverTapEvent('Home page viewed', '', membership);
  });
  // The dependency is a boolean, so a switch between two patients who both have a mobile number
  // does not run this again.
  useEffect(() => {
    if (isUserKnown) void meetUser();
  }, [isUserKnown]);

  // What onFilesShared returns is passed on to React as the clean-up of this effect.
  useEffect(
    () =>
      onFilesShared((sharedFiles) =>
        navigation.navigate(AppRoutes.PostShareAppointmentSelectorScreen, { sharedFiles }),
      ),
    [navigation],
  );
}
