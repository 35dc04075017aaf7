import { GRACE, LAST_CALL } from '@/config/tables/appointmentLimits';
import { type Instant, isTodaysDate, dateFormatterDDMM } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';

export const isSoon = (minutesToStart: number) => minutesToStart > 0 && minutesToStart <= LAST_CALL;
export const isJustPast = (minutesToStart: number) => minutesToStart > -GRACE && minutesToStart <= 0;

/** "Today, 04:30 PM"; on any other day the time in the given pattern. Empty where there is none. */
export const startText = (time: Instant, pattern: string) =>
  isTodaysDate(time)
    ? `Today, ${dateFormatterDDMM(time, 'hh:mm A')}`
    : ifKnown`${dateFormatterDDMM(time, pattern)}`;
