import { useEffect, useEffectEvent, useState } from 'react';
import { getDiagnosticsPopularResults } from '@/api/content';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { reportSearched } from './events';
import type { ListedTest } from './types';
import { useReader } from './useReader';

const LIMIT = 15_000;

async function popularIn(cityId: number): Promise<ListedTest[]> {
  const asked = getDiagnosticsPopularResults('diagnostic', cityId);
  const { data } = await within(LIMIT, asked, 'Loading the popular tests');
  return ((data.success && data.data) || []).filter((test) => test.diagnostic_item_name);
}

/** What others look for in a city. Undefined until it is known; a page without them is no failure. */
export function usePopularTests(cityId: number | undefined, sourcePage: string | undefined) {
  const reader = useReader();
  const loads = useNewestWins();
  const [popular, setPopular] = useState<ListedTest[]>();

  const load = useEffectEvent((city: number) =>
    loads.run(() => popularIn(city), {
      onAnswer(tests) {
        setPopular(tests);
        if (tests.length) reportSearched(reader, '', tests, sourcePage);
      },
      onFailure(error) {
        void CommonBugFender('SearchTestScene_getDiagnosticsPopularResults', error);
        setPopular([]);
      },
    }),
  );
  useEffect(() => {
    if (cityId) load(cityId);
  }, [cityId]);
  return popular;
}
