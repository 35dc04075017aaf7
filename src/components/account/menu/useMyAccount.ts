/*
 * Gathers the state and actions of the account page: the profile to show, the update label, the
 * connection state and the way to the edit screen. The profile follows the current patient but
 * outlives moments without one. Each time the page gains focus, `arrive` records the tab journey
 * and asks for the patients if the current one has no `uhid`.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { getNetStatus } from '@/helpers/netStatus';
import { useLoad } from '@/helpers/useLoad';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { getUpdateLabel } from '@/platform/updates';

const PAGE = 'MY ACCOUNT';

export function useMyAccount() {
  const navigation = useNavigation<Navigation>();
  const { currentPatient } = useAllCurrentPatients();
  const { getPatientApiCall } = useAuth();
  const { setTabRouteJourney } = useAppCommonData();
  const [profile, setProfile] = useState(currentPatient);
  const [isOffline, setIsOffline] = useState<boolean>();
  const update = useLoad(`${AppRoutes.MyAccount}_codePush.getUpdateMetadata`, getUpdateLabel);
  // While the profiles load anew the page keeps the one that it has.
  if (currentPatient && currentPatient !== profile) setProfile(currentPatient);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.myAccountPage), []);

  // Checked on mount and again when another patient becomes current; a new object with the same id
  // does not repeat it.
  useEffect(() => {
    void getNetStatus().then((isOnline) => setIsOffline(!isOnline));
  }, [currentPatient?.id]);

  // As an effect event it reads the latest `currentPatient` without making it a dependency, so a
  // patient that loads while the page is open does not count as another arrival.
  const arrive = useEffectEvent(() => {
    // Without a journey so far, both routes become 'MY ACCOUNT'.
    setTabRouteJourney((journey) => ({
      previousRoute: journey?.currentRoute ?? PAGE,
      currentRoute: PAGE,
    }));
    if (!currentPatient?.uhid) getPatientApiCall().catch(() => {});
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
  // Asked before the header, which would report a tap on its arrow.
  useBackPress(isFocused, () => publish(PubSubTypes.Back));

  return {
    profile,
    updateLabel: update.answer ?? '',
    /** Until it is known whether there is a connection. */
    isChecking: isOffline === undefined,
    isOffline,
    closeOffline: () => setIsOffline(false),
    editProfile: () =>
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: true,
        profileData: profile,
        mobileNumber: profile?.mobileNumber,
      }),
  };
}
