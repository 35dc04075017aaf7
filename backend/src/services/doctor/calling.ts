import type { Appointment } from '../../consultations/appointments.ts';
import type { Steps } from './types.ts';
import { onPosted } from '../channels/log.ts';
import { roomOf, tellPhones, tellRoom } from './voice.ts';

const during: Appointment['status'][] = ['PENDING', 'IN_PROGRESS', 'PRESCRIPTION_PENDING'];
const passing = { isStored: false };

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

const call = (kind: 'audio' | 'video') => ({
  label: kind === 'audio' ? 'Call with sound' : 'Call with picture',
  during,
  take(appointment: Appointment) {
    const { name } = appointment.doctor;
    tellRoom(appointment, `^^callme\`${kind}^^`, {}, passing);
    const details = { isVideo: String(kind === 'video'), name };
    // Somebody in the room does not keep the family's other phones from ringing.
    tellPhones(appointment, 'call_start', `${name} is calling you.`, details);
  },
});

const convert = (kind: 'audio' | 'video', label: string) => ({
  label,
  during,
  take: (appointment: Appointment) => void tellRoom(appointment, `^^convert\`${kind}^^`, {}, passing),
});

/** Calls over the application, the telephone and the services of others. */
export const calling: Steps = {
  audioCall: call('audio'),
  videoCall: call('video'),
  toAudio: convert('audio', 'Go on with sound only'),
  toVideo: convert('video', 'Go on with picture'),
  endCall: {
    label: 'End the call',
    during: [...during, 'COMPLETED'],
    take(appointment, { kind, duration = lengthOf(takenAt.get(roomOf(appointment))) }) {
      const { id } = appointment.doctor;
      tellRoom(appointment, kind === 'audio' ? 'Audio call ended' : 'Video call ended', { id, duration });
      tellRoom(appointment, '^^callme`stop^^', { id });
    },
  },
  telephone: {
    label: 'Call by telephone',
    during,
    asks: { name: 'text', example: '08000000000' },
    take: (appointment, { text }) => void tellRoom(appointment, '^^#exotelCall', { exotelNumber: text }),
  },
  meet: {
    label: 'Invite to a meeting elsewhere',
    during,
    asks: { name: 'text', example: 'https://meetings.example.com/1' },
    take: (appointment, { text }) => void tellRoom(appointment, '^^#externalMeetingLink', { url: text }),
  },
};
