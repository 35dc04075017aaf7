/*
 * Loads consultation nudges into the application's common data and decides for one page whether
 * its bar shows them. The answer is shared between pages, but closing is local to each use of the
 * hook. A bar needs three things: the configuration enables it for the page, the answer has a
 * first nudge, and this answer has not been closed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AppConfig } from '@/config/AppConfig';
import type { MEDIBAR_CONFIG_DEFAULT } from '@/config/tables/medibar';
import { useConfiguration } from '@/config/useConfiguration';
import { useClient } from '@/graphql/client/context';
import { GET_MEDIBAR_FOR_CONSULTS } from '@/graphql/documents/consultations/discovery';
import { postMedibarViewedEvent } from '@/helpers/analytics/homeEvents';
import { createFreshLoads } from '@/helpers/freshLoads';
import { forPresentUser } from '@/helpers/presentUser';

const shareLoad = createFreshLoads(60_000);

/** Nudges about consultations that wait for the user: a bar at the foot of the page until it is closed. */
export function useMedibar(page: keyof typeof MEDIBAR_CONFIG_DEFAULT = 'home_page', pageName = 'Home Page') {
  const client = useClient();
  const patient = useCurrentPatient();
  const { medibarConsultApiResponse: answer, setMedibarConsultApiResponse } = useAppCommonData();
  const [closed, setClosed] = useState<typeof answer>(null);

  const isEnabled = Boolean(useConfiguration().Medibar_Config?.[page]?.consult);
  // Compares arrays by identity. Closing remembers the array on screen, so the next successful
  // load, which brings a new array, opens the bar again even with equal nudges.
  const isShown = isEnabled && Boolean(answer?.[0]) && closed !== answer;

  const reportView = useEffectEvent(() => void postMedibarViewedEvent(patient, pageName));
  // Several pages have the bar, and all stay open behind the one in front.
  const isSeen = useIsFocused() && isShown;
  // Reports again when a new answer replaces the one in view.
  useEffect(() => {
    if (isSeen) reportView();
  }, [isSeen, answer]);

  return {
    medibarData: isShown ? answer : null,
    closeMedibar: () => setClosed(answer),

    loadMedibar() {
      // One enabled page is enough to load, because the answer serves them all.
      if (!Object.values(AppConfig.Configuration.Medibar_Config ?? {}).some((page) => page.consult)) return;
      const load = async () => {
        const query = GET_MEDIBAR_FOR_CONSULTS;
        const { data } = await forPresentUser(client).query({ query, fetchPolicy: 'no-cache' });
        setMedibarConsultApiResponse(data.getMedibarForConsults?.filter((nudge) => nudge !== null) ?? null);
        return true;
      };
      // A failure clears the shared answer, which takes the bar off every page using it.
      shareLoad('consult', load).catch(() => setMedibarConsultApiResponse(null));
    },
  };
}
