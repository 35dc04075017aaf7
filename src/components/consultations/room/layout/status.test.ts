/*
 * Runs statusLine through a table of states and minutes to the start, and compares the exact
 * words.
 */
import dayjs from 'dayjs';
import { statusLine } from './status';

/**
 * The minutes are handed in separately, so this date need not agree with them or with the clock.
 */
const time = dayjs('2030-05-04T11:30:00');
const calm = { isDoctorInRoom: false, isJuniorAttending: false };
/**
 * The rows with 3, 90 and 0 try the limits of the delay: 3 counts as 5, 90 as 60, and 0 takes the
 * configured delay.
 */
const late = (delayMinutes: number) => ({
  habits: { isDelayExpected: true, delayMinutes, skipsQuestions: false, hasJuniors: false },
});

test.each<[number, string, object, string]>([
  [1, 'PENDING', {}, 'Expected to join in 1 minute'],
  [45, 'PENDING', {}, 'Expected to join in 45 minutes'],
  [90, 'PENDING', {}, 'Expected to join in 1 hr 30 mins'],
  [3000, 'PENDING', {}, 'Consult on 04/05 at 11:30 AM'],
  [-3, 'PENDING', {}, 'Joining soon'],
  [10, 'PENDING', late(3), 'Expected to join between 11:30 AM to 11:35 AM'],
  [10, 'PENDING', late(90), 'Expected to join between 11:30 AM to 12:30 PM'],
  [10, 'PENDING', late(0), 'Expected to join between 11:30 AM to 12:00 PM'],
  [-3, 'PENDING', { isDoctorInRoom: true }, ''],
  [30, 'CANCELLED', {}, 'This appointment is cancelled.'],
  [
    30,
    'PENDING',
    { appointmentState: 'AWAITING_RESCHEDULE' },
    'Sorry, we had to reschedule this appointment. Please pick another slot.',
  ],
  [-3, 'COMPLETED', {}, ''],
])('%i minutes before the start, %s', (minutesToStart, status, more, line) => {
  // The row's own fields come last and win over the calm ones.
  const state = { ...calm, status, ...more };
  expect(statusLine(state, minutesToStart, time.toISOString(), true)).toBe(line);
});
