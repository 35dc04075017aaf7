import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { getNetStatus } from '@/helpers/deviceFacts';
import { CommonBugFender } from '@/platform/logging';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { getUpdateLabel } from '@/platform/updates';

const PAGE = 'MY ACCOUNT';

export function useMyAccount() {
  const navigation = useNavigation<Navigation>();
  const { currentPatient } = useAllCurrentPatients();
  const { getPatientApiCall } = useAuth();
  const { setTabRouteJourney } = useAppCommonData();
  const [profile, setProfile] = useState(currentPatient);
  const [isOffline, setIsOffline] = useState(false);
  const [updateLabel, setUpdateLabel] = useState('');
  // While the profiles load anew the page keeps the one that it has.
  if (currentPatient && currentPatient !== profile) setProfile(currentPatient);

  useEffect(() => {
    tagScreenForUxCam(uxCamScreenName.myAccountPage);
    getUpdateLabel().then(
      (label) => setUpdateLabel(label ?? ''),
      (error: unknown) => void CommonBugFender(`${AppRoutes.MyAccount}_codePush.getUpdateMetadata`, error),
    );
  }, []);

  useEffect(() => {
    void getNetStatus().then((isOnline) => setIsOffline(!isOnline));
  }, [currentPatient?.id]);

  const arrive = useEffectEvent(() => {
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

  return {
    profile,
    updateLabel,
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
