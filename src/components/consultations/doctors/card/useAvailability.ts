import { useSyncExternalStore } from 'react';
import { instantRead } from '@/helpers/dates';
import { nextAvailability } from '@/helpers/slots';

const MINUTE = 60_000;
const listeners = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** One clock for all cards, however many there are. */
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

/** Something that changes with the time alone. */
export const useEachMinute = <Value extends string | number | boolean>(read: () => Value) =>
  useSyncExternalStore(onEachMinute, read, read);

export const isTime = (text?: string | null): text is string => !Number.isNaN(instantRead(text));

/** When a doctor is next free, which stays true while it shows. Empty without a time. */
export const useAvailability = (time?: string | null, label?: string, isVisit?: boolean) =>
  useEachMinute(() => (isTime(time) ? nextAvailability(time, label, isVisit) : ''));

/** Minutes. */
export const SOON = 15;
