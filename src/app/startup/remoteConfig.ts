import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CommonBugFender } from '@/platform/logging';
import { fetchAndActivate } from '@/platform/remoteSettings';

/**
 * Returns the function that fetches the operator's settings, texts and limits and applies them. The start waits
 * for it before the first screen. It ends with the prompt to update where a newer version is out.
 */
export function useRefreshRemoteConfig() {
  const app = useAppCommonData();
  const consult = useConsultData();
  const alerts = useUIElements();

  return async () => {
    try {
      const [{ applyRemoteConfig }] = await Promise.all([
        import('./remoteConfigRefresh'),
        // Without a network the values of the last refresh are applied.
        fetchAndActivate().catch(() => {}),
      ]);
      applyRemoteConfig({ app, consult, alerts });
    } catch (error) {
      void CommonBugFender('SplashScreen - Error processing remote config', error);
    }
  };
}

/** Refreshes the operator's settings each time that the application leaves the front. Mounted once. */
export function RemoteConfigInBackground() {
  const refresh = useEffectEvent(useRefreshRemoteConfig());
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') void refresh();
    });
    return () => subscription.remove();
  }, []);
  return null;
}
