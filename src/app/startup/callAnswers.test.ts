/*
 * Checks how answers given on the incoming-call notification reach the consult room and the
 * doctor, and when a closed phone may ring. The native module is replaced by an object whose taps
 * run the listeners registered by the application. A helper signs in a patient and links the
 * notification to that patient's calls; the ring test calls the background entry directly. Mock
 * calls are cleared before each test and the user is forgotten after it.
 */
import { waitFor } from '@testing-library/react-native';
import { requireOptionalNativeModule } from 'expo';
import { forgetUser } from '@/common/session';
import { callOf, changeCall } from '@/components/consultations/room/incoming/doctorCalls';
import { showAlert } from '@/platform/alerts';
import { listenToCallScreen } from '@/platform/callScreen';
import { storage } from '@/platform/storage';
import { patientOnCall, play } from '../../../jest/patientOnCall';
import { ringBehindOthers } from './calls';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// Refused with no further asking allowed, which leaves the phone's settings as the way to the
// camera.
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: false, status: 'denied' }),
}));
jest.mock('expo', () => {
  // Holds one listener per event, so listening again in a later test replaces the earlier
  // patient's listener. That is why remove may do nothing.
  const listeners = new Map();
  const notification = {
    show: jest.fn(),
    dismiss: jest.fn(),
    startListening: jest.fn(),
    addListener: (event: string, listener: unknown) => {
      listeners.set(event, listener);
      return { remove: () => {} };
    },
    /** The user taps a button of the notification. */
    tap: (event: string, answer: object) => listeners.get(event)(answer),
  };
  const actual = jest.requireActual<typeof import('expo')>('expo');
  // Other native modules still come from the real expo; just the call notification is swapped.
  const find = (name: string) =>
    name === 'IncomingCall' ? notification : actual.requireOptionalNativeModule<object>(name);
  return { ...actual, requireOptionalNativeModule: find };
});

type Notification = {
  show: jest.Mock;
  dismiss: jest.Mock;
  tap: (event: 'accept' | 'reject', answer: { appointment_id: string; call_type: string }) => void;
};
/**
 * The mock returns the same object for each request, so this is the one the application shows and
 * dismisses.
 */
const notification = requireOptionalNativeModule<Notification>('IncomingCall')!;

async function withNotification(mobile: string) {
  const patient = await patientOnCall(mobile);
  listenToCallScreen({ onAnnounced: patient.calls.announce, onAnswered: patient.calls.answer });
  // These keys are spelled as the native event spells them, unlike the camel case of the
  // application's own answers.
  const answer = { appointment_id: patient.appointment.id, call_type: 'VIDEO' };
  return { ...patient, tap: (event: 'accept' | 'reject') => notification.tap(event, answer) };
}

beforeEach(() => jest.clearAllMocks());
afterEach(forgetUser);

test('"accept" leads into the call, and offers the settings while the camera is refused', async () => {
  const { tap, openRoute, appointment } = await withNotification('9800096101');
  tap('accept');
  await waitFor(() => expect(openRoute).toHaveBeenCalled());
  expect(openRoute).toHaveBeenCalledWith(
    expect.objectContaining({
      routeName: 'ChatRoom',
      id: appointment.id,
      isCall: true,
      voipCallType: 'VIDEO',
    }),
  );
  // The room has opened by now all the same: answer() asks for the permissions without waiting for
  // the outcome.
  expect(showAlert).toHaveBeenCalledWith(
    'CAMERA',
    'Enable camera from settings for calls during consultation.',
    expect.anything(),
    expect.anything(),
  );
});

test('"reject" tells the doctor, and opens the room without a call', async () => {
  const { tap, openRoute, heardByDoctor } = await withNotification('9800096102');
  // No call has been announced, so this goes through reject(): it tells the doctor and opens the
  // room side by side, and the two results are awaited separately.
  tap('reject');
  await waitFor(() => expect(openRoute).toHaveBeenCalledWith(expect.objectContaining({ isCall: false })));
  await waitFor(async () => expect(await heardByDoctor()).toHaveLength(1));
});

test('who accepts when the doctor no longer calls comes into the room, and into no call', async () => {
  const { tap, openRoute, appointment } = await withNotification('9800096103');
  const { id, patientId, doctorId } = appointment;
  const called = { id, patientId, doctorInfo: { id: doctorId }, appointmentDateTime: '' };
  // With the state over, an accepted answer takes the branch that opens the room without isCall.
  changeCall(called, { state: 'over' });
  tap('accept');
  await waitFor(() => expect(openRoute).toHaveBeenCalledTimes(1));
  expect(openRoute).toHaveBeenCalledWith(expect.not.objectContaining({ isCall: true }));
});

test('a closed phone rings for its user alone, and no longer than the doctor waits', async () => {
  const mobile = '9800096104';
  const { appointment } = await withNotification(mobile);
  const { id: appointmentId, patientId, doctorId } = appointment;
  // Push data carries its flags as text: 'false' has to be read as an audio call, not as a truthy
  // string. The patient and doctor are both needed, since a call without them is not followed.
  const notice = { appointmentId, patientId, doctorId, isVideo: 'false', name: 'Dr. Kavya Menon' };
  // The signed-in user does not own this profile, so nothing is shown.
  await ringBehindOthers({ ...notice, patientId: 'somebody else' });
  // The second attempt has the right patient but no sign-in, which stops it just as well.
  await storage.remove('userLoggedIn');
  await ringBehindOthers(notice);
  expect(notification.show).not.toHaveBeenCalled();

  await storage.set('userLoggedIn', 'true');
  // The doctor calls before the phone rings, so that following the appointment finds a call under
  // way.
  await play(mobile, appointmentId, 'audioCall');
  // The phone stops the script as soon as this has ended.
  const end = jest.fn();
  // Not awaited here, as the promise stays open while the phone rings; end records the moment it
  // resolves.
  const ringing = ringBehindOthers(notice).then(end);
  await waitFor(() => expect(callOf(appointmentId)?.state).toBe('ringing'));
  const shown = [appointmentId, 'AUDIO', 'Dr. Kavya Menon is calling you', 'Audio call'];
  expect(notification.show.mock.calls).toEqual([shown]);
  expect(end).not.toHaveBeenCalled();
  await play(mobile, appointmentId, 'endCall');
  // The doctor's endCall is what lets this resolve; if it went unheard, the test would hang here
  // until its time limit.
  await ringing;
  expect(notification.dismiss).toHaveBeenCalledWith(appointmentId);
});
