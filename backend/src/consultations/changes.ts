import { originOf, ownPerson, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { appointmentRecord } from './appointmentRecords.ts';
import { keep, MINUTE, newAppointment, ownAppointment, withdraw, type Appointment } from './appointments.ts';
import { confirm, modeFrom, momentFrom, partiesOf, tell } from './booking.ts';
import { doctors } from './doctors.ts';
import { portraitOf } from './portraits.ts';
import { returnConsultation } from '../core/consultPackages.ts';
import { freeSlot, momentText, nextSlot, takeSlot } from './slots.ts';
import { specialityOf } from './specialities.ts';

const MOST_RESCHEDULES = 3;

/** The doctor's side asked for another time, or did not come. */
const isOwedAnother = ({ state, status }: Appointment) =>
  status === 'NO_SHOW' || (status === 'PENDING' && state === 'AWAITING_RESCHEDULE');

/** Until 15 minutes before the start, and again once the doctor is 10 minutes late. */
function isChangeable(appointment: Appointment) {
  const minutes = (appointment.at - Date.now()) / MINUTE;
  return isOwedAnother(appointment) || (appointment.status === 'PENDING' && (minutes > 15 || minutes <= -10));
}

export function checkIfReschedule(
  _: unknown,
  { existAppointmentId }: { existAppointmentId: string },
  context: Context,
) {
  const { followsUp, state, rescheduleCount } = ownAppointment(context, existAppointmentId);
  return {
    isPaid: 0,
    isCancel: Number(rescheduleCount >= MOST_RESCHEDULES),
    isFollowUp: Number(!!followsUp),
    appointmentState: state,
    rescheduleCount,
  };
}

export function getAppointmentRescheduleDetails(
  _: unknown,
  { appointmentId }: { appointmentId: string },
  context: Context,
) {
  const { id, proposal, doctor } = ownAppointment(context, appointmentId);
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
  ownPerson(context, input.patientId);
  if (!isChangeable(appointment)) throw refuse('INVALID_APPOINTMENT_ID');
  const isOwed = isOwedAnother(appointment);
  if (!isOwed && appointment.rescheduleCount >= MOST_RESCHEDULES) throw refuse('RESCHEDULE_COUNT_EXCEEDED');
  const at = momentFrom(input.newDateTimeslot);
  takeSlot(doctor, modeFrom(appointment.mode), at, id);
  freeSlot(doctor, before, id);
  Object.assign(appointment, {
    at,
    state: 'RESCHEDULE',
    proposal: undefined,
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
  // Ongoing and completed ones stay.
  if (!isChangeable(appointment)) throw refuse('INVALID_APPOINTMENT_ID');
  withdraw(appointment);
  appointment.cancelledAt = Date.now();
  if (appointment.plan) returnConsultation(appointment.account, appointment.plan.packageId);
  tell(
    appointment,
    `Your appointment #${appointment.displayId} with ${appointment.doctor.name} is cancelled.`,
  );
  return { status: appointment.status };
}

type Choice = { ChooseDoctorInput: { slotDateTime: string; specialityId: string } };

/** Colleagues who are free within two hours of a time. */
export function getAvailableDoctors(_: unknown, { ChooseDoctorInput: input }: Choice, context: Context) {
  const from = Math.max(momentFrom(input.slotDateTime), Date.now());
  const speciality = specialityOf(input.specialityId);
  return {
    availalbeDoctors: doctors
      .filter((doctor) => doctor.speciality === speciality)
      .flatMap((doctor) => {
        const slot = nextSlot(doctor, 'ONLINE', from);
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
  const isSame =
    parties.patient === existing.patient && parties.doctor.speciality === existing.doctor.speciality;
  if (!isSame || !['PENDING', 'NO_SHOW'].includes(existing.status)) throw refuse('INVALID_APPOINTMENT_ID');
  const wanted = momentFrom(input.appointmentDateTime);
  // The time that was proposed may lie between two times of the colleague.
  const at = nextSlot(parties.doctor, 'ONLINE', Math.max(wanted, Date.now()));
  if (!at) throw refuse('APPOINTMENT_EXIST_ERROR');
  const { costs, purchase, plan } = existing;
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
  keep(appointment);
  confirm(appointment);
  return { appointment: appointmentRecord(originOf(context), appointment) };
}
