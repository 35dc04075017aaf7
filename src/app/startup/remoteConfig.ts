import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CommonBugFender } from '@/platform/logging';
import { fetchAndActivate } from '@/platform/remoteSettings';

/**
 * The refresh of what the operator changes without a release: settings, texts and limits. The start waits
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
        // Without a network the values of the last refresh count.
        fetchAndActivate().catch(() => {}),
      ]);
      applyRemoteConfig({ app, consult, alerts });
    } catch (error) {
      void CommonBugFender('SplashScreen - Error processing remote config', error);
    }
  };
}

/** Refreshes each time the application leaves the front. Stands once, beside the navigation. */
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
