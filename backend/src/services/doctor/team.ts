/*
 * Offers the steps around a junior doctor who collects details before the consultation, together
 * with notes that can be sent by hand. Nearly all are tied to PENDING, since they make sense only
 * until the doctor has come. None of them changes the appointment's status: they write to the
 * room, and the junior's coming and going changes who is present.
 */
import type { Appointment } from '../../consultations/appointments.ts';
import type { Steps } from './types.ts';
import { come, go, notify, tellRoom } from './voice.ts';

const during: Appointment['status'][] = ['PENDING'];

/**
 * Makes a step that only sends one code with a text to the room. `words` receives the doctor's
 * name when the step is taken, so one definition serves all doctors. The result is a plain object:
 * `autoReply` spreads it and then replaces `during` to be usable beyond PENDING.
 */
const note = (label: string, code: string, words: (doctor: string) => string) => ({
  label,
  during,
  take: (appointment: Appointment) =>
    void tellRoom(appointment, code, { automatedText: words(appointment.doctor.name) }),
});

/** Junior doctors ask for details before the doctor comes; some notes are sent without anybody's doing. */
export const team: Steps = {
  announceJunior: note(
    'Announce a junior doctor',
    '^^#firstMessage',
    (doctor) =>
      `A doctor from ${doctor}’s team will join you shortly to collect your medical details. These details are essential for ${doctor} to help you and will take around 3-5 minutes.`,
  ),
  noJunior: note(
    'All junior doctors are busy',
    '^^#secondMessage',
    (doctor) =>
      `Sorry, but all the members in ${doctor}’s team are busy right now. We will send you a notification as soon as they are available for collecting your details`,
  ),
  startJunior: {
    label: 'Bring in a junior doctor',
    during,
    // The junior is put in the room before the message is sent. The status stays PENDING, so the
    // doctor's own `start` is still possible afterwards.
    take(appointment) {
      const { name } = appointment.doctor;
      come(appointment, true);
      tellRoom(appointment, '^^#startconsultJr', {
        automatedText: `Hello, I am from ${name}'s team and have some questions before the consultation.`,
      });
      notify(appointment, 'chat_room', `A doctor from ${name}'s team is waiting for you.`, {
        doctorType: 'JUNIOR',
      });
    },
  },
  askLanguage: note(
    'Ask for the language',
    '^^#languageQue',
    () => 'In which language would you like to talk?',
  ),
  takeVitals: {
    label: 'Note that the vitals are complete',
    during,
    take: (appointment) => void tellRoom(appointment, '^^#vitalsCompletedByPatient'),
  },
  endJunior: {
    label: 'The junior doctor is done',
    during,
    // Empties the doctor's place before the farewell; `come` fills it again when the doctor
    // starts. The stop code is sent last, after the thanks, so it is the newest message in the
    // room.
    take(appointment) {
      const { name } = appointment.doctor;
      go(appointment);
      tellRoom(appointment, '^^#jdThankyou', { automatedText: 'Thank you for your answers.' });
      tellRoom(appointment, '^^#stopconsultJr', {
        automatedText: `${name} will be with you at the time of your appointment.`,
      });
    },
  },
  autoReply: {
    ...note(
      'Reply automatically',
      '^^#doctorAutoResponse',
      (doctor) => `${doctor} has your message and will answer soon.`,
    ),
    during: ['PENDING', 'IN_PROGRESS', 'PRESCRIPTION_PENDING', 'COMPLETED'],
  },
};
