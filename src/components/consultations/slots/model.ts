import dayjs from 'dayjs';
import type { DayCounts } from '@/components/shared/booking/slots/freeSlots';
import type { FreeSlots } from '@/components/shared/booking/slots/useFreeSlots';
import { dateFormatterDDMM, calendarRead, getFormattedDaySubscript } from '@/helpers/dates';
import { today, type Day } from '@/helpers/days';
import { consultModeTab } from '@/config/strings/consultations';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { generateTimeSlots, type SlotGroup } from '@/helpers/slots';
import { countOf } from '@/helpers/text';

export type SlotSelectionParams = {
  doctorId: string;
  /** The title of the tab with which the screen opens. */
  consultModeSelected?: string;
  isOrvanaDoctor?: boolean;
  previousScreen?: string;
  previousEvent?: string;
  appliedOrvanaCouponCode?: string;
  consultedWithDoctorBefore?: boolean;
  callSaveSearch?: string | boolean;
};

const { VIDEO_CONSULT, HOSPITAL_VISIT } = consultModeTab;
export type SlotTab = typeof VIDEO_CONSULT | typeof HOSPITAL_VISIT;

/** The ways to consult that can be booked without asking first. */
export function bookableTabs(doctor?: DoctorRecord): SlotTab[] {
  if (!doctor?.doctorType) return [VIDEO_CONSULT];
  if (!doctor.availableModes?.includes('BOTH'))
    return [doctor.availableModes?.includes('PHYSICAL') ? HOSPITAL_VISIT : VIDEO_CONSULT];
  if (doctor.allowBookingRequestForOnline) return [HOSPITAL_VISIT];
  return doctor.allowBookingRequest ? [VIDEO_CONSULT] : [VIDEO_CONSULT, HOSPITAL_VISIT];
}

export function firstTab(doctor: DoctorRecord, wanted?: string): SlotTab {
  const tabs = bookableTabs(doctor);
  return tabs.find((tab) => tab === wanted) ?? tabs[0] ?? VIDEO_CONSULT;
}

/** The quarters of a day that have free times; all four, without any, for a doctor who is never free. */
export function quartersOf({ status, day, slots }: Pick<FreeSlots, 'status' | 'day' | 'slots'>): SlotGroup[] {
  const quarters = generateTimeSlots(slots ?? [], day);
  return status === 'ready' && slots ? quarters.filter(({ time }) => time.length > 0) : quarters;
}

// Days

const daysFromToday = (day: Day) => dayjs(day).diff(today(), 'day');

/** "Today", "Tomorrow", or the date. */
export const dayName = (day: Day, pattern: string) =>
  ['Today', 'Tomorrow'][daysFromToday(day)] ?? dateFormatterDDMM(day, pattern);

/** The day over its times. */
export function dayTitle(day: Day) {
  const date = calendarRead(day);
  const word = ['Today', 'Tomorrow'][daysFromToday(day)];
  if (word) return `${word}, ${date.format('DD MMM')}`;
  return `${date.format('MMM')} ${date.date()}${getFormattedDaySubscript(date.date())}, ${date.format('YYYY')}`;
}

export type StripDay = { day: Day; count: number | undefined };

/** The days from today on. The answers begin at the next free time: the days before it have none. */
export function stripOf(counts: DayCounts): StripDay[] {
  const last = [...counts.keys()].sort().at(-1);
  const length = last ? daysFromToday(last) + 1 : 0;
  return Array.from({ length: Math.max(0, length) }, (_, index) => {
    const day = dayjs(today()).add(index, 'day').format('YYYY-MM-DD');
    return { day, count: counts.has(day) ? counts.get(day) : 0 };
  });
}

const FEW = 5;

export function countWord(count: number | undefined) {
  if (count === undefined) return undefined;
  if (!count) return 'Not Available';
  return count > FEW ? 'Available' : 'Few Available';
}

export const slotsText = (count: number) => `${count ? countOf(count, 'Slot') : 'No Slots'} Available`;
