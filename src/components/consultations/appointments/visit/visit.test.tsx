import {
  useNavigation,
  useRoute,
  type RouteProp,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { Touchable } from '@/components/ui/Touchable';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { CREATE_AND_UPDATE_ORDER } from '@/graphql/documents/payments/orders';
import { rupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import type { AppointmentRecord } from '../record';
import { AppointmentDetails } from './AppointmentDetails';
import { balanceOf, type VisitParams } from './model';

const moved = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
afterEach(() => {
  forget();
  moved.mockClear();
});

/** The member's next visit, and all appointments as the back end holds them later. */
async function nextVisit(mobile: string) {
  const { client } = await signInForTests(mobile);
  async function appointments() {
    const variables = { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 };
    const { data } = await client.query({
      query: GET_PATIENT_ALL_APPOINTMENTS,
      variables,
    });
    return (data.getPatientAllAppointments?.appointments ?? []) as AppointmentRecord[];
  }
  const visit = (await appointments()).find(
    ({ appointmentType, status }) => appointmentType === 'PHYSICAL' && status === 'PENDING',
  )!;
  return { client, visit, appointments };
}

/** Shows the member's next visit, and gives it with what the back end holds of it later. */
async function show(
  mobile: string,
  { from, ...change }: Partial<AppointmentRecord> & { from?: string } = {},
  Screen = AppointmentDetails,
) {
  const { visit, appointments } = await nextVisit(mobile);
  const data = { ...visit, ...change };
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
  return { visit, held: async () => (await appointments()).find(({ id }) => id === visit.id)! };
}

/** The details with a message that asks for another time, which opens them where they are. */
function Reachable() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  const open = () => navigation.navigate('Screen', { data: { ...params.data }, from: 'notification' });
  return (
    <>
      <AppointmentDetails />
      <Touchable testID="button-message" accessibilityLabel="Message" onPress={open} />
    </>
  );
}

const press = (name: string) => userEvent.press(screen.getByTestId(`button-${name}`));
async function cancel() {
  await press('CANCEL CONSULT');
  await press('cancelReason');
  await userEvent.press(screen.getByText('Audio Video Issues'));
  await press('SUBMIT REQUEST');
}
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').toISOString();

test('tells what is left to pay for a visit, and cancels it from the menu', async () => {
  const { visit, held } = await show('9815102001');
  expect(screen.getByText(rupees(visit.discountedAmount))).toBeOnTheScreen();
  await press('more');
  await press('Cancel Appointment');
  await screen.findByText(new RegExp(`cancellation of your Physical Appointment ${visit.displayId}\\.$`));
  await cancel();
  await screen.findByText(new RegExp(`#${visit.displayId} with .* has been cancelled\\.$`));
  expect((await held()).status).toBe('CANCELLED');
});

test('tells how a visit was paid for in advance, and what comes back of it', async () => {
  const mobile = '9815102008';
  const { client, visit } = await nextVisit(mobile);
  const order_id = visit.appointmentPayments?.[0]?.orderId ?? '';
  const money = visit.discountedAmount! - 100;
  const order_input = { payment_order_id: order_id, health_credits_used: 100, prepaid_amount: money };
  await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
  const netbankingPayment = { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' } as const;
  const payment = await initiateMockNetbankingPayment(client, { netbankingPayment });
  await initiateMockTransactionStatus(client, { status: 'SUCCESS', txn_id: payment?.txn_id ?? '' });

  await show(mobile);
  await screen.findByText('By Health Credits');
  expect(screen.getByText('₹0')).toBeOnTheScreen();
  await press('more');
  await press('Cancel Appointment');
  await cancel();
  await screen.findByText('Refund Initiated');
  expect(screen.getAllByText(rupees(money))).toHaveLength(2);
  expect(screen.getAllByText('100 HCs')).toHaveLength(2);
  expect(screen.queryByText('Advance Paid')).toBeNull();
});

test.each([
  ['20 minutes after its start', -20, 0],
  ['12 minutes before its start', 12, 1],
])('the menu of a visit that the doctor wants to move, %s', async (_, minutes, notes) => {
  const appointmentState = 'AWAITING_RESCHEDULE';
  const appointmentDateTime = inMinutes(minutes);
  await show('9815102002', { appointmentDateTime, appointmentState });
  await press('more');
  expect(screen.queryAllByText('Appointment starts in less than 15 minutes')).toHaveLength(notes);
});

test('a request for another time leads to one at once', async () => {
  const { held } = await show('9815102003', { from: 'notification' });
  const before = (await held()).appointmentDateTime;
  await screen.findByText('ACCEPT');
  await press('ACCEPT');
  await waitFor(() => expect(moved).toHaveBeenCalled());
  expect(moved.mock.calls[0][0]).toMatchObject({ name: AppRoutes.Consult, params: { Data: {} } });
  expect((await held()).appointmentDateTime).not.toBe(before);
});

test('offers no sooner day for a visit, which was planned for its own', async () => {
  const planned = dayjs().add(5, 'day');
  const change = { from: 'notification', appointmentDateTime: planned.toISOString() };
  await show('9815102007', change);
  const offered = (await screen.findByTestId('offeredSlot')).props.children as string;
  const days = [0, 1, 2, 3].map((more) => planned.add(more, 'day').format('DD MMMM YYYY'));
  expect(days.some((day) => offered.includes(day))).toBe(true);
});

test('a request for another time is also heard by who looks at the visit', async () => {
  await show('9815102006', { from: 'Consult' }, Reachable);
  await press('message');
  expect(await screen.findByText('ACCEPT')).toBeOnTheScreen();
});

test('asks at once whether to cancel, and then greets whoever is selected', async () => {
  const mobile = '9815102004';
  const [selected, other] = await (await familyOf(mobile))();
  const { held } = await show(mobile, { from: 'cancel', patientId: other!.id });
  await screen.findByText('CANCEL CONSULT');
  await cancel();
  await screen.findByText(`Hi ${selected!.firstName} ${selected!.lastName}!`);
  expect((await held()).status).toBe('CANCELLED');
});

test.each([
  ['shortly before its start', { appointmentDateTime: inMinutes(10) }, 0],
  ['whose doctor is late', { appointmentDateTime: inMinutes(-45) }, 1],
])('a visit %s can be moved or not', async (_, change, menus) => {
  await show('9815102005', change);
  expect(screen.queryAllByTestId('button-more')).toHaveLength(menus);
  // Nobody waits at home for the doctor of a visit.
  expect(screen.queryByText('START CONSULTATION')).toBeNull();
  await press('RESCHEDULE');
  if (menus) await screen.findByText('ACCEPT');
  expect(screen.queryAllByText('ACCEPT')).toHaveLength(menus);
});

const payment = (amountPaid: number, paymentStatus: 'TXN_SUCCESS' | 'TXN_FAILURE' = 'TXN_SUCCESS') => ({
  id: 'p',
  amountPaid,
  paymentStatus,
});

test.each([
  ['nothing was paid', 500, [], 500],
  ['a part was paid', 500, [payment(200)], 300],
  ['a payment has failed', 500, [payment(500, 'TXN_FAILURE')], 500],
  ['all was paid', 500, [payment(500)], 0],
  ['the price is unknown', undefined, [payment(500)], undefined],
])('the balance where %s', (_, discountedAmount, appointmentPayments, balance) => {
  const ids = { id: 'a', patientId: 'p', appointmentDateTime: inMinutes(60) };
  expect(balanceOf({ ...ids, discountedAmount, appointmentPayments })).toBe(balance);
});
