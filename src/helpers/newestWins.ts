import { useEffect, useState } from 'react';

type Outcome<Answer> = {
  onAnswer?: (answer: Answer) => void;
  onFailure?: (error: unknown) => void;
};

/**
 * Of the loads that run one after the other only the newest has an effect: what older ones bring comes too late
 * and is dropped. With a pause a load waits for it, and is never sent when a newer one follows meanwhile.
 */
export function createNewestWins() {
  let newest = 0;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function stop() {
    newest++;
    clearTimeout(waiting);
  }

  /** A load that brings its answer in parts asks `isNewest` before each part. */
  function run<Answer>(
    load: (isNewest: () => boolean) => Promise<Answer>,
    { onAnswer, onFailure }: Outcome<Answer> = {},
    pause?: number,
  ) {
    stop();
    const own = newest;
    const isNewest = () => own === newest;
    const start = () =>
      void load(isNewest).then(
        (answer) => isNewest() && onAnswer?.(answer),
        (error: unknown) => isNewest() && onFailure?.(error),
      );
    if (pause) waiting = setTimeout(start, pause);
    else start();
  }

  return { run, stop };
}

/**
 * The same for a component: nothing arrives once it is gone. This is for what follows typing or a tap, and for checks
 * that change a cart on their way; what a page simply shows it loads by `useLoad`.
 */
export function useNewestWins() {
  const [loads] = useState(createNewestWins);
  useEffect(() => loads.stop, [loads]);
  return loads;
}
