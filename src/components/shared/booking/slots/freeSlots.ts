import { inTime } from '@/common/inTime';
import { dayOf, isAtNetworkTime, today, type Day } from '@/helpers/days';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_AVAILABLE_SLOTS,
  GET_DOCTOR_PHYSICAL_AVAILABLE_SLOTS,
} from '@/graphql/documents/consultations/doctors';
import { calendarRead } from '@/helpers/dates';

/** One doctor in one way to consult. */
export type SlotSource = {
  doctorId: string;
  mode: 'ONLINE' | 'PHYSICAL';
  /** Where the doctor sees people. */
  facilityId?: string;
};

/** How many free times a day has, where the answer tells. */
export type DayCounts = ReadonlyMap<Day, number | undefined>;

export const dayOfSlot = (slot: string): Day => dayOf(calendarRead(slot).toDate());

/** Empty for a doctor without any free time. */
export async function findNextSlot(client: VeloraClient, { doctorId, mode }: SlotSource, from = today()) {
  const request = getNextAvailableSlots(client, [doctorId], from);
  const { data } = await inTime(request, 'Looking for the next free time');
  const next = mode === 'ONLINE' ? data[0]?.availableSlot : data[0]?.physicalAvailableSlot;
  return next || '';
}

async function askForDay(client: VeloraClient, { doctorId, mode, facilityId = '' }: SlotSource, day: Day) {
  const asked = { availableDate: day, doctorId };
  if (mode === 'ONLINE') {
    const variables = { DoctorAvailabilityInput: asked };
    const request = client.query({ query: GET_AVAILABLE_SLOTS, variables });
    return (await request).data.getDoctorAvailableSlots;
  }
  const variables = { DoctorPhysicalAvailabilityInput: { ...asked, facilityId } };
  const request = client.query({
    query: GET_DOCTOR_PHYSICAL_AVAILABLE_SLOTS,
    variables,
  });
  return (await request).data.getDoctorPhysicalAvailableSlots;
}

async function ask(client: VeloraClient, source: SlotSource, day: Day) {
  const answer = await inTime(askForDay(client, source, day), 'Loading the free times');
  const counts = (answer?.slotCounts ?? []).flatMap((entry): [Day, number | undefined][] =>
    entry?.date ? [[entry.date.slice(0, 10), entry.slotCount ?? undefined]] : [],
  );
  return { slots: (answer?.availableSlots ?? []).filter((slot) => slot !== null), counts };
}

/** The times of a day, and how many there are on it and on the days that follow. */
export async function loadDay(client: VeloraClient, source: SlotSource, day: Day) {
  const isOfDay = (slot: string) => dayOfSlot(slot) === day;
  const { slots, counts } = await ask(client, source, day);
  if (isAtNetworkTime() && slots.every(isOfDay)) return { slots, counts };
  // Where the phone's clock is not that of the back end, a part of the day stands in the one before or after it.
  const beside = [-1, 1].map((days) => dayOf(calendarRead(day).add(days, 'day').toDate()));
  const others = await Promise.all(beside.map((other) => ask(client, source, other)));
  const all = new Set([slots, ...others.map((other) => other.slots)].flat());
  const own = [...all].filter(isOfDay).sort();
  return { slots: own, counts: [...counts, [day, own.length] as const] };
}
