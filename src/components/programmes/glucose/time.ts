import dayjs from 'dayjs';
import { calendarRead, type Instant, dateFormatterDDMM } from '@/helpers/dates';
import { isEmptyObject } from '@/helpers/safeAccess';

export const CALENDAR_YEAR_MONTH_DATE_FORMAT = 'YYYY-MM-DD';

/** Days before today in the window that shows first: with today it spans a week. */
export const DEFAULT_GRAPH_DAYS_NUMBER = 6;

/** The days from one to the other: their numbers and the first letters of their names, each list led by an empty text. */
export function getDatesWithInRange(start: Instant, end: Instant) {
  const dateArray = [''];
  const dayArray = [''];
  const last = calendarRead(end);
  for (let day = calendarRead(start); !day.isAfter(last); day = day.add(1, 'day')) {
    dateArray.push(day.format('DD'));
    dayArray.push(day.format('ddd').charAt(0));
  }
  return { dateArray, dayArray };
}

export const isPastDate = (date: Instant) => calendarRead(date).isBefore(dayjs().startOf('day'));

/** The dates of a window in a pattern. While the calendar's selection is an empty record it is the last week. */
export function getStartEndDate(pattern: string, selection: unknown, start?: Instant, end?: Instant) {
  const [first, last] = isEmptyObject(selection)
    ? [dayjs().subtract(DEFAULT_GRAPH_DAYS_NUMBER, 'day'), dayjs()]
    : [calendarRead(start), calendarRead(end || start)];
  return { startDate: first.format(pattern), endDate: last.format(pattern) };
}

/** The moment of a prick, in whole minutes, after its day or its time was picked anew. It never lies ahead. */
export function changedPrick(at: Date | number, picked: Date, part: 'day' | 'time') {
  const now = dayjs().startOf('minute');
  if (part === 'day' && !isPastDate(picked)) return now.valueOf();
  const [day, time] = part === 'day' ? [dayjs(picked), dayjs(at)] : [dayjs(at), dayjs(picked)];
  const moment = day.hour(time.hour()).minute(time.minute()).startOf('minute');
  return Math.min(moment.valueOf(), now.valueOf());
}

export const prickTexts = (at: Date | number) => ({
  date: dateFormatterDDMM(at, 'MMM DD, YYYY'),
  time: dateFormatterDDMM(at, 'hh:mm A'),
});
