import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { settings } from '@/config/settings';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { storage } from '@/platform/storage';
import type { ReportedEvent } from '../../../jest/reported';
import { signInForTests } from '../../../jest/signIn';
import { createCalls } from './calls';

const question = jest.spyOn(Alert, 'alert');
const press = (text: string) =>
  question.mock.calls
    .at(-1)?.[2]
    ?.find((button) => button.text === text)
    ?.onPress?.();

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

beforeEach(() => question.mockReset());

test('an accepted call leads into the consult room, and joins there', async () => {
  const { calls, openRoute, heardByDoctor, appointment } = await patientOnCall('9800000401');
  const { id: appointmentId, patientId } = appointment;
  const call = calls.announce({ appointmentId, patientId, isVideo: 'true', name: 'Dr. Kavya Menon' });
  await waitFor(() => expect(question).toHaveBeenCalled());
  expect(question.mock.calls[0]?.[1]).toBe('Dr. Kavya Menon is calling you (video call).');
  // The message may come twice while the phone rings.
  await calls.announce({ appointmentId, patientId });
  expect(question).toHaveBeenCalledTimes(1);
  press('Accept');
  await call;
  expect(openRoute.mock.calls).toEqual([
    [
      expect.objectContaining({
        routeName: 'ChatRoom',
        appointment: expect.objectContaining({ id: appointmentId, doctorInfo: expect.anything() }),
        isCall: true,
        voipCallType: 'Video',
      }),
    ],
  ]);
  expect(await heardByDoctor()).toEqual([]);
});

test('the doctor learns of a rejected call', async () => {
  const { calls, openRoute, hideVelAlert, heardByDoctor, appointment } = await patientOnCall('9800000402');
  const call = calls.announce({ appointmentId: appointment.id });
  await waitFor(() => expect(question).toHaveBeenCalled());
  press('Reject');
  await call;
  expect(openRoute).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'ChatRoom', isCall: false }));
  // A question of the screen before does not lie over the room.
  expect(hideVelAlert).toHaveBeenCalled();

  // A link may name anybody; the channel is that of the appointment all the same.
  await calls.rejectCall(`${appointment.id}+somebody+else`);
  const channel = `${appointment.patientId}-${appointment.doctorId}`;
  const data = { channel, message: { message: '^^#PATIENT_REJECTED_CALL' } };
  await waitFor(async () =>
    expect(await heardByDoctor()).toEqual([
      expect.objectContaining({ data }),
      expect.objectContaining({ data }),
    ]),
  );
});

test("somebody else's call does not ring, and their consult room stays shut", async () => {
  const { appointment } = await patientOnCall('9800000403');
  const { calls, openRoute, showVelAlert, heardByDoctor } = await patientOnCall('9800000404');
  await calls.announce({ appointmentId: appointment.id, patientId: appointment.patientId });
  expect(question).not.toHaveBeenCalled();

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
