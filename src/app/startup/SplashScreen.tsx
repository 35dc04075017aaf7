import { useEffect, useEffectEvent } from 'react';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useAuth } from '@/app/providers/Auth';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { useRefreshRemoteConfig } from './remoteConfig';
import { runStartup } from './runStartup';
import { SplashPicture } from './SplashPicture';

/** A start that takes longer shows that something is going on. */
const LAUNCH_SCREEN_LIMIT = 1500;

/** The first screen: it covers the start and leaves with the first route. */
export function SplashScreen() {
  const auth = useAuth();
  const { setSavePatientDetails } = useAppCommonData();
  const { setCurrentPHRPatientId } = useAllCurrentPatients();
  const refreshRemoteConfig = useRefreshRemoteConfig();

  const start = useEffectEvent(() =>
    runStartup({ ...auth, setSavePatientDetails, setCurrentPHRPatientId, refreshRemoteConfig }),
  );
  useEffect(() => {
    void start();
    const timer = setTimeout(hideLaunchScreen, LAUNCH_SCREEN_LIMIT);
    return () => clearTimeout(timer);
  }, []);

  return <SplashPicture />;
}
