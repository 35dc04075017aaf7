import { useEffect, useState, useSyncExternalStore } from 'react';

const STANDS_AFTER_MS = 300;
const listeners = new Set<() => void>();
let pause: ReturnType<typeof setTimeout> | undefined;

const tell = () => listeners.forEach((listener) => listener());

/** For each step of a page that moves up or down. */
export function noteScroll() {
  const hasStood = pause === undefined;
  clearTimeout(pause);
  pause = setTimeout(() => {
    pause = undefined;
    tell();
  }, STANDS_AFTER_MS);
  if (hasStood) tell();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Whether the page moves. What floats over it hides meanwhile: the user reads. */
export const useIsScrolling = () => useSyncExternalStore(subscribe, () => pause !== undefined);

/** How long something that floats shows in full before it makes itself small. */
export const SHOWN_IN_FULL_SECONDS = 3;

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
