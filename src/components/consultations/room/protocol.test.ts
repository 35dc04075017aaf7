/*
 * Checks two pure functions of the protocol: which records `isDrawn` lets into the chat, and which
 * channel `channelName` picks for an appointment.
 */
import { AppConfig } from '@/config/AppConfig';
import { callCodes, channelName, codes, isDrawn, type ChatMessage } from './protocol';

// Codes may sit in `message` or in `automatedText`, so the rows cover both places. The two rows of
// answers differ in `isVisible` alone.
test.each<[string, ChatMessage, boolean]>([
  ['a text', { message: 'Hello' }, true],
  ['nothing', {}, false],
  ['a text that only looks like a code', { message: '^^hello' }, true],
  ['a code that nobody here knows', { message: '^^#somethingNew' }, false],
  ['a request to call', { message: callCodes.videoRequest }, false],
  ['the end of a consultation', { message: codes.doctorEnds }, false],
  ['a prescription', { message: codes.prescription }, true],
  ['the first word of the steps', { message: 'welcome', automatedText: codes.steps }, false],
  ['a delay', { message: 'I am late', automatedText: codes.delay }, true],
  ['answers for the doctor alone', { message: '[]', automatedText: codes.assessment }, false],
  ['answers', { message: '[]', automatedText: codes.assessment, isVisible: true }, true],
])('%s: whether it shows in the chat', (_, record, expected) => {
  expect(isDrawn(record)).toBe(expected);
});

test('consultations share the channel of patient and doctor from the day of its launch', () => {
  // The date is day first, and `Date` counts months from 0, hence `month! - 1`.
  const [day, month, year] = AppConfig.Configuration.LONG_CHAT_LAUNCH_DATE.split('/').map(Number);
  const launch = new Date(year!, month! - 1, day).getTime();
  const at = (time: number) =>
    channelName({
      id: 'a1',
      patientId: 'p1',
      doctorInfo: { id: 'd1' },
      appointmentDateTime: new Date(time).toISOString(),
    });
  // One millisecond before the launch the appointment's own id is used; the launch instant itself
  // already counts as new.
  expect([at(launch - 1), at(launch)]).toEqual(['a1', 'p1-d1']);
});
