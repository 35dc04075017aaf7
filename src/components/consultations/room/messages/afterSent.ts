import dayjs from 'dayjs';
import { AppConfig } from '@/config/AppConfig';
import { insertMessage } from '@/graphql/calls/consultations';
import { encrypt } from '@/platform/crypto/cipher';
import { storage } from '@/platform/storage';
import { recordsOf } from '../core/state';
import type { Room } from '../core/types';
import { codes } from '../protocol';
import { isAnswered } from './followUps';
import { noteOf, queryNotified } from './notes';

/** The storage key of the last notices "We have notified the query", one for each appointment. */
const KEY = 'saveAppointment';
const PAUSE_IN_MINUTES = 30;

type Notice = { appointmentId: string; date: string; sendDate: string };

function noticesIn(text: string | null): Notice[] {
  try {
    const stored: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

/** Tells the patient that the doctor has been notified, but not again for every text. */
async function postQueryNotifiedHeader({ appointment, channel }: Room, wasAnswered: boolean) {
  const { id: appointmentId, doctorInfo } = appointment;
  const notices = noticesIn(await storage.get(KEY));
  const last = notices.find((notice) => notice.appointmentId === appointmentId);
  const isDue = !last || dayjs().diff(last.sendDate, 'minute', true) >= PAUSE_IN_MINUTES;
  if (!isDue && !wasAnswered) return;
  await channel.publish(noteOf(appointment, codes.header, queryNotified(doctorInfo.displayName ?? '')));
  if (!isDue) return;
  const now = dayjs();
  const notice = { appointmentId, date: now.format('YYYY-MM-DD'), sendDate: now.toISOString() };
  await storage.set(KEY, JSON.stringify([...notices.filter((one) => one !== last), notice]));
}

async function notifyDoctorOfPostConsultMessage({ client, appointment, report }: Room, text: string) {
  const { id, patientId, doctorInfo } = appointment;
  try {
    await insertMessage(client, {
      fromId: patientId,
      toId: doctorInfo.id,
      eventName: 'APPOINTMENT',
      eventId: id,
      message: encrypt(text, AppConfig.Configuration.CRYPTO_SECRET_KEY),
      status: 'UNREAD',
      type: 'CHAT',
    });
  } catch (error) {
    report('insertMessage', error);
  }
}

/**
 * To be called before a text or file is sent, while the chat does not hold it yet. Returns a function to call once it
 * has been sent: after the consultation the doctor no longer looks into the chat, and is notified.
 */
export function beforeSending(room: Room) {
  const wasAnswered = isAnswered(room.appointment, recordsOf(room.latest()));
  return function afterPatientMessageSent(text: string) {
    if (room.latest().status !== 'COMPLETED') return;
    void postQueryNotifiedHeader(room, wasAnswered).catch(() => {});
    void notifyDoctorOfPostConsultMessage(room, text);
  };
}
