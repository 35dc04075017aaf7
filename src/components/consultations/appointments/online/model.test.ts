import dayjs from 'dayjs';
import { mayBeMoved, timeText, type OnlineAppointment } from './model';

const at = (minutes: number, status = 'PENDING', appointmentState = 'NEW') =>
  ({
    appointmentDateTime: dayjs().add(minutes, 'minute').add(5, 'second').toISOString(),
    status,
    appointmentState,
  }) as OnlineAppointment;

test.each([
  ['before its last quarter of an hour', at(16), true],
  ['in its last quarter of an hour', at(14), false],
  ['while the doctor may still come', at(-9), false],
  ['once the doctor is late', at(-11), true],
  ['while it takes place', at(-11, 'IN_PROGRESS'), false],
  ['after the patient missed it', at(-600, 'NO_SHOW'), true],
  ['after the call broke off', at(-600, 'CALL_ABANDON'), true],
  ['when the doctor asks for another time', at(5, 'PENDING', 'AWAITING_RESCHEDULE'), true],
])('whether an appointment can be moved %s', (_, appointment, expected) => {
  expect(mayBeMoved(appointment)).toBe(expected);
});

test('writes the day of an appointment unless it is today', () => {
  const textOf = (appointmentDateTime: string) => timeText({ appointmentDateTime } as OnlineAppointment);
  expect(textOf(dayjs().hour(17).minute(30).toISOString())).toBe('Today, 05:30 PM');
  expect(textOf(dayjs('2024-03-14T17:30').toISOString())).toBe('14 Mar 2024, 5:30 PM');
});
