import { useState } from 'react';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

const LIMIT = 30_000;

type Listed<Item> = { state: 'none' | 'loading' | 'failed' | 'loaded'; items: readonly Item[] };
type Answer<Item> = { items: readonly Item[]; message?: string | null };

/** What the back end offers for the latest wish. Of an earlier one nothing is left to choose. */
export function useList<Item>(tag: string, onMessage?: (message: string) => void) {
  const loads = useNewestWins();
  const [listed, setListed] = useState<Listed<Item>>({ state: 'none', items: [] });
  return {
    ...listed,
    clear() {
      loads.stop();
      setListed({ state: 'none', items: [] });
    },
    load(ask: () => Promise<Answer<Item>>) {
      setListed({ state: 'loading', items: [] });
      loads.run(() => within(LIMIT, ask(), tag), {
        onAnswer({ items, message }) {
          setListed({ state: 'loaded', items });
          if (message) onMessage?.(message);
        },
        onFailure(error) {
          void CommonBugFender(tag, error);
          setListed({ state: 'failed', items: [] });
        },
      });
    },
  };
}
