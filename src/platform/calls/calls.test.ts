/*
 * Runs whole calls, nearly all against the local backend, and compares the events that the sides
 * hear. `consultation` signs a patient in and fetches the access of both sides; `join` starts a
 * call and writes its events to `heard`, which a test empties between steps to compare only what
 * is new. Calls are left after each test, so that none goes on into the next.
 */
import { waitFor } from '@testing-library/react-native';
import { signInForTests } from '../../../jest/signIn';
import { cut, relays } from '../../../jest/webrtc';
import { mediaDevices } from 'react-native-webrtc';
import { forgetUser } from '@/common/session';
import { settings } from '@/config/settings';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { UPDATE_APPOINTMENT_SESSION } from '@/graphql/documents/consultations/consultRoom';
import { joinCall, type Call, type CallOptions } from '.';

type Access = { session: string; token: string };

/**
 * Kept from the start, as the last test points the setting elsewhere and `afterEach` puts it back.
 */
const { localBackend } = settings;
const open: Call[] = [];

afterEach(() => {
  jest.restoreAllMocks();
  settings.localBackend = localBackend;
  // `splice(0)` empties the list while handing over its calls. Leaving a call that has already
  // ended does nothing.
  for (const call of open.splice(0)) call.leave();
});

/** The patient's way in, and the doctor's. */
async function consultation(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 20 },
  });
  const next = data.getPatientAllAppointments!.activeAppointments!.find(
    ({ appointmentType }) => appointmentType === 'ONLINE',
  )!;
  const answer = await client.mutate({
    mutation: UPDATE_APPOINTMENT_SESSION,
    variables: { UpdateAppointmentSessionInput: { appointmentId: next.id, requestRole: 'PATIENT' } },
  });
  const { sessionId, appointmentToken } = answer.data.updateAppointmentSession!;
  // The doctor's access comes from a development route for the same appointment, so that both
  // sides meet in one session.
  const doctor = await fetch(`${localBackend}/dev/doctor/call?appointment=${next.id}`);
  return {
    patient: { session: sessionId!, token: appointmentToken! },
    doctor: (await doctor.json()) as Access,
  };
}

/** Joins and notes every event by its name, with what tells two of a kind apart. */
function join({ session, token }: Access, streamName: string) {
  const heard: string[] = [];
  const note = (who: string) =>
    new Proxy(
      {},
      {
        // Whatever name is asked for gives a function, so events that no test expects are noted
        // too. A refusal becomes 'session.error ConnectionRefused'; an event without code or
        // reason leaves just its name.
        get: (_, name) => (event: { code?: string; reason?: string }) => {
          heard.push([`${who}.${String(name)}`, event.code ?? event.reason].filter(Boolean).join(' '));
        },
      },
    );
  const options: CallOptions = {
    projectKey: 'made-up',
    sessionId: session,
    token,
    streamName,
    cameraPosition: 'front',
    publishVideo: true,
    publishAudio: true,
    subscribeToVideo: true,
    sessionEvents: note('session'),
    publisherEvents: note('publisher'),
    subscriberEvents: note('subscriber'),
  };
  const call = joinCall(options);
  open.push(call);
  return { call, heard };
}

test('patient and doctor meet, lose each other for a moment, and hear of the end', async () => {
  const access = await consultation('9827100001');
  const patient = join(access.patient, 'Asha');
  await waitFor(() => expect(patient.heard).toContain('publisher.streamCreated'));
  // `streamCreated` comes last even if the camera answers first, as `publish` waits for the
  // session. `splice(0)` also clears the list for the next step.
  expect(patient.heard.splice(0)).toEqual([
    'session.sessionConnected',
    'session.connectionCreated',
    'publisher.streamCreated',
  ]);
  const doctor = join(access.doctor, 'doctor');
  await waitFor(() => expect(patient.heard).toContain('subscriber.connected'));
  await waitFor(() => expect(patient.call.pictures().other).toBeDefined());
  // Both ends need the relay, or people in two networks never reach each other.
  expect(relays()).toEqual([{ urls: 'turn:relay.example.com' }, { urls: 'turn:relay.example.com' }]);

  patient.heard.length = 0;
  doctor.call.update({ publishVideo: false });
  await waitFor(() => expect(patient.heard).toContain('subscriber.videoDisabled publisher'));
  expect(doctor.call.pictures().own).toBeUndefined();

  patient.heard.length = 0;
  cut();
  await waitFor(() => expect(patient.heard).toContain('session.sessionReconnected'));
  expect(patient.heard.splice(0)).toEqual(['session.sessionReconnecting', 'session.sessionReconnected']);

  doctor.call.leave();
  await waitFor(() => expect(patient.heard).toContain('session.connectionDestroyed'));
  expect(patient.heard.splice(0)).toEqual([
    'subscriber.disconnected',
    'subscriber.destroyed',
    'session.streamDestroyed',
    'session.connectionDestroyed',
  ]);
  expect(patient.call.pictures().other).toBeUndefined();
  patient.call.leave();
  expect(patient.heard).toEqual(['publisher.streamDestroyed', 'session.sessionDisconnected left']);
});

test('who was away while the other side left learns of it on coming back', async () => {
  const access = await consultation('9827100006');
  const lines: WebSocket[] = [];
  const { WebSocket: Real } = globalThis;
  // Collects the lines opened while it is in place. A line opens only after the calling module has
  // loaded, so the real class returns once the patient has joined, and before the doctor does.
  globalThis.WebSocket = class extends Real {
    constructor(address: string) {
      super(address);
      lines.push(this);
    }
  } as typeof WebSocket;
  const patient = join(access.patient, 'Asha');
  await waitFor(() => expect(patient.heard).toContain('session.sessionConnected'));
  globalThis.WebSocket = Real;
  const doctor = join(access.doctor, 'doctor');
  await waitFor(() => expect(patient.heard).toContain('subscriber.connected'));

  const [line] = lines;
  const missed: string[] = [];
  // Taking over the handler keeps 'gone' from the patient's call, as if it had been lost, while
  // the test still sees it arrive.
  line!.onmessage = ({ data }) => missed.push(String(data));
  doctor.call.leave();
  await waitFor(() => expect(missed.join()).toContain('"gone"'));
  expect(patient.heard).not.toContain('subscriber.disconnected');
  // This code means neither refused nor replaced, so the line opens anew after a second, and the
  // 'joined' that follows makes the call drop the doctor.
  line!.close(4000);
  await waitFor(() => expect(patient.heard).toContain('subscriber.disconnected'));
  expect(patient.call.pictures().other).toBeUndefined();
});

test('nobody enters with a token of something else, and the camera is off afterwards', async () => {
  const { patient } = await consultation('9827100002');
  const { doctor } = await consultation('9827100003');
  // The token belongs to another consultation. The service refuses the line, and the call ends
  // with an error without having joined.
  const stranger = join({ session: patient.session, token: doctor.token }, 'Stranger');
  await waitFor(() => expect(stranger.heard).toContain('session.sessionDisconnected ConnectionRefused'));
  expect(stranger.heard).toContain('session.error ConnectionRefused');
  expect(stranger.heard).not.toContain('session.sessionConnected');
  expect(stranger.call.pictures().own).toBeUndefined();
});

test('nobody is seen or heard any more after signing out', async () => {
  const { patient } = await consultation('9827100007');
  // Taken before the spy is set, or the replacement would call itself.
  const { getUserMedia } = mediaDevices;
  const opened: ReturnType<typeof getUserMedia>[] = [];
  jest.spyOn(mediaDevices, 'getUserMedia').mockImplementation((wanted) => {
    const stream = getUserMedia(wanted);
    opened.push(stream);
    return stream;
  });
  const { heard } = join(patient, 'Asha');
  await waitFor(() => expect(heard).toContain('publisher.streamCreated'));
  await forgetUser();
  expect(heard.at(-1)).toBe('session.sessionDisconnected left');
  const tracks = (await Promise.all(opened)).flatMap((stream) => stream.getTracks());
  // One microphone and one camera track; 'ended' shows that they were stopped, not just hidden.
  expect(tracks.map(({ readyState }) => readyState)).toEqual(['ended', 'ended']);
});

test('who joins from another phone goes on there', async () => {
  const { patient } = await consultation('9827100004');
  const first = join(patient, 'Asha');
  await waitFor(() => expect(first.heard).toContain('session.sessionConnected'));
  const second = join(patient, 'Asha');
  // The second call has a client id of its own with the same token, so the service closes the
  // first line as replaced.
  await waitFor(() => expect(first.heard.at(-1)).toBe('session.sessionDisconnected replaced'));
  expect(second.heard).toContain('session.sessionConnected');
});

test('without a camera the call goes on with the voice alone', async () => {
  const { patient } = await consultation('9827100005');
  const { getUserMedia } = mediaDevices;
  jest.spyOn(mediaDevices, 'getUserMedia').mockImplementation(async (wanted) => {
    // Only requests with video fail, so the microphone still opens. One track is enough for
    // `publish`, and the error's name reaches the publisher as its code.
    if (wanted?.video) throw Object.assign(new Error('in use'), { name: 'NotReadableError' });
    return getUserMedia(wanted);
  });
  const { heard } = join(patient, 'Asha');
  await waitFor(() => expect(heard).toContain('publisher.streamCreated'));
  expect(heard).toContain('publisher.error NotReadableError');
});

test('connecting gives up after five seconds', async () => {
  settings.localBackend = 'http://127.0.0.1:9';
  // Set before joining, so that the call's time limit runs on the fake clock.
  jest.useFakeTimers();
  const { heard } = join({ session: 'a', token: 'b' }, 'Asha');
  // 4,900 ms lie just under the limit of 5,000; the further 200 pass it. Meanwhile the line tries
  // again and again without any event.
  await jest.advanceTimersByTimeAsync(4_900);
  expect(heard).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  jest.useRealTimers();
  expect(heard).toEqual([
    'session.error SessionConnectionTimeout',
    'session.sessionDisconnected SessionConnectionTimeout',
  ]);
});
