import { useSyncExternalStore } from 'react';
import { instantRead } from '@/helpers/dates';
import { nextAvailability } from '@/helpers/slots';

const MINUTE = 60_000;
const listeners = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** Calls the listener every minute. All cards share one timer. */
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

export const isTime = (text?: string | null): text is string => !Number.isNaN(instantRead(text));

/** When a doctor is next free, as text that is brought up to date every minute. Empty without a time. */
export const useAvailability = (time?: string | null, label?: string, isVisit?: boolean) =>
  useEachMinute(() => (isTime(time) ? nextAvailability(time, label, isVisit) : ''));

/** A doctor who is free within so many minutes counts as available now. */
export const SOON = 15;
