import { useState } from 'react';
import { within } from '@/common/within';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from './newestWins';

const LIMIT = 20_000;

type Loaded<Answer> = { of?: string; answer?: Answer; isSettled: boolean; hasFailed: boolean };

type LoadOptions = {
  /** Whom the answer is about. Nothing shows that is known of somebody else. */
  of?: string;
  onFailure?: (error: unknown) => void;
};

/** One of the requests of a page. A failure is recorded under the tag and leaves what was there. */
export function useLoad<Answer>(
  tag: string,
  ask: () => Promise<Answer>,
  { of, onFailure }: LoadOptions = {},
) {
  const loads = useNewestWins();
  const [held, setHeld] = useState<Loaded<Answer>>();
  const ownIn = (known?: Loaded<Answer>) =>
    known && known.of === of ? known : { of, isSettled: false, hasFailed: false };
  const { answer, isSettled, hasFailed }: Loaded<Answer> = ownIn(held);

  const load = () =>
    loads.run(() => within(LIMIT, ask(), tag), {
      onAnswer: (found) => setHeld({ of, answer: found, isSettled: true, hasFailed: false }),
      onFailure(error) {
        void CommonBugFender(tag, error);
        setHeld((known) => ({ ...ownIn(known), isSettled: true, hasFailed: true }));
        onFailure?.(error);
      },
    });

  return {
    answer,
    isSettled,
    hasFailed,
    load,
    /** Counts as not loaded yet until it is answered. */
    retry() {
      setHeld((known) => ({ ...ownIn(known), isSettled: false, hasFailed: false }));
      load();
    },
  };
}
