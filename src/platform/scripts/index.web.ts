import { isFetchedAhead } from '@/common/ahead';

/** How the bundler's runtime fetches the files that an `import()` needs. */
type Fetch = ((files: string | string[]) => Promise<void>) & { isReady?: (files: string[]) => boolean };

type Wanted = { file: string; taps: number; isAhead: boolean; come: Promise<void>; start: () => void };

/** How many files browsers ask one server for at the same time. */
const AT_ONCE = 6;
/** What has begun cannot be put off any more. */
const AT_ONCE_AHEAD = 3;
/** A screen asks for more once its first script has run. */
const PAUSE = 500;

const isBefore = (one: Wanted, other: Wanted) =>
  one.isAhead === other.isAhead ? one.taps > other.taps : other.isAhead;

/**
 * Browsers fetch scripts in the order in which they were asked for: what the user has just opened would come last.
 * So the rest waits here. Whatever was asked for since the last tap goes first, and what is fetched `ahead` comes
 * when nothing else does.
 */
export function fetchForTapsFirst() {
  const runtime = globalThis as { __loadBundleAsync?: Fetch };
  const fetch = runtime.__loadBundleAsync;
  // A development server makes each script when it is asked for.
  if (!fetch?.isReady) return;
  runtime.__loadBundleAsync = Object.assign(inOrderOfTaps(fetch), { isReady: fetch.isReady });
}

export function inOrderOfTaps(fetch: Fetch) {
  const waiting = new Map<string, Wanted>();
  const coming = new Set<string>();
  let taps = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const count = () => {
    taps += 1;
  };
  for (const tap of ['click', 'keydown']) window.addEventListener(tap, count, { capture: true });

  function startNext() {
    while (waiting.size) {
      const next = [...waiting.values()].reduce((first, one) => (isBefore(one, first) ? one : first));
      if (coming.size >= (next.isAhead ? AT_ONCE_AHEAD : AT_ONCE)) return;
      if ((next.isAhead || next.taps < taps) && pause) return;
      waiting.delete(next.file);
      coming.add(next.file);
      next.start();
    }
  }

  function want(file: string) {
    if (coming.has(file) || fetch.isReady?.([file])) return fetch([file]);
    const isAhead = isFetchedAhead();
    const known = waiting.get(file);
    if (known) {
      if (!isAhead) Object.assign(known, { taps, isAhead });
      startNext();
      return known.come;
    }
    let start = () => {};
    const turn = new Promise<void>((resolve) => {
      start = resolve;
    });
    const come = turn
      .then(() => fetch([file]))
      .finally(() => {
        coming.delete(file);
        if (!wanted.isAhead && wanted.taps === taps) {
          clearTimeout(pause);
          pause = setTimeout(() => {
            pause = undefined;
            startNext();
          }, PAUSE);
        }
        startNext();
      });
    const wanted = { file, taps, isAhead, come, start };
    waiting.set(file, wanted);
    startNext();
    return come;
  }

  return async (files: string | string[]) => {
    await Promise.all([files].flat().map(want));
  };
}
