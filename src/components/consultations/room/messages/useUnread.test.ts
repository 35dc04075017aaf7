/*
 * Checks the one-line texts that toldBy makes of chat records for a patient who does not see the
 * chat, and which records give no text.
 */
import { callCodes, codes, NO_CALL, VIDEO_ENDED, type ChatMessage } from '../protocol';
import { toldBy } from './useUnread';

const appointment = {
  id: 'a',
  patientId: 'p',
  appointmentDateTime: '',
  doctorInfo: { id: 'd', displayName: 'Dr. Rao' },
};

// Records without an id still get a text if their code has one, since they are not the patient's.
// The two ended calls differ in duration alone: NO_CALL means missed, while '02 : 10' was answered
// and gives undefined.
test.each<[string, ChatMessage, string | undefined]>([
  ['words of the doctor', { id: 'd', message: 'Write to me' }, 'Dr. Rao: Write to me'],
  ['words of the patient', { id: 'p', message: 'I am here' }, undefined],
  ['a document', { id: 'd', message: codes.document }, 'Dr. Rao has shared a document with you.'],
  ['another time', { isTyping: true, message: codes.anotherTime }, 'Dr. Rao asks for another time.'],
  [
    'a missed call',
    { id: 'd', isTyping: true, message: VIDEO_ENDED, duration: NO_CALL },
    'You missed a call of Dr. Rao.',
  ],
  ['a call that is over', { id: 'd', isTyping: true, message: VIDEO_ENDED, duration: '02 : 10' }, undefined],
  ['a note in the doctor’s name', { id: 'd', isTyping: true, message: codes.willConnect }, undefined],
  ['what both sides do', { isTyping: true, message: callCodes.accept }, undefined],
])('somebody who does not see the chat is told of %s or not', (_, record, text) => {
  expect(toldBy(record, appointment)).toBe(text);
});
