/*
 * Gives the steps for a doctor who cannot keep an appointment as agreed: moving it, being late,
 * asking for another time, handing over or cancelling. Asking and handing over only propose: they
 * set an AWAITING state and note the offer on the appointment, then tell the room. The automatic
 * doctor stays away from appointments in such a state. Where a free time is needed, it is looked
 * for first, so a refusal leaves the appointment as it was.
 */
import { randomUUID } from 'node:crypto';
import { withdraw, type Appointment } from '../../consultations/appointments.ts';
import { doctorRecord } from '../../consultations/doctorRecords.ts';
import { doctors } from '../../consultations/doctors.ts';
import { portraitOf } from '../../consultations/portraits.ts';
import { freeSlot, momentText, nextSlot } from '../../consultations/slots.ts';
import { MINUTE } from '../../core/dates.ts';
import { refuse } from '../../core/errors.ts';
import { send } from '../../core/outbox.ts';
import { toldBack } from '../../core/refunds.ts';
import type { Steps } from './types.ts';
import { go, notify, tellRoom } from './voice.ts';

const during: Appointment['status'][] = ['PENDING'];

/** Who has the same speciality and is free first. */
function colleagueFor({ doctor, at }: Appointment) {
  // An appointment that is overdue is looked at from now on, so no time in the past is offered.
  const from = Math.max(at, Date.now());
  // A colleague without a free time counts as Infinity and sorts last. With times of 11:00, none
  // and 10:30, the one at 10:30 is chosen; if the first is Infinity, nobody is free.
  const [first] = doctors
    .filter((other) => other !== doctor && other.speciality === doctor.speciality)
    .flatMap((other) => ({ other, free: nextSlot(other, 'ONLINE', from) ?? Infinity }))
    .toSorted((one, two) => one.free - two.free);
  if (!first || first.free === Infinity) throw refuse('NO_COLLEAGUE_IS_FREE');
  return { id: randomUUID(), doctor: first.other, at: first.free };
}

function askForAnotherTime(appointment: Appointment, reason: string) {
  const { doctor, at } = appointment;
  // The extra minute keeps the present time from being offered again: for 10:00 the search starts
  // at 10:01, or at 10:21 if it is already 10:20.
  const free = nextSlot(doctor, 'ONLINE', Math.max(at, Date.now()) + MINUTE);
  if (!free) throw refuse('NO_TIME_IS_FREE');
  // `abandon` may come here from IN_PROGRESS, so the status is set back as well. The agreed `at`
  // stays, and the new time is only in `proposal`.
  appointment.status = 'PENDING';
  appointment.state = 'AWAITING_RESCHEDULE';
  appointment.proposal = { at: free, reason };
  go(appointment);
  return free;
}

/** What becomes of the appointment when the doctor cannot keep it. */
export const changing: Steps = {
  now: {
    label: 'Move to now',
    during: ['PENDING', 'NO_SHOW'],
    take(appointment) {
      // Must come before the assignment, which overwrites the old time that names the slot to
      // free.
      freeSlot(appointment.doctor, appointment.at, appointment.id);
      // Clearing the proposal and going back to NEW also ends an earlier wait for another time,
      // and the appointment is due at once.
      Object.assign(appointment, { at: Date.now(), status: 'PENDING', state: 'NEW', proposal: undefined });
    },
  },
  late: {
    label: 'Be late',
    during,
    asks: { name: 'minutes', example: '20' },
    take(appointment, { minutes }) {
      const { name, number } = appointment.doctor;
      // Number 42 becomes 0000000042: five zeros, then the number filled up to five digits.
      const secretary = `00000${String(number).padStart(5, '0')}`;
      const support = '08000000000';
      tellRoom(
        appointment,
        `${name} is delayed by ${minutes} minutes. Call ${secretary} or our support at ${support} if you cannot wait.`,
        { automatedText: '^^#DelayReminder', metaData: { secretaryMobileNumber: secretary, support } },
      );
    },
  },
  offerChoice: {
    label: 'Offer to move or cancel',
    during,
    take: (appointment) =>
      void tellRoom(appointment, '^^#RescheduleOrCancelAppointment', {
        automatedText: `${appointment.doctor.name} is held up. You can move or cancel the appointment under MANAGE.`,
      }),
  },
  reschedule: {
    label: 'Ask for another time',
    during,
    take(appointment, _, origin) {
      const { id, doctor } = appointment;
      // Throws if no time is free, and then the patient is told nothing.
      const at = askForAnotherTime(appointment, 'The doctor is needed elsewhere');
      tellRoom(appointment, '^^#rescheduleconsult', {
        transferInfo: {
          appointmentId: id,
          doctorInfo: doctorRecord(origin, doctor),
          transferDateTime: momentText(at),
        },
      });
      notify(appointment, 'Reschedule_Appointment', `${doctor.name} asks for another time.`);
    },
  },
  abandon: {
    label: 'Give up a call that does not work',
    during: ['PENDING', 'IN_PROGRESS'],
    take(appointment) {
      // The time is found before the room hears of it, so the message never goes out without a
      // proposal behind it.
      askForAnotherTime(appointment, 'The call did not work');
      tellRoom(appointment, '^^#callAbandonment');
    },
  },
  transfer: {
    label: 'Hand over to a colleague',
    during,
    take(appointment, _, origin) {
      const transfer = colleagueFor(appointment);
      const { doctor } = transfer;
      appointment.state = 'AWAITING_TRANSFER';
      // The appointment keeps its own doctor and time; the colleague's are held apart in
      // `transfer`, under an id of their own that is sent along as `transferId`.
      appointment.transfer = transfer;
      tellRoom(appointment, '^^#transferconsult', {
        transferInfo: {
          appointmentId: appointment.id,
          transferId: transfer.id,
          transferDateTime: momentText(transfer.at),
          doctorId: doctor.id,
          doctorInfo: doctorRecord(origin, doctor),
          doctorName: doctor.name,
          specilty: doctor.speciality.name,
          specialtyId: doctor.speciality.id,
          experience: doctor.experience,
          photoUrl: portraitOf(origin, doctor),
        },
      });
    },
  },
  cancel: {
    label: 'Cancel',
    during,
    take(appointment) {
      const { account, doctor, displayId } = appointment;
      // Withdrawing comes first because its refund is part of the text, which goes out both by SMS
      // and as a notice.
      const refund = withdraw(appointment);
      go(appointment);
      const text = `${doctor.name} cannot keep your appointment #${displayId}.${toldBack(refund)}`;
      send(account.mobile, { channel: 'sms', text });
      tellRoom(appointment, '^^#cancelConsultInitiated');
      notify(appointment, 'Appointment_Canceled', text);
    },
  },
};
