import { instantRead } from '@/helpers/dates';
import { nextAvailability } from '@/helpers/slots';
import { useEachMinute } from '@/helpers/useEachMinute';

export const isTime = (text?: string | null): text is string => !Number.isNaN(instantRead(text));

/** When a doctor is next free, as text that is brought up to date every minute. Empty without a time. */
export const useAvailability = (time?: string | null, label?: string, isVisit?: boolean) =>
  useEachMinute(() => (isTime(time) ? nextAvailability(time, label, isVisit) : ''));

/** A doctor who is free within so many minutes counts as available now. */
export const SOON = 15;
