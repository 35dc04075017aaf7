import { useEffect, useEffectEvent } from 'react';
import { DiagnosticLandingPageViewedEvent } from '@/helpers/analytics/labTests/home';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { Offer } from './sections/useOffer';
import type { TestsHome } from './types';
import type { Visits } from './useVisits';

/** Tells of each visit as it begins, and once more when the recommendations have come. */
export function useLandingEvent(
  { params, cityName }: TestsHome,
  { isFocused, cameFrom }: Visits,
  { areRecommendationsLoaded, recommendations }: Offer,
) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();

  const tell = useEffectEvent(() =>
    DiagnosticLandingPageViewedEvent({
      patient,
      isMember,
      source:
        params.movedFrom === 'deeplink'
          ? 'Deeplink'
          : params.homeScreenAttributes?.Source || cameFrom.current,
      areRecommendationsShown: recommendations.length > 0,
      city: cityName,
    }),
  );
  // `useVisits` comes before: it has noted by then where the user comes from.
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused, areRecommendationsLoaded]);
}
