import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { newsCount, onNews } from '@/common/news';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from './newestWins';
import { useIsInFront } from './useIsInFront';

/** The last answer stays while the page asks again, and when that fails. `isMore`: it is about a list's next page. */
export type Load<Answer> =
  | { state: 'loading' | 'failed'; answer?: Answer; isMore?: boolean }
  | { state: 'loaded'; answer: Answer; isMore?: undefined };

export type Loaded<Answer> = Load<Answer> & {
  /** Asks again; meanwhile the page goes on showing the last answer. */
  load: () => void;
  /** Asks again for what has failed, and counts as loading until it is answered. */
  retry: () => void;
  /** Asks for the next page of a list, and counts as loading until it is answered. */
  more: () => void;
  /** Puts an answer in place of the last one, such as what a change of the user's has left of it. */
  take(answer: Answer): void;
};

export type LoadOptions<Answer> = {
  /**
   * Whom or what the answer is about. Another key drops the last answer and asks anew; an empty one asks nothing,
   * which counts as loading.
   */
  key?: string;
  /**
   * For what others or time can change, such as orders. It loads while its page is in front: each time that the page
   * comes there, and whenever there may be something new.
   */
  isLive?: boolean;
  /** Once its page has been left it counts as loading until it is answered again. */
  isAwaited?: boolean;
  /** It loads again each time that this turns true. */
  isWanted?: boolean;
  /**
   * It loads again for another record: of the parameters of the page, which change when something opens it anew, or of
   * the answer that this one goes with.
   */
  params?: object;
  /** Once there is an answer it loads by itself only for another key. */
  isOnce?: boolean;
  onAnswer?: (answer: Answer) => void;
  /** `known` is the last answer, which still shows. */
  onFailure?: (error: unknown, known?: Answer) => void;
};

/**
 * Something that a page asks for. It fails when it takes too long, and a failure is recorded under the tag; without
 * one it is not recorded. A list that comes in pages is asked either for the next one, or anew for as many as are
 * known.
 */
export function useLoad<Answer>(
  tag: string,
  ask: (known?: Answer, isMore?: boolean) => Promise<Answer>,
  {
    key,
    isLive = false,
    isAwaited = false,
    isWanted = true,
    params,
    isOnce = false,
    onAnswer,
    onFailure,
  }: LoadOptions<Answer> = {},
): Loaded<Answer> {
  const loads = useNewestWins();
  const isInFront = useIsInFront();
  const isDue = isWanted && (isInFront || !isLive);
  /** Whether a question is under way, and the news that the last answer takes into account. */
  const asked = useRef({ isRunning: false, news: 0 });
  const isAnswered = useRef(false);
  const [held, setHeld] = useState<{ key?: string; load: Load<Answer> }>();
  const ownIn = (known: typeof held): Load<Answer> =>
    known && known.key === key ? known.load : { state: 'loading' };

  /** What is asked quietly leaves everything as it is when it fails. */
  function load({ isMore = false, isQuiet = false } = {}) {
    if (key === '') return loads.stop();
    if (!isMore) asked.current.news = newsCount();
    // The rows that the next page joins were just being read anew.
    else if (asked.current.isRunning) asked.current.news = -1;
    asked.current.isRunning = true;
    return loads.run(() => inTime(ask(ownIn(held).answer, isMore), tag || 'The answer'), {
      onAnswer(answer) {
        asked.current.isRunning = false;
        isAnswered.current = true;
        setHeld({ key, load: { state: 'loaded', answer } });
        onAnswer?.(answer);
      },
      onFailure(error) {
        asked.current.isRunning = false;
        if (tag) void CommonBugFender(tag, error);
        setHeld((known) => {
          const own = ownIn(known);
          return { key, load: isQuiet ? own : { state: 'failed', answer: own.answer, isMore } };
        });
        if (!isQuiet) onFailure?.(error, ownIn(held).answer);
      },
    });
  }
  const wait = (isMore = false) =>
    setHeld((known) => ({ key, load: { state: 'loading', answer: ownIn(known).answer, isMore } }));
  function loadVisibly(isMore = false) {
    wait(isMore);
    load({ isMore });
  }
  // Also a page that is not in front must not be given what was asked about the former patient.
  useEffect(
    () => () => {
      loads.stop();
      asked.current.isRunning = false;
      isAnswered.current = false;
    },
    [loads, key],
  );
  const begin = useEffectEvent(() => {
    if (!isOnce || !isAnswered.current) load();
  });
  const leave = useEffectEvent(() => isAwaited && wait());
  useEffect(() => {
    if (!isDue) return undefined;
    begin();
    return () => void leave();
  }, [isDue, key, params]);

  const catchUp = useEffectEvent(() => {
    const { isRunning, news } = asked.current;
    if (!isRunning && news !== newsCount()) load({ isQuiet: true });
  });
  // What has failed comes once there is a connection again, live or not.
  const isAwaitingNews = isDue && (isLive || ownIn(held).state === 'failed');
  useEffect(() => {
    if (!isAwaitingNews) return undefined;
    // News that came during a load has waited for its end: the answer may be older.
    catchUp();
    return onNews(() => catchUp());
  }, [isAwaitingNews, held]);

  return {
    ...ownIn(held),
    load: () => load(),
    retry: () => loadVisibly(ownIn(held).isMore),
    more: () => loadVisibly(true),
    take: (answer) =>
      // The answer may belong to a key that has changed since.
      setHeld((known) => (known?.key === key ? { key, load: { state: 'loaded', answer } } : known)),
  };
}
