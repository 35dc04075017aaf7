/*
 * Gives the steps with which a doctor starts, changes or ends a call. Each has a label, the
 * statuses in which it is offered and a `take` that sends a coded text into the room. Starting a
 * call also tells the phones, while changing between sound and picture concerns the room alone.
 */
import type { Appointment } from '../../consultations/appointments.ts';
import type { Steps } from './types.ts';
import { endCall, tellPhones, tellRoom } from './voice.ts';

const during: Appointment['status'][] = ['PENDING', 'IN_PROGRESS', 'PRESCRIPTION_PENDING'];
/**
 * An invitation to a call makes no sense when read later, so it is kept out of the history.
 */
const passing = { isStored: false };

const call = (kind: 'audio' | 'video') => ({
  label: kind === 'audio' ? 'Call with sound' : 'Call with picture',
  during,
  take(appointment: Appointment) {
    const { name } = appointment.doctor;
    tellRoom(appointment, `^^callme\`${kind}^^`, {}, passing);
    // `isVideo` is sent as the text "true" or "false", not as a boolean.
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
    take: endCall,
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
