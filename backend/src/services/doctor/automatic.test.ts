/*
 * Plays whole consultations with the automatic doctor on a fake clock and reads the channel's log
 * to see what the doctor said. `patientWaiting` prepares an appointment that is due and a patient
 * who is present, which `attend` requires. Each test uses mobile numbers of its own, since
 * appointments and log live in memory and are shared.
 */
import { findingsOf } from '../../consultations/appointmentRecords.ts';
import { appointmentsOf } from '../../consultations/appointments.ts';
import '../../consultations/history.ts';
import { accountOf } from '../../core/accounts.ts';
import { patientOn } from '../channels/access.ts';
import { entriesOf, post } from '../channels/log.ts';
import { enter } from '../channels/presence.ts';
import { attend, playByHand } from './automatic.ts';
import { roomOf } from './voice.ts';

function patientWaiting(mobile: string) {
  const appointment = appointmentsOf(accountOf(mobile)).find(
    ({ mode, status, state }) => mode === 'ONLINE' && status === 'PENDING' && state === 'NEW',
  )!;
  appointment.at = Date.now();
  const room = roomOf(appointment);
  const me = patientOn(appointment);
  // Without an end, so the patient does not drop out of presence as the fake clock moves on.
  enter(room, me, Infinity);
  return {
    appointment,
    write: (message: string) => post(room, me, { message }),
    heard: () =>
      entriesOf(room)
        .filter(({ sender, isSignal }) => sender !== me && !isSignal)
        .map(({ message }) => (message as { message: string }).message),
  };
}

// The fake clock moves `Date.now()` too, which decides whether an appointment is due.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a doctor comes by itself, answers, completes and prescribes', async () => {
  const { appointment, write, heard } = patientWaiting('9800000431');
  void attend(appointment, 'http://localhost');
  await jest.advanceTimersByTimeAsync(15_000);
  expect(heard()).toEqual(['^^#startconsult', 'Hello Asha, how can I help you today?']);
  write('My head aches');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(heard()).toHaveLength(3);
  // The patient says no more.
  await jest.advanceTimersByTimeAsync(80_000);
  // 60 seconds of silence, then 5 before the end and 5 before the prescription make 70, within the
  // 80 passed.
  expect(heard().slice(3)).toEqual(['^^#stopconsult', '^^#appointmentComplete', '^^#followupconsult']);
  expect(appointment.status).toBe('COMPLETED');
  expect(findingsOf(appointment).diagnosis).toEqual(['Tension headache']);
});

test('nobody comes by itself where somebody plays the doctor, nor before the time', async () => {
  const played = patientWaiting('9800000432');
  const early = patientWaiting('9800000433');
  early.appointment.at = Date.now() + 10 * 60_000;
  void attend(played.appointment, 'http://localhost');
  void attend(early.appointment, 'http://localhost');
  // Comes after `attend` has begun, so this covers the second check, made once the doctor's pause
  // of six seconds is over.
  playByHand(played.appointment);
  await jest.advanceTimersByTimeAsync(60_000);
  expect([...played.heard(), ...early.heard()]).toEqual([]);
});
