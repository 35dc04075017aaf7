import dayjs from 'dayjs';
import type { Day } from '@/helpers/days';

const PATTERN = 'YYYY-MM-DD';

/**
 * Midnight in Greenwich. In the west, where that is still the evening before, midnight here, so that
 * everybody who reads the date finds the same day in it.
 */
export const dateOf = (day: Day) => new Date(Math.max(Date.parse(day), dayjs(day).valueOf()));

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** The days from Monday to Sunday, in the week of a date or some weeks away from it. */
export function weekOf(date: Date, weeksAway = 0): Day[] {
  const sinceMonday = (dayjs(date).day() + 6) % 7;
  const monday = dayjs(date).subtract(sinceMonday, 'day').add(weeksAway, 'week');
  return DAYS.map((place) => monday.add(place, 'day').format(PATTERN));
}

/** The weeks that hold days of the date's month, those of its neighbours included. */
export function weeksOfMonth(date: Date): Day[][] {
  const first = dayjs(date).startOf('month');
  const weeks = [weekOf(first.toDate())];
  while (weeks.at(-1)![6] < first.endOf('month').format(PATTERN))
    weeks.push(weekOf(first.toDate(), weeks.length));
  return weeks;
}

export const monthOf = (day: Day) => day.slice(0, 7);

export const monthAway = (date: Date, months: number) =>
  dateOf(dayjs(date).startOf('month').add(months, 'month').format(PATTERN));

export const isOutside = (day: Day, first?: Day, last?: Day) =>
  Boolean((first && day < first) || (last && day > last));
