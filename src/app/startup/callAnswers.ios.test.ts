/*
 * Plays the events of the iPhone's call screen and checks what the consult room, the doctor and
 * the system's call get to know. A helper signs in a patient, connects the call screen to that
 * patient's calls and builds the event data. With following switched off, announcements are
 * dropped, so an answer meets no call that was announced before. The tests share one call
 * identifier and a list of running announcements, which is emptied of pending work after each
 * test.
 */
import { waitFor } from '@testing-library/react-native';
import RNCallKeep, * as callKeep from 'react-native-callkeep';
import { RTCAudioSession } from 'react-native-webrtc';
import { forgetUser } from '@/common/session';
import { callOf, changeCall } from '@/components/consultations/room/incoming/doctorCalls';
import { isOnCallScreen, listenToCallScreen } from '@/platform/callScreen';
import { patientOnCall, play } from '../../../jest/patientOnCall';

/**
 * The module's own types declare no emit, hence the cast; through it the tests play the phone's
 * events.
 */
const { emit } = callKeep as unknown as { emit: (name: string, data: object) => void };
const callUUID = 'system-call';
const announced: Promise<void>[] = [];

/** The phone shows a call before the application hears of it. */
async function called(mobile: string, isFollowed = true) {
  const patient = await patientOnCall(mobile);
  const { id: appointmentId, patientId, doctorId } = patient.appointment;
  listenToCallScreen({
    // Announcements outlast the event that starts them, so their promises are collected. A refused
    // one is swallowed here, as its effect is checked on the call screen.
    onAnnounced: (notice) => isFollowed && announced.push(patient.calls.announce(notice).catch(() => {})),
    onAnswered: patient.calls.answer,
  });
  const payload = { appointmentId, patientId, doctorId, isVideo: true, name: 'Dr. Kavya Menon' };
  return { ...patient, show: (more = {}) => ({ callUUID, payload: { ...payload, ...more } }), appointmentId };
}

beforeEach(() => jest.clearAllMocks());
// Announcements must settle before the user is forgotten, or one could still write its call into
// the next test.
afterEach(async () => {
  await Promise.allSettled(announced);
  await forgetUser();
});

test('a call that was answered before the application had started is taken', async () => {
  const { show, openRoute, appointmentId } = await called('9800096105', false);
  // The spy has to be in place before the events, since the sound is activated while they are
  // replayed.
  const hearSound = jest.spyOn(RTCAudioSession, 'audioSessionDidActivate');
  // Events from before the start arrive as one batch, in their order: the answer carries just the
  // identifier, and the appointment has to come from the display event ahead of it.
  emit('didLoadWithEvents', [
    { name: 'RNCallKeepDidDisplayIncomingCall', data: show() },
    { name: 'RNCallKeepPerformAnswerCallAction', data: { callUUID } },
    { name: 'RNCallKeepDidActivateAudioSession' },
  ]);
  expect(hearSound).toHaveBeenCalled();
  const call = { routeName: 'ChatRoom', id: appointmentId, isCall: true, voipCallType: 'VIDEO' };
  await waitFor(() => expect(openRoute).toHaveBeenCalledWith(expect.objectContaining(call)));
});

test('a call that is accepted when the doctor has given up does not seem to go on', async () => {
  const { show, openRoute, appointment } = await called('9800096117', false);
  const { id, patientId, doctorId } = appointment;
  // Marks the call as over before the answer, so that answer() ends the system's calls and opens
  // the room without call details.
  changeCall({ id, patientId, doctorInfo: { id: doctorId }, appointmentDateTime: '' }, { state: 'over' });
  emit('didDisplayIncomingCall', show());
  emit('answerCall', { callUUID });
  await waitFor(() => expect(openRoute).toHaveBeenCalledWith(expect.not.objectContaining({ isCall: true })));
  expect(RNCallKeep.endAllCalls).toHaveBeenCalled();
});

test('a call that is rejected on the call screen is rejected for the doctor, and opens nothing', async () => {
  const { show, openRoute, heardByDoctor } = await called('9800000416');
  emit('didDisplayIncomingCall', show());
  emit('endCall', { callUUID });
  // The doctor's message is awaited first, so the second end comes when the rejection has already
  // been passed on.
  await waitFor(async () => expect(await heardByDoctor()).toHaveLength(1));
  // The system tells of the end of a call that is no longer there, too.
  emit('endCall', { callUUID });
  expect(openRoute).not.toHaveBeenCalled();
});

test('the call screen rings no longer than the doctor waits, and not for anybody else', async () => {
  const mobile = '9800096106';
  const { show, appointmentId } = await called(mobile);
  // The doctor is calling before the screen is shown, so the announcement finds a live call to
  // follow.
  await play(mobile, appointmentId, 'videoCall');
  emit('didDisplayIncomingCall', show());
  await waitFor(() => expect(callOf(appointmentId)?.state).toBe('ringing'));
  expect(isOnCallScreen(appointmentId)).toBe(true);
  await play(mobile, appointmentId, 'endCall');
  await waitFor(() => expect(RNCallKeep.reportEndCallWithUUID).toHaveBeenCalledWith(callUUID, 2));

  // Neither the lookup nor the message yields a profile of this user, so the announcement fails
  // and its cleanup takes the call off the screen: the second report.
  emit('didDisplayIncomingCall', show({ appointmentId: 'of-somebody-else', patientId: 'somebody-else' }));
  await waitFor(() => expect(RNCallKeep.reportEndCallWithUUID).toHaveBeenCalledTimes(2));
});
