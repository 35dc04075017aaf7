import dayjs, { type Dayjs } from 'dayjs';
import { countOf, NOT_A_DATE } from '@/helpers/text';

export type Instant = Date | number | string | null | undefined;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const MEAN_MONTH_IN_DAYS = 30.436875;

const isNothing = (value: unknown) => value == null || value === '';

/** Reads a date without a time as midnight here, and nothing given as now. */
export function calendarRead(instant?: Instant | Dayjs): Dayjs {
  const read = dayjs(instant);
  // The library takes 31 February for 2 March.
  const isOtherDay =
    typeof instant === 'string' &&
    /^\d{4}-\d{2}-\d{2}$/.test(instant) &&
    read.format('YYYY-MM-DD') !== instant;
  return isOtherDay ? dayjs(null) : read;
}

/** Milliseconds; reads a date without a time as midnight in Greenwich, and nothing as not a number. */
export const instantRead = (instant?: Instant) =>
  isNothing(instant) ? NaN : new Date(instant as Date | number | string).getTime();

export const showDate = (date: Dayjs, pattern: string) =>
  date.isValid() ? date.format(pattern) : NOT_A_DATE;

/** Rounds a value, and makes 0 of -0, whose sign would show in texts. */
const whole = (round: (value: number) => number, value: number) => round(value) + 0;

const fromNow = (instant?: Instant) => instantRead(instant) - Date.now();

export function getAge(dateOfBirth?: Instant) {
  if (isNothing(dateOfBirth)) return 0;
  const born = calendarRead(dateOfBirth);
  return born.isValid() ? dayjs().diff(born, 'year') : NaN;
}

/** Days from now; a part of a day does not count. */
export const getDiffInDays = (instant?: Instant) =>
  isNothing(instant) ? 0 : whole(Math.trunc, fromNow(instant) / DAY);

/** Minutes from now, and one more; 0 for anything but a text. */
export const getDiffInMinutes = (text?: Instant) =>
  typeof text !== 'string' || !text
    ? 0
    : 1 - Math.trunc((Date.now() - calendarRead(text).valueOf()) / MINUTE);

/** Minutes from now, to the nearest; the next two count a part as a whole. */
export const getTimeDiff = (instant?: Instant) => whole(Math.round, fromNow(instant) / MINUTE);
export const timeDiffFromNow = (instant?: Instant) => whole(Math.ceil, fromNow(instant) / MINUTE);
export const timeDiffDaysFromNow = (instant?: Instant) => whole(Math.ceil, fromNow(instant) / DAY);

export const monthDiff = (first: Date, second: Date) =>
  second.getMonth() - first.getMonth() + 12 * (second.getFullYear() - first.getFullYear());

export const isTodaysDate = (instant?: Instant) => calendarRead(instant).isSame(dayjs(), 'day');
export const isTomorrowsDate = (instant?: Instant) =>
  calendarRead(instant).isSame(dayjs().add(1, 'day'), 'day');

export const dateFormatterDDMM = (date: Instant | Dayjs, pattern: string) =>
  showDate(calendarRead(date), pattern);

const DAY_PATTERN = 'DD MMM YYYY';
const TIME_PATTERN = 'h:mm A';

/** "01 Jan 2027", as many pages write a day. These three take now when no date is given. */
export const dayText = (date?: Instant | Dayjs) => dateFormatterDDMM(date, DAY_PATTERN);
/** "5:45 AM". */
export const timeTo12HrFormat = (date?: Instant | Dayjs) => dateFormatterDDMM(date, TIME_PATTERN);
/** "01 Jan 2027, 5:45 AM". */
export const getDate = (date?: Instant | Dayjs) => dateFormatterDDMM(date, `${DAY_PATTERN}, ${TIME_PATTERN}`);

export function dateFormatter(date: Instant) {
  if (isTodaysDate(date)) return `Today, ${timeTo12HrFormat(date)}`;
  if (isTomorrowsDate(date)) return `Tomorrow, ${timeTo12HrFormat(date)}`;
  return getDate(date);
}

export const timeDifferenceInDays = (one: number, other: number) => (one - other) / DAY;

export const getDateWithDay = (date: Instant | Dayjs) =>
  dateFormatterDDMM(date, `ddd,  ${DAY_PATTERN}, ${TIME_PATTERN}`);

export function convertMinsToHrsMins(duration: number) {
  const hours = Math.floor(duration / 60);
  const minutes = Math.round(duration - hours * 60);
  if (!minutes) return `${countOf(hours, 'hour')} `;
  return hours
    ? `${countOf(hours, 'hr')} ${countOf(minutes, 'min')}`
    : `0 hours ${countOf(minutes, 'minute')}`;
}

/** The form in which the engagement service takes dates. */
export const convertDateToEpochFormat = (date?: Date | null) =>
  date && !Number.isNaN(date.getTime()) ? `$D_${Math.floor(date.getTime() / SECOND)}` : '';

/** The written day and time as they stand, whatever zone the text names. */
export function getDateFormat(text: string) {
  const [day = '', time = ''] = text.split('T');
  const [year = NaN, month = NaN, date = NaN] = day.split('-').map(Number);
  const [hour = 0, minute = 0] = time.slice(0, 5).split(':').map(Number);
  return new Date(year, month - 1, date, hour, minute);
}

export function getFormattedDaySubscript(day: number) {
  if (day > 3 && day < 21) return 'th';
  return ['th', 'st', 'nd', 'rd'][day % 10] ?? 'th';
}

export function getFormattedDateTimeWithBefore(instant?: Instant) {
  const date = calendarRead(instant);
  if (!date.isValid()) return showDate(date, '');
  const day = date.date();
  return `${day}${getFormattedDaySubscript(day)} ${date.format('MMMM')} before ${date.format('hh:mm A')}`;
}

/** The time left in its largest fitting unit; nothing once it has passed. */
export function mhdMY(
  instant?: Instant,
  minute = 'minute',
  hour = 'hour',
  day = 'day',
  month = 'month',
  year = 'year',
) {
  const span = calendarRead(instant).valueOf() - Date.now();
  const days = Math.ceil(span / DAY);
  const months = Math.ceil(days / MEAN_MONTH_IN_DAYS);
  const units: [count: number, limit: number, unit: string][] = [
    [Math.ceil(span / MINUTE), 60, minute],
    [Math.ceil(span / HOUR), 24, hour],
    [days, 30, day],
    [months, 12, month],
    [Math.ceil(months / 12), 30, year],
  ];
  const fitting = units.find(([count, limit]) => count > 0 && count < limit);
  if (!fitting) return undefined;
  const [count, , unit] = fitting;
  return countOf(count, unit);
}
