import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { DiagnosticHomePageRecommendationsViewed } from '@/helpers/analytics/labTests/recommendations';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TestItem } from '../cards/types';
import { itemsOf, sectionsOfRank } from '../home/sections/model';
import type { Section } from '../home/sections/types';
import { loadRecommendations } from './loadRecommendations';
import { editorsPicks, LEAST_RECOMMENDATIONS } from './model';

const NO_PRICES = 'Something went wrong, please try again after sometime';
const none: readonly TestItem[] = [];

/** What the user may want to book next, once the sections of a city are there. */
export function useRecommendations(cityId: string | undefined, sections: readonly Section[]) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  const loads = useNewestWins();
  const [outcome, setOutcome] = useState<{ of: string; items: readonly TestItem[] }>();
  const mobileNumber = patient?.mobileNumber;
  const isReady = sections.length > 0;

  const load = useEffectEvent((city: string, mobile: string) => {
    const wanted = { cityId: city, mobileNumber: mobile, editorsPicks: editorsPicks(sections) };
    loads.run(() => loadRecommendations(client, wanted), {
      onAnswer(found) {
        const items = found.length < LEAST_RECOMMENDATIONS ? none : found;
        setOutcome({ of: city, items });
        if (!items.length) return;
        const [first] = sectionsOfRank(sections, '0');
        DiagnosticHomePageRecommendationsViewed({
          patient,
          isMember,
          recommendations: items,
          contentCount: first && itemsOf(first).length,
        });
      },
      onFailure(error) {
        void CommonBugFender('getWidgetPricesWithInclusions api__Tests', error);
        setOutcome({ of: city, items: none });
        showVelAlert({ title: common.uhOh, description: NO_PRICES });
      },
    });
  });
  useEffect(() => {
    if (cityId && mobileNumber && isReady) load(cityId, mobileNumber);
  }, [cityId, mobileNumber, isReady]);

  const isLoaded = cityId !== undefined && outcome?.of === cityId;
  return { recommendations: isLoaded ? outcome.items : none, areRecommendationsLoaded: isLoaded };
}
