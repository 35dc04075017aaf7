import { isTodaysDate, type Instant } from '@/helpers/dates';
import { dateFormatterDDMM } from '@/helpers/dateDisplay';

/** An appointment can neither be moved nor cancelled shortly before its start, and while the doctor may come. */
export const isSoon = (minutesToStart: number) => minutesToStart > 0 && minutesToStart <= 15;
export const isJustPast = (minutesToStart: number) => minutesToStart > -10 && minutesToStart <= 0;

/** "Today, 04:30 PM"; on any other day the time in the given pattern. */
export const startText = (time: Instant, pattern: string) =>
  isTodaysDate(time) ? `Today, ${dateFormatterDDMM(time, 'hh:mm A')}` : dateFormatterDDMM(time, pattern);
