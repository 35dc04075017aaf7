import { useEffect, useEffectEvent } from 'react';

let tell = () => {};
let tellOfNext = () => {};

/** How long the first screen has the phone to itself. */
const HEAD_START = 500;
/** A phone that is never idle gets what comes later all the same. */
const BUSY_LIMIT = 1000;

/**
 * Settles soon after the first screen that the user can act on stands, when the phone is idle. What can wait for
 * it, should.
 */
export const firstScreenStands = new Promise<void>((resolve) => {
  tell = resolve;
});

/**
 * Settles when what the first screen leads to has come as well. What goes on beside the screens waits for it: on a
 * slow network the next screen would otherwise come last.
 */
export const nextScreenIsHere = new Promise<void>((resolve) => {
  tellOfNext = resolve;
});

function whenIdle(run: () => void) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(run, { timeout: BUSY_LIMIT });
  else run();
}

type FirstScreenReportProps = {
  headStart?: number;
  /** Fetches ahead what the next screens need. A failure does not matter here: those screens ask again. */
  fetchNext?: () => Promise<unknown>;
};

/** Reports the first screen: it stands beside the screen, and so mounts when the screen's code has come. */
export function FirstScreenReport({ headStart = HEAD_START, fetchNext }: FirstScreenReportProps) {
  const report = useEffectEvent(() => {
    tell();
    if (fetchNext) fetchNext().then(tellOfNext, tellOfNext);
    else tellOfNext();
  });
  useEffect(() => {
    setTimeout(() => whenIdle(report), headStart);
  }, [headStart]);
  return null;
}
