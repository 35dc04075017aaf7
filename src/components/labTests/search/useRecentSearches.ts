/*
 * Joins the recent tests that the cart provider holds with a queue kept in a ref. `add` hands a
 * test to the provider at once, while `addLater` only queues it; `write` hands the queue over, as
 * does the app leaving its active state. Queueing changes a ref and so renders nothing.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { RecentSearch } from '@/providers/diagnosticsCartValues';
import type { FoundTest, ListedTest } from './types';

/** What the user has looked at. What came into the cart from a list joins later, so that the list does not move. */
export function useRecentSearches() {
  const { recentSearchItems, addRecentSearchItem, setRecentSearchItems } = useDiagnosticsCart();
  const queue = useRef<ListedTest[]>([]);

  const add = (test: FoundTest | ListedTest) => addRecentSearchItem(test as RecentSearch);
  const write = () => queue.current.forEach(add);

  const writeInTime = useEffectEvent(write);
  useEffect(() => {
    // The listener is set up once, yet through the effect event it calls the provider function of
    // the latest render.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') writeInTime();
    });
    return () => subscription.remove();
  }, []);

  return {
    items: recentSearchItems as ListedTest[],
    add,
    write,
    addLater(test: ListedTest) {
      // Ids are compared as numbers, so "101" and 101 are one test, whether queued or listed.
      const isKnown = [...queue.current, ...recentSearchItems].some(
        ({ diagnostic_item_id }) => Number(diagnostic_item_id) === Number(test.diagnostic_item_id),
      );
      if (!isKnown) queue.current = [test, ...queue.current];
    },
    clear: () => setRecentSearchItems([]),
  };
}

export type RecentSearches = ReturnType<typeof useRecentSearches>;
