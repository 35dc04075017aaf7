/*
 * Runs the patient's side of the consult room: queueing, joining the call, presence, messages and
 * documents. Nearly every resolver first passes roomOf, which refuses an appointment that has no
 * room, and many then record an event addressed to the doctor. Presence is kept on the appointment
 * itself, so what one request stores, a later one reads. Nothing here acts for the doctor, and
 * requests that claim that role are refused where a role is given.
 */
import { randomUUID } from 'node:crypto';
import { originOf, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { record } from '../core/outbox.ts';
import { fileAddress } from '../records/uploads.ts';
import { callAccess } from '../services/calls.ts';
import { anyAppointment, isBooked, ownAppointment, type Appointment } from './appointments.ts';

type Maybe<Value> = Value | null | undefined;

/** An appointment with a consult room; chats go on after the consultation. */
function roomOf(context: Context, id: Maybe<string>) {
  const appointment = ownAppointment(context, id);
  // Three different reasons share one refusal code, so a caller cannot tell a hospital visit from
  // an unbooked or a cancelled appointment.
  if (appointment.mode !== 'ONLINE' || !isBooked(appointment) || appointment.status === 'CANCELLED')
    throw refuse('INVALID_APPOINTMENT_ID');
  return appointment;
}

/** Tells the doctor something; a tester reads it at /dev/events. */
const tellDoctor = ({ account, doctor, id }: Appointment, name: string, data: object = {}) =>
  record(account.mobile, {
    service: 'doctor',
    name,
    data: { doctorId: doctor.id, appointmentId: id, ...data },
  });

export function addToConsultQueueWithAutomatedQuestions(
  _: unknown,
  { consultQueueInput: input }: { consultQueueInput?: Maybe<{ appointmentId: string }> },
  context: Context,
) {
  const appointment = roomOf(context, input?.appointmentId);
  // Stored on the appointment before the doctor is told, so the flag is set by the time the event
  // is recorded.
  appointment.answeredQuestions = true;
  tellDoctor(appointment, 'PATIENT_IN_QUEUE');
  return { totalJuniorDoctorsOnline: 0, isJdAllowed: appointment.doctor.hasJuniors, isJdAssigned: false };
}

type SessionArguments = {
  updateAppointmentSessionInput?: Maybe<{ appointmentId: string; requestRole: string }>;
};

/** Both sides join the same session, each with a token of its own. */
export function updateAppointmentSession(
  _: unknown,
  { updateAppointmentSessionInput: input }: SessionArguments,
  context: Context,
) {
  // The whole input may be missing. The id is then undefined, and it is left to ownAppointment to
  // deal with that before the role is looked at.
  const appointment = roomOf(context, input?.appointmentId);
  if (input?.requestRole !== 'PATIENT') throw refuse('FORBIDDEN');
  // The session comes from the appointment's id, and the role passed is fixed to PATIENT, so the
  // token is for this side whatever the input holds.
  const { session, token } = callAccess(appointment.id, 'PATIENT');
  return { sessionId: session, appointmentToken: token };
}

type PresenceArguments = {
  appointmentId?: Maybe<string>;
  userType?: Maybe<string>;
  userStatus?: Maybe<string>;
};

export function setAndGetNumberOfParticipants(
  _: unknown,
  { appointmentId, userType, userStatus }: PresenceArguments,
  context: Context,
) {
  const appointment = roomOf(context, appointmentId);
  if (userType === 'DOCTOR') throw refuse('FORBIDDEN');
  // Anything but LEAVING counts as present, a missing status included, so a plain call to learn
  // the number also marks the patient as there.
  appointment.isPatientPresent = userStatus !== 'LEAVING';
  const { isPatientPresent, isDoctorPresent } = appointment;
  // The doctor's flag may be unset, and !! turns that into false, since Number(undefined) would
  // make the sum NaN. With the doctor in the room, a patient who enters gets 2 and one who leaves
  // gets 1.
  return { NUMBER_OF_PARTIPANTS: Number(isPatientPresent) + Number(!!isDoctorPresent) };
}

type ConnectionArguments = { checkCallConnectionInput: { appointmentId: string; patientId: string } };

export function checkCallConnection(
  _: unknown,
  { checkCallConnectionInput: input }: ConnectionArguments,
  context: Context,
) {
  const appointment = roomOf(context, input.appointmentId);
  if (appointment.patient.id !== input.patientId) throw refuse('INVALID_PATIENT_ID');
  // Reports the flag that setAndGetNumberOfParticipants last stored; no connection is probed here.
  return { success: appointment.isPatientPresent };
}

export function sendPatientWaitNotification(
  _: unknown,
  { appointmentId }: { appointmentId: string },
  context: Context,
) {
  tellDoctor(roomOf(context, appointmentId), 'PATIENT_WAITS');
  return { status: true };
}

type Message = { fromId: string; toId: string; eventId: string };

export function insertMessage(
  _: unknown,
  { messageInput: message }: { messageInput?: Maybe<Message> },
  context: Context,
) {
  // eventId carries the id of the appointment, which is how a message finds its room.
  const appointment = roomOf(context, message?.eventId);
  // Only the direction from this patient to this doctor passes. A missing message fails as well,
  // because its fromId is undefined.
  const isBetween = message?.fromId === appointment.patient.id && message.toId === appointment.doctor.id;
  if (!isBetween) throw refuse('INVALID_PARTICIPANT');
  const notificationData = { id: randomUUID(), ...message };
  // The event names the message by its new id alone; the caller gets the same id back together
  // with the message.
  tellDoctor(appointment, 'MESSAGE', { id: notificationData.id });
  return { notificationData };
}

type DocumentArguments = {
  appointmentId: string;
  documentPath?: Maybe<string>;
  lumyxFileId?: Maybe<string>;
  source: string;
};

export function addChatDocumentV2(
  _: unknown,
  { appointmentId, documentPath, lumyxFileId, source }: DocumentArguments,
  context: Context,
) {
  const appointment = roomOf(context, appointmentId);
  if (source !== 'PATIENT') throw refuse('FORBIDDEN');
  // One of the two references is enough, and both are handed to fileAddress to work out the
  // address.
  if (!documentPath && !lumyxFileId) throw refuse('INVALID_DOCUMENT');
  const blobUrl = fileAddress(appointment.account, originOf(context), { documentPath, lumyxFileId });
  // A new id for each call, so adding the same file twice gives two documents. It also serves as
  // hashedDocumentId.
  const documentId = randomUUID();
  tellDoctor(appointment, 'DOCUMENT', { documentId });
  return {
    documentId,
    hashedDocumentId: documentId,
    blobUrl,
    lumyxFileId: lumyxFileId ?? '',
  };
}

type EventArguments = {
  doctorConsultEventInput: { consultID: string; eventName?: Maybe<string>; chatFormat?: Maybe<string> };
};

export function postConsultEventToDoctor(
  _: unknown,
  { doctorConsultEventInput: event }: EventArguments,
  context: Context,
) {
  const { eventName, chatFormat } = event;
  // roomOf runs before the event is recorded, so an appointment without a room leaves no trace.
  // The event's name is passed on as sent, without a check against a list.
  tellDoctor(roomOf(context, event.consultID), eventName ?? '', { chatFormat });
  return { response: { status: 'success' } };
}

/** The telephone reports it also while the application is closed; only who was called knows the identifier. */
export function updateCallKitNotificationReceivedStatus(
  _: unknown,
  { appointmentId }: { appointmentId: string },
) {
  // Takes no context, so the lookup is not tied to an account. An unknown id is reported in the
  // answer, where the other resolvers throw.
  const appointment = anyAppointment(appointmentId);
  if (!appointment) return { status: false, error: 'INVALID_APPOINTMENT_ID' };
  tellDoctor(appointment, 'CALL_NOTICE_RECEIVED');
  return { status: true, error: null };
}
