/*
 * Writes dates and lengths of time as the text that users read. Most functions go through one
 * formatter, which reads the date for the calendar and applies a dayjs pattern; the named days,
 * today and tomorrow, are tried before the full date. Records are read by a rule for stored days
 * instead.
 */
import dayjs from 'dayjs';
import { calendarRead, DAY, isTodaysDate, isTomorrowsDate, showDate, type Instant } from './dates';
import { storedDayRead } from './days';

const DATE_AND_TIME = 'DD MMM YYYY, h:mm A';

/**
 * Any dayjs pattern will do, whatever the name suggests.
 */
export const dateFormatterDDMM = (date: Instant, pattern: string) => showDate(calendarRead(date), pattern);

/** Now, when no date is given. */
export const getDate = (date?: Instant) => dateFormatterDDMM(date, DATE_AND_TIME);

export function dateFormatter(date: Instant) {
  if (isTodaysDate(date)) return `Today, ${dateFormatterDDMM(date, 'h:mm A')}`;
  if (isTomorrowsDate(date)) return `Tomorrow, ${dateFormatterDDMM(date, 'h:mm A')}`;
  return getDate(date);
}

/**
 * Takes milliseconds and keeps fractions: 36 hours against 0 give 1.5. The result is negative when
 * the first is the earlier.
 */
export const timeDifferenceInDays = (one: number, other: number) => (one - other) / DAY;

export const getDateWithDay = (date: Instant) => dateFormatterDDMM(date, `ddd,  ${DATE_AND_TIME}`);

export function convertMinsToHrsMins(duration: number) {
  const total = Math.round(duration);
  const hours = Math.floor(total / 60);
  const minutes = total % 60;
  // Whole hours end in a space and name no minutes, so 60 gives "1 hour ", while 90 goes on to "1
  // hr 30 mins".
  if (!minutes) return `${hours} ${hours === 1 ? 'hour' : 'hours'} `;
  const ending = minutes === 1 ? '' : 's';
  return hours
    ? `${hours} ${hours === 1 ? 'hr' : 'hrs'} ${minutes} min${ending}`
    : `0 hours ${minutes} minute${ending}`;
}

/** The day of a record, as lists show it; with its year once that day has come round again. */
export function getPrescriptionDate(stored: Instant) {
  const day = storedDayRead(stored);
  if (day.isSame(dayjs(), 'day')) return 'Today';
  if (day.isSame(dayjs().subtract(1, 'day'), 'day')) return 'Yesterday';
  // Compared by day: on 14 June 2024, 15 June 2023 is still written without its year, and 14 June
  // 2023 with it.
  return showDate(day, day.isAfter(dayjs().subtract(1, 'year'), 'day') ? 'DD MMM' : 'DD MMM YYYY');
}
