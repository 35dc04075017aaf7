/*
 * Loads the banners for the current city and keeps the last list on view while the next city is
 * being asked about. `isLoading` starts as true and falls with the first answer or failure; later
 * loads do not raise it again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { LabTestBanner } from '@/api/contentTypes';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { TestsHome } from '../types';
import { loadBanners } from './loads';

/** The banners of the city whose offer shows. Where it has none those of the city before stay, unlike with `useLoad`. */
export function useBanners({ cityId, place }: TestsHome) {
  const loads = useNewestWins();
  const [{ banners, isLoading }, setState] = useState({ banners: [] as LabTestBanner[], isLoading: true });

  const [attempt, setAttempt] = useState(0);

  const load = useEffectEvent((city: string) =>
    loads.run(() => loadBanners(city), {
      // A null answer keeps the earlier banners, while an empty list replaces them.
      onAnswer: (found) => setState((known) => ({ banners: found ?? known.banners, isLoading: false })),
      onFailure(error) {
        void CommonBugFender('getDiagnosticBanner_Tests', error);
        setState({ banners: [], isLoading: false });
      },
    }),
  );
  useEffect(() => {
    if (cityId) load(cityId);
  }, [cityId, attempt]);

  // A failed place hides the banners without dropping them from the state.
  const isUnknown = place.kind === 'failed';
  return {
    banners: isUnknown ? [] : banners,
    areBannersLoading: isLoading && !isUnknown,
    // Raising `attempt` runs the effect again for the same city.
    loadMissingBanners() {
      if (!banners.length) setAttempt((count) => count + 1);
    },
  };
}
