import dayjs from 'dayjs';
import { today } from '@/helpers/days';
import { signInForTests } from '../../../../../jest/signIn';
import { inTimeZones } from '../../../../../jest/timeZones';
import { loadDay } from './freeSlots';

inTimeZones(() => {
  test('a day holds all of its own times, in order, wherever the back end is', async () => {
    const { client } = await signInForTests('9716101001');
    const day = dayjs(today()).add(2, 'day');
    // Works day and night.
    const source = { doctorId: '44a0a51b-7528-49ca-8dc5-30c78ed29740', mode: 'ONLINE' as const };
    const { slots, counts } = await loadDay(client, source, day.format('YYYY-MM-DD'));
    const hours = slots.map((slot) => dayjs(slot).diff(day, 'hour', true));
    expect(hours).toEqual(hours.toSorted((one, other) => one - other));
    expect(hours[0]).toBeGreaterThanOrEqual(0);
    expect(hours[0]).toBeLessThan(1);
    expect(hours.at(-1)).toBeGreaterThanOrEqual(23);
    expect(hours.at(-1)).toBeLessThan(24);
    expect(new Map(counts).get(day.format('YYYY-MM-DD'))).toBe(slots.length);
  });
});
