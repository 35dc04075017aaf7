/*
 * Puts a signed-in patient with an appointment behind the app's call handling, with jest mocks in
 * place of its alerts and navigation. A test sets up the patient first, moves the doctor's side
 * through the local back end, and then looks at the mocks or at the events that the doctor was
 * sent.
 */
import { createCalls } from '@/app/startup/calls';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { settings } from '@/config/settings';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { storage } from '@/platform/storage';
import type { ReportedEvent } from './reported';
import { signInForTests } from './signIn';

/** Has the appointment's doctor take a step. */
export async function play(mobile: string, appointment: string, step: string) {
  const body = JSON.stringify({ mobile, appointment, step });
  const answer = await fetch(`${settings.localBackend}/dev/doctor`, { method: 'POST', body });
  // A step that the back end refuses fails the test here, not later in a wait for its effect.
  expect(answer.ok).toBe(true);
}

/** Somebody signed in with an appointment, and what their calls do. */
export async function patientOnCall(mobile: string) {
  const { client } = await signInForTests(mobile);
  const profiles = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  // The whole query result is stored, not just the list of patients inside it.
  await storage.set('currentPatient', JSON.stringify(profiles));
  await storage.set('userLoggedIn', 'true');
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 1 },
  });
  // The number must already have an appointment in the back end: with an empty list this line
  // throws. With offset 0 and limit 1 the first one listed is taken.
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
  // Asks the back end anew each time, so a test can repeat it until an event arrives.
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
