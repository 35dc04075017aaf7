/*
 * Tells whether a link opened the page, and does the work of coming and going. Mounting tags the
 * screen and reports the link; after that focus drives everything. Gaining it records the journey
 * and makes the page ready, losing it takes readiness back and clears the counts.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { openedByLink } from './events';
import type { RecordsProfile } from './useRecordsProfile';

export type HubParams = { movedFrom?: string };

/** How a link has brought the user here; nothing when none has. */
export function useLinkSource() {
  const { params } = useRoute<RouteProp<{ HealthRecordsHome: HubParams | undefined }>>();
  const source = params?.movedFrom ?? '';
  return ['deeplink', 'prescriptionDeepLink'].includes(source) ? source : undefined;
}

/** What happens whenever the user comes to the page, and whenever they leave it. */
export function useVisits(linkSource: string | undefined, { profile, family, clearCounts }: RecordsProfile) {
  const isFocused = useIsFocused();
  const { setTabRouteJourney } = useAppCommonData();
  const [isReady, setIsReady] = useState(false);

  const begin = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.healthRecordsPage);
    if (linkSource) openedByLink(linkSource, profile, family[0]);
  });
  useEffect(() => begin(), []);

  const arrive = useEffectEvent(() => {
    // The tab changes first, the page follows.
    startTransition(() => setIsReady(true));
    setTabRouteJourney((journey) => ({
      previousRoute: journey?.currentRoute ?? AppRoutes.HEALTH_RECORDS,
      currentRoute: AppRoutes.HEALTH_RECORDS,
    }));
  });
  const leave = useEffectEvent(() => {
    setIsReady(false);
    clearCounts();
  });
  // The cleanup runs when focus goes, and also when the page unmounts while focused, so each
  // arrive is followed by one leave.
  useEffect(() => {
    if (!isFocused) return undefined;
    arrive();
    return () => leave();
  }, [isFocused]);

  // Focus is checked here too, because isReady turns false only after the render in which focus
  // was lost.
  return { isFocused, isReady: isFocused && isReady };
}
