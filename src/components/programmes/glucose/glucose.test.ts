/*
 * Tests the helpers for glucose dates, the words of the vocabulary and the count of a patient's
 * readings. The date tests freeze the clock at 10 March 2024, 09:30, a Sunday, so their expected
 * days are fixed. The last test signs in and disturbs one query to follow a refused token.
 */
import { checkCurrentPatientGlucoseCount } from '@/helpers/programmes/glucose';
import { disturb } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { changedPrick, getDatesWithInRange, getStartEndDate, isPastDate, prickTexts } from './time';
import { checkIfLettersDigitsAndSpace, mealTypeMapping, readingEntryMapping } from './vocabulary';

// A clock left frozen by one test would also stop the timers of those after it.
afterEach(() => void jest.useRealTimers());

test('the window is the last week until days are chosen', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 9, 30) });
  const pattern = 'YYYY-MM-DD';
  // An object for the chosen days, even an empty one, outweighs the two dates that follow: the
  // result is today and the six days before it, 4 to 10 March.
  expect(getStartEndDate(pattern, {}, '2024-02-01', '2024-02-03')).toEqual({
    startDate: '2024-03-04',
    endDate: '2024-03-10',
  });
  // Without that object the dates count, and a start alone is also the end.
  const oneDay = { startDate: '2024-02-01', endDate: '2024-02-01' };
  expect(getStartEndDate(pattern, undefined, '2024-02-01')).toEqual(oneDay);
  // Days are compared, not moments: midnight of 10 March is earlier than 09:30 but still today,
  // while 23:59 on the 9th is past.
  expect([new Date(2024, 2, 10), new Date(2024, 2, 9, 23, 59)].map(isPastDate)).toEqual([false, true]);
});

test('days in a range are labelled by number and letter', () => {
  expect(getDatesWithInRange('2024-03-04', '2024-03-10')).toEqual({
    dateArray: ['', '04', '05', '06', '07', '08', '09', '10'],
    dayArray: ['', 'M', 'T', 'W', 'T', 'F', 'S', 'S'],
  });
  // The blank that leads both arrays is there even when the range runs backwards and holds no
  // days.
  expect(getDatesWithInRange('2024-03-10', '2024-03-04')).toEqual({ dateArray: [''], dayArray: [''] });
});

test.each([
  [
    'today is now, whatever time was picked before',
    '2024-03-07T08:00',
    'day',
    '2024-03-10T23:00',
    'Mar 10, 2024 09:30 AM',
  ],
  ['a day before keeps its time', '2024-03-10T08:00', 'day', '2024-03-07T09:30', 'Mar 07, 2024 08:00 AM'],
  ['a time to come is now', '2024-03-10T08:00', 'time', '2024-03-10T21:00', 'Mar 10, 2024 09:30 AM'],
  ['a day before takes any time', '2024-03-07T08:00', 'time', '2024-03-10T21:00', 'Mar 07, 2024 09:00 PM'],
] as const)('of a prick, %s', (_, at, part, picked, shown) => {
  // At 09:30 on the 10th, 21:00 that day is still to come and becomes now, but 21:00 applied to a
  // prick on the 7th is kept. The day of the picked value is ignored when the part is `time`.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 9, 30, 20) });
  const { date, time } = prickTexts(changedPrick(new Date(at), new Date(picked), part));
  expect(`${date} ${time}`).toBe(shown);
});

test('words are understood as they are written', () => {
  // A slash is accepted; a leading space, a comma and an empty text are not.
  expect(['2 rotis/1 bowl dal', ' dal', 'dal, rice', ''].map(checkIfLettersDigitsAndSpace)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  // Case matters: "Pre Meal" is known, "pre meal" gives undefined. An empty meal type, below,
  // becomes "NA" instead.
  expect(['Morning fasting', 'Pre Meal', 'pre meal'].map(readingEntryMapping)).toEqual([
    'MORNING_FASTING',
    'PRE_MEAL',
    undefined,
  ]);
  expect(['Snacks', ''].map(mealTypeMapping)).toEqual(['SNACKS', 'NA']);
});

test('a token that is refused is renewed, and the loader goes whatever happens', async () => {
  const { client } = await signInForTests('9800318101');
  const refuse = () => ({ errors: [{ message: 'FIREBASE_AUTH_TOKEN_ERROR: expired' }] });
  const recover = disturb('getBloodGlucoseReadingsCount', refuse);
  const loader: boolean[] = [];
  // The renewal fails as well, the worst case: the check must still resolve with undefined, try
  // only once and switch the loader off.
  const renewToken = jest.fn(() => Promise.reject(new Error('No connection')));
  const aid = { setLoading: (isLoading: boolean) => void loader.push(isLoading), renewToken };
  expect(await checkCurrentPatientGlucoseCount(client, 'test', 'anybody', aid)).toBeUndefined();
  recover();
  expect(renewToken).toHaveBeenCalledTimes(1);
  expect(loader).toEqual([true, false]);
});
