/*
 * Checks the pure functions behind the call's texts with a fixed time. Each case lays a few
 * changed fields over an idle call and a plain room, then compares just the texts it names.
 */
import type { RoomState } from '../core/state';
import type { RoomAppointment } from '../core/appointment';
import { callCodes, codes } from '../protocol';
import { callTexts, callTime, hasRecords } from './model';
import { noCall, type CallState } from './state';

/**
 * A fixed time in milliseconds, large enough that every start time below stays positive.
 */
const now = 10_000_000;
const SECOND = 1_000;
/**
 * Holds just the fields these tests need; the cast hides the rest from the compiler.
 */
const appointment = { doctorInfo: { id: '1', displayName: 'Dr. Rao' } } as RoomAppointment;
const state = { entries: [], areQuestionsPending: false, hasPatientJoined: false } as unknown as RoomState;
/**
 * Makes room entries from bare texts, with the position as token, so tokens differ within one
 * list.
 */
const written = (...messages: string[]) =>
  messages.map((message, index) => ({ token: String(index), record: { message } }));

// A call that has not started shows zeros. 63 seconds are 1 minute and 3 seconds; 3,723 seconds
// are 62 minutes and 3 seconds, of which the full hour is not shown.
test.each([
  [undefined, '00 : 00'],
  [now - 63 * SECOND, '01 : 03'],
  [now - 3_723 * SECOND, '02 : 03'],
])('how long a call has lasted: %s', (startedAt, text) => {
  expect(callTime(startedAt, now)).toBe(text);
});

/**
 * Partial, so that a case can leave out texts that do not matter to it.
 */
type Told = Partial<ReturnType<typeof callTexts>>;

test.each<[name: string, Partial<CallState>, Partial<RoomState>, Told]>([
  ['the doctor has called', {}, {}, { state: 'Connecting...', line: 'Connecting Call...', waiting: '' }],
  [
    'the patient came first, without records',
    {},
    { hasPatientJoined: true, areQuestionsPending: true },
    { state: '', line: '', waiting: 'Dr. Rao is yet to Join!' },
  ],
  [
    'the patient has waited for long',
    { startedAt: now - 301 * SECOND },
    { hasPatientJoined: true },
    { waiting: expect.stringContaining('still busy') as unknown as string },
  ],
  [
    'a colleague has turned both off',
    { isDoctorConnected: true, hasDoctorAudio: false, hasDoctorVideo: false },
    { role: 'JUNIOR' },
    { line: 'Dr. Rao`s team doctor  has turned off the audio/video' },
  ],
  [
    'a call with sound alone',
    { isDoctorConnected: true, isAudio: true, hasDoctorVideo: false },
    {},
    { line: '' },
  ],
  [
    'the network is too bad for pictures',
    { isDoctorConnected: true, isSoundOnly: true },
    {},
    { line: 'Falling back to audio due to bad network!!' },
  ],
  [
    'the patient hangs up before the doctor has come',
    { stage: 'ending', news: { text: 'You Disconnected the call' } },
    { hasPatientJoined: true },
    { state: 'Disconnecting...', line: 'You Disconnected the call', waiting: '' },
  ],
])('what is said when %s', (_name, call, room, told) => {
  // `noCall` supplies whatever a case does not mention, so a change to its defaults can alter
  // these results.
  const texts = callTexts({ appointment, state: { ...state, ...room } }, { ...noCall, ...call }, now);
  // Ignores texts the case leaves out, whereas an empty string demands that nothing is said.
  expect(texts).toMatchObject(told);
});

test('the doctor has the records until a call has ended', () => {
  // Pending questions alone do not count as records; a document among the entries does, even with
  // questions still pending.
  const asked = { ...state, areQuestionsPending: true };
  expect(hasRecords(asked)).toBe(false);
  expect(hasRecords({ ...asked, entries: written(codes.document) })).toBe(true);
  expect(hasRecords({ ...state, entries: written(callCodes.stop) })).toBe(false);
});
