import { useState } from 'react';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

const LIMIT = 30_000;

type Listed<Item> = {
  state: 'none' | 'loading' | 'failed' | 'loaded';
  items: readonly Item[];
  /** Differs from list to list, for what must begin afresh with each. */
  turn: number;
};
type Answer<Item> = { items: readonly Item[]; message?: string | null };

/** What the back end offers for the latest wish. Of an earlier one nothing is left to choose. */
export function useList<Item>(tag: string, onMessage?: (message: string) => void) {
  const loads = useNewestWins();
  const [listed, setListed] = useState<Listed<Item>>({ state: 'none', items: [], turn: 0 });
  const show = (state: Listed<Item>['state'], items: readonly Item[] = []) =>
    setListed(({ turn }) => ({ state, items, turn: turn + 1 }));
  return {
    ...listed,
    clear() {
      loads.stop();
      show('none');
    },
    load(ask: () => Promise<Answer<Item>>) {
      show('loading');
      loads.run(() => within(LIMIT, ask(), tag), {
        onAnswer({ items, message }) {
          show('loaded', items);
          if (message) onMessage?.(message);
        },
        onFailure(error) {
          void CommonBugFender(tag, error);
          show('failed');
        },
      });
    },
  };
}
