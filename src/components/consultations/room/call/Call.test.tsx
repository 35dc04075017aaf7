/*
 * Runs the patient's side of a call against a local backend and checks what the patient sees, what
 * is written to the chat and which events are logged. `enter` signs a patient in, makes an
 * appointment and opens `Room`, then hands back tools to play the doctor: `play` posts a step to
 * the backend, `answer` joins the same session as a second party. `written` and `logged` read the
 * results back from the backend. Each test uses its own mobile number, which keeps its messages
 * and events apart from those of the others. Mocks are undone and doctors leave after each test.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { mediaDevices } from 'react-native-webrtc';
import { forgetUser } from '@/common/session';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { joinCall, type Call } from '@/platform/calls';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { cut } from '../../../../../jest/webrtc';
import type { RoomEntry } from '../core/types';
import { useRoom } from '../core/useRoom';
import { CallBar } from './CallBar';
import { CallLayer } from './CallLayer';
import { useCall } from './useCall';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true, canAskAgain: true, status: 'granted' }),
}));

const { localBackend } = settings;
/**
 * Doctors who have joined in the running test. `answer` adds them, and the clean-up after the test
 * makes them leave.
 */
const doctors: Call[] = [];

afterEach(async () => {
  // Mocks go first, so that leaving and signing out run with the real `fetch` and `getUserMedia`.
  jest.restoreAllMocks();
  // `splice(0)` empties the list while handing over its items, so no doctor is asked to leave
  // again after the next test.
  for (const doctor of doctors.splice(0)) doctor.leave();
  // Ends the listening to calls that the patient has left waiting.
  await forgetUser();
});

/** The part of a consult room that shows calls. */
function Room() {
  const { params } = useRoute<RouteProp<{ room: RoomEntry }>>();
  const room = useRoom(params);
  // The bar and the layer must share this one call: minimising it in the layer is what makes the
  // bar offer the way back.
  const call = useCall(room);
  return (
    <View>
      <CallBar room={room} call={call} />
      <CallLayer room={room} call={call} />
    </View>
  );
}

/** Opens the room of the next appointment, whose doctor is played by the test. */
async function enter(mobile: string, entry: Partial<RoomEntry> = {}) {
  const { client } = await signInForTests(mobile);
  const post = async (body: object) => {
    const answer = await fetch(`${localBackend}/dev/doctor`, {
      method: 'POST',
      body: JSON.stringify({ mobile, ...body }),
    });
    return (await answer.json()) as { id: string };
  };
  const { id } = await post({ step: 'now' });
  const { data } = await getAppointmentDataDetails(client, id);
  // The backend has just made this appointment. If it were missing, the test would stop here with
  // an error.
  const appointment = data.data.getAppointmentData!.appointmentsHistory![0]!;
  // Kept as a function so that a test can unmount the room and open it again for the same
  // appointment. Fields in `how` win over the defaults.
  const open = (how: Partial<RoomEntry>) => showTo(mobile, Room, { data: appointment, ...how });
  await open(entry);
  const state = async () =>
    (await (await fetch(`${localBackend}/dev/doctor/state?mobile=${mobile}&appointment=${id}`)).json()) as {
      appointments: { id: string; isPatientHere: boolean }[];
      chosen: { messages: { isFromPatient: boolean; message: { message: string; duration?: string } }[] };
    };
  // The room misses messages that are sent before it listens.
  await waitFor(async () => {
    const { appointments } = await state();
    expect(appointments.find((one) => one.id === id)?.isPatientHere).toBe(true);
  });
  return {
    open,
    name: appointment.doctorInfo!.displayName!,
    // `act` lets React finish the updates that the step sets off, and `void` drops the answer,
    // since callers just wait.
    play: (step: string, more = {}) => act(async () => void (await post({ appointment: id, step, ...more }))),
    async answer() {
      const ask = () => fetch(`${localBackend}/dev/doctor/call?appointment=${id}`);
      const access = await act(async () => (await ask()).json());
      // The doctor uses the same call code as the patient, with the session and token that the
      // backend gives out for this appointment.
      const doctor = joinCall({
        projectKey: '',
        sessionId: access.session,
        token: access.token,
        streamName: 'doctor',
        cameraPosition: 'front',
        publishVideo: true,
        publishAudio: true,
        subscribeToVideo: true,
        sessionEvents: {},
        publisherEvents: {},
        subscriberEvents: {},
      });
      doctors.push(doctor);
      return doctor;
    },
    // Texts of the patient's messages, with the duration appended where there is one: "Audio call
    // ended" with "00 : 05" reads "Audio call ended 00 : 05". Messages of the doctor are left out.
    written: async () =>
      (await state()).chosen.messages
        .filter(({ isFromPatient }) => isFromPatient)
        .map(({ message: { message, duration } }) => [message, duration].filter(Boolean).join(' ')),
    logged: async () =>
      (
        (await (await fetch(`${localBackend}/dev/events?mobile=${mobile}`)).json()) as Record<
          string,
          string
        >[]
      )
        .filter(({ service }) => service === 'calls')
        .map(({ name }) => name),
  };
}

const press = (id: string) => userEvent.press(screen.getByTestId(id));

test('the patient joins the doctor, is cut off and back, ends the call, and can join again', async () => {
  const { name, play, answer, written, logged } = await enter('9811420101');
  await play('videoCall');
  await userEvent.press(await screen.findByText(/^JOIN CALL/));
  await screen.findByText(new RegExp(`^${name} is `));
  const doctor = await answer();
  await screen.findByText(/^Connected \d\d : \d\d$/);
  await screen.findByLabelText(`Picture of ${name}`);

  // The doctor stays connected and just stops sending pictures, which the patient must be told in
  // words.
  doctor.update({ publishVideo: false });
  await screen.findByText(`${name} has turned off the video`);
  await press('button-microphone');
  expect(screen.getByText('Your audio is off')).toBeOnTheScreen();

  await act(async () => cut());
  await screen.findByText('Reconnected');
  await press('button-collapse');
  // Collapsing hides the controls but keeps the call, so the bar can lead back to it.
  expect(screen.queryByTestId('button-endCall')).toBeNull();
  await press('button-returnToCall');

  await press('button-endCall');
  await screen.findByText('You Disconnected the call');
  // The text about the end comes while the call is still closing. The controls go once it has
  // closed.
  await waitFor(() => expect(screen.queryByTestId('button-endCall')).toBeNull());
  await waitFor(async () => expect(await written()).toContain('^^callme`stop^^'));
  const texts = await act(written);
  // Compared by its beginning, because the duration follows in the same text. Exactly one such
  // message may be written per call.
  expect(texts.filter((text) => text.startsWith('Video call ended'))).toHaveLength(1);
  // Other events and another order are allowed; these three must be among them.
  expect(await act(logged)).toEqual(
    expect.arrayContaining(['PATIENT_CLICK_JOIN', 'DOCTOR_RECONNECTED', 'PATIENT_END_CALL']),
  );
  // The patient hung up but the doctor did not, so the invitation is back.
  expect(screen.getByText(/^JOIN CALL/)).toBeOnTheScreen();
});

test('a call that was taken on the call screen begins with sound alone, and the doctor ends it', async () => {
  // With `isCall` the room goes straight into the call, without a press on the bar.
  const { name, play, answer, written } = await enter('9811420102', { isCall: true, callType: 'AUDIO' });
  await screen.findByText('Connecting Call...');
  expect(screen.getByText('Your video is off')).toBeOnTheScreen();
  await answer();
  await screen.findByText(/^Connected/);
  expect(screen.queryByText(`${name} has turned off the video`)).toBeNull();
  await play('endCall', { kind: 'audio', duration: '00 : 05' });
  await screen.findByText('Call has been ended by doctor.');
  await waitFor(async () => expect(await written()).toContain('^^callme`stop^^'));

  // There is no call left to end: the next thing that the patient's side writes is about the next call.
  const before = await act(written);
  expect(before.join()).toContain('Audio call ended');
  await play('endCall', { kind: 'audio' });
  await play('videoCall');
  await userEvent.press(await screen.findByText(/^JOIN CALL/));
  const joined = '^^#patientJoinedMeetingRoom';
  // Waits for the new message first, so that the comparison below sees the finished list.
  await waitFor(async () => expect(await written()).toContain(joined));
  // The whole list is compared in order, so a second "Audio call ended" from the repeated
  // `endCall` step would fail here.
  expect(await act(written)).toEqual([...before, joined]);
});

test('a patient who has left the room during a call can come back into it until the doctor hangs up', async () => {
  const { open, play } = await enter('9811420107');
  await play('videoCall');
  await userEvent.press(await screen.findByText(/^JOIN CALL/));
  await screen.findByTestId('button-endCall');
  // Leaves the room without ending the call. The room opened next has to find out anew that the
  // doctor waits.
  await screen.unmount();
  await open({});
  await screen.findByText(/^JOIN CALL/);
  await play('endCall', { kind: 'video' });
  await waitFor(() => expect(screen.queryByText(/^JOIN CALL/)).toBeNull());
});

test('nobody waits in a call for a doctor who has ended the consultation', async () => {
  const { play } = await enter('9811420106');
  await play('start');
  await play('videoCall');
  await userEvent.press(await screen.findByText(/^JOIN CALL/));
  await screen.findByTestId('button-endCall');
  // Ends the consultation, not just the call: the call must close, and no invitation may follow.
  await play('end');
  await screen.findByText('Call has been ended by doctor.');
  await waitFor(() => expect(screen.queryByTestId('button-endCall')).toBeNull());
  expect(screen.queryByText(/^JOIN CALL/)).toBeNull();
});

test('without a way into the call the patient is back in the room and can try again', async () => {
  const { play } = await enter('9811420103');
  await play('videoCall');
  // Makes the request for the session fail until `mend` is called. It must be mended before the
  // retry, or that would fail too.
  const mend = disturb('updateAppointmentSession', 'noConnection');
  await userEvent.press(await screen.findByText(/^JOIN CALL/));
  await screen.findByText('Uh oh.. :(');
  expect(screen.queryByTestId('button-endCall')).toBeNull();
  mend();
  await userEvent.press(screen.getByTestId('button-RETRY'));
  await screen.findByTestId('button-endCall');
});

test('a call that the doctor ends before the patient is in does not begin', async () => {
  // The real `fetch` is kept under another name, since calling the mocked one from inside the mock
  // would go round without end.
  const { fetch: send } = globalThis;
  let letIn = () => {};
  // The promise runs its function at once, so `letIn` is already the resolver when the next line
  // runs.
  const isLetIn = new Promise<void>((resolve) => (letIn = resolve));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    // Holds back just the request for the session. Others pass at once, so the room opens and
    // hears the doctor meanwhile.
    if (String(init?.body ?? '').includes('updateAppointmentSession')) await isLetIn;
    return send(address, init);
  });
  const { play, written } = await enter('9811420105', { isCall: true, callType: 'VIDEO' });
  await play('endCall', { kind: 'video' });
  await screen.findByText('Call has been ended by doctor.');
  // The session arrives after the doctor has hung up. This late answer must not open the call.
  await act(async () => letIn());
  // Whoever is in a call is not called.
  await play('videoCall');
  await screen.findByText(/^JOIN CALL/);
  expect(screen.queryByTestId('button-endCall')).toBeNull();
  // The call did not begin, so neither a joining nor an ending message may stand in the chat.
  expect(await act(written)).toEqual([]);
});

test('without a microphone the call goes on and says so', async () => {
  const { getUserMedia } = mediaDevices;
  jest.spyOn(mediaDevices, 'getUserMedia').mockImplementation(async (wanted) => {
    // Refuses requests that ask for no picture, as a device does whose microphone is in use.
    // Requests with video go to the function saved above.
    if (!wanted?.video) throw Object.assign(new Error('in use'), { name: 'NotReadableError' });
    return getUserMedia(wanted);
  });
  await enter('9811420104', { isCall: true, callType: 'VIDEO' });
  await screen.findByText(/^Something went wrong!!/);
  expect(screen.getByTestId('button-endCall')).toBeOnTheScreen();
});
