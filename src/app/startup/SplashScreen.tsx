import { useEffect, useEffectEvent } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { SplashPicture } from './SplashPicture';
import { useStartup } from './useStartup';

/** A start that takes longer shows that something is going on. */
const LAUNCH_SCREEN_LIMIT = 1500;

/** The first screen: it covers the start and leaves with the first route. */
export function SplashScreen() {
  const start = useEffectEvent(useStartup());
  useEffect(() => {
    start().catch((error: unknown) => CommonBugFender('SplashScreen_runStartup', error));
    const timer = setTimeout(hideLaunchScreen, LAUNCH_SCREEN_LIMIT);
    return () => clearTimeout(timer);
  }, []);

  return <SplashPicture />;
}
