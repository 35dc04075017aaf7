/*
 * Runs the ChooseDoctor screen against the local backend, where a doctor page plays the doctor who
 * hands an appointment over. `handedOver` signs in, creates and transfers an appointment, and
 * returns the screen's params with functions that ask the backend what really happened. The tests
 * then press the screen's buttons, disturb single operations where needed, and compare what shows
 * with the backend's state. Each of them uses its own mobile number, so their appointments stay
 * apart.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { showAlert } from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { isOnline } from '@/platform/network';
import { disturb, showTo } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import type { TransferInfo } from '../room/protocol';
import { ChooseDoctor } from './ChooseDoctor';
import { photoOf, slotText } from './model';

// A mock, so that a test can see that the user was told.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// Only the connection check is replaced, and it says online unless a test queues other answers.
jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  isOnline: jest.fn(async () => true),
}));

const doctorPage = `${settings.localBackend}/dev/doctor`;

/** An appointment whose doctor hands over to a colleague. */
async function handedOver(mobile: string) {
  const { client } = await signInForTests(mobile);
  const act = async (body: object) => {
    const answer = await fetch(doctorPage, { method: 'POST', body: JSON.stringify({ mobile, ...body }) });
    return ((await answer.json()) as { id: string }).id;
  };
  // The order matters: the first step creates the appointment, and its ID is what the transfer
  // needs.
  const id = await act({ step: 'now' });
  await act({ step: 'transfer', appointment: id });
  const state = await fetch(`${doctorPage}/state?mobile=${mobile}&appointment=${id}`);
  const { chosen } = (await state.json()) as {
    chosen: { messages: { message: { transferInfo?: TransferInfo } }[] };
  };
  // Messages without transfer info drop out through the empty array, and the last one that has it
  // is taken.
  const data = chosen.messages.flatMap(({ message }) => message.transferInfo ?? []).at(-1)!;
  // A function rather than a value, because the tests read the status again after the screen has
  // acted.
  const fetched = async () =>
    (await getAppointmentDataDetails(client, id)).data.data.getAppointmentData!.appointmentsHistory![0]!;
  const { patientId } = await fetched();
  /** When somebody consults a doctor, as the page writes times. */
  const timeWith = async (doctorId: string) => {
    // This query wants the mobile number with its country code, while signing in and the doctor
    // page take it bare.
    const variables = { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 };
    const { data } = await client.query({ query: GET_PATIENT_ALL_APPOINTMENTS, variables });
    const ahead = data.getPatientAllAppointments!.activeAppointments!;
    // Formatted with the screen's own slotText, so the result can be looked for in a label as it
    // stands.
    return slotText(ahead.find((one) => one.doctorId === doctorId)?.appointmentDateTime ?? null);
  };
  const start = () => act({ step: 'start', appointment: id });
  return { params: { data, patientId }, fetched, timeWith, start };
}

const confirm = () => screen.getByTestId('button-CONFIRM');

test('another colleague takes over at the time that was shown, also when the answer is lost', async () => {
  const mobile = '9829105001';
  const { params, fetched, timeWith } = await handedOver(mobile);
  const moved = jest.fn();
  // Leaving the screen shows up as a message on the bus, so the test listens before anything is
  // pressed.
  const forget = subscribe(PubSubTypes.Navigation, moved);
  await showTo(mobile, ChooseDoctor, params);
  // The last colleague is taken because the first is checked from the start; choosing that one
  // would not prove that the press counts.
  const other = (await screen.findAllByRole('radio')).at(-1)!;
  const { testID, accessibilityLabel: shown } = other.props as Record<string, string>;
  expect(screen.getAllByRole('radio')[0]).toBeChecked();
  await userEvent.press(other);
  // The transfer has to go through on the backend although its answer never arrives; the screen
  // must still move on to the tabs.
  const end = disturb('bookTransferAppointment', 'lostAnswer');
  await userEvent.press(confirm());
  await waitFor(() => expect(moved).toHaveBeenCalledWith({ name: AppRoutes.TabBar }));
  end();
  forget();
  expect((await fetched()).status).toBe('TRANSFERRED');
  // The test ID is "button-" followed by the doctor's ID, which finds the new appointment. Its
  // time must be the one in the label read before the press.
  expect(shown).toContain(await timeWith(testID!.replace('button-', '')));
});

test('a transfer that fails is told, and can be tried again', async () => {
  const mobile = '9829105002';
  const { params, fetched } = await handedOver(mobile);
  await showTo(mobile, ChooseDoctor, params);
  await screen.findAllByRole('radio');
  // The booking is answered with an error, so the appointment must stay PENDING and the button
  // must work again.
  const end = disturb('bookTransferAppointment', () => ({
    errors: [{ message: 'APPOINTMENT_EXIST_ERROR' }],
  }));
  await userEvent.press(confirm());
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  end();
  expect(confirm()).toBeEnabled();
  expect((await fetched()).status).toBe('PENDING');
});

test('whoever chooses without a connection is told until it is back, and keeps the list', async () => {
  const mobile = '9829105005';
  const { params } = await handedOver(mobile);
  await showTo(mobile, ChooseDoctor, params);
  const { length } = await screen.findAllByRole('radio');
  // Two checks say offline and later ones say online again. The message must therefore come back
  // after the first press of its button and go away after the second.
  jest.mocked(isOnline).mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  await userEvent.press(screen.getAllByRole('radio').at(-1)!);
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  expect(screen.queryByText('Please check you Internet connection!')).not.toBeOnTheScreen();
  // The list is as long as before and the choice made offline is kept, so nothing has to be chosen
  // twice.
  expect(screen.getAllByRole('radio')).toHaveLength(length);
  expect(screen.getAllByRole('radio').at(-1)).toBeChecked();
});

test('a colleague without a time of their own shows that of the appointment', async () => {
  const mobile = '9829105004';
  const { params } = await handedOver(mobile);
  // Without a slot of their own, the colleague must show the transfer's time, formatted in the
  // same way.
  const colleague = { doctorId: 'any', doctorFirstName: 'Mira', availableSlot: null };
  const end = disturb('getAvailableDoctors', () => ({
    data: { getAvailableDoctors: { availalbeDoctors: [colleague] } },
  }));
  await showTo(mobile, ChooseDoctor, params);
  expect(await screen.findByText(slotText(params.data.transferDateTime))).toBeOnTheScreen();
  end();
});

// Full addresses ending in .png pass, over http or https and also with a query behind them. A
// .webp file and a relative path give undefined.
test.each([
  ['https://example.com/doctors/aditi-1.png', true],
  ['https://example.com/doctors/aditi.png?size=80', true],
  ['http://127.0.0.1:4000/doctors/aditi.png', true],
  ['https://example.com/doctors/aditi.webp', false],
  ['doctors/aditi.png', false],
])('the photo %s is shown: %s', (doctorPhoto, isShown) => {
  expect(photoOf({ doctorPhoto })).toBe(isShown ? doctorPhoto : undefined);
});
