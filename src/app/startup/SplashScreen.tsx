import { useEffect, useEffectEvent } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { SplashPicture } from './SplashPicture';
import { useStartup } from './useStartup';

/** The first screen: it covers the start and leaves with the first route. */
export function SplashScreen() {
  const start = useEffectEvent(useStartup());
  useEffect(() => {
    start().catch((error: unknown) => CommonBugFender('SplashScreen_runStartup', error));
  }, []);

  return <SplashPicture />;
}
