/*
 * Builds the attributes of the room's analytics events from the appointment, the doctor, the
 * patient and the state. Each set is a plain object made anew from the subject it is given, and
 * three small helpers supply the time, the mode and the hospital. The sets do not share their
 * keys: the same fact may be spelled 'Speciality Name' in one and 'Speciality name' in another, so
 * one set cannot stand in for another.
 */
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import type { Membership } from '@/helpers/analytics/membership';
import { osName } from '@/platform/os';
import { isOnline } from '../../appointments/changes/model';
import type { Room } from '../core/types';

/** The facts about the room that its events need. */
export type Subject = Pick<Room, 'appointment' | 'patient' | 'state' | 'secretary'>;

/**
 * Gives a Date, not text. A time that cannot be parsed becomes an invalid Date and does not throw
 * here.
 */
const timeOf = ({ appointment }: Subject) => new Date(appointment.appointmentDateTime);
const modeOf = ({ appointment }: Subject) => (isOnline(appointment) ? 'Online' : 'Physical');
/**
 * Only the first hospital of the doctor counts. A missing or empty list, or an empty first entry,
 * gives undefined, which is why the sets read the result with "?.".
 */
const hospitalOf = ({ appointment }: Subject) => appointment.doctorInfo.doctorHospital?.[0]?.facility;

/**
 * chatSet and postConsultRoomEvent spread this set, so a key added or renamed here changes their
 * events too. Without a current patient the fields read from it are undefined.
 */
export function consultSet(subject: Subject) {
  const { appointment, patient } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Doctor Name': doctor.displayName,
    'Speciality ID': doctor.specialty?.id,
    'Speciality Name': doctor.specialty?.name,
    'Doctor Category': doctor.doctorType,
    'Consult Date Time': timeOf(subject),
    'Consult Mode': modeOf(subject),
    'Hospital Name': hospital?.name,
    'Hospital City': hospital?.city,
    'Consult ID': appointment.id,
    'Patient Name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient Age': roundedAge(patient),
    'Patient Gender': patient?.gender,
    'Customer ID': patient?.id,
  };
}

/**
 * Shares no key with consultSet, so the two can be merged without one overwriting the other,
 * though some values occur in both: the appointment's id is 'Consult ID' there and 'Appointment
 * ID' here. 'Session ID' is undefined as long as the state has no call session.
 */
export function endedConsultExtras(subject: Subject) {
  const { appointment, patient, state } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Doctor ID': doctor.id,
    'Doctor Number': doctor.mobileNumber,
    'Doctor Facility ID': hospital?.id,
    'Doctor Facility': hospital?.name,
    'Appointment ID': appointment.id,
    'Appointment Display ID': appointment.displayId,
    'Patient Number': patient?.mobileNumber,
    'Session ID': state.callSession?.id,
    'Did doctor Join': 'string',
  };
}

/**
 * An undefined or empty source leaves the Source key out altogether, in place of sending it
 * without a value. With 'Gallery', say, the set ends in Source: 'Gallery'.
 */
export function uploadSet(subject: Subject, source?: string) {
  const { appointment, patient } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Patient Name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient Age': roundedAge(patient),
    'Patient Gender': patient?.gender,
    'Doctor Name': doctor.displayName,
    'Doctor ID': doctor.id,
    'Speciality name': doctor.specialty?.name,
    'Speciality ID': doctor.specialty?.id,
    'Hospital Name': hospital?.name,
    'Hospital City': hospital?.city,
    ...(source && { Source: source }),
  };
}

/**
 * The format reaches the event as 'Chat Format' and, for a message after the consultation, also
 * the notice to the doctor.
 */
export type ChatFormat = 'Text' | 'Image' | 'PDF';

/**
 * Adds to consultSet without replacing any of its keys. The secretary may be missing, and then
 * both of its fields are undefined.
 */
export const chatSet = (subject: Subject, format: ChatFormat) => ({
  ...consultSet(subject),
  'Secretary Name': subject.secretary?.name,
  'Secretary Mobile Number': subject.secretary?.mobileNumber,
  'Doctor Mobile Number': subject.appointment.doctorInfo.mobileNumber,
  'Doctor ID': subject.appointment.doctorInfo.id,
  'Display ID': subject.appointment.displayId,
  'Chat Format': format,
});

/**
 * The caller says which mode the call has; nothing here derives it from the state. The session is
 * the one in the subject's state, so a subject kept from an earlier render may still lack it.
 */
export function callSet(subject: Subject, mode: 'Audio' | 'Video') {
  const { appointment, patient, state } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Patient User ID': patient?.id,
    'Patient name': nameOf(patient),
    'Patient mobile number': patient?.mobileNumber,
    'Appointment Date time': timeOf(subject),
    'Appointment display ID': appointment.displayId,
    'Appointment ID': appointment.id,
    'Doctor Name': doctor.displayName,
    'Speciality Name': doctor.specialty?.name,
    'Speciality ID': doctor.specialty?.id,
    'Doctor Type': doctor.doctorType,
    'Mode of Call': mode,
    Platform: 'App',
    'Doctor ID': doctor.id,
    'Doctor Number': doctor.mobileNumber,
    'Doctor Facility ID': hospital?.id,
    'Doctor Facility': hospital?.name,
    'Session ID': state.callSession?.id,
  };
}

/**
 * The patient's name is the one kept with the appointment, where the other sets that carry a name
 * take it from the current patient. The number still comes from the current patient.
 */
export function callKitSet(subject: Subject) {
  const { appointment, patient, state } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Doctor ID': doctor.id,
    'Doctor Name': doctor.displayName,
    'Doctor Number': doctor.mobileNumber,
    'Doctor Type': doctor.doctorType,
    'Doctor Speciality ID': doctor.specialty?.id,
    'Doctor Speciality': doctor.specialty?.name,
    'Doctor Facility ID': hospital?.id,
    'Doctor Facility': hospital?.name,
    'Appointment ID': appointment.id,
    'Appointment Display ID': appointment.displayId,
    'Patient Name': appointment.patientName,
    'Patient Number': patient?.mobileNumber,
    'Session ID': state.callSession?.id,
  };
}

/**
 * The numbers of the doctor and of the patient are both sent in any case; only "whose", passed on
 * as it is, says which one was pressed.
 */
export const delayMessageSet = ({ appointment, patient }: Subject, whose: string) => ({
  'Doctor Name': appointment.doctorInfo.displayName,
  'Doctor Number': appointment.doctorInfo.mobileNumber,
  'Doctor ID': appointment.doctorInfo.id,
  'Display Speciality Name': appointment.doctorInfo.specialty?.name,
  'Display ID': appointment.displayId,
  'Patient Name': nameOf(patient),
  'Patient Phone Number': patient?.mobileNumber,
  'Phone number clicked': whose,
});

/**
 * 'Doctor ID' is read from the appointment's own doctorId, while the other sets take the id from
 * doctorInfo. The membership is handed in because a Subject does not hold it, and any non-empty
 * subscription id counts as being a member.
 */
export function bookAppointmentSet(subject: Subject, membership: Membership) {
  const { appointment, patient } = subject;
  const doctor = appointment.doctorInfo;
  // Only the first case sheet is used. Further down, medicines without a name drop out, because
  // flatMap flattens the empty list to nothing: names 'A', null and 'B' give 'A, B', and no
  // medicines give an empty text.
  const medicines = appointment.caseSheet?.[0]?.medicinePrescription ?? [];
  return {
    'Customer ID': patient?.id,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient age': roundedAge(patient),
    'Doctor ID': appointment.doctorId,
    'Doctor name': doctor.displayName,
    'Doctor city': doctor.city,
    'Speciality ID': doctor.specialty?.id,
    'Speciality name': doctor.specialty?.name,
    'Doctor category': doctor.doctorType,
    'Consult ID': appointment.id,
    'Appointment datetime': timeOf(subject),
    'Consult Mode': modeOf(subject),
    'Is consult started': Boolean(appointment.isConsultStarted),
    Prescription: medicines.flatMap((medicine) => medicine?.medicineName || []).join(', '),
    Source: 'Inside Consult Room',
    'Mobile number': patient?.mobileNumber || '',
    'Orvana Member': Boolean(membership.orvanaSubscriptionId),
    'Orvana Plan type': membership.orvanaSubPlanId,
    'Screen Name': 'Consult Chat Screen',
  };
}

/**
 * Missing texts become '' here instead of undefined. 'Consult Mode' is the appointment's raw type,
 * not the 'Online' or 'Physical' of modeOf, and the relation comes from the appointment, not from
 * the current patient. 'Event date-time' is the moment of this call, so build the set when the
 * event is sent and do not keep it.
 */
export function assessmentSet(subject: Subject) {
  const { appointment } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Appointment Date Time': timeOf(subject),
    'Event date-time': new Date(),
    'Display ID': appointment.displayId ?? '',
    'Consult Mode': appointment.appointmentType ?? '',
    'Doctor Category': doctor.doctorType ?? '',
    'Doctor Name': doctor.displayName ?? '',
    'Hospital City': hospital?.city ?? '',
    'Hospital Name ': hospital?.name ?? '',
    Relation: appointment.patientInfo?.relation ?? '',
    'Specialty ID': doctor.specialty?.id ?? '',
    'Specialty Name': doctor.specialty?.name ?? '',
    'Doctor Id': doctor.id,
    platForm: osName,
  };
}

/**
 * Rating and reason go out just as they are given. The remaining fields describe the same
 * consultation as consultSet, but several keys differ in case, such as 'Consult mode', so the set
 * is written out and does not spread the other.
 */
export function feedbackSet(subject: Subject, rating: string, reason: string) {
  const { appointment, patient } = subject;
  const doctor = appointment.doctorInfo;
  const hospital = hospitalOf(subject);
  return {
    'Doctor Name': doctor.displayName,
    'Speciality ID': doctor.specialty?.id,
    'Speciality name': doctor.specialty?.name,
    'Doctor category': doctor.doctorType,
    'Appointment datetime': timeOf(subject),
    'Consult mode': modeOf(subject),
    'Hospital name': hospital?.name,
    'Hospital city': hospital?.city,
    'Consult ID': appointment.id,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Customer ID': patient?.id,
    Rating: rating,
    'Rating reason': reason,
  };
}
