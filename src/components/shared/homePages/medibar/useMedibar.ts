import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { MEDIBAR_CONFIG_DEFAULT } from '@/config/tables/medibar';
import { useConfiguration } from '@/config/useConfiguration';
import { postMedibarViewedEvent } from '@/helpers/analytics/homeEvents';
import { useMedibarLoad } from './useMedibarLoad';

/** Nudges about consultations that wait for the user: a bar at the foot of the page until it is closed. */
export function useMedibar(page: keyof typeof MEDIBAR_CONFIG_DEFAULT = 'home_page', pageName = 'Home Page') {
  const patient = useCurrentPatient();
  const { medibarConsultApiResponse: answer } = useAppCommonData();
  const loadMedibar = useMedibarLoad();
  const [closed, setClosed] = useState<typeof answer>(null);

  const isEnabled = Boolean(useConfiguration().Medibar_Config?.[page]?.consult);
  const isShown = isEnabled && Boolean(answer?.[0]) && closed !== answer;

  const reportView = useEffectEvent(() => void postMedibarViewedEvent(patient, pageName));
  // Several pages have the bar, and all stay open behind the one in front.
  const isSeen = useIsFocused() && isShown;
  useEffect(() => {
    if (isSeen) reportView();
  }, [isSeen, answer]);

  return {
    medibarData: isShown ? answer : null,
    closeMedibar: () => setClosed(answer),
    loadMedibar,
  };
}
