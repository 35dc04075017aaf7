import { GRACE, LAST_CALL } from '@/config/tables/appointmentLimits';
import { getDate, type Instant, isTodaysDate, timeTo12HrFormat } from '@/helpers/dates';

export const isSoon = (minutesToStart: number) => minutesToStart > 0 && minutesToStart <= LAST_CALL;
export const isJustPast = (minutesToStart: number) => minutesToStart > -GRACE && minutesToStart <= 0;

/** "Today, 4:30 PM"; any other day with its date. */
export const startText = (time: Instant) =>
  isTodaysDate(time) ? `Today, ${timeTo12HrFormat(time)}` : getDate(time);
