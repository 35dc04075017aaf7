import { useEffect } from 'react';

let tell = () => {};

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

function tellWhenIdle() {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(tell, { timeout: BUSY_LIMIT });
  else tell();
}

/** Stands beside a screen, and so mounts when its code has come. */
export function FirstScreenReport({ headStart = HEAD_START }: { headStart?: number }) {
  useEffect(() => {
    setTimeout(tellWhenIdle, headStart);
  }, [headStart]);
  return null;
}
