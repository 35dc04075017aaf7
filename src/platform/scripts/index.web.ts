/** How the bundler's runtime fetches the files that an `import()` needs. */
type Fetch = ((files: string | string[]) => Promise<void>) & { isReady?: (files: string[]) => boolean };

type Wanted = { file: string; taps: number; come: Promise<void>; start: () => void };

/** As many as browsers ask one server for. */
const AT_ONCE = 6;

/**
 * Browsers fetch scripts in the order in which they were asked for: what the user has just opened would come after
 * all that was fetched ahead. So the rest waits here, and whatever was asked for since the last tap goes first.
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
  const count = () => {
    taps += 1;
  };
  for (const tap of ['click', 'keydown']) window.addEventListener(tap, count, { capture: true });

  function startNext() {
    if (coming.size >= AT_ONCE || !waiting.size) return;
    const next = [...waiting.values()].reduce((first, one) => (one.taps > first.taps ? one : first));
    waiting.delete(next.file);
    coming.add(next.file);
    next.start();
  }

  function want(file: string) {
    if (coming.has(file) || fetch.isReady?.([file])) return fetch([file]);
    const known = waiting.get(file);
    if (known) {
      known.taps = taps;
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
        startNext();
      });
    waiting.set(file, { file, taps, come, start });
    startNext();
    return come;
  }

  return async (files: string | string[]) => {
    await Promise.all([files].flat().map(want));
  };
}
