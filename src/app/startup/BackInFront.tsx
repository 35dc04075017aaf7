import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { tellNews } from '@/common/news';
import { StorageKeys } from '@/common/storageKeys';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { onConnectionChanged } from '@/platform/network';
import * as push from '@/platform/push';
import { storage } from '@/platform/storage';

/**
 * Catches up each time the application comes back to the front, and tells open pages of that, of a connection that is
 * back and of messages. Stands once, beside the navigation.
 */
export function BackInFront() {
  const { setLocationDetails } = useAppCommonData();
  const { setConsultHomeScreenIdentifier } = useConsultData();
  const { showVelAlert } = useUIElements();
  const currentPatient = useCurrentPatient();
  const client = useClient();

  /** The user may have been in the system's settings to allow the location. */
  async function locateAfterSettings() {
    if ((await storage.get(StorageKeys.settingsCalled)) !== 'true') return;
    // The question itself takes the application from the front and back.
    await storage.set(StorageKeys.settingsCalled, 'false');
    try {
      const { doRequestAndAccessLocation } = await import('@/helpers/location');
      const location = await doRequestAndAccessLocation();
      if (location) setLocationDetails(location);
    } catch (error) {
      await storage.set(StorageKeys.settingsCalled, 'true');
      void CommonBugFender('SplashScreen_Location_update', error);
      showVelAlert({ title: 'Uh oh! :(', description: 'Unable to access location.' });
    }
  }

  const catchUp = useEffectEvent(async () => {
    void locateAfterSettings().catch(() => {});
    void push.catchUp()?.catch(() => {});
    if (!currentPatient) return;
    const { fetchConsultSegmentForScreens } = await import('@/helpers/consultations/consultSegment');
    await fetchConsultSegmentForScreens(client, setConsultHomeScreenIdentifier);
  });
  useEffect(() => {
    void push.catchUp()?.catch(() => {});
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      tellNews();
      void catchUp().catch(() => {});
    });
    const stopConnection = onConnectionChanged((isConnected) => isConnected && tellNews());
    const stopMessages = push.onMessage(tellNews);
    return () => {
      subscription.remove();
      stopConnection();
      stopMessages();
    };
  }, []);
  return null;
}
