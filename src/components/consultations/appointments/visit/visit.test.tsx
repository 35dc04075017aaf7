/*
 * Opens the two pages of a clinic visit as a signed-in member would, and checks what is left to
 * pay, moving, cancelling and the way back to the list. The helper show signs in, finds the
 * member's pending visit, opens a page with it and returns a function that reads the visit again,
 * so that tests can compare the screen with what was saved. Tests that need another time or state
 * replace the answer of getAppointmentData.
 */
import {
  useNavigation,
  useRoute,
  type RouteProp,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { tellNews } from '@/common/news';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Touchable } from '@/components/ui/Touchable';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { passTime } from '../../../../../jest/passTime';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import type { AppointmentRecord } from '../record';
import { AppointmentDetailsPhysical } from './inPerson/AppointmentDetailsPhysical';
import { balanceOf, type VisitParams } from './model';
import { AppointmentDetails } from './upcoming/AppointmentDetails';

/**
 * Receives what is published for navigation; the tests read the route from its first argument.
 */
const moved = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
// The calls are cleared along with the subscription, since one mock serves the whole file and a
// test below expects no call at all.
afterEach(() => {
  forget();
  moved.mockClear();
});

/** Shows the member's next visit, and gives it with what the back end holds of it later. */
async function show(
  mobile: string,
  Screen: typeof AppointmentDetails,
  { from, ...change }: Partial<AppointmentRecord> & { from?: string } = {},
) {
  const { client } = await signInForTests(mobile);
  // Serves twice: to find the visit at the start, and later through held to see what became of it.
  async function appointments() {
    const variables = { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 };
    const { data } = await client.query({
      query: GET_PATIENT_ALL_APPOINTMENTS,
      variables,
    });
    return (data.getPatientAllAppointments?.appointments ?? []) as AppointmentRecord[];
  }
  // A mobile number passed to show has to own a pending clinic visit; the exclamation mark only
  // quiets the type checker.
  const visit = (await appointments()).find(
    ({ appointmentType, status }) => appointmentType === 'PHYSICAL' && status === 'PENDING',
  )!;
  const data = { ...visit, ...change };
  // The changed visit also has to be what getAppointmentData answers, or a fetch would bring back
  // the stored one. from was taken out before, so it does not count as a change.
  if (Object.keys(change).length)
    disturb('getAppointmentData', () => ({ data: { getAppointmentData: { appointmentsHistory: [data] } } }));
  await showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <Screen />
      </ConsultDataProvider>
    ),
    { data, from },
  );
  // held searches by id, not by status, so it still finds the visit after it was cancelled.
  return { visit, held: async () => (await appointments()).find(({ id }) => id === visit.id)! };
}

/** The details with a message that asks for another time, which opens them where they are. */
function Reachable() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  // The copy matters: useVisit starts its flow again when data is another object, and the same
  // reference would not run its effect.
  const open = () => navigation.navigate('Screen', { data: { ...params.data }, from: 'notification' });
  return (
    <>
      <AppointmentDetails />
      <Touchable testID="button-message" accessibilityLabel="Message" onPress={open} />
    </>
  );
}

const press = (name: string) => userEvent.press(screen.getByTestId(`button-${name}`));
/**
 * In the balance TXN_SUCCESS counts as paid and TXN_FAILURE does not.
 */
const payment = (amountPaid: number, paymentStatus: 'TXN_SUCCESS' | 'TXN_FAILURE' = 'TXN_SUCCESS') => ({
  id: 'p',
  amountPaid,
  paymentStatus,
});
/**
 * Negative minutes give a time in the past: -20 is a visit that began 20 minutes ago.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').toISOString();

test('tells what is left to pay for a visit, and cancels it from the menu for a reason', async () => {
  const { visit, held } = await show('9815102001', AppointmentDetailsPhysical);
  expect(screen.getByText(`₹${visit.discountedAmount}`)).toBeOnTheScreen();
  await press('more');
  await press('Cancel Appointment');
  await screen.findByText(new RegExp(`cancellation of your Physical Appointment ${visit.displayId}\\.$`));
  await press('cacnel appointment');
  await press('cancelReason');
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await press('SUBMIT REQUEST');
  await screen.findByText(new RegExp(`#${visit.displayId} with .* has been cancelled\\.$`));
  expect((await held()).status).toBe('CANCELLED');
});

test('a visit that is paid for while its page is open has nothing left to pay', async () => {
  const { visit } = await show('9815102008', AppointmentDetailsPhysical);
  const price = visit.discountedAmount!;
  expect(screen.getByText(`₹${price}`)).toBeOnTheScreen();
  // One payment of the whole price, so the balance becomes price minus price, 0.
  const paid = { ...visit, appointmentPayments: [payment(price)] };
  // The answer is replaced before the news goes out, so that what is fetched in response already
  // holds the payment.
  disturb('getAppointmentData', () => ({ data: { getAppointmentData: { appointmentsHistory: [paid] } } }));
  tellNews();
  expect(await screen.findByText('₹0')).toBeOnTheScreen();
});

// The last column counts the notes about the 15 minutes: none once the start has passed, one at 12
// minutes before it.
test.each([
  ['20 minutes after its start', -20, 0],
  ['12 minutes before its start', 12, 1],
])('the menu of a visit that the doctor wants to move, %s', async (_, minutes, notes) => {
  const appointmentState = 'AWAITING_RESCHEDULE';
  const appointmentDateTime = inMinutes(minutes);
  await show('9815102002', AppointmentDetailsPhysical, { appointmentDateTime, appointmentState });
  await press('more');
  expect(screen.queryAllByText('Appointment starts in less than 15 minutes')).toHaveLength(notes);
});

test('a request for another time leads to one at once', async () => {
  const { held } = await show('9815102003', AppointmentDetails, { from: 'notification' });
  // Read before accepting, since the last line compares it with the time stored afterwards.
  const before = (await held()).appointmentDateTime;
  await screen.findByText('ACCEPT');
  await press('ACCEPT');
  await waitFor(() => expect(moved).toHaveBeenCalled());
  // Looks at the first call, so the route to the list has to be the first thing published.
  expect(moved.mock.calls[0][0]).toMatchObject({ name: AppRoutes.Consult, params: { Data: {} } });
  expect((await held()).appointmentDateTime).not.toBe(before);
});

test.each([
  ['today', AppointmentDetailsPhysical, '9815102007', 0],
  ['the day of the visit', AppointmentDetails, '9815102009', 20],
])('offers the next free time from %s on', async (_, Screen, mobile, firstDay) => {
  // Both visits lie 20 days ahead, which keeps the two rules apart: counted from today the offer
  // falls within days 0 to 3, counted from the visit within days 20 to 23.
  const appointmentDateTime = dayjs().add(20, 'day').toISOString();
  await show(mobile, Screen, { from: 'notification', appointmentDateTime });
  const offered = (await screen.findByTestId('offeredSlot')).props.children as string;
  // Four days are accepted, because the next free time need not be on the first of them.
  const days = [0, 1, 2, 3].map((more) =>
    dayjs()
      .add(firstDay + more, 'day')
      .format('DD MMMM YYYY'),
  );
  expect(days.some((day) => offered.includes(day))).toBe(true);
});

test('a request for another time is also heard by who looks at the visit', async () => {
  // A from of "Consult" starts neither flow, so the ACCEPT found later comes from the message
  // alone.
  await show('9815102006', Reachable, { from: 'Consult' });
  await press('message');
  expect(await screen.findByText('ACCEPT')).toBeOnTheScreen();
});

test('cancels an upcoming visit without a reason, and opens the list once that is read', async () => {
  const mobile = '9815102004';
  // The popup greets by first name, so the first profile of the family is needed to know its text.
  const [selected] = await (await familyOf(mobile))();
  const { held } = await show(mobile, AppointmentDetails, { from: 'cancel' });
  await screen.findByText('CANCEL CONSULT');
  await press('bottomPopup');
  await press('cacnel appointment');
  await screen.findByText(`Hi ${selected!.firstName}!`);
  expect((await held()).status).toBe('CANCELLED');
  // The visit is already cancelled here, but the page stays until the popup is read; the list
  // opens after the press on OK, GOT IT.
  expect(moved).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.Consult }));
});

// The last column is the expected number of menu buttons and of ACCEPT buttons alike. A visit 10
// minutes ahead cannot be moved, while one whose start passed 45 minutes ago can.
test.each([
  ['shortly before its start', { appointmentDateTime: inMinutes(10) }, 0],
  ['whose doctor is late', { appointmentDateTime: inMinutes(-45) }, 1],
])('a visit %s can be moved or not', async (_, change, menus) => {
  await show('9815102005', AppointmentDetails, change);
  expect(screen.queryAllByTestId('button-more')).toHaveLength(menus);
  // Nobody waits at home for the doctor of a visit.
  expect(screen.queryByText('START CONSULTATION')).toBeNull();
  await press('RESCHEDULE');
  // Waits for an offer just where one is due; in the other case the press must leave the screen
  // without ACCEPT.
  if (menus) await screen.findByText('ACCEPT');
  expect(screen.queryAllByText('ACCEPT')).toHaveLength(menus);
});

test('offers the same time again while the back end does not answer', async () => {
  await show('9815102010', AppointmentDetails);
  await press('RESCHEDULE');
  const offered = (await screen.findByTestId('offeredSlot')).props.children;
  await press('closeDialog');
  passTime();
  // With these two requests failing, the second offer has to match what the first one showed.
  for (const request of ['NextAvailableSlot', 'checkIfReschedule'])
    disturb(request, () => ({ errors: [{ message: 'NOT_NOW' }] }));
  await press('RESCHEDULE');
  expect((await screen.findByTestId('offeredSlot')).props.children).toBe(offered);
});

// A failed payment of 500 leaves 500 to pay, while 200 that went through leaves 300. An unknown
// price gives undefined even with 500 paid, since balanceOf returns before it subtracts.
test.each([
  ['nothing was paid', 500, [], 500],
  ['a part was paid', 500, [payment(200)], 300],
  ['a payment has failed', 500, [payment(500, 'TXN_FAILURE')], 500],
  ['all was paid', 500, [payment(500)], 0],
  ['the price is unknown', undefined, [payment(500)], undefined],
])('the balance where %s', (_, discountedAmount, appointmentPayments, balance) => {
  // Without a status the visit does not count as cancelled, so the price alone decides whether
  // there is a balance.
  const ids = { id: 'a', patientId: 'p', appointmentDateTime: inMinutes(60) };
  expect(balanceOf({ ...ids, discountedAmount, appointmentPayments })).toBe(balance);
});
