/*
 * Carries the back end's side of changing an appointment: finding a time to offer, asking whether
 * a move is allowed, and sending the move or the cancellation. Both changes go through `settle`,
 * which gets the request together with a way to read the appointment again and a test for whether
 * that reading already shows the change. Nothing here talks to the user; failures reject, and the
 * hooks turn them into notices.
 */
import { inTime } from '@/common/inTime';
import { findNextSlot, type SlotSource } from '@/components/shared/booking/slots/freeSlots';
import {
  checkIfRescheduleAppointment,
  getAppointmentDataDetails,
  getRescheduleAppointmentDetails,
} from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';
import { BOOK_APPOINTMENT_RESCHEDULE, CANCEL_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { instantRead } from '@/helpers/dates';
import { dataSavedUserID } from '@/helpers/profiles';
import type { Day } from '@/helpers/days';
import { noResult, settle } from '@/helpers/settle';
import { isAwaitingMove, isCalledOff, isOnline, type MoveCheck } from './model';
import type { ChangeableAppointment } from './types';

/** The free times to offer when an appointment is moved; a visit stays in its clinic. */
export function otherTimes(appointment: ChangeableAppointment): SlotSource {
  const { doctorInfo: doctor, hospitalId } = appointment;
  const doctorId = doctor?.id ?? '';
  if (isOnline(appointment)) return { doctorId, mode: 'ONLINE' };
  // The appointment's own clinic wins. With `||` an empty `hospitalId` counts as missing too, and
  // the doctor's first hospital steps in; with neither, `facilityId` is undefined.
  const facilityId = hospitalId || doctor?.doctorHospital?.[0]?.facility?.id;
  return { doctorId, mode: 'PHYSICAL', facilityId };
}

/** The time that the doctor asked for, or else the doctor's next free one; empty when there is none. */
export async function findOffer(client: VeloraClient, appointment: ChangeableAppointment, from?: Day) {
  // `from` matters only to this search; a time that the doctor proposed is returned whatever its
  // day.
  if (!isAwaitingMove(appointment)) return findNextSlot(client, otherTimes(appointment), from);
  const request = getRescheduleAppointmentDetails(client, appointment.id);
  const { data } = await inTime(request, 'Asking for the proposed time');
  return data.getAppointmentRescheduleDetails?.rescheduledDateTime ?? '';
}

export async function checkMove(
  client: VeloraClient,
  appointment: ChangeableAppointment,
): Promise<MoveCheck> {
  const { id, appointmentDateTime } = appointment;
  const request = checkIfRescheduleAppointment(client, id, appointmentDateTime);
  const answer = await inTime(request, 'Asking whether an appointment can be moved');
  const check = answer.data.data.checkIfReschedule;
  // Throws instead of falling back to a count of 0, which would pass for an appointment that was
  // never moved. The caller can then use an earlier check or tell the user.
  if (!check) throw new Error('There is no answer.');
  return { rescheduleCount: check.rescheduleCount ?? 0, isPaid: check.isPaid === 1 };
}

/**
 * Resolves with undefined when the history is missing or empty, which both `resultIn` tests below
 * take as no sign of the change.
 */
async function askFor(client: VeloraClient, id: string) {
  const answer = await getAppointmentDataDetails(client, id);
  return answer.data.data.getAppointmentData?.appointmentsHistory?.[0];
}

/** Moves an appointment to another time, on behalf of the doctor or of the patient. Resolves with the moved one. */
export function moveAppointment(
  client: VeloraClient,
  { id, patientId, doctorInfo }: ChangeableAppointment,
  slot: string,
  isByDoctor: boolean,
) {
  const doctorId = doctorInfo?.id ?? '';
  return settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: BOOK_APPOINTMENT_RESCHEDULE,
        variables: {
          bookRescheduleAppointmentInput: {
            appointmentId: id,
            doctorId,
            newDateTimeslot: slot,
            initiatedBy: isByDoctor ? 'DOCTOR' : 'PATIENT',
            initiatedId: isByDoctor ? doctorId : patientId,
            patientId,
            rescheduledId: '',
          },
        },
      });
      const moved = data.bookRescheduleAppointment?.appointmentDetails;
      // An answer without the moved appointment counts as a failure, since the caller passes its
      // details on to the list and the next screen.
      if (!moved) throw noResult();
      return moved;
    },
    ask: () => askFor(client, id),
    // The same id is not enough, because the appointment keeps it when a move fails: the time must
    // match as well. Instants are compared, so two spellings of one moment agree, and a cancelled
    // or transferred appointment does not pass as moved.
    resultIn: (held) =>
      held && !isCalledOff(held) && instantRead(held.appointmentDateTime) === instantRead(slot)
        ? held
        : undefined,
    isEnding: true,
  });
}

export async function cancelAppointment(
  client: VeloraClient,
  { id, patientId }: ChangeableAppointment,
  cancelReason: string,
) {
  // A failed read of the chosen profile must not stop the cancellation; null, like an empty id,
  // gives way to the appointment's patient below.
  const chosenId = await dataSavedUserID('selectedProfileId').catch(() => null);
  await settle({
    send: async () => {
      await client.mutate({
        mutation: CANCEL_APPOINTMENT,
        variables: {
          cancelAppointmentInput: {
            appointmentId: id,
            cancelReason,
            cancelledBy: 'PATIENT',
            cancelledById: chosenId || patientId,
          },
        },
      });
      return true;
    },
    ask: () => askFor(client, id),
    // Turns false into undefined, the value that stands for no result; a plain false would be a
    // result of its own.
    resultIn: (held) => held?.status === 'CANCELLED' || undefined,
    isEnding: true,
  });
}
