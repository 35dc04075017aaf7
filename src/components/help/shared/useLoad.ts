import { useState } from 'react';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

const LIMIT = 20_000;

type Loaded<Answer> = { answer?: Answer; isSettled: boolean; hasFailed: boolean };

/** One of the requests of a page. A failure is recorded under the tag and leaves what was there. */
export function useLoad<Answer>(tag: string, ask: () => Promise<Answer>, onFailure?: () => void) {
  const loads = useNewestWins();
  const [loaded, setLoaded] = useState<Loaded<Answer>>({ isSettled: false, hasFailed: false });

  const load = () =>
    loads.run(() => within(LIMIT, ask(), tag), {
      onAnswer: (answer) => setLoaded({ answer, isSettled: true, hasFailed: false }),
      onFailure(error) {
        void CommonBugFender(tag, error);
        setLoaded((known) => ({ ...known, isSettled: true, hasFailed: true }));
        onFailure?.();
      },
    });

  return {
    ...loaded,
    load,
    /** Counts as not loaded yet until it is answered. */
    retry() {
      setLoaded((known) => ({ ...known, isSettled: false, hasFailed: false }));
      load();
    },
  };
}
