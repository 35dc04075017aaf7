import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from './newestWins';

/** The last answer stays while the page asks again, and when that fails. */
export type Load<Answer> =
  { state: 'loading' | 'failed'; answer?: Answer } | { state: 'loaded'; answer: Answer };

export type Loaded<Answer> = Load<Answer> & {
  /** Asks again; meanwhile the page goes on showing the last answer. */
  load: () => void;
  /** Asks again, and counts as loading until it is answered. */
  retry: () => void;
  /** Puts an answer in place of the last one, such as what a change of the user's has left of it. */
  take(answer: Answer): void;
};

export type LoadOptions<Answer> = {
  /**
   * Whom or what the answer is about. Another key drops the last answer and asks anew; an empty one asks nothing,
   * which counts as loading.
   */
  key?: string;
  /** It loads again each time that this turns true, as when the user comes back to the page. */
  isWanted?: boolean;
  /** The parameters of the page: it loads again when something opens the page anew while it is in front. */
  params?: object;
  /** Once there is an answer it loads by itself only for another key. */
  isOnce?: boolean;
  onAnswer?: (answer: Answer) => void;
  /** `known` is the last answer, which still shows. */
  onFailure?: (error: unknown, known?: Answer) => void;
};

/**
 * Something that a page asks for. It fails when it takes too long, and a failure is recorded under the tag. A list
 * that comes in pages adds each to what is known, and asks for the next by `retry`.
 */
export function useLoad<Answer>(
  tag: string,
  ask: (known?: Answer) => Promise<Answer>,
  { key, isWanted = true, params, isOnce = false, onAnswer, onFailure }: LoadOptions<Answer> = {},
): Loaded<Answer> {
  const loads = useNewestWins();
  const isAnswered = useRef(false);
  const [held, setHeld] = useState<{ key?: string; load: Load<Answer> }>();
  const ownIn = (known: typeof held): Load<Answer> =>
    known && known.key === key ? known.load : { state: 'loading' };

  function load() {
    if (key === '') return loads.stop();
    return loads.run(() => inTime(ask(ownIn(held).answer), tag), {
      onAnswer(answer) {
        isAnswered.current = true;
        setHeld({ key, load: { state: 'loaded', answer } });
        onAnswer?.(answer);
      },
      onFailure(error) {
        void CommonBugFender(tag, error);
        setHeld((known) => ({ key, load: { state: 'failed', answer: ownIn(known).answer } }));
        onFailure?.(error, ownIn(held).answer);
      },
    });
  }
  // Also a page that is not in front must not be given what was asked about the former patient.
  useEffect(
    () => () => {
      loads.stop();
      isAnswered.current = false;
    },
    [loads, key],
  );
  const begin = useEffectEvent(() => {
    if (!isOnce || !isAnswered.current) load();
  });
  useEffect(() => {
    if (isWanted) begin();
  }, [isWanted, key, params]);

  return {
    ...ownIn(held),
    load,
    retry() {
      setHeld((known) => ({ key, load: { state: 'loading', answer: ownIn(known).answer } }));
      load();
    },
    take: (answer) =>
      // The answer may belong to a key that has changed since.
      setHeld((known) => (known?.key === key ? { key, load: { state: 'loaded', answer } } : known)),
  };
}
