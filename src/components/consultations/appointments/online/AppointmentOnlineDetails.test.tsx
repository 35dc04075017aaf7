/*
 * Runs the whole page inside a navigator, with a signed-in member and an appointment looked up for
 * that member. Each test goes through `show`, which can alter the appointment before the page
 * opens, and then checks which buttons and texts appear. Each test also uses a mobile number of
 * its own, so the cancellation in the first one doesn't touch the appointments of the others.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Alert } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { AppointmentOnlineDetails } from './AppointmentOnlineDetails';
import type { OnlineAppointment } from './model';

/**
 * Collects what is published on the Navigation channel; shared by the tests, hence cleared after
 * each.
 */
const moved = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
// Without both steps, listeners would pile up and a call from one test could satisfy the
// expectation of the next.
afterEach(() => {
  forget();
  moved.mockClear();
});

/**
 * "Leave" pushes a second copy of this screen on top and "Return" goes back, which lets a test see
 * how the first page looks when someone comes back to it. With both copies in the tree there can
 * be two "Return" texts, and the last belongs to the upper one.
 */
function Screen() {
  const navigation = useNavigation();
  return (
    <ConsultDataProvider>
      <Text onPress={() => navigation.dispatch(StackActions.push('Screen', { data: { id: '' } }))}>
        Leave
      </Text>
      <Text onPress={() => navigation.goBack()}>Return</Text>
      <AppointmentOnlineDetails />
    </ConsultDataProvider>
  );
}

/** An appointment of the member that is far enough ahead. */
async function laterAppointment(mobile: string) {
  const { client } = await signInForTests(mobile);
  const [patient] = await (await familyOf(mobile))();
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: patient!.id, patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
  });
  const all = (data.getPatientAllAppointments?.activeAppointments ?? []) as OnlineAppointment[];
  // The difference is cut to whole minutes, so 20 minutes 59 seconds counts as 20 and is passed
  // over, while 21 minutes will do. If nothing fits, the assertion hides an undefined result.
  return all.find(
    ({ appointmentType, appointmentState, appointmentDateTime: time }) =>
      appointmentType === 'ONLINE' &&
      appointmentState !== 'AWAITING_RESCHEDULE' &&
      dayjs(time).diff(dayjs(), 'minute') > 20,
  )!;
}

/**
 * The changed copy goes into the route and also into the answer to getAppointmentData, so a fresh
 * load doesn't bring back the unchanged appointment. Without a change the answer is left alone.
 */
async function show(mobile: string, change: Partial<OnlineAppointment> = {}, from?: string) {
  const data = { ...(await laterAppointment(mobile)), ...change };
  if (Object.keys(change).length)
    disturb('getAppointmentData', () => ({ data: { getAppointmentData: { appointmentsHistory: [data] } } }));
  await showTo(mobile, Screen, { data, from });
  return data;
}

const button = (name: string) => screen.getByTestId(`button-${name}`);

// Each press needs its button on the screen already, so the steps have to keep this order. The
// names are test IDs and must match letter for letter, odd spelling included.
test('shows what was paid, cancels from the menu, and tells so to whoever comes back', async () => {
  const { displayId } = await show('9813102001');
  await screen.findByText('Amount Paid');
  expect(screen.getByText(`Appointment ID ${displayId}`)).toBeOnTheScreen();
  expect(screen.getByText('PROCEED')).toBeOnTheScreen();
  await userEvent.press(button('more'));
  await userEvent.press(button('cancel'));
  await userEvent.press(button('cacnel appointment'));
  await userEvent.press(button('cancelReason'));
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await userEvent.press(button('SUBMIT REQUEST'));
  await screen.findByText(new RegExp(`#${displayId} with .* has been cancelled\\.$`));
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.Consult }));

  await userEvent.press(screen.getByText('Leave'));
  await userEvent.press(screen.getAllByText('Return').at(-1)!);
  await screen.findByText('⬤ CANCELLED');
  expect(screen.queryByText('PROCEED')).toBeNull();
});

test('a message to the phone leads to another time at once', async () => {
  await show('9813102002', {}, 'notification');
  expect(await screen.findByText('CHANGE SLOT')).toBeOnTheScreen();
});

test('without its summary an appointment can still be moved', async () => {
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  disturb('GetAppointmentSummary', 'noConnection');
  await show('9813102003');
  await waitFor(() => expect(tell).toHaveBeenCalled());
  expect(button('RESCHEDULE')).toBeEnabled();
});

// The time in the first row is worked out when the table is built, not when its test runs, so the
// 8 minutes also have to cover the tests before it.
test.each([
  ['in its last minutes', { appointmentDateTime: dayjs().add(8, 'minute').toISOString() }, ['PROCEED']],
  ['that the doctor wants to move', { appointmentState: 'AWAITING_RESCHEDULE' }, []],
  ['that is over', { status: 'COMPLETED' }, ['BOOK AGAIN', 'VIEW PRESCRIPTION']],
  ['that was cancelled', { status: 'CANCELLED' }, ['BOOK AGAIN']],
])('offers what fits an appointment %s', async (_, change, ways) => {
  await show('9813102004', change);
  await screen.findByText('Amount Paid');
  // Keeps the order of this list, not that of the screen, so the expected names must follow it
  // too.
  const offered = ['PROCEED', 'BOOK AGAIN', 'VIEW PRESCRIPTION'].filter((way) => screen.queryByText(way));
  expect(offered).toEqual(ways);
  expect(screen.queryAllByText('Payment Receipt')).toHaveLength(
    'status' in change && change.status === 'CANCELLED' ? 0 : 1,
  );
  // Of these four rows only the one with an appointmentState expects the menu button.
  expect(screen.queryAllByTestId('button-more')).toHaveLength('appointmentState' in change ? 1 : 0);
});
