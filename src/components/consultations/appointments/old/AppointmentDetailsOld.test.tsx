/*
 * Tests the details page for the buttons it offers, for how moving and cancelling end, for the
 * guidelines and for the line of the booking fee. `show` prepares the page for most of them: it
 * signs in, changes an online appointment and gives the same one to the route and to the answer of
 * 'getAppointmentData'. Where the user should leave the page, a test listens on the bus for the
 * navigation message.
 */
import { screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { AppointmentDetailsOld } from './AppointmentDetailsOld';
import { paymentLines, type PricedAppointment } from './model';

const Screen = () => (
  <ConsultDataProvider>
    <AppointmentDetailsOld />
  </ConsultDataProvider>
);

/** Shows an appointment of the member with the given members changed. */
async function show(mobile: string, change: Partial<PricedAppointment>) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
  });
  const all = data.getPatientAllAppointments!.appointments as PricedAppointment[];
  // The member needs an online appointment among the first 50, as it lends the id, the doctor and
  // whatever else `change` leaves out.
  const online = all.find(({ appointmentType }) => appointmentType === 'ONLINE')!;
  // `change` is spread last, so a test can also replace the state 'NEW'.
  const shown = { ...online, appointmentState: 'NEW', ...change };
  // Has to come before `showTo`, so that a fetch by the page already gets the changed appointment
  // and not the one without the changes.
  disturb('getAppointmentData', () => ({ data: { getAppointmentData: { appointmentsHistory: [shown] } } }));
  await showTo(mobile, Screen, { data: shown });
}

/**
 * For the table below this runs while the file loads, not when a case starts, so "20 minutes
 * ahead" is slightly less by then.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').toISOString();

// A row holds the case's name, the change, the buttons expected and whether the menu shows.
// Rescheduling is offered at 20 minutes and no longer at 10; once the consultation is under way it
// is gone even at 20, though the menu stays.
test.each([
  [
    '20 minutes ahead',
    { status: 'PENDING', appointmentDateTime: inMinutes(20) },
    ['RESCHEDULE', 'PROCEED'],
    true,
  ],
  ['10 minutes ahead', { status: 'PENDING', appointmentDateTime: inMinutes(10) }, ['PROCEED'], false],
  ['under way', { status: 'IN_PROGRESS', appointmentDateTime: inMinutes(20) }, ['PROCEED'], true],
  ['over', { status: 'COMPLETED' }, ['BOOK AGAIN', 'VIEW CONSULTATION'], false],
])('offers what fits an appointment %s', async (_, change, ways, hasMenu) => {
  await show('9831102001', change);
  // A disabled button counts as not offered, just like a missing one. The filter keeps the order
  // of this list, so the expected titles have to follow it.
  const offered = ['RESCHEDULE', 'PROCEED', 'BOOK AGAIN', 'VIEW CONSULTATION'].filter((title) => {
    const button = screen.queryByTestId(`button-${title}`);
    return button && button.props.accessibilityState?.disabled !== true;
  });
  expect(offered).toEqual(ways);
  expect(screen.queryAllByTestId('button-more')).toHaveLength(hasMenu ? 1 : 0);
});

test('who takes the offered time comes home, and reads when the appointment is', async () => {
  const moved = jest.fn();
  // Subscribed before the first press, so that no message is missed.
  const forget = subscribe(PubSubTypes.Navigation, moved);
  await show('9831102003', { status: 'PENDING', appointmentDateTime: inMinutes(2000) });
  await userEvent.press(screen.getByTestId('button-RESCHEDULE'));
  await userEvent.press(await screen.findByTestId('button-ACCEPT'));
  // The name and the time are left open, as they depend on the data and the clock. Waiting for
  // this text also lets the change finish before the navigation is checked.
  await screen.findByText(/^Your appointment with Dr\. .+ has been rescheduled to: .+ [AP]M$/);
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.TabBar, isReset: true }));
  forget();
});

test('who has cancelled reads so first, and then finds nothing but home below the appointments', async () => {
  const moved = jest.fn();
  const forget = subscribe(PubSubTypes.Navigation, moved);
  await show('9831102004', { status: 'PENDING', appointmentDateTime: inMinutes(2000) });
  // Each button is looked up only after the press before it, so the order matters. The ids have to
  // match those of the page letter by letter.
  for (const name of ['more', 'cancel', 'cacnel appointment', 'cancelReason'])
    await userEvent.press(screen.getByTestId(`button-${name}`));
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await userEvent.press(screen.getByTestId('button-SUBMIT REQUEST'));
  await screen.findByText(/^As per your request, .+ has been cancelled\.$/);
  // The message has to be read first: the page stays until "OK, GOT IT" is pressed.
  expect(moved).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  expect(moved).toHaveBeenCalledWith(
    expect.objectContaining({ name: AppRoutes.Consult, type: PubSubTypes.Clear }),
  );
  forget();
});

test('the guidelines unfold', async () => {
  await show('9831102002', { status: 'PENDING', appointmentDateTime: inMinutes(20) });
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Other details :')).toBeNull();
  await userEvent.press(screen.getByText('VIEW MORE'));
  expect(screen.getByText('Other details :')).toBeOnTheScreen();
});

// A coupon of 500 covers the fee of 500, so the booking fee is struck through; one of 100 leaves
// 400 to pay, and it is not. A missing booking fee reads "₹ -".
test.each([
  [{ consultFee: 500, couponApplied: true, couponAmount: 500, bookingFee: 49 }, '₹ 49', true],
  [{ consultFee: 500, couponApplied: true, couponAmount: 100, bookingFee: 49.5 }, '₹ 49.5', false],
  [{ consultFee: 500 }, '₹ -', false],
])('the booking fee of %j reads %s, struck through: %s', (costs, value, isWaived) => {
  // Calls the function without a screen; the cast allows an appointment that holds nothing but
  // costs.
  const lines = paymentLines(costs as PricedAppointment);
  expect(lines.find(({ key }) => key === 'Booking Fee')).toMatchObject({ value, isWaived });
});
