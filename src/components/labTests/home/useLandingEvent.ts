import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DiagnosticLandingPageViewedEvent } from '@/helpers/analytics/labTests/home';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TestsHome } from './types';

/** Tells of each visit, and once more when the recommendations have come. */
export function useLandingEvent(
  { params, cityName }: TestsHome,
  areRecommendationsLoaded: boolean,
  areRecommendationsShown: boolean,
) {
  const isFocused = useIsFocused();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { tabRouteJourney } = useAppCommonData();

  const tell = useEffectEvent(() => {
    const usualWay = tabRouteJourney?.previousRoute || tabRouteJourney?.currentRoute || '';
    DiagnosticLandingPageViewedEvent({
      patient,
      isMember,
      source: params.movedFrom === 'deeplink' ? 'Deeplink' : params.homeScreenAttributes?.Source || usualWay,
      areRecommendationsShown,
      city: cityName,
    });
  });
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused, areRecommendationsLoaded]);
}
