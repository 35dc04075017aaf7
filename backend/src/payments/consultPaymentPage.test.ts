/*
 * Runs a consultation through booking and payment against the local backend, over both GraphQL and
 * the payment page. It books a slot as one patient, tries to open and pay the page as nobody and
 * as a stranger, then refuses and at last pays the same order.
 */
import { signInForTests } from '../../../jest/signIn';
import { settings } from '@/config/settings';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import { GET_APPOINTMENT_INFO } from '@/graphql/documents/payments/orders';
import { rupees } from '../core/money.ts';

const page = `${settings.localBackend}/payments/consultpayment`;

test('a consultation is paid on its page, by its own patient, for the amount that the page names', async () => {
  const { client, idToken } = await signInForTests('9716390001');
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: '+919716390001' },
  });
  const patientId = family.data.getPatientByMobileNumber!.patients![0]!.id;
  const list = await client.query({
    query: GET_DOCTOR_LIST,
    variables: { filterInput: { specialtyName: ['Nephrology'], consultMode: 'ONLINE' } },
  });
  const [doctor] = list.data.getDoctorList!.doctors as { id: string }[];
  // The en-CA locale writes the day as year-month-day.
  const day = new Date(Date.now() + 6 * 86_400_000).toLocaleDateString('en-CA');
  const slots = await getNextAvailableSlots(client, [doctor!.id], day);
  const booked = await client.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: {
      bookAppointment: {
        patientId,
        doctorId: doctor!.id,
        appointmentDateTime: slots.data[0]!.availableSlot!,
        appointmentType: 'ONLINE',
      },
    },
  });
  const { id: appointmentId, paymentOrderId } = booked.data.bookAppointment!.appointment!;
  // Asks for the order again at each call, so that the status is checked apart from the address
  // the page leads to.
  const payment = async () => {
    const { data } = await client.query({
      query: GET_APPOINTMENT_INFO,
      variables: { order_id: paymentOrderId! },
    });
    const { payment_status, AppointmentDetails } = data.getOrderInternal!;
    return { payment_status, amount: AppointmentDetails?.[0]?.amountBreakup?.slashed_price };
  };

  // "NB" is no instrument by itself, so the bank code has to be one that the page's list of banks
  // knows.
  const query = { appointmentId: appointmentId!, paymentTypeID: 'NB', bankCode: 'NB_VARA' };
  const open = (token: string) =>
    fetch(`${page}?${new URLSearchParams({ ...query, utm_token: token }).toString()}`);
  const stranger = await signInForTests('9716390000');
  // Without an account the page answers 401, while a signed-in account that lacks this appointment
  // gets 404.
  expect((await open('')).status).toBe(401);
  expect((await open(stranger.idToken)).status).toBe(404);
  expect(await (await open(idToken)).text()).toContain(rupees((await payment()).amount!));

  // Redirects are not followed, because the address in the location header is what is tested. An
  // answer that is no redirect gives null.
  const press = async (outcome: string, token = idToken) => {
    const answer = await fetch(page, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({ ...query, token, outcome }).toString(),
      redirect: 'manual',
    });
    return answer.headers.get('location');
  };
  expect(await press('success', stranger.idToken)).toBeNull();
  // The failure address would also come if the payment could not begin, so the order's status is
  // read too. Refusing before paying shows that a refused order can still be paid.
  expect(await press('failure')).toBe(`/payments/consultpg-error?appointmentId=${appointmentId}`);
  expect(await payment()).toMatchObject({ payment_status: 'TXN_FAILURE' });
  expect(await press('success')).toBe(`/payments/consultpg-success?appointmentId=${appointmentId}`);
  expect(await payment()).toMatchObject({ payment_status: 'TXN_SUCCESS' });
});
