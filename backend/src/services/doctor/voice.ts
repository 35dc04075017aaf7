import type { Appointment } from '../../consultations/appointments.ts';
import { NEWS } from '../../consultations/booking.ts';
import { send } from '../../core/outbox.ts';
import { channelOf, patientOn } from '../channels/access.ts';
import { entriesOf, onPosted, post } from '../channels/log.ts';
import { enter, leave, presentOn } from '../channels/presence.ts';
import type { Input } from './types.ts';

/** Consultations of long ago have a channel of their own. */
export const roomOf = (appointment: Appointment) =>
  entriesOf(appointment.id).length || presentOn(appointment.id).length
    ? appointment.id
    : channelOf(appointment);

export const isPatientHere = (appointment: Appointment) =>
  presentOn(roomOf(appointment)).includes(patientOn(appointment));

/** What the patient has written since the doctor last prescribed something. */
export function toldBy(appointment: Appointment) {
  const entries = entriesOf(roomOf(appointment)).map(({ sender, message }) => {
    const { message: text = '', automatedText } = (message ?? {}) as Record<string, string>;
    return { text, isOwn: sender === patientOn(appointment) && !automatedText && !text.startsWith('^^') };
  });
  const last = entries.findLastIndex(({ text }) => text === '^^#followupconsult');
  return entries
    .slice(last + 1)
    .filter(({ isOwn }) => isOwn)
    .map(({ text }) => text)
    .join('. ');
}

const nameOf = ({ doctor }: Appointment) => `DOCTOR_${doctor.id}`;
const juniorOf = ({ doctor }: Appointment) => `JUNIOR_${doctor.id}`;

export function come(appointment: Appointment, isJunior = false) {
  enter(roomOf(appointment), isJunior ? juniorOf(appointment) : nameOf(appointment), Infinity);
  appointment.isDoctorPresent = true;
}

const dateOf = (at = Date.now()) => new Date(at).toISOString();

/** What the doctor writes or shares. */
export function say(appointment: Appointment, record: object, at?: number) {
  const { id } = appointment.doctor;
  const message = { ...record, id, sentBy: 'DOCTOR', messageDate: dateOf(at) };
  post(roomOf(appointment), nameOf(appointment), message, { at });
}

export const showTyping = (appointment: Appointment) =>
  post(roomOf(appointment), nameOf(appointment), 'doctor_typing_on', { isSignal: true });

/** What the doctor's side tells the room, which acts on it at once. */
export const tellRoom = (
  appointment: Appointment,
  message: string,
  companions: object = {},
  { isStored = true, at }: { isStored?: boolean; at?: number } = {},
) =>
  post(
    roomOf(appointment),
    nameOf(appointment),
    { isTyping: true, message, messageDate: dateOf(at), ...companions },
    { isStored, at },
  );

/** By channel, when the patient has joined the call that goes on. */
const takenAt = new Map<string, number>();
const joins: unknown[] = ['^^callme`accept^^', '^^#patientJoinedMeetingRoom'];

onPosted(({ channel, message }) => {
  const text = (message as { message?: unknown } | null)?.message;
  if (joins.includes(text)) takenAt.set(channel, takenAt.get(channel) ?? Date.now());
  if (text === '^^callme`stop^^') takenAt.delete(channel);
});

/** The length of a call as the chat writes it; one that nobody has taken has none. */
function lengthOf(start = Date.now()) {
  const seconds = Math.round((Date.now() - start) / 1_000);
  const parts = [Math.floor(seconds / 60), seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(' : ');
}

export function endCall(
  appointment: Appointment,
  { kind, duration = lengthOf(takenAt.get(roomOf(appointment))) }: Input = {},
) {
  const { id } = appointment.doctor;
  tellRoom(appointment, kind === 'audio' ? 'Audio call ended' : 'Video call ended', { id, duration });
  tellRoom(appointment, '^^callme`stop^^', { id });
}

/** Whoever leaves the room hangs up first. */
export function go(appointment: Appointment) {
  if (takenAt.has(roomOf(appointment))) endCall(appointment);
  for (const who of [nameOf(appointment), juniorOf(appointment)]) leave(roomOf(appointment), who);
  appointment.isDoctorPresent = false;
}

export function tellPhones(
  appointment: Appointment,
  type: string,
  text: string,
  data: Record<string, string> = {},
) {
  const { account, patient, doctor, id } = appointment;
  const details = {
    type,
    appointmentId: id,
    patientId: patient.id,
    patientName: patient.firstName ?? '',
    doctorId: doctor.id,
    doctorName: doctor.name,
    content: text,
  };
  send(account.mobile, { channel: 'push', text, data: { title: doctor.name, ...details, ...data } });
}

/** Who is in the room sees there what has happened; to others the telephone tells it. */
export const notify = (...[appointment, type, ...more]: Parameters<typeof tellPhones>) =>
  tellPhones(appointment, isPatientHere(appointment) ? NEWS : type, ...more);
