/*
 * Moves, cancels or hands over a patient's appointment, and answers what a move would cost, what
 * the doctor has proposed and which colleagues are free. The appointment is a shared object that
 * is changed in place, so the refusals written here come before the first change to it. Whether
 * the doctor's side owes another time is judged in one place, and both the preview of a move and
 * the move itself rely on that judgement. A handover depends on the transfer offer stored on the
 * old appointment; a move or a completed handover clears that offer, so it can be used once.
 */
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { membershipOf } from '../core/membership.ts';
import { appointmentRecord } from './appointmentRecords.ts';
import {
  appointmentsOf,
  keep,
  newAppointment,
  ownAppointment,
  withdraw,
  type Appointment,
} from './appointments.ts';
import { confirm, modeFrom, momentFrom, partiesOf, tell } from './booking.ts';
import { doctors } from './doctors.ts';
import { portraitOf } from './portraits.ts';
import { MINUTE } from '../core/dates.ts';
import { GRACE, LAST_CALL, MOST_MOVES } from '../core/moveLimits.ts';
import { toldBack } from '../core/refunds.ts';
import { freeSlot, momentText, nextSlot, takeSlot } from './slots.ts';
import { specialityOf } from './specialities.ts';

/**
 * Minutes left until the appointment, as a fraction; negative once its time has passed, which is
 * why lateness is tested against -GRACE.
 */
const minutesTo = ({ at }: Appointment) => (at - Date.now()) / MINUTE;

/** The doctor's side asked for another time or offered a colleague, is late, or did not come. */
const isOwedAnother = (appointment: Appointment) =>
  appointment.status === 'NO_SHOW' ||
  (appointment.status === 'PENDING' &&
    (appointment.state.startsWith('AWAITING') || minutesTo(appointment) <= -GRACE));

/** In time, and whenever the doctor's side is the reason. */
const isChangeable = (appointment: Appointment) =>
  isOwedAnother(appointment) || (appointment.status === 'PENDING' && minutesTo(appointment) > LAST_CALL);

export function checkIfReschedule(
  _: unknown,
  { existAppointmentId }: { existAppointmentId: string },
  context: Context,
) {
  const appointment = ownAppointment(context, existAppointmentId);
  const { followsUp, state, rescheduleCount } = appointment;
  // A move that the doctor's side owes is free, however many there were.
  const isOwed = isOwedAnother(appointment);
  // The patient's own moves run out at MOST_MOVES: with a limit of 3, stored counts 0 to 2 give 0
  // for isPaid and isCancel, and 3 gives 1 for both. bookRescheduleAppointment makes the same
  // comparison, so the two must change together or the preview will promise a move that is then
  // refused.
  const isLimit = !isOwed && rescheduleCount >= MOST_MOVES;
  // For an owed move the count is held one below the limit, so that it agrees with isPaid being 0:
  // with a limit of 3, a stored 3 is sent as 2. The stored count itself stays as it is.
  return {
    isPaid: Number(isLimit),
    isCancel: Number(isLimit),
    isFollowUp: Number(!!followsUp),
    appointmentState: state,
    rescheduleCount: isOwed ? Math.min(rescheduleCount, MOST_MOVES - 1) : rescheduleCount,
  };
}

export function getAppointmentRescheduleDetails(
  _: unknown,
  { appointmentId }: { appointmentId: string },
  context: Context,
) {
  const { id, proposal, doctor } = ownAppointment(context, appointmentId);
  // A proposal exists only while the doctor's request for another time is open; without one the
  // answer is null, not a refusal.
  if (!proposal) return null;
  return {
    id,
    rescheduledDateTime: momentText(proposal.at),
    rescheduleReason: proposal.reason,
    rescheduleInitiatedBy: 'DOCTOR',
    rescheduleInitiatedId: doctor.id,
    rescheduleStatus: 'PENDING',
  };
}

type RescheduleArguments = {
  bookRescheduleAppointmentInput: {
    appointmentId: string;
    doctorId: string;
    newDateTimeslot: string;
    patientId: string;
  };
};

export function bookRescheduleAppointment(
  _: unknown,
  { bookRescheduleAppointmentInput: input }: RescheduleArguments,
  context: Context,
) {
  const appointment = ownAppointment(context, input.appointmentId);
  const { doctor, id, at: before } = appointment;
  if (input.doctorId !== doctor.id) throw refuse('INVALID_DOCTOR_ID');
  // The result is not used; the call matters only for its check of the patient named in the input.
  ownPerson(context, input.patientId);
  if (!isChangeable(appointment)) throw refuse('INVALID_APPOINTMENT_ID');
  // Worked out before the appointment changes, because the assignment below overwrites the state
  // and time that it is judged by.
  const isOwed = isOwedAnother(appointment);
  if (!isOwed && appointment.rescheduleCount >= MOST_MOVES) throw refuse('RESCHEDULE_COUNT_EXCEEDED');
  const at = momentFrom(input.newDateTimeslot);
  // The new slot is taken before the old one is given up. Should takeSlot throw, the appointment
  // still has its former time and nothing has been altered.
  takeSlot(doctor, modeFrom(appointment.mode), at, id);
  freeSlot(doctor, before, id);
  // The new state no longer starts with AWAITING, which ends the claim to a free move. Left in
  // place, the old proposal would still be reported by getAppointmentRescheduleDetails, and the
  // old offer would still be open to bookTransferAppointment.
  Object.assign(appointment, {
    at,
    state: 'RESCHEDULE',
    proposal: undefined,
    transfer: undefined,
    // What the doctor's side caused does not count against the patient.
    rescheduleCount: appointment.rescheduleCount + Number(!isOwed),
  });
  confirm(appointment);
  return { appointmentDetails: appointmentRecord(originOf(context), appointment) };
}

type CancelArguments = {
  cancelAppointmentInput: { appointmentId: string; cancelledBy: string; cancelledById?: string | null };
};

export function cancelAppointment(
  _: unknown,
  { cancelAppointmentInput: input }: CancelArguments,
  context: Context,
) {
  const appointment = ownAppointment(context, input.appointmentId);
  if (input.cancelledBy !== 'PATIENT') throw refuse('FORBIDDEN');
  if (input.cancelledById) ownPerson(context, input.cancelledById);
  if (!isChangeable(appointment)) throw refuse('INVALID_APPOINTMENT_ID');
  const { account, displayId, doctor } = appointment;
  // Read before withdraw, since the membership may hang on this very appointment. Only a change
  // from member to non-member across that call adds the sentence to the message.
  const wasMember = membershipOf(account);
  const refund = withdraw(appointment);
  appointment.cancelledAt = Date.now();
  const ended =
    wasMember && !membershipOf(account)
      ? ' The Orvana membership that you would have paid for at the hospital has ended with it.'
      : '';
  tell(
    appointment,
    `Your appointment #${displayId} with ${doctor.name} is cancelled.${toldBack(refund)}${ended}`,
  );
  return { status: appointment.status };
}

type Choice = { ChooseDoctorInput: { slotDateTime: string; specialityId: string } };

/** Colleagues who are free within two hours of a time. */
export function getAvailableDoctors(_: unknown, { ChooseDoctorInput: input }: Choice, context: Context) {
  // A requested time that has passed is replaced by the present, so the window of two hours starts
  // no earlier than now.
  const from = Math.max(momentFrom(input.slotDateTime), Date.now());
  const speciality = specialityOf(input.specialityId);
  // Doctors who are themselves handing over one of this account's appointments are not offered as
  // a way out.
  const handingOver = appointmentsOf(signedIn(context)).flatMap(({ transfer, doctor }) =>
    transfer ? doctor : [],
  );
  return {
    availalbeDoctors: doctors
      .filter((doctor) => doctor.speciality === speciality && !handingOver.includes(doctor))
      .flatMap((doctor) => {
        const slot = nextSlot(doctor, 'ONLINE', from);
        // The end of the window counts as inside: from 10:00, a slot at 12:00 is kept and one at
        // 12:15 is dropped.
        if (!slot || slot > from + 120 * MINUTE) return [];
        return {
          doctorId: doctor.id,
          doctorFirstName: doctor.firstName,
          doctorLastName: doctor.lastName,
          doctorPhoto: portraitOf(originOf(context), doctor),
          specialityName: doctor.speciality.singular,
          experience: doctor.experience,
          availableSlot: momentText(slot),
        };
      })
      .slice(0, 10),
  };
}

type TransferArguments = {
  BookTransferAppointmentInput: {
    patientId: string;
    doctorId: string;
    appointmentDateTime: string;
    existingAppointmentId: string;
    transferId?: string | null;
  };
};

/** The colleague takes over what was paid for. */
export function bookTransferAppointment(
  _: unknown,
  { BookTransferAppointmentInput: input }: TransferArguments,
  context: Context,
) {
  const existing = ownAppointment(context, input.existingAppointmentId);
  const parties = partiesOf(context, input);
  // Patients and doctors are compared as objects, not by id, so this relies on each lookup
  // returning the same shared object.
  const isOpen = parties.patient === existing.patient && ['PENDING', 'NO_SHOW'].includes(existing.status);
  if (!isOpen) throw refuse('INVALID_APPOINTMENT_ID');
  const offer = existing.transfer;
  const isColleague =
    parties.doctor !== existing.doctor && parties.doctor.speciality === existing.doctor.speciality;
  if (!offer || offer.id !== input.transferId || !isColleague) throw refuse('INVALID_TRANSFER_ID');
  // The time that was offered may lie between two times of the colleague, or be over. Who chooses another
  // colleague chooses one of their times.
  const at =
    offer.doctor === parties.doctor
      ? nextSlot(parties.doctor, 'ONLINE', Math.max(offer.at, Date.now()))
      : momentFrom(input.appointmentDateTime);
  if (!at) throw refuse('APPOINTMENT_EXIST_ERROR');
  const { costs, purchase, plan } = existing;
  // Created first because takeSlot books under its id. The old appointment is touched only after
  // that booking, so a takeSlot that throws leaves it open with its offer. Costs, purchase and
  // plan are carried over, and replaces points back to the old appointment.
  const appointment = newAppointment({
    ...parties,
    mode: 'ONLINE',
    at,
    status: 'PENDING',
    state: 'TRANSFER',
    replaces: existing.id,
    costs,
    purchase,
    plan,
  });
  takeSlot(parties.doctor, 'ONLINE', at, appointment.id);
  freeSlot(existing.doctor, existing.at, existing.id);
  existing.status = 'TRANSFERRED';
  existing.transfer = undefined;
  keep(appointment);
  confirm(appointment);
  return { appointment: appointmentRecord(originOf(context), appointment) };
}
