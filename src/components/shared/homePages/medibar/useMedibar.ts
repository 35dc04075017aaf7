import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import type { MEDIBAR_CONFIG_DEFAULT } from '@/config/tables/medibar';
import { useConfiguration } from '@/config/useConfiguration';
import { useClient } from '@/graphql/client/context';
import { GET_MEDIBAR_FOR_CONSULTS } from '@/graphql/documents/consultations/discovery';
import { postMedibarViewedEvent } from '@/helpers/analytics/homeEvents';
import { useLoad } from '@/helpers/useLoad';

/** Nudges about consultations that wait for the user: a bar at the foot of the page until it is closed. */
export function useMedibar(page: keyof typeof MEDIBAR_CONFIG_DEFAULT = 'home_page', pageName = 'Home Page') {
  const client = useClient();
  const patient = useCurrentPatient();
  const isEnabled = Boolean(useConfiguration().Medibar_Config?.[page]?.consult);
  const { answer, state } = useLoad(
    // The bar is only an offer: nobody is told when it does not come.
    '',
    async () => {
      const { data } = await client.query({ query: GET_MEDIBAR_FOR_CONSULTS });
      return (data.getMedibarForConsults ?? []).filter((nudge) => nudge !== null);
    },
    { isLive: true, isWanted: isEnabled },
  );
  // Each load brings new objects, also when nothing has changed.
  const content = JSON.stringify(answer);
  const [closed, setClosed] = useState<string>();
  // What waits for the user may have changed since the last answer.
  const isShown = isEnabled && state !== 'failed' && Boolean(answer?.[0]) && closed !== content;

  const reportView = useEffectEvent(() => void postMedibarViewedEvent(patient, pageName));
  // Several pages have the bar, and all stay open behind the one in front.
  const isSeen = useIsFocused() && isShown;
  useEffect(() => {
    if (isSeen) reportView();
  }, [isSeen, content]);

  return { medibarData: isShown ? answer : undefined, closeMedibar: () => setClosed(content) };
}
