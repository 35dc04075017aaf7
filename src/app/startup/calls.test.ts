/*
 * Runs doctors' calls through the real call logic: ringing, rejecting, refusing strangers and
 * recovering from a failed opening. The doctor's side is played as messages on the appointment's
 * channel, and the outcome is read from the call's state, the opened route, the alerts and what
 * the doctor hears. State changes arrive later than the messages, so they are waited for.
 * Forgetting the user after each test clears the calls they share.
 */
import { waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { forgetUser } from '@/common/session';
import { answerIn } from '@/components/consultations/room/incoming/answering';
import { callOf } from '@/components/consultations/room/incoming/doctorCalls';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { patientOnCall, play } from '../../../jest/patientOnCall';
import { toldBy } from '../../../jest/showWidget';

const callNow = (id: string) => callOf(id)?.state;

afterEach(forgetUser);

test('a call rings until the doctor gives up, and an old message about it rings no more', async () => {
  const mobile = '9800000401';
  const { calls, appointment } = await patientOnCall(mobile);
  const { id: appointmentId, patientId } = appointment;
  // Without a doctorId the message cannot stand in for the appointment, so this call rings through
  // the back end's answer.
  const notice = { appointmentId, patientId, isVideo: 'true', name: 'Dr. Kavya Menon' };
  await play(mobile, appointmentId, 'audioCall');
  await calls.announce(notice);
  await waitFor(() => expect(callOf(appointmentId)).toMatchObject({ kind: 'AUDIO', state: 'ringing' }));
  await play(mobile, appointmentId, 'endCall');
  await waitFor(() => expect(callNow(appointmentId)).toBe('over'));

  // No second announcement is made: the appointment is still followed after the first call, and
  // the new kind replaces AUDIO.
  await play(mobile, appointmentId, 'videoCall');
  await waitFor(() => expect(callOf(appointmentId)).toMatchObject({ kind: 'VIDEO', state: 'ringing' }));
  // Starting and ending the consultation, rather than the call, is what later makes an old message
  // worthless.
  await play(mobile, appointmentId, 'start');
  await play(mobile, appointmentId, 'end');
  await waitFor(() => expect(callNow(appointmentId)).toBe('over'));
  await forgetUser();
  // Forgetting the user removed the sign-in. Without it announce would stop at its first check and
  // never get to ask whether the consultation is over.
  await storage.set('userLoggedIn', 'true');
  await calls.announce(notice);
  // Undefined rather than 'over': the old record is gone and the message has created no new one.
  expect(callNow(appointmentId)).toBeUndefined();
});

test('the doctor learns of a rejected call', async () => {
  const { calls, openRoute, hideVelAlert, heardByDoctor, appointment } = await patientOnCall('9800000402');
  // A link may name anybody; the channel is that of the appointment all the same.
  await calls.rejectCall(`${appointment.id}+somebody+else`);
  expect(openRoute).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'ChatRoom', isCall: false }));
  // A question of the screen before does not lie over the room.
  expect(hideVelAlert).toHaveBeenCalled();
  const channel = `${appointment.patientId}-${appointment.doctorId}`;
  const data = { channel, message: expect.objectContaining({ message: '^^#PATIENT_REJECTED_CALL' }) };
  await waitFor(async () => expect(await heardByDoctor()).toEqual([expect.objectContaining({ data })]));
});

test("somebody else's call does not ring, and their consult room stays shut", async () => {
  const { appointment } = await patientOnCall('9800000403');
  // The second sign-in takes over, which turns the first patient's appointment into somebody
  // else's.
  const { calls, openRoute, showVelAlert, heardByDoctor } = await patientOnCall('9800000404');
  const { id: appointmentId, patientId, doctorId } = appointment;
  // The message names a patient, but not one of this user's, so it cannot replace the failed
  // lookup and the error is passed on.
  await expect(calls.announce({ appointmentId, patientId, doctorId })).rejects.toBeDefined();
  expect(callNow(appointmentId)).toBeUndefined();

  // This resolves although the lookup fails: telling the doctor logs its error, and opening the
  // room turns its own into the alert below.
  await calls.rejectCall(`${appointment.id}+${appointment.patientId}+${appointment.doctorId}`);
  expect(openRoute).not.toHaveBeenCalled();
  expect(await heardByDoctor()).toEqual([]);
  expect(showVelAlert.mock.calls[0]?.[0]).toMatchObject({
    title: 'Uh oh.. :(',
    CTAs: [{ text: 'CANCEL' }, { text: 'RETRY' }],
  });
  // Button 1 is RETRY. It runs the same opening again, which fails again and asks a second time.
  showVelAlert.mock.calls[0]?.[0].CTAs?.[1]?.onPress?.();
  await waitFor(() => expect(showVelAlert).toHaveBeenCalledTimes(2));
});

test('who gives up a call that could not be opened goes home, but not from another consultation', async () => {
  const mobile = '9800000405';
  const { calls, showVelAlert } = await patientOnCall(mobile);
  await calls.answerCall('unknown+VIDEO');
  // Kept from the first alert, raised while no room was open, and pressed twice below: what counts
  // is whether a room is open at the press.
  const cancel = showVelAlert.mock.calls[0]?.[0].CTAs?.[0]?.onPress;
  const wentHome = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, wentHome);
  // Registers an open room for another appointment, which is what the cancel button looks for.
  const closeRoom = answerIn({ appointmentId: 'other', doctorId: 'd1', isInFront: true, answer: jest.fn() });
  cancel?.();
  expect(wentHome).not.toHaveBeenCalled();
  // The same failure now happens during a consultation, so it is reported under the chat room with
  // that room's doctor, d1.
  await calls.answerCall('unknown+VIDEO');
  await toldBy(mobile, 'Patient API_Error', {
    'Screen Name': 'chat_room',
    'API Name': 'getAppointmentData',
    'Doctor ID': 'd1',
    'Error Name': 'GraphQL error: INVALID_APPOINTMENT_ID',
  });
  // Once the room is closed, the very same button leads home.
  closeRoom();
  cancel?.();
  expect(wentHome).toHaveBeenCalledTimes(1);
  // Ends the subscription, so later navigation does not reach this listener.
  stop();
});
