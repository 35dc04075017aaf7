import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import type { Doctor, Mode } from './doctors.ts';

/** Days ahead that can be booked, today included. */
export const DAYS_AHEAD = 30;
const SLOT_MINUTES = 15;
const SLOT = SLOT_MINUTES * MINUTE;

/** Who holds a doctor's time: the appointment, by doctor and moment. */
const taken = new Map<string, string>();
const keyOf = (doctor: Doctor, at: number) => `${doctor.id} ${at}`;

/**
 * A calendar day at which a moment lies. Days are those of the machine that the back end runs on, which
 * are those of the device beside it.
 */
export const dayOf = (at: number) => new Date(new Date(at).setHours(0, 0, 0, 0));
export const dateText = (day: Date) =>
  [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

export function dayFrom(date: string) {
  const [year = NaN, month = NaN, day = NaN] = date.slice(0, 10).split('-').map(Number);
  const result = new Date(year, month - 1, day);
  if (Number.isNaN(result.getTime())) throw refuse('INVALID_DATE');
  return result;
}

export const later = (day: Date, days: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() + days);

/** People who book elsewhere take some of the times, and every doctor has a free day now and then. */
const isElsewhere = (doctor: Doctor, at: number) => (doctor.number * 7 + at / SLOT) % 5 === 2;
const isAway = (doctor: Doctor, day: Date) =>
  doctor.shifts.every(({ from, to }) => to - from < 24) && (doctor.number + day.getDate()) % 13 === 5;

function timesOf(doctor: Doctor, mode: Mode, day: Date) {
  return doctor.shifts
    .filter((shift) => shift.mode === mode && shift.days.includes(day.getDay()))
    .flatMap(({ from, to }) => {
      const begin = new Date(day).setHours(from);
      return Array.from({ length: ((to - from) * 60) / SLOT_MINUTES }, (_, at) => begin + at * SLOT);
    });
}

/** The ids of the user's own unpaid bookings, whose times are free for this user. */
type GivingWay = ReadonlySet<string>;
const none: GivingWay = new Set();

function isFree(doctor: Doctor, at: number, givingWay = none) {
  const holder = taken.get(keyOf(doctor, at));
  return (!holder || givingWay.has(holder)) && !isElsewhere(doctor, at);
}

/** The free times of a day, past ones left out. */
export const freeSlots = (doctor: Doctor, mode: Mode, day: Date, givingWay = none) =>
  isAway(doctor, day)
    ? []
    : timesOf(doctor, mode, day).filter((at) => at > Date.now() && isFree(doctor, at, givingWay));

/** The next free time from a moment on. */
export function nextSlot(doctor: Doctor, mode: Mode, from = Date.now(), givingWay = none) {
  for (let days = 0; days < DAYS_AHEAD; days += 1) {
    const found = freeSlots(doctor, mode, later(dayOf(from), days), givingWay).find((at) => at >= from);
    if (found) return found;
  }
  return undefined;
}

/** Says why a time cannot be booked, in the words that the screens know. */
export function takeSlot(doctor: Doctor, mode: Mode, at: number, appointmentId: string) {
  const day = dayOf(at);
  if (!(at > Date.now()) || day >= later(dayOf(Date.now()), DAYS_AHEAD))
    throw refuse('APPOINTMENT_BOOK_DATE_ERROR');
  if (!timesOf(doctor, mode, day).includes(at)) throw refuse('OUT_OF_CONSULT_HOURS');
  if (isAway(doctor, day)) throw refuse('DOCTOR_SLOT_BLOCKED');
  if (!isFree(doctor, at)) throw refuse('APPOINTMENT_EXIST_ERROR');
  taken.set(keyOf(doctor, at), appointmentId);
}

export function freeSlot(doctor: Doctor, at: number, appointmentId: string) {
  if (taken.get(keyOf(doctor, at)) === appointmentId) taken.delete(keyOf(doctor, at));
}

export const momentText = (at: number | undefined) => (at === undefined ? null : new Date(at).toISOString());
