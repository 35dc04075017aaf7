/*
 * Checks the rules for moving an appointment in tables whose times are minutes from now, negative
 * once the start has passed. The rows sit on both sides of each threshold, so a changed limit or
 * comparison shows up as a failing row.
 */
import dayjs from 'dayjs';
import { freeMoves, isAtLimit, isMovedByDoctor, isOpenForMove, mayBeMoved } from './model';
import type { ChangeableAppointment } from './types';

const appointment = (minutes: number, status: string, appointmentState = 'NEW'): ChangeableAppointment => ({
  id: 'a',
  patientId: 'p',
  appointmentDateTime: dayjs().add(minutes, 'minute').toISOString(),
  status,
  appointmentState,
});

// The threshold is inclusive: at -30 with 30 allowed the doctor is late, at -29 not yet. Lateness
// needs `PENDING`, while an awaited move counts as the doctor's even 60 minutes ahead.
test.each([
  [-29, 'PENDING', 'NEW', 30, false],
  [-30, 'PENDING', 'NEW', 30, true],
  [-30, 'COMPLETED', 'NEW', 30, false],
  [-10, 'PENDING', 'NEW', 10, true],
  [60, 'PENDING', 'AWAITING_RESCHEDULE', 30, true],
])(
  '%i minutes, %s, %s: late after %i is the doctor’s move: %s',
  (minutes, status, state, lateAfter, isDoctors) => {
    expect(isMovedByDoctor(appointment(minutes, status, state), lateAfter)).toBe(isDoctors);
  },
);

// `CONFIRMED` passes only because its start lies ahead; the other open rows pass by status
// although theirs is over.
test.each([
  [-60, 'COMPLETED', false],
  [-60, 'NO_SHOW', true],
  [-60, 'CALL_ABANDON', true],
  [-60, 'PENDING', true],
  [60, 'CONFIRMED', true],
])('%i minutes from now and %s, an appointment can be moved: %s', (minutes, status, isOpen) => {
  expect(isOpenForMove(appointment(minutes, status))).toBe(isOpen);
});

// After 3 moves the limit is reached, yet `freeMoves` still gives 1 because of its lower bound.
// The last expectation shows that an awaited move lifts the limit at every count.
test.each([
  [0, 3, false],
  [2, 1, false],
  [3, 1, true],
])('after %i moves %i are free', (rescheduleCount, left, isLimit) => {
  const check = { rescheduleCount, isPaid: false };
  expect(freeMoves(check)).toBe(left);
  expect(isAtLimit(appointment(60, 'PENDING'), check)).toBe(isLimit);
  expect(isAtLimit(appointment(60, 'PENDING', 'AWAITING_RESCHEDULE'), check)).toBe(false);
});

// With a doctor late after 10 minutes, a pending appointment is closed to moves from shortly
// before its start until 10 minutes past it. The last row proves that a cancelled status outweighs
// an awaited move.
test.each([
  ['before its last quarter of an hour', 16, 'PENDING', 'NEW', true],
  ['in its last quarter of an hour', 14, 'PENDING', 'NEW', false],
  ['while the doctor may still come', -9, 'PENDING', 'NEW', false],
  ['once the doctor is late', -11, 'PENDING', 'NEW', true],
  ['while it takes place', -11, 'IN_PROGRESS', 'NEW', false],
  ['after the patient missed it', -600, 'NO_SHOW', 'NEW', true],
  ['after the call broke off', -600, 'CALL_ABANDON', 'NEW', true],
  ['when the doctor asks for another time', 5, 'PENDING', 'AWAITING_RESCHEDULE', true],
  ['after it was cancelled', 600, 'CANCELLED', 'AWAITING_RESCHEDULE', false],
])('whether an appointment can be moved %s', (_, minutes, status, state, expected) => {
  expect(mayBeMoved(appointment(minutes, status, state), 10)).toBe(expected);
});
