import { healthChecksAhead } from './model';

const now = Date.parse('2030-05-01T10:00:00Z');
const at = (minutes: number, status: string, displayId: number) => ({
  appointmentStartDateTimeUTC: new Date(now + minutes * 60_000).toISOString(),
  status,
  displayId,
});

test('counts booked health checks that have not begun, the next first', () => {
  const bookings = [
    at(3000, 'COMPLETED', 1),
    at(1500, 'FAILED', 2),
    at(1400, 'INPROGRESS', 3),
    at(-5, 'INPROGRESS', 4),
    at(0.5, 'COMPLETED', 5),
    null,
  ];
  expect(healthChecksAhead(bookings, now).map(({ displayId }) => displayId)).toEqual(['3', '1']);
  expect(healthChecksAhead(null, now)).toEqual([]);
});
