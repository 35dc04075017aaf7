/*
 * Sends the analytics events for presses on an appointment's card. Each function builds one flat
 * set of properties from the appointment, its doctor and mostly the reader, and passes it to
 * postCleverTapEvent. The small helpers at the top supply the time, the mode and the hospital. The
 * property names differ in spelling from event to event and belong to the event they are sent
 * with, so merging them into one shared object would change what is reported.
 */
import { CleverTapEventName as events, type CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { followUpChatDaysCaseSheet } from '@/helpers/consultations/appointments';
import { getUserType } from '@/helpers/profiles';
import { storage } from '@/platform/storage';
import type { Patient } from '@/providers/appCommonValues';
import { isOnline } from '../changes/model';
import type { AppointmentRecord } from '../record';
import { medicinesOf } from './facts';

/** The patient and the family of whoever presses on a card. */
type Reader = { patient?: Patient; family: readonly Patient[] };

/**
 * Sent as a Date object and not as the string of the record.
 */
const timeOf = ({ appointmentDateTime }: AppointmentRecord) => new Date(appointmentDateTime);
/**
 * Upper case is for the book-again and past-details events; postCardEvent writes its own Online
 * and Physical, and the room event sends the record's type as it is.
 */
const modeOf = (appointment: AppointmentRecord) => (isOnline(appointment) ? 'ONLINE' : 'PHYSICAL');
/**
 * Takes the first hospital only. A doctor without one gives undefined, and so do the name and city
 * read from it.
 */
const hospitalOf = ({ doctorInfo }: AppointmentRecord) => doctorInfo?.doctorHospital?.[0]?.facility;

/**
 * The event is a parameter because several events share this set of properties. The family in the
 * reader is not used here.
 */
export function postCardEvent(event: CleverTapEvent, appointment: AppointmentRecord, { patient }: Reader) {
  const doctor = appointment.doctorInfo;
  postCleverTapEvent(event, {
    doctorName: doctor?.displayName,
    specialityId: doctor?.specialty?.id,
    specialityName: doctor?.specialty?.name,
    'Doctor Category': doctor?.doctorType,
    'Consult Date Time': timeOf(appointment),
    'Consult Mode': isOnline(appointment) ? 'Online' : 'Physical',
    hospitalName: hospitalOf(appointment)?.name,
    hospitalCity: hospitalOf(appointment)?.city,
    doctorId: doctor?.id,
    patientName: nameOf(patient),
    patientUhid: patient?.uhid,
    Relation: patient?.relation,
    patientAge: roundedAge(patient),
    patientGender: patient?.gender,
    'Customer ID': patient?.id,
  });
}

/**
 * Has a fixed event and source, and sends the doctor's fullName, where the general card event
 * sends displayName.
 */
export function postRoomEvent(appointment: AppointmentRecord, { patient }: Reader) {
  const doctor = appointment.doctorInfo;
  postCleverTapEvent(events.CONSULT_GO_TO_CONSULT_ROOM_CLICKED, {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Doctor name': doctor?.fullName,
    'Speciality name': doctor?.specialty?.name,
    'Doctor ID': doctor?.id,
    'Speciality ID': doctor?.specialty?.id,
    'Patient gender': patient?.gender,
    'Patient age': roundedAge(patient),
    'Hospital name': hospitalOf(appointment)?.name,
    'Hospital city': hospitalOf(appointment)?.city,
    Source: 'Appointment Card',
    'Appointment datetime': timeOf(appointment),
    'Display ID': appointment.displayId,
    'Consult mode': appointment.appointmentType,
  });
}

/**
 * Gets no reader, so the patient's name comes from the appointment and the phone number from
 * storage. The event is posted after that read, hence later than the call.
 */
export async function postPrescriptionEvent(appointment: AppointmentRecord) {
  const doctor = appointment.doctorInfo;
  // A failed read counts as a missing number, so the event still goes out and the promise does not
  // reject for it.
  const mobile = await storage.get('phoneNumber').catch(() => null);
  postCleverTapEvent(events.VIEW_PRESCRIPTION_CLICKED_APPOINTMENT_CARD, {
    'Doctor Name': doctor?.displayName,
    'Doctor Phone Number': doctor?.mobileNumber,
    'Doctor ID': doctor?.id,
    'Doctor Speciality Name': doctor?.specialty?.name,
    'Doctor Category': doctor?.doctorType,
    'Patient Name': appointment.patientName,
    'Patient Phone Number': `+91${mobile ?? ''}`,
    'Display ID': String(appointment.displayId),
  });
}

/**
 * The title is reported as the CTA text. A cancelled appointment is named as such in Source, and
 * every other status counts as past. Empty medicines become undefined instead of an empty string.
 */
export function postBookAgainEvent(title: string, appointment: AppointmentRecord, reader: Reader) {
  // The patient fills the personal properties, while the family serves only to work out the user
  // type.
  const { patient, family } = reader;
  const doctor = appointment.doctorInfo;
  postCleverTapEvent(events.CONSULT_BOOK_CTA_CLICKED, {
    'Customer ID': patient?.id,
    patientName: nameOf(patient),
    patientUhid: patient?.uhid,
    patientAge: roundedAge(patient),
    doctorId: doctor?.id,
    doctorName: doctor?.displayName,
    doctorCategory: doctor?.doctorType,
    doctorCity: doctor?.city,
    specialityId: doctor?.specialty?.id,
    specialityName: doctor?.specialty?.name,
    consultId: appointment.id,
    consultDateTime: timeOf(appointment),
    consultMode: modeOf(appointment),
    isConsultStarted: Boolean(appointment.isConsultStarted),
    Prescription: medicinesOf(appointment) || undefined,
    Source: appointment.status === 'CANCELLED' ? 'Cancelled appointment' : 'Past appointment',
    isConsulted: getUserType(family),
    patientGender: patient?.gender,
    'CTA Text': title,
    'Status of Existing Booking': appointment.status,
    'Mobile Number': patient?.mobileNumber,
    'Screen Name': 'Appointments Screen',
  });
}

/**
 * Describes the appointment whose details are opened. Every read from the doctor and the patient
 * is optional, so a record without either still gives an event, with those properties undefined.
 */
export function postPastDetailsEvent(appointment: AppointmentRecord, { patient, family }: Reader) {
  const doctor = appointment.doctorInfo;
  // Only the first case sheet that the helper returns is reported; without one both prescriptions
  // are undefined.
  const caseSheet = followUpChatDaysCaseSheet(appointment.caseSheet)?.[0];
  postCleverTapEvent(events.CONSULT_VIEW_DETAILS_ON_PAST_APPOINTMENT, {
    'Customer ID': patient?.id,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient age': roundedAge(patient),
    'Doctor ID': doctor?.id,
    'Doctor name': doctor?.fullName,
    'Doctor category': doctor?.doctorType,
    'Hospital city': doctor?.city,
    'Speciality ID': doctor?.specialty?.id,
    'Speciality name': doctor?.specialty?.name,
    'Consult ID': appointment.id,
    'Appointment datetime': timeOf(appointment),
    'Consult mode': modeOf(appointment),
    'Is consultstarted': Boolean(appointment.isConsultStarted),
    User_Type: getUserType(family),
    'Patient gender': patient?.gender,
    'Mobile number': patient?.mobileNumber,
    'Medicine prescription': caseSheet?.medicinePrescription,
    'Diagnostic prescription': caseSheet?.diagnosticPrescription,
  });
}
