/*
 * Loads recommendations for the current patient's number and city, and hands them on only when
 * there are enough to fill a row. useLoad runs the request under a key made from number and city;
 * its answer sets the loaded flag and reports the view to analytics, while a failure shows an
 * alert.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { DiagnosticHomePageRecommendationsViewed } from '@/helpers/analytics/labTests/recommendations';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TestItem } from '../cards/types';
import { itemsOf, sectionsOfRank } from '../home/sections/model';
import type { Section } from '../home/sections/types';
import { loadRecommendations } from './loadRecommendations';
import { editorsPicks, LEAST_RECOMMENDATIONS } from './model';

/**
 * One shared array, so that "nothing to show" is the same reference at each render.
 */
const none: readonly TestItem[] = [];

/** What the user may want to book next, once the sections of a city are there. */
export function useRecommendations(cityId: string | undefined, sections: readonly Section[]) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  // Undefined until there is a patient, which keeps the key below empty.
  const mobileNumber = patient?.mobileNumber;
  /** Stays set while those of another city load. */
  const [areRecommendationsLoaded, setAreLoaded] = useState(false);

  // The key stays empty until city, number and sections are all there, as the picks are taken from
  // the sections. Number 123 in city 9 gives "123 in 9"; new sections alone do not change it.
  const { answer: found = none } = useLoad(
    'getWidgetPricesWithInclusions api__Tests',
    () =>
      loadRecommendations(client, {
        cityId: cityId ?? '',
        mobileNumber: mobileNumber ?? '',
        editorsPicks: editorsPicks(sections),
      }),
    {
      key: cityId && mobileNumber && sections.length ? `${mobileNumber} in ${cityId}` : '',
      onAnswer(recommendations) {
        // One item is enough for the flag, but a row takes LEAST_RECOMMENDATIONS. With 3 found the
        // flag turns true, nothing is reported and the list handed out is empty.
        if (recommendations.length) setAreLoaded(true);
        if (recommendations.length < LEAST_RECOMMENDATIONS) return;
        // Without a section of rank '0', first is undefined and so is contentCount.
        const [first] = sectionsOfRank(sections, '0');
        DiagnosticHomePageRecommendationsViewed({
          patient,
          isMember,
          recommendations,
          contentCount: first && itemsOf(first).length,
        });
      },
      onFailure: () => showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
    },
  );

  return {
    recommendations: found.length < LEAST_RECOMMENDATIONS ? none : found,
    areRecommendationsLoaded,
  };
}
