/*
 * Checks callTime at both edges of the business hours, and without any hours.
 */
import { AppConfig } from '@/config/AppConfig';
import { callTime } from './callTime';

// The rows rest on configured hours from 08:00 to 20:00, with the start included and the end not.
test.each([
  ['07:59', 'by 10am today'],
  ['08:00', 'within 15 minutes'],
  ['19:59', 'within 15 minutes'],
  ['20:00', 'by 10am tomorrow'],
])('who orders at %s is called %s', (clock, text) =>
  expect(callTime(new Date(`2027-03-03T${clock}`))).toBe(text),
);

test('without hours set by the operator the call comes tomorrow', () => {
  const { SLA_CALLING_BUSINESS_HOURS: hours } = AppConfig.Configuration;
  // Without start and end their minutes are NaN, and each comparison with NaN is false, even at
  // noon.
  jest.replaceProperty(AppConfig.Configuration, 'SLA_CALLING_BUSINESS_HOURS', {
    SLA_non_business_hours_nearest: '10am',
  } as typeof hours);
  expect(callTime(new Date('2027-03-03T12:00'))).toBe('by 10am tomorrow');
});
