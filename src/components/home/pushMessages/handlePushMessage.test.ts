import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { settings } from '@/config/settings';
import { storage } from '@/platform/storage';
import { pharmacyCartSelector, setCartPatient } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { handlePushMessage } from './handlePushMessage';
import type { Arrival } from './registerPushListeners';
import type { PushData, PushHost } from './types';

const mobile = '9800096111';
const stranger = '9800096112';

const host = {
  showVelAlert: jest.fn<void, Parameters<PushHost['showVelAlert']>>(),
  hideVelAlert: jest.fn(),
  setLoading: jest.fn(),
  setMedFeedback: jest.fn(),
  setDoctorJoinedChat: jest.fn(),
  open: jest.fn(),
  frontRoute: jest.fn((): { name: string; params?: object } => ({ name: 'TabBar' })),
};
const systemAlert = jest.spyOn(Alert, 'alert').mockImplementation();

let user: Pick<PushHost, 'client' | 'patient'>;
let relative: PushHost['patient'];
let appointmentId: string;
let agreedId: string;
let orderId: string;

async function idsOf(number: string) {
  const { client, patients } = await pharmacyCustomer(number);
  const appointments = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${number}`, offset: 0, limit: 50 },
  });
  const idOf = (state: string) =>
    appointments.data.getPatientAllAppointments!.appointments!.find((one) => one?.appointmentState === state)!
      .id!;
  const orders = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: {} });
  return {
    user: { client, patient: patients[0] ?? undefined },
    relative: patients[1] ?? undefined,
    appointmentId: idOf('AWAITING_RESCHEDULE'),
    agreedId: idOf('NEW'),
    orderId: String(orders.data.getMedicineOrdersOMSList!.medicineOrdersList![0]!.orderAutoId),
  };
}

beforeAll(async () => {
  ({ user, relative, appointmentId, agreedId, orderId } = await idsOf(mobile));
});
beforeEach(() => {
  jest.clearAllMocks();
  host.frontRoute.mockReturnValue({ name: 'TabBar' });
});

const receive = (data: PushData, arrival: Arrival = 'inFront', messageId?: string) =>
  handlePushMessage({ messageId, data: data as Record<string, string> }, arrival, { ...host, ...user });

const shown = () => host.showVelAlert.mock.lastCall?.[0];

const press = (text: string) => shown()!.CTAs!.find((action) => action.text === text)!.onPress!();
async function opened() {
  await waitFor(() => expect(host.open).toHaveBeenCalled());
  return host.open.mock.calls.map(([route]) => route);
}

const content = 'What the operator says';
const blank = { title: ' ', description: content };
const itsAppointment = () => expect.objectContaining({ id: appointmentId });

test.each<[type: string, data: PushData, alert: object, button: string, route: string, params: () => object]>(
  [
    [
      'patient_chat_message',
      { doctorName: 'Dr. Rao' },
      { description: 'You have 1 new message from Dr. Rao' },
      'VIEW DETAILS',
      'ChatRoom',
      () => ({ data: itsAppointment(), callType: '' }),
    ],
    ['Reminder_Appointment_15', {}, blank, 'CONSULT ROOM', 'ChatRoom', () => ({ data: itsAppointment() })],
    [
      'PRESCRIPTION_READY',
      { file_id: 'sheet.pdf' },
      blank,
      'VIEW NOW',
      'ConsultDetails',
      () => ({ CaseSheet: appointmentId }),
    ],
    [
      'Reschedule_Appointment',
      { patientName: 'Asha', doctorName: 'Dr. Rao' },
      {
        title: 'Hi Asha,',
        description:
          'Unfortunately Dr. Rao will not be able to make it for your appointment due to an emergency',
        unDismissable: true,
      },
      'RESCHEDULE',
      expect.stringMatching(/^Appointment.*Details/),
      () => ({ data: itsAppointment(), from: 'notification' }),
    ],
    [
      'doctor_Noshow_Reschedule_Appointment',
      {},
      blank,
      'CLAIM REFUND',
      expect.stringMatching(/^Appointment.*Details/),
      () => ({ data: itsAppointment(), from: 'cancel' }),
    ],
    [
      'Patient_Cancel_Appointment',
      {},
      { ...blank, unDismissable: true },
      'CHECK STATUS',
      'MyPaymentsScreen',
      () => ({ patientId: '42', fromNotification: true, appointmentId }),
    ],
    [
      'Appointment_Payment_Pending_Failure',
      { doctorId: 'd-1' },
      blank,
      'BOOK AGAIN',
      'DoctorDetails',
      () => ({ doctorId: 'd-1' }),
    ],
    [
      'Order_Confirmed',
      { orderId: '7' },
      { title: 'Hi,', description: content },
      'VIEW DETAILS',
      'OrderDetailsScene',
      () => ({ goToHomeOnBack: true, orderAutoId: '7' }),
    ],
    [
      'Diagnostic_Order_Payment_Failed',
      { orderId: 't-7' },
      blank,
      'VIEW DETAILS',
      'TestOrderDetails',
      () => ({ goToHomeOnBack: true, orderId: 't-7' }),
    ],
  ],
)('%s in front asks, and leads where its button says', async (type, data, alert, button, route, params) => {
  await storage.set('selectedProfileId', '"42"');
  await receive({ type, content, appointmentId, ...data });
  expect(shown()).toMatchObject(alert);
  expect(host.open).not.toHaveBeenCalled();
  press(button);
  expect(await opened()).toEqual([route]);
  expect(host.open.mock.lastCall![1] ?? {}).toMatchObject(params());
  // An alert that must be answered closes by itself.
  expect(shown()!.untilAnswered || host.hideVelAlert.mock.calls.length > 0).toBe(true);
});

test.each<[what: string, data: PushData, front?: string]>([
  ['a doctor entering the chat', { type: 'chat_room' }],
  ['a call, which rings by itself', { type: 'call_start' }],
  ['an unknown type', { type: 'constructor' }],
  ['nothing at all', {}],
  ['a cancelled package consultation', { type: 'Patient_Cancel_Appointment', plansPurchasedWith: 'ONE_TAP' }],
  ['a page without an address', { type: 'webview' }],
  ['a page of somebody else', { type: 'webview', url: 'https://example.com/' }],
  ['a cancellation in the consult room', { type: 'Appointment_Canceled' }, 'ChatRoom'],
  ['a new date on its own page', { type: 'Reschedule_Appointment' }, 'AppointmentDetails'],
  ['a failed payment on its own page', { type: 'Diagnostic_Order_Payment_Failed' }, 'PaymentMethods'],
  ['a failed payment with its ways on', { type: 'Appointment_Payment_Pending_Failure' }, 'PaymentFailed'],
])('%s shows and opens nothing in front', async (_, data, front = 'TabBar') => {
  host.frontRoute.mockReturnValue({ name: front, params: { data: { id: appointmentId } } });
  await receive({ appointmentId, ...data });
  expect([host.showVelAlert, host.open, host.setLoading].flatMap((call) => call.mock.calls)).toEqual([]);
});

test('a message about a visit leads to its details, for it has no consult room', async () => {
  const { data } = await user.client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
  });
  const { id } = data.getPatientAllAppointments!.appointments!.find(
    (one) => one?.appointmentType === 'PHYSICAL',
  )!;
  await receive({ type: 'Reminder_Appointment_15', content, appointmentId: id! });
  press('CONSULT ROOM');
  expect(await opened()).toEqual(['AppointmentDetails']);
});

test('a cancelled appointment names its doctor once by title', async () => {
  await receive({ type: 'Appointment_Canceled', doctorName: 'Dr. Rahul Sen' });
  expect(shown()!.description).toMatch(/^We are really sorry\. Dr\. Rahul Sen will not/);
});

test('a doctor who cannot come is told of until the user knows what to do', async () => {
  const absence = { type: 'Reschedule_Appointment', appointmentId, doctorName: 'Dr. Mehta' };
  // The details of another appointment do not tell of it.
  host.frontRoute.mockReturnValue({ name: 'AppointmentDetails', params: { data: { id: agreedId } } });
  const query = jest.spyOn(user.client, 'query').mockRejectedValue(new Error('Network error'));
  await receive(absence);
  const notice = shown()!;
  expect(notice.untilAnswered).toBe(true);
  press('RESCHEDULE');
  await waitFor(() => expect(host.showVelAlert).toHaveBeenCalledTimes(2));
  query.mockRestore();
  expect(host.open).not.toHaveBeenCalled();
  expect(shown()!.description).toBe(notice.description);
});

test.each(['CLAIM REFUND', 'RESCHEDULE'])(
  'once another phone has agreed on a new time, %s leaves it alone',
  async (text) => {
    await receive({ type: 'Reschedule_Appointment', appointmentId: agreedId });
    press(text);
    await opened();
    expect(host.open.mock.lastCall![1]).toEqual({ data: expect.objectContaining({ id: agreedId }) });
  },
);

test('a page comes over what the user was doing, and leads back there', async () => {
  const url = `${settings.hosts.site}/blog`;
  await receive({ type: 'webview', url });
  expect(host.open).toHaveBeenCalledWith('CommonWebView', { url, isGoBack: true });
});

test('a tap on the notification of a call leads into the consult room, once for the one that opened the application', async () => {
  const call = { type: 'call_started', appointmentId, callType: 'VIDEO' };
  await receive(call, 'opening', 'm-1');
  await receive(call, 'opening', 'm-1');
  expect(host.open.mock.calls).toEqual([['ChatRoom', { data: itsAppointment(), callType: 'VIDEO' }]]);
  expect(host.setDoctorJoinedChat).toHaveBeenCalledWith(appointmentId);
});

test.each([
  ['of its own appointment stays in it', () => appointmentId, []],
  ['of another leads to its own', () => 'another', ['ChatRoom']],
])('a tap on the notification of a doctor from the consult room %s', async (_, room, led) => {
  host.frontRoute.mockReturnValue({ name: 'ChatRoom', params: { data: { id: room() } } });
  await receive({ type: 'chat_room', appointmentId }, 'tapped');
  expect(host.open.mock.calls.map(([route]) => route)).toEqual(led);
});

test("somebody else's appointment and order stay closed, and the user learns why", async () => {
  const theirs = await idsOf(stranger);
  await receive({ type: 'chat_room', appointmentId: theirs.appointmentId }, 'tapped');
  await receive({ type: 'Cart_Ready', orderId: theirs.orderId }, 'tapped');
  expect(systemAlert.mock.calls.map(([, text]) => text)).toEqual([
    expect.stringContaining('could not find this appointment among yours'),
    expect.stringContaining('could not find this order among yours'),
  ]);
  expect(host.open).not.toHaveBeenCalled();
  expect(host.setLoading).toHaveBeenLastCalledWith(false);
});

test('a cart is called ready only once it has been saved', async () => {
  await receive({ type: 'Cart_Ready', orderId });
  expect(shown()?.description).toBe('Your medicines have been added to your cart.');

  const { client } = user;
  const mutate = jest.spyOn(client, 'mutate').mockRejectedValue(new Error('Network error'));
  await receive({ type: 'Cart_Ready', orderId });
  expect(shown()?.description).toBe('Something went wrong.');
  mutate.mockRestore();
});

test("a relative's medicines go into their cart, and the one that is shown stays", async () => {
  const { client, patient: owner } = user;
  store.dispatch(setCartPatient(relative!.id));
  const mutate = jest.spyOn(client, 'mutate');
  const message = { type: 'Cart_Ready', orderId };
  await handlePushMessage({ data: message }, 'inFront', { ...host, client, patient: relative });
  expect(shown()?.description).toBe('The medicines have been added to the cart of Asha Rao.');
  const changed = mutate.mock.calls.map(([{ variables }]) => variables);
  expect(changed).toMatchObject([{ cartInputDataV2: { patientId: owner!.id } }]);
  expect(pharmacyCartSelector(store.getState()).cartPatientId).toBe(relative!.id);
  mutate.mockRestore();
});

test.each([
  ['2026-03-05', 'Delivered On: 5 Mar 2026'],
  [undefined, ''],
])('a delivery on %s asks how it went', async (deliveredDate, subtitle) => {
  await receive({ type: 'Order_Delivered', orderAutoId: '7', orderId: 'o-7', deliveredDate });
  expect(host.setMedFeedback).toHaveBeenCalledWith({
    visible: true,
    title: 'Medicines — #7',
    subtitle,
    transactionId: 'o-7',
  });
});
