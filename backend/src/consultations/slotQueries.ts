/*
 * Answers the queries for a doctor's free times: those of one day with counts for the days from it
 * on, or the next free time of several doctors. The online and the hospital query share one helper
 * and differ in the mode and in a check of the facility. The user's unpaid bookings are gathered
 * anew for each request and handed to the slot functions, which treat those times as free for this
 * user.
 */
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { appointmentsOf } from './appointments.ts';
import { doctorOf, findDoctor, type Mode } from './doctors.ts';
import { dateText, dayFrom, dayOf, DAYS_AHEAD, freeSlots, later, momentText, nextSlot } from './slots.ts';

/** The user's own unpaid bookings: whoever goes back from paying finds the chosen time still free. */
const ownHolds = (context: Context) =>
  new Set(
    appointmentsOf(signedIn(context)).flatMap(({ id, status }) => (status === 'PAYMENT_PENDING' ? id : [])),
  );

/** The times of a day, and how many there are on each day from it on. */
function slotsAnswer(mode: Mode, doctorId: string, date: string, context: Context) {
  const doctor = doctorOf(doctorId);
  const holds = ownHolds(context);
  const wanted = dayFrom(date);
  const today = dayOf(Date.now());
  const end = later(today, DAYS_AHEAD);
  const slotCounts = [];
  // Counts begin at the wanted day, or today if that day has passed, and stop before `end`. For a
  // day nine days ahead they cover days 9 to 29, which makes 21 entries; for a day beyond the
  // range the list is empty.
  for (let day = wanted > today ? wanted : today; day < end; day = later(day, 1))
    slotCounts.push({ date: dateText(day), slotCount: freeSlots(doctor, mode, day, holds).length });
  return {
    availableSlots: freeSlots(doctor, mode, wanted, holds).map(momentText),
    isDelayExpected: doctor.delay > 0,
    slotCounts,
  };
}

type Availability = { availableDate: string; doctorId: string; facilityId?: string | null };

export const getDoctorAvailableSlots = (
  _: unknown,
  { DoctorAvailabilityInput: { doctorId, availableDate } }: { DoctorAvailabilityInput: Availability },
  context: Context,
) => slotsAnswer('ONLINE', doctorId, availableDate, context);

export function getDoctorPhysicalAvailableSlots(
  _: unknown,
  { DoctorPhysicalAvailabilityInput: input }: { DoctorPhysicalAvailabilityInput: Availability },
  context: Context,
) {
  // The check applies only when a facility is given; without one, the doctor's own hospital is
  // meant.
  if (input.facilityId && input.facilityId !== doctorOf(input.doctorId).hospital.id)
    throw refuse('INVALID_FACILITY_ID');
  return slotsAnswer('PHYSICAL', input.doctorId, input.availableDate, context);
}

type NextArguments = {
  DoctorNextAvailableSlotInput: { doctorIds: (string | null)[]; availableDate: string };
};

export function getDoctorNextAvailableSlot(
  _: unknown,
  { DoctorNextAvailableSlotInput: input }: NextArguments,
  context: Context,
) {
  // Midnight of today has already passed, so for today the search starts now, and for a later date
  // at the beginning of that day.
  const from = Math.max(Date.now(), dayFrom(input.availableDate).getTime());
  const holds = ownHolds(context);
  return {
    doctorAvailalbeSlots: input.doctorIds.flatMap((id) => {
      // An id without a doctor drops out, so answers must be matched by `doctorId` and not by
      // position. A doctor without a free time stays in, with null for it.
      const doctor = findDoctor(id);
      if (!doctor) return [];
      return {
        doctorId: doctor.id,
        availableSlot: momentText(nextSlot(doctor, 'ONLINE', from, holds)),
        physicalAvailableSlot: momentText(nextSlot(doctor, 'PHYSICAL', from, holds)),
      };
    }),
  };
}
