/*
 * Checks what becomes of a consultation's time and its orders when the payment is left, fails, is
 * called off or is not needed at all. The helpers follow the app's way: sign in, find a free time,
 * book it, read the price, then open the payment. Each test uses its own mobile numbers and
 * searches from its own day on, so that bookings of one do not take the times of another.
 */
import { planBuyer } from '../../../jest/planBuyer';
import { signInForTests } from '../../../jest/signIn';
import { settings } from '@/config/settings';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { GET_AVAILABLE_SLOTS, GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import {
  CANCEL_PAYMENT,
  CREATE_INTERNAL_ORDER,
  CREATE_ORDER,
  GET_INTERNAL_ORDER,
} from '@/graphql/documents/payments/orders';

/**
 * The Canadian format gives year, month and day with hyphens, in local time. `toISOString` would
 * give the day in UTC, which can be the one before or after.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');

async function family(mobile: string) {
  const { client } = await signInForTests(mobile);
  const variables = { mobileNumber: `+91${mobile}` };
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE, variables });
  return { client, patientId: data.getPatientByMobileNumber?.patients?.[0]?.id ?? '' };
}

/**
 * Takes the first doctor listed for the speciality and the next online time from the given day on.
 * If that day is full, the time lies on a later one.
 */
async function freeTime(client: VeloraClient, specialtyName: string, day: string) {
  const { data } = await client.query({
    query: GET_DOCTOR_LIST,
    variables: { filterInput: { specialtyName: [specialtyName], consultMode: 'ONLINE' } },
  });
  const [doctor] = data.getDoctorList!.doctors as { id: string }[];
  const next = await getNextAvailableSlots(client, [doctor!.id], day);
  return { doctorId: doctor!.id, appointmentDateTime: next.data[0]?.availableSlot ?? '' };
}

type Time = Awaited<ReturnType<typeof freeTime>>;

async function book(
  { client, patientId }: Awaited<ReturnType<typeof family>>,
  time: Time,
  couponCode?: string,
) {
  const { data } = await client.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: { bookAppointment: { ...time, patientId, appointmentType: 'ONLINE', couponCode } },
  });
  return data.bookAppointment!.appointment!;
}

/**
 * Gives -1 when there is no total, so that a missing order is not mistaken for a free one, whose
 * price is 0.
 */
async function priceOf(client: VeloraClient, paymentOrderId: string | null) {
  const variables = { order_id: paymentOrderId ?? '' };
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables });
  return data.getOrderInternal?.total_amount ?? -1;
}

/**
 * Takes two steps, because the payment needs the id of the internal order opened first. `orderId`
 * is the id of the appointment, not its `paymentOrderId`. The returned status tells whether money
 * is still due.
 */
async function pay(client: VeloraClient, orderId: string, amount: number) {
  const consult = [{ order_id: orderId, amount, patient_id: '' }];
  const opened = await client.mutate({
    mutation: CREATE_INTERNAL_ORDER,
    variables: { order: { orders: { consult }, total_amount: amount } },
  });
  const { data } = await client.mutate({
    mutation: CREATE_ORDER,
    variables: {
      order_input: {
        payment_order_id: opened.data.createOrderInternal?.payment_order_id ?? '',
        health_credits_used: 0,
        cash_to_collect: 0,
        prepaid_amount: amount,
        store_code: 'ANDCUS',
        is_mobile_sdk: true,
        return_url: settings.localBackend,
      },
    },
  });
  return data.createOrderV2?.payment_status;
}

test('who goes back from paying finds the time again and books it anew; the first order cannot be paid', async () => {
  const asha = await family('9712400001');
  // The time found has to lie on this very day, since `offered` asks for the times of this day
  // only.
  const day = inDays(9);
  const time = await freeTime(asha.client, 'Endocrinology', day);
  const first = await book(asha, time);
  const offered = async (client: VeloraClient) => {
    const DoctorAvailabilityInput = { doctorId: time.doctorId, availableDate: day };
    const { data } = await client.query({
      query: GET_AVAILABLE_SLOTS,
      variables: { DoctorAvailabilityInput },
    });
    return data.getDoctorAvailableSlots!;
  };
  const { availableSlots, slotCounts } = await offered(asha.client);
  expect(availableSlots).toContain(time.appointmentDateTime);
  // The wanted day is in the future, so the first count belongs to it and must equal the number of
  // times listed.
  expect(slotCounts?.[0]).toMatchObject({ date: day, slotCount: availableSlots?.length });

  const stranger = await family('9712400002');
  // Only the user's own unpaid bookings give way; for anybody else the time is taken, both in the
  // list and when booking.
  expect((await offered(stranger.client)).availableSlots).not.toContain(time.appointmentDateTime);
  await expect(book(stranger, time)).rejects.toThrow('APPOINTMENT_EXIST_ERROR');

  // Asha's unpaid first booking does not stand in her way. The new one replaces it, which is why
  // paying the first is refused below.
  const second = await book(asha, time);
  // Read from the first order but used for both: they are for the same doctor and time, and
  // neither has a coupon.
  const amount = await priceOf(asha.client, first.paymentOrderId);
  await expect(pay(asha.client, first.id, amount)).rejects.toThrow('PAYMENT_ORDER_CLOSED');
  // This status is the good outcome here: the order was accepted and waits for the money.
  expect(await pay(asha.client, second.id, amount)).toBe('PAYMENT_NOT_INITIATED');
  // The time must still be held, now by the second booking, although the first order is closed.
  await expect(book(stranger, time)).rejects.toThrow('APPOINTMENT_EXIST_ERROR');
});

test('a payment that failed cannot be repeated beside the booking that took its place', async () => {
  const asha = await family('9712400004');
  const time = await freeTime(asha.client, 'Endocrinology', inDays(11));
  const first = await book(asha, time);
  const amount = await priceOf(asha.client, first.paymentOrderId);
  // The payment has to be opened before it can be cancelled, so the status returned here does not
  // matter.
  await pay(asha.client, first.id, amount);
  const variables = { payment_order_id: first.paymentOrderId ?? '' };
  await asha.client.mutate({ mutation: CANCEL_PAYMENT, variables });
  const second = await book(asha, time);
  // Cancelling alone is not what is tested: the second booking has taken the time by now, and
  // paying the first as well would give two paid bookings for it.
  await expect(pay(asha.client, first.id, amount)).rejects.toThrow('PAYMENT_ORDER_CLOSED');
  expect(await pay(asha.client, second.id, amount)).toBe('PAYMENT_NOT_INITIATED');
});

test('an appointment whose payment was called off tells that it has failed', async () => {
  const mobile = '9712400005';
  const asha = await family(mobile);
  const { id, paymentOrderId } = await book(asha, await freeTime(asha.client, 'Endocrinology', inDays(12)));
  const orderId = paymentOrderId ?? '';
  const { begin } = await planBuyer(mobile);
  const begun = await begin(orderId, 0, await priceOf(asha.client, orderId));
  const clientAuthToken = begun.mobile_token?.client_auth_token;
  // Plays the part of the bank and reports the payment as aborted. The token comes from the
  // payment begun just before, so `begin` has to run first.
  await fetch(`${settings.localBackend}/bank/settle`, {
    method: 'POST',
    body: JSON.stringify({ clientAuthToken, orderId, type: 'NB', method: 'NB_VARA', outcome: 'aborted' }),
  });
  const { data } = await asha.client.query({ query: GET_APPOINTMENT_DATA, variables: { appointmentId: id } });
  // The failure must show on the appointment itself, without a further call by the app.
  expect(data.getAppointmentData?.appointmentsHistory?.[0]?.appointmentPayments).toMatchObject([
    { paymentStatus: 'TXN_FAILURE' },
  ]);
});

test('a coupon for the whole price books without any payment', async () => {
  const asha = await family('9712400003');
  const time = await freeTime(asha.client, 'Rheumatology', inDays(10));
  const { id } = await book(asha, time, 'FREECONSULT');
  // With nothing to pay the order succeeds at once, whereas the orders with a price above stay at
  // `PAYMENT_NOT_INITIATED`.
  expect(await pay(asha.client, id, 0)).toBe('TXN_SUCCESS');
  const { data } = await asha.client.query({ query: GET_APPOINTMENT_DATA, variables: { appointmentId: id } });
  // `PENDING` differs from `PAYMENT_PENDING`, the status by which unpaid bookings are told: this
  // one is a firm booking and keeps its time.
  expect(data.getAppointmentData?.appointmentsHistory?.[0]).toMatchObject({
    status: 'PENDING',
    appointmentDateTime: time.appointmentDateTime,
  });
});
