/*
 * Checks the three rules about texts after a consultation against short, hand-built chats: how
 * many are left, when the rules must be told, and whether the doctor has answered. The records are
 * matched by sender id, code and appointment id, so the fixtures carry little else.
 */
import { codes, type ChatMessage } from '../protocol';
import { countFollowUpMessagesLeft, isAnswered, needsFollowUpNotice } from './followUps';

const appointment = {
  id: 'a2',
  patientId: 'p1',
  appointmentDateTime: '2026-01-01T10:00:00Z',
  doctorInfo: { id: 'd1' },
};
const LIMIT = 3;

const prescription = (appointmentId: string): ChatMessage => ({
  id: 'd1',
  message: codes.prescription,
  transferInfo: { appointmentId },
});
const rules: ChatMessage = { id: 'd1', message: codes.followUpRules };
/**
 * Has the doctor's id, but its automatedText keeps it from counting as an answer.
 */
const note: ChatMessage = { id: 'd1', message: codes.header, automatedText: 'We have told the doctor' };
const text: ChatMessage = { id: 'p1', message: 'How long?' };
const file: ChatMessage = { id: 'p1', message: codes.document };
const answer: ChatMessage = { id: 'd1', message: 'A week', sentBy: 'DOCTOR' };

// In the second case the note does not reset the count, so two texts leave 3 - 2 = 1. Four texts
// would give -1, which is held at 0. A second prescription counts as an answer, so the one text
// after it leaves 2. In the last case nothing follows the prescription of a2, so the full limit
// holds.
test.each<[string, ChatMessage[], number]>([
  ['before a prescription all are left', [text, text, text, text], 3],
  ['files do not count', [prescription('a2'), rules, text, note, text, file], 1],
  ['at the end none are left', [prescription('a2'), rules, text, text, text, text], 0],
  ['an answer gives them back', [prescription('a2'), rules, text, text, answer], 3],
  [
    'a corrected prescription gives them back, too',
    [prescription('a2'), rules, text, text, prescription('a2'), text],
    2,
  ],
  [
    'the talk of a later consultation does not count',
    [prescription('a1'), rules, text, text, text, text, prescription('a2')],
    3,
  ],
])('%s', (_, records, left) => {
  expect(countFollowUpMessagesLeft(appointment, records, LIMIT)).toBe(left);
});

// The rules told for a1 do not serve for a2: its own prescription makes the notice due, and the
// rules after it settle that.
test('the rules are told after the prescription of each consultation', () => {
  const first = [prescription('a1'), rules];
  const all = [first, [...first, prescription('a2')], [...first, prescription('a2'), rules]];
  expect(all.map((records) => needsFollowUpNotice(appointment, records))).toEqual([false, true, false]);
});

// The last chat has an answer but no prescription, so it is ordinary talk and gives false.
test('a query is answered by the doctor, and not by the rules or by the patient', () => {
  const begin = [prescription('a2'), rules];
  const all = [begin, [...begin, text], [...begin, text, answer], [answer]];
  expect(all.map((records) => isAnswered(appointment, records))).toEqual([false, false, true, false]);
});
