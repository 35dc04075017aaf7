import dayjs from 'dayjs';
import { codes, type ChatMessage } from '../protocol';
import { assessmentIn, phonePiecesOf, rowsOf } from './model';

const records = (...all: ChatMessage[]) => all.map((record, at) => ({ token: String(at), record }));

const at = (second: number) => new Date(Date.UTC(2027, 0, 1, 10, 0, second)).toISOString();
const ended = (id: string, second: number, duration: string) => ({
  token: String(second),
  record: { id, message: 'Video call ended', duration, messageDate: at(second) },
});

test.each([
  ['the doctor ended', [ended('d1', 1, '00 : 07'), ended('p1', 3, '00 : 08')], ['1']],
  ['the patient ended', [ended('p1', 1, '00 : 07'), ended('d1', 2, '00 : 07')], ['1']],
  ['was missed soon after another', [ended('p1', 1, '00 : 07'), ended('d1', 9, '00 : 00')], ['1', '9']],
])('a call that %s leaves one line', (_, entries, shown) => {
  expect(rowsOf(entries, 'p1').map(({ token }) => token)).toEqual(shown);
});

test('a side is shown at the first that it says, and a day where it begins', () => {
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
