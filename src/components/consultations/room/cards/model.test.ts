/*
 * Checks the pure functions behind the cards: the marking of rows by side and day, the search for
 * telephone numbers, and the reading of assessment answers that may be malformed.
 */
import dayjs from 'dayjs';
import { codes, type ChatMessage } from '../protocol';
import { assessmentIn, phonePiecesOf, rowsOf } from './model';

/**
 * Wraps bare records as entries, with the position as token.
 */
const records = (...all: ChatMessage[]) => all.map((record, at) => ({ token: String(at), record }));

test('a side is shown at the first that it says, and a day where it begins', () => {
  // The days are relative to now because rowsOf compares the first message with the current day;
  // yesterday's message therefore starts a new one.
  const [today, yesterday] = [dayjs(), dayjs().subtract(1, 'day')].map((day) => day.toISOString());
  const rows = rowsOf(
    records(
      { id: 'p1', message: 'one', messageDate: yesterday },
      { message: 'two', messageDate: yesterday },
      { message: codes.doctorLeaves, messageDate: today },
      { message: 'three', messageDate: today },
    ),
    'p1',
  );
  expect(rows.map(({ isPatients, isFirst, isNewDay }) => [isPatients, isFirst, isNewDay])).toEqual([
    [true, true, true],
    [false, true, false],
    // The day has changed with a record that leaves no trace.
    [false, false, false],
  ]);
});

// Nine digits are too few. Of fourteen, the first thirteen are taken, and a trailing comma is left
// out.
test.each([
  ['Call 123456789 now', [undefined, undefined, undefined]],
  ['+91-9811122233', ['+91-9811122233']],
  ['(0800)1234567, please', ['(0800)1234567', undefined]],
  ['12345678901234', ['1234567890123']],
])('the telephone numbers in "%s"', (text, numbers) => {
  expect(phonePiecesOf(text).map(({ number }) => number)).toEqual(numbers);
});

test('answers that cannot be read do not break the chat', () => {
  expect(['{', 'null', '[]', '', '[{"dynamicQuestions":null}]'].map(assessmentIn)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
    { dynamicQuestions: [] },
  ]);
});
