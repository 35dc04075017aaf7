import dayjs from 'dayjs';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { dayOf, networkToday, type Day } from '@/helpers/days';
import type { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import { convert12To24Format, addSlotDurationInCaps, formatTestSlot } from '@/helpers/slots';

type Answer = Awaited<ReturnType<typeof diagnosticGetCustomizedSlotsV2>>['data']['getCustomizedSlotsv2'];

export type SlotInfo = {
  /** Such as "07:30 AM". */
  startTime: string;
  /** Equal to `startTime`: how long slots last is told once for the whole day. */
  endTime: string;
  isPaidSlot: boolean;
  /** What the back end plans behind the time that is shown; it goes back as it came. */
  internalSlots: readonly unknown[];
  /** Rupees, 0 where the slot costs nothing extra. */
  distanceCharges: number;
};
export type TestSlot = {
  key: string;
  value: string;
  /** A paid slot, of a visit for which the user pays. */
  costsExtra: boolean;
  slotInfo: SlotInfo;
};

/** What a day has to offer. */
export type DaySlots = {
  slots: TestSlot[];
  slotDuration: number;
  /** What a slot of this day costs extra, if it does. */
  charge: number;
};

type VisitFacts = {
  /** The time that is not offered, because the visit has it already. */
  hiddenTime?: string;
  /** The laboratory pays for the visit. */
  isFree?: boolean;
};

export function daySlotsOf(
  answer: NonNullable<Answer>,
  { hiddenTime, isFree = false }: VisitFacts = {},
): DaySlots {
  const charge = isFree ? 0 : (answer.distanceCharges ?? 0);
  const slots = (answer.available_slots ?? []).flatMap((slot) => {
    const time = slot?.slotDetail?.slotDisplayTime;
    if (!time || time === hiddenTime) return [];
    const isPaidSlot = Boolean(slot.isPaidSlot);
    const slotInfo: SlotInfo = {
      startTime: time,
      endTime: time,
      isPaidSlot,
      internalSlots: slot.slotDetail?.internalSlots ?? [],
      distanceCharges: isPaidSlot ? charge : 0,
    };
    return { key: time, value: time, costsExtra: isPaidSlot && !isFree, slotInfo };
  });
  return { slots: uniqBy(slots, ({ key }) => key), slotDuration: answer.slotDurationInMinutes ?? 0, charge };
}

const parts = [
  { title: 'Morning', from: '06:00', to: '12:00' },
  { title: 'Afternoon', from: '12:00', to: '17:00' },
  { title: 'Evening', from: '17:00', to: '23:00' },
] as const;

export type PhaseTitle = (typeof parts)[number]['title'];
export type Phase = { title: PhaseTitle; slots: TestSlot[] };

/** The parts of the day in which somebody can come. */
export const phasesOf = (slots: readonly TestSlot[]): Phase[] =>
  parts
    .map(({ title, from, to }) => ({
      title,
      slots: slots.filter(({ slotInfo }) => {
        const start = convert12To24Format(slotInfo.startTime);
        return start >= from && start < to;
      }),
    }))
    .filter((phase) => phase.slots.length > 0);

/** Such as "07:00 AM - 07:30 AM". */
export function slotText(startTime: string, slotDuration: number) {
  const start = formatTestSlot(startTime);
  return slotDuration ? `${start} - ${addSlotDurationInCaps(startTime, slotDuration)}` : start;
}

export const dayAfter = (day: Day, days = 1) => dayOf(dayjs(day).add(days, 'day').toDate());

const USUAL_DAYS_AHEAD = 4;

/** Today and the days after it that can be booked. */
export const bookableDays = (daysAhead: number): Day[] =>
  Array.from({ length: (daysAhead > 0 ? daysAhead : USUAL_DAYS_AHEAD) + 1 }, (_, index) =>
    dayAfter(networkToday(), index),
  );
