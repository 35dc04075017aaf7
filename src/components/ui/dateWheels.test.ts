/*
 * Checks how wheel positions become a date and which dates are refused, with the clock standing
 * still. Cases for days go through dayDial, where hours must not matter, and cases for times go
 * through timeDial, where the minute decides.
 */
import dayjs from 'dayjs';
import { dayDial, problemWith, timeDial } from './dateWheels';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 13, 5, 20) }));
afterEach(() => jest.useRealTimers());

const nothingAhead = { allowsFuture: false };
const notBefore = { earliest: new Date(2024, 2, 4, 12), allowsFuture: false };

test.each([
  ['today, until its last minute', '2024-03-05T23:59', nothingAhead, undefined],
  ['tomorrow', '2024-03-06T00:00', nothingAhead, /^This day lies ahead/],
  ['tomorrow where it may be', '2024-03-06T00:00', { allowsFuture: true }, undefined],
  ['the earliest day, from its first minute', '2024-03-04T00:00', notBefore, undefined],
  ['the day before that', '2024-03-03T13:05', notBefore, /^Please choose 04 Mar 2024 or a later day/],
])('a limit is kept by days: %s', (_, at, limits, problem) => {
  // Without a zone this text is read as local time, just as the wheels are.
  const date = new Date(at);
  const found = problemWith(dayDial, dayDial.dial(date), date, limits);
  expect(found ?? '').toMatch(problem ?? /^$/);
});

test('a day that there is not is no other day', () => {
  // Month counts from 0. In 2023 the date rolls over to 1 March, whose 1 is not the dialled 29.
  const told = (Year: number) => problemWith(dayDial, { Day: 29, Month: 1, Year }, new Date(), nothingAhead);
  expect([told(2024), told(2023)]).toEqual([undefined, 'There is no 29 Feb 2023.']);
});

// PM adds 12 to an hour of 0 to 11. The clock stands at 13:05:20, so 13:05 passes and 13:06 lies
// ahead.
test.each([
  [{ Hour: 1, Minute: 5, 'AM or PM': 12 }, '2024-03-05 13:05', undefined],
  [{ Hour: 0, Minute: 59, 'AM or PM': 12 }, '2024-03-05 12:59', undefined],
  [{ Hour: 0, Minute: 0, 'AM or PM': 0 }, '2024-03-05 00:00', undefined],
  [{ Hour: 1, Minute: 6, 'AM or PM': 12 }, '2024-03-05 13:06', timeDial.ahead],
])('%j is %s', (dialled, time, problem) => {
  const today = new Date(2024, 2, 5, 8);
  expect(dayjs(timeDial.read(dialled, today)).format('YYYY-MM-DD HH:mm')).toBe(time);
  expect(problemWith(timeDial, dialled, today, nothingAhead)).toBe(problem);
});
