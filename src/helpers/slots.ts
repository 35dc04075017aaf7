import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { calendarRead, DAY, showDate, timeDiffFromNow, type Instant } from './dates';
import { networkMoment } from './days';

export type SlotGroup = { label: string; time: string[] };

const HOUR = 60;

/** Puts the slots of a day that are still to come into its parts, each named for the minute of a slot. */
function groupSlots(
  slots: readonly string[],
  selectedDate: Instant,
  labels: readonly string[],
  labelAt: (minute: number) => string,
): SlotGroup[] {
  const now = dayjs();
  const day = calendarRead(selectedDate ?? undefined);
  const groups = labels.map((label) => ({ label, time: [] as string[] }));
  for (const slot of slots) {
    const start = calendarRead(slot);
    if (!start.isAfter(now) || !start.isSame(day, 'day')) continue;
    const label = labelAt(start.hour() * HOUR + start.minute());
    groups.find((group) => group.label === label)?.time.push(slot);
  }
  return groups;
}

/** The slots by morning, afternoon, evening and night. */
export const divideSlots = (slots: readonly string[], selectedDate?: Instant) =>
  groupSlots(slots, selectedDate, ['Morning', 'Afternoon', 'Evening', 'Night'], (minute) => {
    if (minute < 6 * HOUR || minute > 21 * HOUR) return 'Night';
    if (minute <= 12 * HOUR) return 'Morning';
    return minute <= 17 * HOUR ? 'Afternoon' : 'Evening';
  });

const quarters = ['12 AM - 6 AM', '6 AM - 12 PM', '12 PM - 6 PM', '6 PM - 12 AM'];

/** The slots by quarters of the day, such as "6 AM - 12 PM". */
export const generateTimeSlots = (slots: readonly string[], selectedDate?: Instant) =>
  groupSlots(slots, selectedDate, quarters, (minute) => quarters[Math.floor(minute / (6 * HOUR))] ?? '');

/** When a doctor is next free, in words. */
export function nextAvailability(nextAvailable?: Instant, prefix = 'Available', isConsultMode = false) {
  const time = calendarRead(nextAvailable);
  if (!time.isValid()) return prefix === 'Available' ? 'Available' : 'Book Consult';

  const minutes = timeDiffFromNow(time.toDate());
  if (minutes <= 0) return 'BOOK APPOINTMENT';
  if (minutes < HOUR)
    return isConsultMode ? 'Consult Today' : `${prefix} in ${minutes} min${minutes === 1 ? '' : 's'}`;

  const at = ` at ${time.format('hh:mm A')}`;
  const tomorrow = dayjs().startOf('day').add(1, 'day');
  if (!time.isAfter(tomorrow.hour(6))) return isConsultMode ? 'Consult Today' : prefix + at;
  if (time.isBefore(tomorrow.add(1, 'day')))
    return isConsultMode ? 'Consult Tomorrow' : `${prefix} Tomorrow${prefix === 'Available' ? at : ''}`;

  // Two nights away can be less than two days when the clocks change.
  const days = Math.max(2, Math.ceil((time.valueOf() - Date.now()) / DAY));
  return days <= 30 || prefix === 'Consult' ? `${prefix} in ${days} days` : `${prefix} after a month`;
}

/** Adds minutes to a time of day; without AM or PM its hours count to 23. */
function showTime(text: string, minutesLater: number, pattern: string) {
  const [, hours = '', minutes = '', half = ''] = /^\s*(\d{1,2}):(\d{2})(?!\d)\s*([ap]m)?/i.exec(text) ?? [];
  let hour = hours ? Number(hours) : NaN;
  if (/pm/i.test(half) && hour < 12) hour += 12;
  if (/am/i.test(half) && hour === 12) hour = 0;
  const isTime = hour < 24 && Number(minutes) < 60;
  // On a day without a change of the clocks.
  return showDate(dayjs(isTime ? new Date(2001, 0, 1, hour, Number(minutes) + minutesLater) : null), pattern);
}

const CAPITALS = 'hh:mm A';

export const addSlotDuration = (time: string, minutes: number) => showTime(time, minutes, 'hh:mm a');
export const addSlotDurationInCaps = (time: string, minutes: number) => showTime(time, minutes, CAPITALS);
export const formatTestSlot = (time: string) => showTime(time, 0, CAPITALS);
/** From 07:30 PM to 19:30; `formatTestSlot` leads back. */
export const convert12To24Format = (time: string) => showTime(time, 0, 'HH:mm');

/** The day and time at which a slot begins, such as one at "07:30 AM", as it is named wherever the phone is. */
export function slotStart(date: Instant, time: string) {
  const [hour = NaN, minute = NaN] = convert12To24Format(time).split(':').map(Number);
  return calendarRead(date).startOf('day').hour(hour).minute(minute);
}

/** The moment at which it begins, for the back end; null where that is not known. */
export function slotMoment(date: Instant, time: Maybe<string>) {
  const start = time ? slotStart(date, time) : undefined;
  return start?.isValid() ? networkMoment(start) : null;
}

/** The sample collector comes within forty minutes, however long the slot is. */
export function formatTestSlotWithBuffer(range: string) {
  const [start = ''] = range.split('-');
  return `${showTime(start, 0, CAPITALS)} - ${showTime(start, 40, CAPITALS)}`;
}
