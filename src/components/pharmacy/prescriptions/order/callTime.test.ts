import { callTime } from './callTime';

test.each([
  ['07:59', 'by 10am today'],
  ['08:00', 'within 15 minutes'],
  ['19:59', 'within 15 minutes'],
  ['20:00', 'by 10am tomorrow'],
])('who orders at %s is called %s', (clock, text) =>
  expect(callTime(new Date(`2027-03-03T${clock}`))).toBe(text),
);
