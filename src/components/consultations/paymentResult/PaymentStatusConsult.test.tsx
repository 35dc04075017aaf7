/*
 * Runs the result page against a local backend: a helper books a real slot there and pays through
 * the mock bank, then the page is shown with the parameters that the payment screen would give.
 * The tests cover a paid, a pending and a lost consultation, the back button during loading, and a
 * position that arrives late. Each test has mobile numbers of its own, so that bookings and mails
 * of one do not turn up in another. Navigation is not carried out but collected from the bus in a
 * shared list, which is emptied before each test.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { disturb, showTo } from '../../../../jest/showScreen';
import { doctorWho } from '../../../../jest/doctorWho';
import { toldBy } from '../../../../jest/showWidget';
import type { BookingInput } from '@/components/shared/booking/types';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails, getNextAvailableSlots } from '@/graphql/calls/consultations';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { CREATE_ORDER, GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import { subscribe } from '@/platform/bus';
import * as device from '@/platform/location';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { PaymentStatusConsult } from './PaymentStatusConsult';

// Jest lifts this call above the imports, so the page already gets the mocked functions when it
// loads the module.
jest.mock('@/platform/location', () => ({ currentPosition: jest.fn(), switchOnLocationServices: jest.fn() }));
const position = jest.mocked(device.currentPosition);

const user = userEvent;
let opened: { name: string; params: Record<string, unknown> }[] = [];
let stop = () => {};
// The position fails unless a test says otherwise, so no test depends on where the device is. The
// listener has to be in place before the page is shown, or an early navigation would be missed.
beforeEach(() => {
  opened = [];
  stop = subscribe<(typeof opened)[number]>(PubSubTypes.Navigation, (request) => void opened.push(request));
  position.mockRejectedValue(new Error('Unknown'));
});
// Without this the listeners would pile up on the bus from test to test.
afterEach(() => stop());

/** Books the second of the family a consultation, and pays for it as told. */
async function consultation(
  mobile: string,
  status: 'SUCCESS' | 'PENDING',
  beforePaying?: (booked: BookingInput, fail: () => Promise<void>) => Promise<void>,
) {
  const { client, patients } = await pharmacyCustomer(mobile);
  const doctor = await doctorWho(mobile, ({ doctorType }) => doctorType === 'PAYROLL');
  // Thirteen days ahead, counted in milliseconds of a day. The en-CA locale writes the date as
  // year-month-day.
  const day = new Date(Date.now() + 13 * 86_400_000).toLocaleDateString('en-CA');
  const slots = await getNextAvailableSlots(client, [doctor.id], day);
  const appointmentInput = {
    patientId: patients[1]!.id,
    doctorId: doctor.id,
    appointmentDateTime: slots.data[0]?.availableSlot ?? '',
    appointmentType: 'ONLINE' as const,
    hospitalId: '',
  };
  const { data } = await client.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: { bookAppointment: appointmentInput },
  });
  const { id: orderId, paymentOrderId } = data.bookAppointment!.appointment!;
  // Both ids come from the booking: this one names the payment order and orderId the appointment.
  // The page needs the two of them.
  const paymentId = paymentOrderId ?? '';
  const order = await client.query({ query: GET_INTERNAL_ORDER, variables: { order_id: paymentId } });
  const amount = order.data.getOrderInternal?.total_amount ?? 0;
  // The order must exist before the bank payment starts, and the outcome can only be set with the
  // transaction id that the start returns. It is a function because a test may pay twice for the
  // same booking.
  async function pay(outcome: 'SUCCESS' | 'PENDING' | 'FAILED') {
    const order_input = { payment_order_id: paymentId, cash_to_collect: 0, prepaid_amount: amount };
    await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
    const payment = { order_id: paymentId, payment_method: 'NB_VARA' };
    const begun = await initiateMockNetbankingPayment(client, { netbankingPayment: payment });
    await initiateMockTransactionStatus(client, { status: outcome, txn_id: begun?.txn_id ?? '' });
  }
  // Runs after the booking and before the final payment, the only moment in which somebody else
  // can get the slot.
  await beforePaying?.(appointmentInput, () => pay('FAILED'));
  await pay(status);
  // Has the shape of the page's route parameters. Both the flat details and the nested
  // appointmentInput are needed, since the page reads the time from the first and the patient from
  // the second.
  const params = {
    paymentId,
    paymentStatus: status === 'SUCCESS' ? 'success' : 'pending',
    amount,
    orderDetails: { ...appointmentInput, appointmentInput, orderId, doctorName: doctor.displayName },
  };
  return {
    params,
    // A function, so that each call asks for the place as it is then and a test can repeat it
    // until a change has been saved.
    placeOfPatient: async () =>
      (await getAppointmentDataDetails(client, orderId)).data.data.getAppointmentData
        ?.appointmentsHistory?.[0]?.patientLocation,
  };
}

const show = (mobile: string, params: object, stored?: object) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <DiagnosticsCartProvider>
          <PaymentStatusConsult />
        </DiagnosticsCartProvider>
      </ConsultDataProvider>
    ),
    params,
    stored,
  );

/** The page takes no taps while it reports the sale. */
async function showBooked(...[mobile, ...more]: Parameters<typeof show>) {
  // The wait for the Charged event shows that the appointment has been fetched, and with that the
  // loading state which blocks the taps is about to end.
  await show(mobile, ...more);
  await toldBy(mobile, 'Charged');
}

/**
 * The outbox of the backend keeps messages of several channels; only the texts of the mails are
 * returned.
 */
async function mailsTo(mobile: string) {
  const answer = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const sent = (await answer.json()) as { channel: string; text: string }[];
  return sent.filter(({ channel }) => channel === 'email').map(({ text }) => text);
}

test('a paid consultation has its invoice, whoever is selected, and leads to its room', async () => {
  const mobile = '9716300721';
  const { params } = await consultation(mobile, 'SUCCESS');
  await showBooked(mobile, params);
  await screen.findByText('Payment Successful');
  await toldBy(mobile, 'Consultation Booked');
  await user.press(screen.getByText('EMAIL INVOICE'));
  const field = screen.getByLabelText('Email address');
  await user.clear(field);
  await user.type(field, 'a@b.c');
  expect(screen.getByLabelText('Send the invoice')).toBeDisabled();
  await user.type(field, 'o ');
  // From here until mend is called, requests for the invoice fail as if there were no connection.
  // The first try must show the error and no confirmation, and the second must work with the
  // address still in the field.
  const mend = disturb('getOrderInvoice', 'noConnection');
  await user.press(screen.getByLabelText('Send the invoice'));
  await screen.findByText('Something went wrong, please try again after sometime');
  expect(screen.queryByTestId('invoiceSent')).toBeNull();
  mend();
  await user.press(screen.getByText('OK, GOT IT'));
  await user.press(screen.getByLabelText('Send the invoice'));
  await screen.findByTestId('invoiceSent');
  expect((await mailsTo(mobile)).join()).toContain('To a@b.co: your invoice');

  await user.press(screen.getByText('GO TO CONSULT ROOM'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: AppRoutes.ChatRoom,
    params: { data: { id: params.orderDetails.orderId }, disableChat: false },
  });
});

test('a time that somebody else got while the patient paid is not called booked', async () => {
  // The order matters: the failed payment frees the slot, the other customer books it, and only
  // then does the first payment succeed.
  const { params } = await consultation('9716300724', 'SUCCESS', async (booked, fail) => {
    // A payment that fails gives the time up.
    await fail();
    const other = await pharmacyCustomer('9716300725');
    const bookAppointment = { ...booked, patientId: other.patients[0]!.id };
    await other.client.mutate({ mutation: BOOK_APPOINTMENT, variables: { bookAppointment } });
  });
  await show('9716300724', params);
  await screen.findByText('Appointment Not Booked');
  expect(screen.queryByText(/Successful|call/)).toBeNull();
  await user.press(screen.getByText('CHOOSE ANOTHER TIME'));
  const { doctorId } = params.orderDetails;
  // Matching a whole list also checks its length, so this proves that nothing else was opened.
  expect(opened).toMatchObject([{ name: AppRoutes.SlotSelection, params: { doctorId } }]);
});

test('nobody goes back before the sale is reported', async () => {
  const mobile = '9716300726';
  const { params } = await consultation(mobile, 'SUCCESS');
  const send = globalThis.fetch;
  let answer = () => {};
  const isHeld = new Promise<void>((resolve) => (answer = resolve));
  // Holds back only the answer about the appointment, and lets other requests through, so the page
  // stays in the state in which it does not know yet whether the time is lost.
  globalThis.fetch = async (address, init) => {
    if (String(init?.body).includes('getAppointmentData')) await isHeld;
    return send(address, init);
  };
  // Added before the page, and React Native asks the handlers from the last added to the first. It
  // is therefore reached only if the page lets the press through.
  const leave = jest.fn(() => true);
  const { remove } = BackHandler.addEventListener('hardwareBackPress', leave);
  await show(mobile, params);
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  remove();
  // Releases the held request, after which the page can finish and report the sale. The real fetch
  // is put back at once, so that later tests are not affected.
  answer();
  globalThis.fetch = send;
  expect(leave).not.toHaveBeenCalled();
  await toldBy(mobile, 'Charged');
});

test('a payment that the bank still decides on is not called successful', async () => {
  const { params } = await consultation('9716300722', 'PENDING');
  await showBooked('9716300722', params);
  await screen.findByText('Payment Pending');
  expect(screen.queryByText('VIEW INVOICE')).toBeNull();
  // The room cannot be opened without the appointment, so the failed request has to end in the
  // list of consultations, with an error on top.
  const mend = disturb('getAppointmentData', 'noConnection');
  await user.press(screen.getByText('GO TO CONSULT ROOM'));
  await screen.findByText(/^Something went wrong/);
  mend();
  expect(opened).toEqual([{ name: AppRoutes.Consult }]);
});

test('a position that is found late does not take the place of what the patient chose', async () => {
  const mobile = '9716300723';
  const { params, placeOfPatient } = await consultation(mobile, 'SUCCESS');
  let find = (_position: device.Position) => {};
  // This promise stays open until the test calls find, which lets the position arrive after the
  // patient has chosen.
  position.mockReturnValue(new Promise((resolve) => (find = resolve)));
  await showBooked(mobile, params, {
    locationDetails: JSON.stringify({ city: 'Mumbai', pincode: '400001' }),
  });
  await screen.findByText('Mumbai , 400001');
  await user.press(screen.getByText('CHANGE LOCATION'));
  await user.type(screen.getByLabelText('Search for a place'), 'hyd');
  await user.press(await screen.findByText('Hyderabad'));
  await screen.findByText(/^Hyderabad , 5000/);
  find({ latitude: 19.07, longitude: 72.87 });
  // Asks the backend again and again, as the choice is saved some time after the tap. The last
  // line then checks that the screen has not gone back to the found position either.
  await waitFor(async () => expect((await placeOfPatient())?.city).toBe('Hyderabad'));
  screen.getByText(/^Hyderabad , 5000/);
});
