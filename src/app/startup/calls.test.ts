import { waitFor } from '@testing-library/react-native';
import { forgetUser } from '@/common/session';
import { callOf } from '@/components/consultations/room/incoming/doctorCalls';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { settings } from '@/config/settings';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { storage } from '@/platform/storage';
import type { ReportedEvent } from '../../../jest/reported';
import { signInForTests } from '../../../jest/signIn';
import { createCalls } from './calls';

const callNow = (id: string) => callOf(id)?.state;

/** Has the appointment's doctor take a step. */
async function play(mobile: string, appointment: string, step: string) {
  const body = JSON.stringify({ mobile, appointment, step });
  const answer = await fetch(`${settings.localBackend}/dev/doctor`, { method: 'POST', body });
  expect(answer.ok).toBe(true);
}

async function patientOnCall(mobile: string) {
  const { client } = await signInForTests(mobile);
  const profiles = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  await storage.set('currentPatient', JSON.stringify(profiles));
  await storage.set('userLoggedIn', 'true');
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 1 },
  });
  const { id, patientId, doctorId } = data.getPatientAllAppointments!.appointments![0]!;

  const openRoute = jest.fn(async () => {});
  const showVelAlert = jest.fn<void, Parameters<UIElements['showVelAlert']>>();
  const hideVelAlert = jest.fn();
  const calls = createCalls({
    setLoading: jest.fn(),
    showVelAlert,
    hideVelAlert,
    openRoute,
    clientOfUser: async () => client,
    isRouted: async () => {},
  });
  const heardByDoctor = async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    const events = (await answer.json()) as ReportedEvent[];
    return events.filter(({ service, name }) => service === 'doctor' && name === 'CHANNEL');
  };
  return {
    calls,
    openRoute,
    showVelAlert,
    hideVelAlert,
    heardByDoctor,
    appointment: { id: id!, patientId: patientId!, doctorId: doctorId! },
  };
}

afterEach(forgetUser);

test('a call rings until the doctor gives up, and an old message about it rings no more', async () => {
  const mobile = '9800000401';
  const { calls, appointment } = await patientOnCall(mobile);
  const { id: appointmentId, patientId } = appointment;
  const notice = { appointmentId, patientId, isVideo: 'true', name: 'Dr. Kavya Menon' };
  await play(mobile, appointmentId, 'audioCall');
  await calls.announce(notice);
  await waitFor(() => expect(callOf(appointmentId)).toMatchObject({ kind: 'AUDIO', state: 'ringing' }));
  await play(mobile, appointmentId, 'endCall');
  await waitFor(() => expect(callNow(appointmentId)).toBe('over'));

  await play(mobile, appointmentId, 'videoCall');
  await waitFor(() => expect(callOf(appointmentId)).toMatchObject({ kind: 'VIDEO', state: 'ringing' }));
  await play(mobile, appointmentId, 'start');
  await play(mobile, appointmentId, 'end');
  await waitFor(() => expect(callNow(appointmentId)).toBe('over'));
  await forgetUser();
  await storage.set('userLoggedIn', 'true');
  await calls.announce(notice);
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
  const { calls, openRoute, showVelAlert, heardByDoctor } = await patientOnCall('9800000404');
  const { id: appointmentId, patientId, doctorId } = appointment;
  await expect(calls.announce({ appointmentId, patientId, doctorId })).rejects.toBeDefined();
  expect(callNow(appointmentId)).toBeUndefined();

  await calls.rejectCall(`${appointment.id}+${appointment.patientId}+${appointment.doctorId}`);
  expect(openRoute).not.toHaveBeenCalled();
  expect(await heardByDoctor()).toEqual([]);
  expect(showVelAlert.mock.calls[0]?.[0]).toMatchObject({
    title: 'Uh oh.. :(',
    CTAs: [{ text: 'CANCEL' }, { text: 'RETRY' }],
  });
  showVelAlert.mock.calls[0]?.[0].CTAs?.[1]?.onPress?.();
  await waitFor(() => expect(showVelAlert).toHaveBeenCalledTimes(2));
});
