import { isTodaysDate, type Instant, dateFormatterDDMM } from '@/helpers/dates';

/** Minutes before the start until which an appointment can be moved or cancelled. */
export const LAST_CALL = 15;
/** Minutes after the start for which the doctor may still come. */
export const GRACE = 10;

export const isSoon = (minutesToStart: number) => minutesToStart > 0 && minutesToStart <= LAST_CALL;
export const isJustPast = (minutesToStart: number) => minutesToStart > -GRACE && minutesToStart <= 0;

/** "Today, 04:30 PM"; on any other day the time in the given pattern. */
export const startText = (time: Instant, pattern: string) =>
  isTodaysDate(time) ? `Today, ${dateFormatterDDMM(time, 'hh:mm A')}` : dateFormatterDDMM(time, pattern);
