/*
 * Checks `healthChecksAhead` against a fixed clock, so the result does not depend on when the test
 * runs.
 */
import { healthChecksAhead } from './model';

const now = Date.parse('2030-05-01T10:00:00Z');
const at = (minutes: number, status: string) => ({
  appointmentStartDateTimeUTC: new Date(now + minutes * 60_000).toISOString(),
  status,
});

// Only 3000 and 1400 count: 1500 has failed, -5 has begun, and 0.5 is less than a full minute
// ahead.
test('counts booked health checks that have not begun', () => {
  const bookings = [
    at(3000, 'COMPLETED'),
    at(1500, 'FAILED'),
    at(1400, 'INPROGRESS'),
    at(-5, 'INPROGRESS'),
    at(0.5, 'COMPLETED'),
    null,
  ];
  expect(healthChecksAhead(bookings, now)).toBe(2);
  expect(healthChecksAhead(null, now)).toBe(0);
});
