import dayjs, { type Dayjs } from 'dayjs';
import { calendarRead, instantRead, type Instant } from './dates';

/** A day of the calendar, "YYYY-MM-DD". Days are compared as texts, so that no time of day counts. */
export type Day = string;

/** The day on which a date falls here. */
export const dayOf = (date: Date): Day => dayjs(date).format('YYYY-MM-DD');
export const today = () => dayOf(new Date());

/** How far the clocks of the network are ahead of Greenwich. */
const AHEAD = 5.5 * 3_600_000;

/** Whether the phone's clock shows the time that it is at the network. */
export const isAtNetworkTime = () => new Date().getTimezoneOffset() * -60_000 === AHEAD;

/**
 * A day out of the back end, the same wherever the phone is; empty for none. It comes as its midnight, in Greenwich or
 * at the network, or as a moment, such as that of a report or a visit, which is on the day that the network has it.
 */
export function storedDay(stored: Instant): Day {
  const time = instantRead(stored);
  return Number.isNaN(time) ? '' : new Date(time + AHEAD).toISOString().slice(0, 10);
}

/** Writes a day for the back end where that takes only milliseconds. */
export const dayToStore = (day: Day) => Date.parse(day) - AHEAD;

/** A stored day, to be shown. */
export const storedDayRead = (stored: Instant) => calendarRead(storedDay(stored) || null);

/** A moment as the clocks of the network show it, after which slots are named. */
export function networkRead(instant: Instant) {
  const time = instantRead(instant);
  return calendarRead(Number.isNaN(time) ? null : new Date(time + AHEAD).toISOString().slice(0, 16));
}

/** The day that the network has now: the first on which one of its slots can be. */
export const networkToday = () => storedDay(Date.now());

/** The moment at which the clocks of the network show this. */
export const networkMoment = (clock: Dayjs) =>
  new Date(Date.parse(`${clock.format('YYYY-MM-DDTHH:mm')}Z`) - AHEAD).toISOString();
