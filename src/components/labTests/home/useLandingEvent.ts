import { useEffect, useEffectEvent } from 'react';
import { DiagnosticLandingPageViewedEvent } from '@/helpers/analytics/labTests/home';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { Offer } from './sections/useOffer';
import type { TestsHome } from './types';

/**
 * Tells of each visit, and once more when the recommendations have come. It waits for the page to stand: by then
 * the way that the user has come is known.
 */
export function useLandingEvent(
  { params, cityName }: TestsHome,
  isReady: boolean,
  { areRecommendationsLoaded, recommendations }: Offer,
) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { tabRouteJourney } = useAppCommonData();

  const tell = useEffectEvent(() => {
    const usualWay = tabRouteJourney?.previousRoute || tabRouteJourney?.currentRoute || '';
    DiagnosticLandingPageViewedEvent({
      patient,
      isMember,
      source: params.movedFrom === 'deeplink' ? 'Deeplink' : params.homeScreenAttributes?.Source || usualWay,
      areRecommendationsShown: recommendations.length > 0,
      city: cityName,
    });
  });
  useEffect(() => {
    if (isReady) tell();
  }, [isReady, areRecommendationsLoaded]);
}
