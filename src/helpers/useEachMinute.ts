import { useSyncExternalStore } from 'react';

const MINUTE = 60_000;
const listeners = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** Calls the listener every minute. All listeners share one timer. */
function onEachMinute(listener: () => void) {
  listeners.add(listener);
  clock ??= setInterval(() => listeners.forEach((tell) => tell()), MINUTE);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** A value that depends on the present time, read again every minute. */
export const useEachMinute = <Value extends string | number | boolean>(read: () => Value) =>
  useSyncExternalStore(onEachMinute, read, read);
