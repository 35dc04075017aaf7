/*
 * Loads the popular tests of a city through `useLoad`, keyed by the city, and reports them once
 * they arrive. The event covers a narrower list than the caller gets: `canJoin` filters what is
 * reported, not what is returned.
 */
import { getDiagnosticsPopularResults } from '@/api/content';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../orderInChange';
import { reportSearched } from './events';
import { canJoin } from './model';
import type { ListedTest } from './types';
import { useReader } from './useReader';

/** What others look for in a city. Undefined until it is known; a page without them is no failure. */
export function usePopularTests(cityId: number | undefined, sourcePage: string | undefined) {
  const reader = useReader();
  const order = orderInChange(useDiagnosticsCart());
  const { state, answer } = useLoad(
    'SearchTestScene_getDiagnosticsPopularResults',
    async (): Promise<ListedTest[]> => {
      const { data } = await getDiagnosticsPopularResults('diagnostic', Number(cityId));
      // An answer without success or without data counts as an empty list, not as a failure. Tests
      // without a name are dropped, so neither the list nor the event has them.
      return ((data.success && data.data) || []).filter((test) => test.diagnostic_item_name);
    },
    {
      key: cityId ? String(cityId) : '',
      onAnswer(tests) {
        const offered = tests.filter((test) => canJoin(test, order));
        if (offered.length) reportSearched(reader, '', offered, sourcePage);
      },
    },
  );
  return state === 'failed' ? [] : answer;
}
