/*
 * Runs the moving and cancelling of an appointment through the popups, from the first press to the
 * result. A small page joins the two hooks to the popups as a details page would, and a test
 * presses the buttons by their ids. Faults are set on single operations by name, so the steps
 * before them work as usual. Success is judged by the navigation that follows or the message
 * shown, and often by asking again for the appointment. Tests that change an appointment use
 * different accounts, which keeps their changes apart.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import * as consultEvents from '@/helpers/analytics/consultEvents';
import * as netStatus from '@/helpers/netStatus';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { cancelAppointment, findOffer, moveAppointment } from './calls';
import { ChangePopups } from './ChangePopups';
import type { ChangeableAppointment } from './types';
import { useCancel } from './useCancel';
import { useReschedule } from './useReschedule';
import { passTime } from '../../../../../jest/passTime';

/**
 * Receives what is published on the navigation channel of the bus, so tests can see where a change
 * leads without a navigator for the target screen.
 */
const moved = jest.fn();
/**
 * Ends the subscription of the current test.
 */
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
// Without the reset, a navigation from an earlier test would satisfy the next wait for one at
// once.
afterEach(() => {
  forget();
  moved.mockClear();
});

/**
 * Signs in once and returns a function that asks for the list, so that a test can compare the
 * state before and after a change.
 */
async function appointmentsOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const [patient] = await (await familyOf(mobile))();
  return async () => {
    const { data } = await client.query({
      query: GET_PATIENT_ALL_APPOINTMENTS,
      variables: { patientId: patient!.id, patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
    });
    // Only the active appointments are read, so a cancelled one is no longer found. The tests take
    // that absence as proof of the cancellation.
    return (data.getPatientAllAppointments?.activeAppointments ?? []) as ChangeableAppointment[];
  };
}

/**
 * Picks an appointment that can still be moved or cancelled: pending, not already waiting for a
 * new time, and at least 21 minutes ahead, since the difference is cut to whole minutes.
 */
const isLater = ({ appointmentDateTime, status, appointmentState }: ChangeableAppointment) =>
  status === 'PENDING' &&
  appointmentState !== 'AWAITING_RESCHEDULE' &&
  dayjs(appointmentDateTime).diff(dayjs(), 'minute') > 20;

/**
 * The changes reach only the record that the page sees, while the one behind the queries stays as
 * it was. The returned function looks the same appointment up again by its id, and gives undefined
 * once it is no longer active.
 */
async function show(mobile: string, change: Partial<ChangeableAppointment> = {}) {
  const ask = await appointmentsOf(mobile);
  const found = (await ask()).find(isLater)!;
  function Details() {
    // Both hooks get the same host, so moving and cancelling concern one appointment.
    const host = {
      appointment: { ...found, ...change },
      route: AppRoutes.AppointmentOnlineDetails,
      screen: 'appointment_online_details',
      lateAfter: 10,
    };
    const reschedule = useReschedule(host);
    const cancel = useCancel(host);
    return (
      <View style={{ flex: 1 }}>
        <Text onPress={reschedule.start}>Move</Text>
        <Text onPress={cancel.start}>Cancel</Text>
        <ChangePopups reschedule={reschedule} cancel={cancel} />
      </View>
    );
  }
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <Details />
    </ConsultDataProvider>
  ));
  return async () => (await ask()).find(({ id }) => id === found.id);
}

/**
 * The names are mostly the button titles, because the ids are built from them.
 */
const press = (name: string) => userEvent.press(screen.getByTestId(`button-${name}`));

test('moves an appointment to the offered time, also when the answer is lost', async () => {
  const held = await show('9811226001');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText(/You can reschedule up to 3 times for free\.$/);
  // Read before accepting, since the popup with the offer may be gone afterwards.
  const offered = screen.getByTestId('offeredSlot').props.children as string;
  // Set only after the offer has arrived. The booking goes through but its answer does not, so the
  // app has to find out for itself that the appointment has moved.
  disturb('bookRescheduleAppointment', 'lostAnswer');
  await press('ACCEPT');
  await waitFor(() => expect(moved).toHaveBeenCalled());
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.Consult }));
  // The format copies the text of the popup, with its leading space and the non-breaking space
  // before AM or PM.
  expect(dayjs((await held())?.appointmentDateTime).format(' DD MMMM YYYY, hh:mm\u00a0A')).toBe(offered);
});

test('says that a time was taken, and lets the user pick another', async () => {
  const reported = jest.spyOn(consultEvents, 'postCTConsultAPIError');
  const held = await show('9811226002');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText('ACCEPT');
  // The refusal lasts until the returned function is called, so the second attempt can succeed.
  const end = disturb('bookRescheduleAppointment', () => ({
    errors: [{ message: 'APPOINTMENT_EXIST_ERROR' }],
  }));
  await press('CHANGE SLOT');
  await waitFor(() => expect(screen.getByTestId('button-CONFIRM RESCHEDULE')).toBeEnabled());
  await press('CONFIRM RESCHEDULE');
  await screen.findByText(/^Opps ! The selected slot is unavailable/);
  // A slot that someone else took is an ordinary outcome, and must not be posted as an API error.
  expect(reported).not.toHaveBeenCalled();
  end();
  await press('GotIt');
  const radios = await screen.findAllByRole('radio');
  // The last time in the list is chosen, and the appointment must end up at exactly this one.
  const [other] = radios.slice(-1);
  await userEvent.press(other!);
  passTime();
  await press('CONFIRM RESCHEDULE');
  await waitFor(() => expect(moved).toHaveBeenCalled());
  const time = dayjs((await held())?.appointmentDateTime).format('h:mm A');
  expect(other).toHaveProp('accessibilityLabel', time);
});

test('does not call the time taken where the appointment was cancelled on another phone', async () => {
  const held = await show('9811226034');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText('ACCEPT');
  const { client } = await signInForTests('9811226034');
  // A direct call stands in for the other phone. It comes after the offer is on the screen, so the
  // page still holds the outdated state when the user accepts.
  await cancelAppointment(client, (await held())!, '');
  await press('ACCEPT');
  expect(await screen.findByText(/^This appointment was cancelled/)).toBeOnTheScreen();
});

test('an appointment that another phone has moved to the offered time is told as moved', async () => {
  const held = await show('9811226035');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText('ACCEPT');
  const { client } = await signInForTests('9811226035');
  const appointment = (await held())!;
  // The offer is asked for again and taken directly, so the user then accepts a time the
  // appointment already has. That must lead on like a normal success.
  await moveAppointment(client, appointment, await findOffer(client, appointment), false);
  await press('ACCEPT');
  await waitFor(() => expect(moved).toHaveBeenCalled());
});

test('without a connection the choice of a time stays, below the news of it', async () => {
  await show('9811226031');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText('ACCEPT');
  const connection = jest.spyOn(netStatus, 'getNetStatus').mockResolvedValue(false);
  // The first check finds a connection and the later ones do not, so the connection is lost after
  // the choice of times has been opened.
  connection.mockResolvedValueOnce(true);
  await press('CHANGE SLOT');
  // The message lies over the choice of times, and what is covered counts as hidden, so the
  // queries have to include hidden elements.
  await screen.findByText(/There is no internet/, { includeHiddenElements: true });
  const below = screen.getByText('CONFIRM RESCHEDULE', { includeHiddenElements: true });
  expect(below).toBeOnTheScreen();
  connection.mockRestore();
});

test('the times of today show for a visit whose next free time cannot be found', async () => {
  // Only the page takes the appointment for a clinic visit, which sends it to the queries for
  // physical slots.
  await show('9811226032', { appointmentType: 'PHYSICAL' });
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText('ACCEPT');
  disturb('getDoctorNextAvailableSlot', 'noConnection');
  // The end of today cannot have passed yet, whenever the test runs. It shows as 11:59 PM, and as
  // the single slot it must come already selected.
  disturb('getDoctorPhysicalAvailableSlots', () => ({
    data: { getDoctorPhysicalAvailableSlots: { availableSlots: [dayjs().endOf('day').toISOString()] } },
  }));
  await press('CHANGE SLOT');
  expect(await screen.findByRole('radio', { name: '11:59 PM' })).toBeChecked();
});

test('a failed check is no reason to offer the cancellation', async () => {
  await show('9811226003');
  disturb('checkIfReschedule', 'noConnection');
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText(/^We could not check/);
  // The question about cancelling belongs to a reached limit, and a check that failed says nothing
  // about the limit.
  expect(screen.queryByText('YES')).toBeNull();
});

test('who moved an appointment too often can cancel it', async () => {
  const held = await show('9811226004');
  // Three moves use up the number that the offer promises for free, so the app proposes to cancel
  // instead.
  disturb('checkIfReschedule', () => ({
    data: {
      checkIfReschedule: {
        rescheduleCount: 3,
        isPaid: 1,
        isCancel: 1,
        isFollowUp: 0,
        appointmentState: 'NEW',
      },
    },
  }));
  await userEvent.press(screen.getByText('Move'));
  await screen.findByText(/^You have reached limit/);
  // Agreeing here cancels straight away, without the popup that asks for a reason.
  await press('YES');
  await screen.findByText(/has been cancelled\.$/);
  // This is a check too, because the query throws when the greeting is not there.
  screen.getByText('Hi Asha!');
  expect(await held()).toBeUndefined();
});

test('cancels for a reason of the user’s own', async () => {
  const held = await show('9811226005');
  // The spy lets requests through, so the cancellation really happens while its body can be read.
  const sent = jest.spyOn(globalThis, 'fetch');
  await userEvent.press(screen.getByText('Cancel'));
  await press('cacnel appointment');
  expect(screen.getByTestId('button-SUBMIT REQUEST')).toBeDisabled();
  await press('cancelReason');
  await userEvent.press(screen.getByText('Others (Please specify)'));
  // Choosing the free text is not yet a reason: the button waits until something has been written.
  expect(screen.getByTestId('button-SUBMIT REQUEST')).toBeDisabled();
  await userEvent.type(screen.getByPlaceholderText('Write your reason'), 'Feeling well');
  await press('SUBMIT REQUEST');
  await screen.findByText(/has been cancelled\.$/);
  // Searches the bodies of all requests, since others are sent besides the cancellation.
  const isSent = (text: string) => sent.mock.calls.some(([, init]) => String(init?.body).includes(text));
  expect(isSent('"cancelReason":"Feeling well"')).toBe(true);
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.Consult }));
  expect(await held()).toBeUndefined();
});

test('a reason that was chosen is sent as it stands', async () => {
  await show('9811226009');
  const sent = jest.spyOn(globalThis, 'fetch');
  await userEvent.press(screen.getByText('Cancel'));
  await press('cacnel appointment');
  await press('cancelReason');
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await userEvent.type(screen.getByPlaceholderText('Enter your comments here…'), 'No sound');
  await press('SUBMIT REQUEST');
  await screen.findByText(/has been cancelled\.$/);
  // The closing quote right after the reason shows that the typed comment was not added to it.
  expect(
    sent.mock.calls.some(([, init]) => String(init?.body).includes('"cancelReason":"Audio Video Issues"')),
  ).toBe(true);
});

test('what the family has cancelled on another phone meanwhile counts as cancelled', async () => {
  const mobile = '9811226021';
  const held = await show(mobile);
  const { client } = await signInForTests(mobile);
  // The appointment is cancelled before the user starts, with a different reason. The second
  // attempt must still end in the message of success, since the user has what they wanted.
  await cancelAppointment(client, (await held())!, 'Others');
  await userEvent.press(screen.getByText('Cancel'));
  await press('cacnel appointment');
  await press('cancelReason');
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await press('SUBMIT REQUEST');
  await screen.findByText(/has been cancelled\.$/);
  expect(await held()).toBeUndefined();
});

// One row answers with an error from the server and the other loses the connection. The user must
// be able to tell a refusal from a request that never arrived.
test.each([
  ['a refused', () => ({ errors: [{ message: 'INVALID_APPOINTMENT_ID' }] }), /cannot be cancelled\.$/],
  ['an unsent', 'noConnection', /connection was lost/],
] as const)('tells %s cancellation as what it is', async (_, fault, text) => {
  // Each row has its own account, chosen by its fault.
  const held = await show(fault === 'noConnection' ? '9811226006' : '9811226007');
  disturb('cancelAppointment', fault);
  await userEvent.press(screen.getByText('Cancel'));
  await press('cacnel appointment');
  await press('cancelReason');
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await press('SUBMIT REQUEST');
  await screen.findByText(text);
  // Still among the active appointments, so neither message hides a cancellation that went
  // through.
  expect(await held()).toBeDefined();
});

// With 0 paid, the question must end with the appointment's number, with no sentence about a
// refund after it.
test.each([
  [599, /A full refund will be issued\.$/],
  [0, /Appointment \d+\.$/],
])('promises back what was paid: ₹%d', async (discountedAmount, ending) => {
  await show('9811226019', { discountedAmount });
  await userEvent.press(screen.getByText('Cancel'));
  expect(await screen.findByText(/^Confirm if you would like to proceed/)).toHaveTextContent(ending);
});
