/*
 * Pins down both forms that timeText gives: today has a padded hour, "05:30 PM", other days the
 * date and "5:30 PM".
 */
import dayjs from 'dayjs';
import { timeText, type OnlineAppointment } from './model';

test('writes the day of an appointment unless it is today', () => {
  const textOf = (appointmentDateTime: string) => timeText({ appointmentDateTime } as OnlineAppointment);
  expect(textOf(dayjs().hour(17).minute(30).toISOString())).toBe('Today, 05:30 PM');
  expect(textOf(dayjs('2024-03-14T17:30').toISOString())).toBe('14 Mar 2024, 5:30 PM');
});
