import { useEffect, useState, useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';

const STANDS_AFTER_MS = 300;
const listeners = createListeners();
let pause: ReturnType<typeof setTimeout> | undefined;

/** For each step of a page that moves up or down. */
export function noteScroll() {
  const hasStood = pause === undefined;
  clearTimeout(pause);
  pause = setTimeout(() => {
    pause = undefined;
    listeners.tell();
  }, STANDS_AFTER_MS);
  if (hasStood) listeners.tell();
}

/** Whether the page moves. What floats over it hides meanwhile: the user reads. */
export const useIsScrolling = () => useSyncExternalStore(listeners.add, () => pause !== undefined);

/** Whether so many seconds have passed since the first drawing. */
export function useDelay(seconds: number) {
  const [delay] = useState(seconds);
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    if (delay <= 0) return undefined;
    const timer = setTimeout(() => setIsDue(true), delay * 1000);
    return () => clearTimeout(timer);
  }, [delay]);
  return isDue;
}
