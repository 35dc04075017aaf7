/*
 * Loads the sections of a city in two steps: first the sections, then their prices if the answer
 * came without them. Each outcome is stamped with the request it belongs to, and the flags
 * returned are worked out by comparing that stamp with the current request. Sections of an earlier
 * request can therefore stay on view while the page counts as loading.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { storeCategoryWidget } from '@/helpers/labTests/widgets';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { TestsHome } from '../types';
import { loadSections, priceSections } from './loads';
import type { Section } from './types';

type Found = { sections: readonly Section[]; prices: 'loading' | 'known' | 'failed' };
/**
 * Stands in for a missing outcome and for a failed place. Its "failed" prices show up in the flags
 * only once `isLoading` is false.
 */
const nothing: Found = { sections: [], prices: 'failed' };

/**
 * The sections of the city whose offer shows. Those of the city before stay as placeholders until then, which
 * `useLoad` would take from sight.
 */
export function useSections({ cityId, place, isLocating }: TestsHome) {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const { setCategoryList } = useDiagnosticsCart();
  const loads = useNewestWins();
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Found & { of: string }>();
  // Names one request: city "9" gives "9 0" at first and "9 1" after a retry, so the effect runs
  // again for the same city. Without a city it stays empty and nothing is loaded.
  const asked = cityId && `${cityId} ${attempt}`;

  const load = useEffectEvent((of: string, city: string) => {
    const show = (found: Found) => setOutcome({ of, ...found });
    loads.run(
      async (isNewest) => {
        const { sections, arePriced } = await loadSections(city);
        // Checked before the category list is stored, as that list is shared through the cart and
        // an older city must not overwrite it.
        if (!isNewest()) return;
        storeCategoryWidget([...sections], setCategoryList);
        if (arePriced || !sections.length) return show({ sections, prices: arePriced ? 'known' : 'failed' });
        // Shows the sections before their prices are there, so that the page need not wait for
        // both.
        show({ sections, prices: 'loading' });
        // Caught here and not in `onFailure`, which would take away the sections too: without
        // prices they still show.
        try {
          const priced = await priceSections(client, city, sections);
          if (isNewest()) show({ sections: priced, prices: 'known' });
        } catch (error) {
          void CommonBugFender('errorInFetchPricing api__Tests', error);
          if (!isNewest()) return;
          show({ sections, prices: 'failed' });
          showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
        }
      },
      {
        onFailure(error) {
          void CommonBugFender('getHomePageWidgets_Tests', error);
          show(nothing);
        },
      },
    );
  });
  useEffect(() => {
    if (asked && cityId) load(asked, cityId);
  }, [asked, cityId]);

  const { sections, prices } = (place.kind !== 'failed' && outcome) || nothing;
  // After a failed place nothing is being loaded, so only a running search for the phone's
  // location counts.
  const isLoading = isLocating || (place.kind !== 'failed' && (!asked || outcome?.of !== asked));
  return {
    sections,
    isLoading,
    areSectionsPriced: !isLoading && prices === 'known',
    arePricesLoading: !isLoading && prices === 'loading',
    havePricesFailed: !isLoading && prices === 'failed',
    haveSectionsFailed: !isLoading && !sections.length,
    loadSectionsAgain() {
      // With the notice gone the page would move up, and a second tap would open what comes to lie there.
      setOutcome(undefined);
      setAttempt((count) => count + 1);
    },
  };
}
