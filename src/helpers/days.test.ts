/*
 * Checks that stored days, slots and lists keep their meaning for phones in different zones. The
 * network's clocks stand 5.5 hours ahead of Greenwich, and the expected texts are fixed, so they
 * have to hold in whichever zone the suite runs.
 */
import { inTimeZones, setClock } from '../../jest/timeZones';
import { getPrescriptionDate } from '@/helpers/records/healthRecords';
import { dayOf, dayToStore, networkRead, storedDay } from './days';
import { slotMoment } from './slots';

inTimeZones(() => {
  test.each([
    ['2026-12-31', '2026-12-31'],
    ['2026-12-31T00:00:00.000Z', '2026-12-31'],
    // Midnight at the network.
    ['2026-12-30T18:30:00.000Z', '2026-12-31'],
    [dayToStore('2026-12-31'), '2026-12-31'],
    // Moments of the network's morning and evening.
    ['2026-12-31T03:30:00.000Z', '2026-12-31'],
    ['2026-12-31T13:30:00.000Z', '2026-12-31'],
    [null, ''],
    ['soon', ''],
  ])('%s is the day %s', (stored, day) => expect(storedDay(stored)).toBe(day));

  test('a slot is named by the clocks of the network, wherever the phone is', () => {
    // 07:30 less 5.5 hours is 02:00 in Greenwich. Reading it back adds the same 5.5 hours, so both
    // directions must share one offset.
    const moment = slotMoment('2027-01-02', '07:30 AM');
    expect(moment).toBe('2027-01-02T02:00:00.000Z');
    expect(networkRead(moment).format('DD MMM, h:mm A')).toBe('02 Jan, 7:30 AM');
    expect(slotMoment('2027-01-02', undefined)).toBeNull();
    expect(networkRead(null).isValid()).toBe(false);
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
    // 18:30 in Greenwich on 30 December is midnight of the 31st at the network, hence the second
    // "Yesterday".
    expect(texts.map(getPrescriptionDate)).toEqual(['Today', 'Yesterday', 'Yesterday', '28 Dec', '05 Jan']);
    expect(dayOf(new Date())).toBe('2027-01-01');
    jest.useRealTimers();
  });
});
