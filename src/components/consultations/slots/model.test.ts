/*
 * Checks the pure helpers of the model: the tabs that can be booked, the strip of days with its
 * counts, and the titles of days. The clock is set to 14 June 2024 before each test, since the
 * strip and the titles count from today, and real timers return afterwards.
 */
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { setClock } from '../../../../jest/timeZones';
import { bookableTabs, countWord, dayTitle, firstTab, stripOf } from './model';

beforeEach(() => setClock('2024-06-14T10:00:00'));
afterEach(() => jest.useRealTimers());

const doctor = (
  availableModes: DoctorRecord['availableModes'],
  more: Partial<DoctorRecord> = {},
): DoctorRecord => ({
  id: 'd',
  doctorType: 'VELORA',
  availableModes,
  ...more,
});

test.each<[string, DoctorRecord, string[]]>([
  ['both', doctor(['BOTH']), ['Video Consult', 'Hospital Visit']],
  ['videos by request', doctor(['BOTH'], { allowBookingRequestForOnline: true }), ['Hospital Visit']],
  ['visits by request', doctor(['BOTH'], { allowBookingRequest: true }), ['Video Consult']],
  ['visits only', doctor(['PHYSICAL']), ['Hospital Visit']],
  ['videos only', doctor(['ONLINE']), ['Video Consult']],
])('a doctor with %s', (_, who, tabs) => {
  expect(bookableTabs(who)).toEqual(tabs);
  // A way to consult that the doctor does not offer gives way to one that they do.
  expect(firstTab(who, 'Video Consult')).toBe(tabs[0]);
});

// The map runs backwards, so the strip has to sort its keys to find the last day. The 14th and
// 15th are absent and count as 0, while the 18th is present without a count and so gets no word.
// Of the others, 2 is within the limit of 5 for "Few", and 6 is above it.
test('counts stand under their own dates, however late the answer begins', () => {
  const counts = new Map([
    ['2024-06-18', undefined],
    ['2024-06-17', 6],
    ['2024-06-16', 2],
  ]);
  const words = stripOf(counts).map(({ day, count }) => [day, countWord(count)]);
  expect(words).toEqual([
    ['2024-06-14', 'Not Available'],
    ['2024-06-15', 'Not Available'],
    ['2024-06-16', 'Few Available'],
    ['2024-06-17', 'Available'],
    ['2024-06-18', undefined],
  ]);
  expect(stripOf(new Map())).toEqual([]);
});

test.each([
  ['2024-06-14', 'Today, 14 Jun'],
  ['2024-06-15', 'Tomorrow, 15 Jun'],
  ['2024-06-22', 'Jun 22nd, 2024'],
])('the day %s is called %s', (day, title) => {
  expect(dayTitle(day)).toBe(title);
});
