/*
 * Checks that loadDay returns the times of one calendar day as the phone counts it, even when the
 * back end divides its days elsewhere. The first test asks with the signed-in client itself, while
 * the others replace its query with a stub to control the answers. The first two run inside
 * inTimeZones, the last one outside it.
 */
import dayjs from 'dayjs';
import { today } from '@/helpers/days';
import { signInForTests } from '../../../../../jest/signIn';
import { inTimeZones } from '../../../../../jest/timeZones';
import { dayOfSlot, loadDay } from './freeSlots';

inTimeZones(() => {
  test('a day holds all of its own times, in order, wherever the back end is', async () => {
    const { client } = await signInForTests('9716101001');
    // A day that has not begun yet, so times in its first hour can still be free.
    const day = dayjs(today()).add(2, 'day');
    // Works day and night.
    const source = { doctorId: '44a0a51b-7528-49ca-8dc5-30c78ed29740', mode: 'ONLINE' as const };
    const { slots, counts } = await loadDay(client, source, day.format('YYYY-MM-DD'));
    // Fractions of an hour are kept: 00:30 becomes 0.5 and 23:45 becomes 23.75. A time of the day
    // before would be negative, one of the day after 24 or more.
    const hours = slots.map((slot) => dayjs(slot).diff(day, 'hour', true));
    expect(hours).toEqual(hours.toSorted((one, other) => one - other));
    expect(hours[0]).toBeGreaterThanOrEqual(0);
    expect(hours[0]).toBeLessThan(1);
    expect(hours.at(-1)).toBeGreaterThanOrEqual(23);
    expect(hours.at(-1)).toBeLessThan(24);
    // Where loadDay adds its own count it puts it last, and a Map keeps the last pair of a key, so
    // that count replaces the one for the same day in the answer.
    expect(new Map(counts).get(day.format('YYYY-MM-DD'))).toBe(slots.length);
  });

  test('the evening is there although the rest of the day has times of its own', async () => {
    // As days of Greenwich: in the west the second one still belongs to the first day.
    const free: Record<string, string> = {
      '2030-05-10': '2030-05-10T11:00:00.000Z',
      '2030-05-11': '2030-05-11T02:00:00.000Z',
    };
    const { client } = await signInForTests('9716101002');
    // Days that are not in the record, such as 2030-05-09, get an empty list, as loadDay may ask
    // for both neighbours.
    const query = jest.fn(async ({ variables }) => {
      const slot = free[variables.DoctorAvailabilityInput.availableDate];
      return { data: { getDoctorAvailableSlots: { availableSlots: slot ? [slot] : [] } } };
    });
    const source = { doctorId: 'anybody', mode: 'ONLINE' as const };
    const { slots } = await loadDay({ ...client, query } as unknown as typeof client, source, '2030-05-10');
    // The expected list depends on the zone. Five hours behind Greenwich, 02:00 on the 11th is
    // 21:00 on the 10th, so both times belong to the day; in Greenwich only the first does.
    expect(slots).toEqual(Object.values(free).filter((slot) => dayOfSlot(slot) === '2030-05-10'));
  });
});

// An empty list passes the check that all times are of the day, so at network time loadDay returns
// without asking for the neighbours. Otherwise there would be three queries.
test('a day without free times is asked for once', async () => {
  const { client } = await signInForTests('9716101003');
  const query = jest.fn(async () => ({ data: { getDoctorAvailableSlots: { availableSlots: [] } } }));
  const source = { doctorId: 'anybody', mode: 'ONLINE' as const };
  await loadDay({ ...client, query } as unknown as typeof client, source, '2030-05-10');
  expect(query).toHaveBeenCalledTimes(1);
});
