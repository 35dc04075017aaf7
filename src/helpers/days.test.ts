import { inTimeZones, setClock } from '../../jest/timeZones';
import { getPrescriptionDate } from '@/helpers/records/healthRecords';
import { dayOf, dayOfVisit, dayToStore, storedDay } from './days';

inTimeZones(() => {
  test.each([
    ['2026-12-31', '2026-12-31'],
    ['2026-12-31T00:00:00.000Z', '2026-12-31'],
    // Midnight at the network.
    ['2026-12-30T18:30:00.000Z', '2026-12-31'],
    [dayToStore('2026-12-31'), '2026-12-31'],
    // A moment is on the day that it has here.
    ['2026-12-31T23:10:00', '2026-12-31'],
    [null, ''],
    ['soon', ''],
  ])('%s is the day %s', (stored, day) => expect(storedDay(stored)).toBe(day));

  test('a visit is on the day that it is there', () => {
    expect(dayOfVisit('2027-01-06T03:30:00.000Z')).toBe('2027-01-06');
    expect(dayOfVisit('2027-01-06T13:30:00.000Z')).toBe('2027-01-06');
  });

  test('lists say how long ago a day was', () => {
    setClock('2027-01-01T20:00');
    const texts = [
      '2027-01-01',
      '2026-12-31T00:00:00.000Z',
      '2026-12-30T18:30:00.000Z',
      '2026-12-28',
      '2019-01-05',
    ];
    expect(texts.map(getPrescriptionDate)).toEqual([
      'Today',
      'Yesterday',
      'Yesterday',
      '28 Dec',
      '05 Jan 2019',
    ]);
    expect(dayOf(new Date())).toBe('2027-01-01');
    jest.useRealTimers();
  });
});
