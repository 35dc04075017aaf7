import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import type { City } from './cities.ts';

export const SLOT_MINUTES = 30;
/** What users are told of it; in one city nothing. */
export const slotMinutesIn = (city?: City) => (city?.name === 'Kolkata' ? null : SLOT_MINUTES);
/** How long a place is kept for somebody who has not paid. */
export const HELD_MINUTES = 15;
/** Days after today that can be booked. */
export const DAYS_AHEAD = 7;
/** A collector needs that long to set out. */
const NOTICE = 90 * MINUTE;
/** Patients whom the collectors of one postal area can visit in one slot. */
const PLACES = 6;

const FIRST_MINUTE = 6 * 60;
const LAST_MINUTE = 19 * 60 + 30;
const FIRST_FREE_OF_CHARGE = 7 * 60;
/** What a visit before seven costs extra. */
export const EARLY_VISIT = 100;

type Slot = { at: number; isPaid: boolean };

/** Until when each order keeps its place, by postal area and moment. */
const visits = new Map<string, Map<string, number>>();
const visitsAt = (zipcode: string, at: number) => {
  const key = `${zipcode} ${at}`;
  if (!visits.has(key)) visits.set(key, new Map());
  return visits.get(key)!;
};

const dayText = (at: number | Date) => new Date(at).toLocaleDateString('en-CA');

function midnight(date: string) {
  const [year = NaN, month = NaN, day = NaN] = date.slice(0, 10).split('-').map(Number);
  const result = new Date(year, month - 1, day);
  if (Number.isNaN(result.getTime())) throw refuse('INVALID_DATE');
  return result;
}

/** No hub plans for the past or for more than a week ahead. */
function bookableDay(date: string) {
  const day = midnight(date);
  const today = midnight(dayText(Date.now()));
  const last = new Date(today.getFullYear(), today.getMonth(), today.getDate() + DAYS_AHEAD);
  if (day < today || day > last) throw refuse('NO_HUB_SLOTS');
  return day;
}

const slotsOf = (day: Date): Slot[] =>
  Array.from({ length: (LAST_MINUTE - FIRST_MINUTE) / SLOT_MINUTES + 1 }, (_, index) => {
    const minute = FIRST_MINUTE + index * SLOT_MINUTES;
    return { at: new Date(day).setHours(0, minute), isPaid: minute < FIRST_FREE_OF_CHARGE };
  });

const placesLeft = (zipcode: string, at: number, exceptOrders: string[] = []) =>
  PLACES -
  [...visitsAt(zipcode, at)].filter(([id, until]) => until > Date.now() && !exceptOrders.includes(id)).length;

/** The slots of a day that have room for so many patients. */
export const freeSlots = (zipcode: string, date: string, patients: number) =>
  slotsOf(bookableDay(date)).filter(
    ({ at }) => at >= Date.now() + NOTICE && placesLeft(zipcode, at) >= patients,
  );

/** The slot that begins at a time of day ("07:30 AM" or "07:30"), if it has room. */
export function findSlot(
  zipcode: string,
  date: string,
  time: string,
  patients: number,
  exceptOrders: string[] = [],
) {
  const [, hours = NaN, minutes = NaN, half = ''] = /^\s*(\d{1,2}):(\d{2})\s*([ap]m)?\s*$/i.exec(time) ?? [];
  const hour = half ? (Number(hours) % 12) + (/pm/i.test(half) ? 12 : 0) : Number(hours);
  const at = bookableDay(date).setHours(hour, Number(minutes));
  const slot = slotsOf(midnight(date)).find((one) => one.at === at);
  const isSoonEnough = at >= Date.now() + NOTICE;
  return slot && isSoonEnough && placesLeft(zipcode, at, exceptOrders) >= patients ? slot : undefined;
}

/** Keeps a place, for good unless it is only held for somebody who has yet to pay. */
export const takePlace = (zipcode: string, at: number, orderId: string, until = Infinity) =>
  void visitsAt(zipcode, at).set(orderId, until);

export const leavePlace = (zipcode: string, at: number, orderId: string) =>
  void visitsAt(zipcode, at).delete(orderId);

/** The first free slot that costs nothing extra. */
export function nextSlot(zipcode: string, from = Date.now()) {
  for (let days = 0; days <= DAYS_AHEAD; days += 1) {
    const day = midnight(dayText(Date.now()));
    day.setDate(day.getDate() + days);
    const slot = freeSlots(zipcode, dayText(day), 1).find(({ at, isPaid }) => at >= from && !isPaid);
    if (slot) return slot;
  }
  return undefined;
}
