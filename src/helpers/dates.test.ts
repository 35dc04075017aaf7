/*
 * Pins down how dates are counted, compared and worded. Most tests run under a clock set to ten in
 * the morning of 14 June 2024, inside the wrapper for time zones, so expected values must hold
 * wherever the device is. The tables show where each count rounds, and the rest cover missing and
 * unreadable dates. Lengths in minutes need no clock and are tested outside the wrapper.
 */
import { inTimeZones, setClock } from '../../jest/timeZones';
import * as dates from './dates';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * Counts from the set clock, because it reads the time only when called.
 */
const later = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();

inTimeZones(() => {
  beforeEach(() => setClock('2024-06-14T10:00:00'));
  afterEach(() => jest.useRealTimers());

  test('a birthday counts from its local midnight', () => {
    // On 14 June 2024 a birthday on the 15th has not come yet, which gives 23; one on the 14th
    // counts from the start of that day, which gives 24.
    expect(dates.getAge('2000-06-15')).toBe(23);
    expect(dates.getAge('2000-06-14')).toBe(24);
    expect(['', null, undefined].map(dates.getAge)).toEqual([0, 0, 0]);
    // 31 February does not roll over into March; it is as unreadable as a word.
    expect(['tomorrow', '2000-02-31'].map(dates.getAge)).toEqual([NaN, NaN]);
  });

  // The counts differ in how they round. Days are cut towards zero, so 2.9 gives 2 and -2.9 gives
  // -2. The minutes of the second count are cut in the same way and then raised by one, so 0 gives
  // 1. The third rounds to the nearest, and the last two round up.
  test.each([
    [
      dates.getDiffInDays,
      [
        [2.9 * DAY, 2],
        [-2.9 * DAY, -2],
        [-1, 0],
      ],
    ],
    [
      dates.getDiffInMinutes,
      [
        [10.5 * MINUTE, 11],
        [-10.5 * MINUTE, -9],
        [0, 1],
      ],
    ],
    [
      dates.getTimeDiff,
      [
        [30 * SECOND, 1],
        [29 * SECOND, 0],
        [-30 * SECOND, 0],
      ],
    ],
    [
      dates.timeDiffFromNow,
      [
        [29 * SECOND, 1],
        [-30 * SECOND, 0],
        [61 * SECOND, 2],
      ],
    ],
    [
      dates.timeDiffDaysFromNow,
      [
        [1.01 * DAY, 2],
        [-0.5 * DAY, 0],
      ],
    ],
  ] as const)('%p counts from now', (count, cases) => {
    // The span stands beside the result so that a failure shows which case it was.
    for (const [span, expected] of cases) expect([span, count(later(span))]).toEqual([span, expected]);
    expect(count('soon')).toBeNaN();
  });

  // Undefined may mean now, while null and an empty text do not: only undefined counts as today.
  test('nothing given: no difference, unreadable or now, as each count has it', () => {
    expect([null, '', undefined].map(dates.getDiffInDays)).toEqual([0, 0, 0]);
    expect([null, '', undefined].map(dates.getDiffInMinutes)).toEqual([0, 0, 0]);
    expect([null, '', undefined].map(dates.timeDiffFromNow)).toEqual([NaN, NaN, NaN]);
    expect([null, '', undefined].map(dates.isTodaysDate)).toEqual([false, false, true]);
  });

  test('a date without a time is midnight here for the calendar and in Greenwich for a count', () => {
    expect(dates.isTodaysDate('2024-06-14')).toBe(true);
    expect(dates.isTomorrowsDate('2024-06-15')).toBe(true);
    expect(dates.isTomorrowsDate('2024-06-14T23:59:59')).toBe(false);
    // Midnight in Greenwich is worked out apart from the local zone, so the count must come out
    // right in any zone.
    const greenwich = Date.parse('2024-06-15T00:00:00Z');
    expect(dates.timeDiffFromNow('2024-06-15')).toBe((greenwich - Date.now()) / MINUTE);
  });

  test('dates in words', () => {
    expect(dates.timeTo12HrFormat('2024-06-14T09:05:00')).toBe('9:05 AM');
    expect(dates.getFormattedDateTimeWithBefore('2024-03-05T19:30:00')).toBe('5th March before 07:30 PM');
    // Months are zero-based here: 30 November to 1 February. Only calendar months count, so barely
    // two months apart still gives 3.
    expect(dates.monthDiff(new Date(2023, 10, 30), new Date(2024, 1, 1))).toBe(3);
    // 1999 milliseconds after the epoch are cut to 1 second, not rounded to 2.
    expect(dates.convertDateToEpochFormat(new Date(1999))).toBe('$D_1');
    expect([null, new Date(NaN)].map(dates.convertDateToEpochFormat)).toEqual(['', '']);
    // The hour and minute are taken as local time in spite of the Z, and the seconds are dropped.
    expect(dates.getDateFormat('2024-03-05T10:45:59.000Z')).toEqual(new Date(2024, 2, 5, 10, 45));
    // 11, 12 and 13 take "th" although they end in 1, 2 and 3.
    const days = [1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 24, 30, 31];
    expect(days.map((day) => day + dates.getFormattedDaySubscript(day)).join(' ')).toBe(
      '1st 2nd 3rd 4th 11th 12th 13th 20th 21st 22nd 23rd 24th 30th 31st',
    );
  });

  test('an unreadable date says so', () => {
    for (const unreadable of [null, '', 'soon', '2024-13-45']) {
      const texts = [
        dates.timeTo12HrFormat(unreadable),
        dates.getFormattedDateTimeWithBefore(unreadable),
        dates.getDate(unreadable),
        dates.dateFormatter(unreadable),
        dates.getDateWithDay(unreadable),
      ];
      // A set keeps one copy of equal texts, so a single different result among the five would
      // fail.
      expect(new Set(texts)).toEqual(new Set(['Invalid date']));
    }
  });

  // Each unit is rounded up before the next is tried: 61 minutes read as 2 hours, and 23 hours and
  // a minute become 24 hours, so 1 day. Past instants and those about 31 years ahead give nothing.
  test.each([
    [-1, undefined],
    [30 * SECOND, '1 minute'],
    [59 * MINUTE, '59 minutes'],
    [60 * MINUTE, '1 hour'],
    [61 * MINUTE, '2 hours'],
    [23 * HOUR + MINUTE, '1 day'],
    [29.5 * DAY, '1 month'],
    [400 * DAY, '2 years'],
    [31 * 365 * DAY, undefined],
  ])('%d ms ahead reads %s', (span, expected) => {
    expect(dates.mhdMY(later(span))).toBe(expected);
  });

  test('days have names while they are near', () => {
    expect(dates.dateFormatter('2024-06-14T21:05:00')).toBe('Today, 9:05 PM');
    expect(dates.dateFormatter('2024-06-15T00:30:00')).toBe('Tomorrow, 12:30 AM');
    // Yesterday has no name here and gets the full date.
    expect(dates.dateFormatter('2024-06-13T21:05:00')).toBe('13 Jun 2024, 9:05 PM');
    expect(dates.dateFormatter('2024-06-16')).toBe('16 Jun 2024, 12:00 AM');
    // The two spaces after the weekday belong to the pattern.
    expect(dates.getDateWithDay('2024-06-16')).toBe('Sun,  16 Jun 2024, 12:00 AM');
    expect(dates.getDate()).toBe('14 Jun 2024, 10:00 AM');
    expect(dates.dateFormatterDDMM('2024-03-07T21:05:00', 'DD/MM')).toBe('07/03');
    expect(dates.timeDifferenceInDays(36 * HOUR, 0)).toBe(1.5);
  });
});

// Whole hours keep a space at the end, and under an hour the zero hours are still written.
test.each([
  [90, '1 hr 30 mins'],
  [61, '1 hr 1 min'],
  [150, '2 hrs 30 mins'],
  [60, '1 hour '],
  [119.7, '1 hr 60 mins'],
  [45.4, '0 hours 45 minutes'],
  [1, '0 hours 1 minute'],
  [0, '0 hours '],
])('%d minutes read "%s"', (minutes, expected) => {
  expect(dates.convertMinsToHrsMins(minutes)).toBe(expected);
});
