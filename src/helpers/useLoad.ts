import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from './newestWins';

const LIMIT = 20_000;

/** The last answer for the same key stays while it is asked for again, and if that fails. */
export type Load<Answer> =
  { state: 'loading' | 'failed'; answer?: Answer } | { state: 'loaded'; answer: Answer };

type LoadOptions = {
  /**
   * Whom or what the answer is about: it loads by itself whenever that changes, and nothing shows that is known
   * of another. Nothing is asked for while it is empty, which counts as loading.
   */
  key?: string;
  /** It loads again each time that this turns true, as when the user comes back to the page. */
  isWanted?: boolean;
  /** A key whose page says itself when to load. */
  of?: string;
  onFailure?: (error: unknown) => void;
};

/** Something that a page asks for. It fails when it takes too long, and a failure is recorded under the tag. */
export function useLoad<Answer>(
  tag: string,
  ask: () => Promise<Answer>,
  { key, isWanted = true, of, onFailure }: LoadOptions = {},
) {
  const loads = useNewestWins();
  const about = key ?? of;
  const [held, setHeld] = useState<{ about?: string; load: Load<Answer> }>();
  const ownIn = (known: typeof held): Load<Answer> =>
    known && known.about === about ? known.load : { state: 'loading' };

  function load() {
    if (key === '') return;
    loads.run(() => within(LIMIT, ask(), tag), {
      onAnswer: (answer) => setHeld({ about, load: { state: 'loaded', answer } }),
      onFailure(error) {
        void CommonBugFender(tag, error);
        setHeld((known) => ({ about, load: { state: 'failed', answer: ownIn(known).answer } }));
        onFailure?.(error);
      },
    });
  }
  const begin = useEffectEvent(load);
  const isAutomatic = key !== undefined;
  useEffect(() => {
    if (isAutomatic && isWanted) begin();
  }, [isAutomatic, isWanted, key]);

  const own = ownIn(held);
  return {
    ...own,
    isSettled: own.state !== 'loading',
    hasFailed: own.state === 'failed',
    /** Asks again, while everything stays as it is. */
    load,
    /** Asks again, and counts as loading until it is answered. */
    retry() {
      setHeld((known) => ({ about, load: { state: 'loading', answer: ownIn(known).answer } }));
      load();
    },
  };
}
