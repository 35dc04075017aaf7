/*
 * Two pages are signed in to one mobile number, and his is kept hidden while hers, or a request
 * sent with her authorization, changes something. Within a round his page gets no reload: its
 * return to the foreground is the signal to catch up, and the steps then wait for the new state on
 * the page in front and, in several rounds, on the one beneath it. The rounds cover appointments,
 * a medicine order, a vaccination booking and a care package.
 */
import dayjs from 'dayjs';
import { anotherPhone, openRoute, signIn, type Journey } from './support.ts';

type Appointment = {
  id: string;
  doctorId: string;
  patientId: string;
  appointmentDateTime: string;
  doctorInfo: { displayName: string };
};
type Order = { orderAutoId: number; currentStatus: string };
type Site = { id: string; session_dates: { date: string; available: boolean }[] };
type Slot = { id: string; payment_type: string; available_for_booking: boolean };
type Booking = { id: string; display_id: number };

/**
 * While his application is behind others, somebody of the family moves, books and cancels on another phone. The page
 * that he comes back to tells the truth, and so do those behind it.
 */
const keepsUp: Journey = async (given) => {
  const { page: his, url } = given;
  const mobile = '9800000172';
  const hers = await anotherPhone(his);
  const button = (name: string | RegExp) => his.getByRole('button', { name }).last();
  // With first(), the wait ends when no match is left at all, so a button that stays on a page
  // beneath would hold it up. The helper above takes the last match instead, which is the one on
  // the topmost page.
  const isGone = (name: string | RegExp) =>
    his.getByRole('button', { name }).first().waitFor({ state: 'detached' });

  let authorization = '';
  // Keeps the header of her latest GraphQL request for ask to reuse. It is empty until her page
  // has sent such a request, so her sign-in has to come before the first call of ask.
  hers.on('request', (request) => {
    if (request.url() === `${url}/graphql`) ({ authorization = '' } = request.headers());
  });
  /** Sends what her application would send. */
  async function ask<Answer>(query: string, input?: object, path = '/graphql') {
    const answer = await fetch(url + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', authorization },
      body: JSON.stringify({ query, variables: { input } }),
    });
    // GraphQL reports a refused operation in the body, so errors are looked for there and thrown.
    // Otherwise a change that never happened would show up later as a timeout on his page.
    const { data, errors } = (await answer.json()) as { data: Answer; errors?: object[] };
    if (errors) throw new Error(JSON.stringify(errors));
    return data;
  }
  const setVisibility = (state: DocumentVisibilityState) =>
    his.evaluate((value) => {
      // The own property hides the getter that document inherits. It has to be configurable, since
      // the next call defines it again with another value and would throw otherwise.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  // The change is awaited between the two events, so the page comes back when the back end has
  // already answered. If the change fails, the error passes on and the page stays hidden.
  async function meanwhile(change: () => Promise<unknown>) {
    await setVisibility('hidden');
    await change();
    await setVisibility('visible');
  }

  for (const page of [his, hers]) {
    await page.context().grantPermissions(['camera', 'microphone']);
    await signIn({ ...given, page }, mobile);
    await page.getByRole('button', { name: 'Active Appointments: 3' }).waitFor();
  }

  const { getPatientAllAppointments: all } = await ask<{
    getPatientAllAppointments: { appointments: [Appointment, Appointment, Appointment, Appointment] };
  }>(`{ getPatientAllAppointments(patientId: "", offset: 0, limit: 4) {
    appointments { id doctorId patientId appointmentDateTime doctorInfo { displayName } }
  } }`);
  // Takes the first and the fourth of the four appointments: one to cancel at once, the other to
  // move first and cancel later. The two stay apart so that the first round leaves the second its
  // appointment.
  const [soon, , , visit] = all.appointments;
  const { doctorId, patientId } = visit;
  const cancel = ({ id }: Appointment) =>
    ask(
      'mutation ($input: CancelAppointmentInput!) { cancelAppointment(cancelAppointmentInput: $input) { status } }',
      { appointmentId: id, cancelledBy: 'PATIENT' },
    );
  const nudge = (action: string) => new RegExp(`^${soon.doctorInfo.displayName}, For .*, ${action}$`);
  await button(nudge('JOIN')).waitFor();
  // The same card has to turn from JOIN to REBOOK, and the count has to fall from 3 to 2 without a
  // new visit to the page.
  await meanwhile(() => cancel(soon));
  await button(nudge('REBOOK')).waitFor();
  await button('Active Appointments: 2').waitFor();

  await openRoute(his, 'Consult');
  const row = (start: string) => button(new RegExp(`^${start}.* ${visit.doctorInfo.displayName} `));
  await row('ACTIVE').waitFor();
  const { getDoctorPhysicalAvailableSlots: day } = await ask<{
    getDoctorPhysicalAvailableSlots: { availableSlots: string[] };
  }>(
    `query ($input: DoctorPhysicalAvailabilityInput!) {
      getDoctorPhysicalAvailableSlots(DoctorPhysicalAvailabilityInput: $input) { availableSlots }
    }`,
    { doctorId, availableDate: dayjs(visit.appointmentDateTime).format('YYYY-MM-DD') },
  );
  // Takes the last free slot on the day of the visit, so that day needs at least one.
  const newDateTimeslot = day.availableSlots.at(-1)!;
  // The list and the details write the time differently: 17:30 on 5 March 2031 is "05 Mar 2031,
  // 5:30 PM" in the row and "05 Mar 5:30 PM" on the page it opens.
  const newTime = dayjs(newDateTimeslot).format('DD MMM YYYY, h:mm A');
  await meanwhile(() =>
    ask(
      `mutation ($input: BookRescheduleAppointmentInput!) {
        bookRescheduleAppointment(bookRescheduleAppointmentInput: $input) { appointmentDetails { id } }
      }`,
      { appointmentId: visit.id, doctorId, patientId, newDateTimeslot },
    ),
  );
  await row(`RESCHEDULED ${newTime}`).click();
  await his.getByText(dayjs(newDateTimeslot).format('DD MMM h:mm A')).last().waitFor();
  // The details are open while the visit is cancelled, so they must lose their menu, and the list
  // behind them must show the new state after "Back".
  await meanwhile(() => cancel(visit));
  await isGone(/^More$/);
  await button('Back').click();
  await row('CANCELLED').waitFor();

  const { getMedicineOrdersOMSList: list } = await ask<{
    getMedicineOrdersOMSList: { medicineOrdersList: Order[] };
  }>(`{ getMedicineOrdersOMSList(patientId: "${patientId}", pageSize: 10) {
    medicineOrdersList { orderAutoId currentStatus }
  } }`);
  // Needs an order on hold among the ten that were asked for. Its number then ties the row, the
  // mutation and the notice to the same order.
  const orderNo = list.medicineOrdersList.find(
    ({ currentStatus }) => currentStatus === 'ON_HOLD',
  )!.orderAutoId;
  await openRoute(his, 'YourOrdersScene');
  await button(`TRACK ORDER #${orderNo}`).click();
  await button('Request Cancellation').waitFor();
  await meanwhile(() =>
    ask(
      `mutation ($input: MedicineOrderCancelOMSInput) {
        cancelMedicineOrderOMS(medicineOrderCancelOMSInput: $input) { orderStatus }
      }`,
      { orderNo, cancelReasonCode: 'CR11' },
    ),
  );
  await his.getByText(`Your order #${orderNo} has been cancelled.`).waitFor();
  await isGone('Request Cancellation');
  await button('Back').click();
  await button(`RE-ORDER #${orderNo}`).waitFor();

  // With undefined as input, JSON.stringify drops the key and the variables are an empty object,
  // so these queries carry their values in their text. The authorization is still the one taken
  // from the main GraphQL address.
  const askVaccination = <Answer>(query: string) => ask<Answer>(query, undefined, '/vaccination//graphql');
  const whose = `patient_id: "${patientId}", dose_number: FIRST`;
  async function findSlot() {
    const { getResourcesList: found } = await askVaccination<{ getResourcesList: { response: Site[] } }>(
      `{ getResourcesList(city: "Delhi", is_retail: true, ${whose}) {
        response { id session_dates { date available } }
      } }`,
    );
    for (const { id, session_dates } of found.response) {
      // The first two dates are passed over even if they are free: with the second and the fourth
      // available, the fourth is taken. Each site that is looked at needs a free date after those
      // two.
      const { date } = session_dates.slice(2).find(({ available }) => available)!;
      const { getResourcesSessionAvailableByDate: slots } = await askVaccination<{
        getResourcesSessionAvailableByDate: { response: Slot[] };
      }>(`{ getResourcesSessionAvailableByDate(
        resource_id: "${id}", session_date: "${date}", is_retail: true, ${whose}
      ) { response { id payment_type available_for_booking } } }`);
      const slot = slots.response.find((one) => one.available_for_booking && one.payment_type === 'COD');
      // A site whose chosen date has no bookable slot with payment type COD is left for the next
      // one.
      if (slot) return slot.id;
    }
    throw new Error('There is no slot that is paid at the desk.');
  }
  // Set inside the callback below. As meanwhile awaits that callback and passes on its errors, the
  // value is there once the steps go on.
  let booking: Booking | undefined;
  await openRoute(his, 'BookedVaccineScreen');
  await button('VACCINATION BOOKING').click();
  await button('BOOK A SLOT').waitFor();
  await meanwhile(async () => {
    const { CreateAppointment: made } = await askVaccination<{ CreateAppointment: { response: Booking } }>(
      `mutation { CreateAppointment(appointmentInput: { ${whose}, resource_session_id: "${await findSlot()}" }) {
        response { id display_id }
      } }`,
    );
    booking = made.response;
  });
  await button(new RegExp(`${booking!.display_id} BOOKED`)).click();
  await button('CANCEL BOOKING').waitFor();
  await meanwhile(() =>
    askVaccination(`mutation { CancelAppointment(
      appointment_id: "${booking!.id}", display_id: ${booking!.display_id}
    ) { success } }`),
  );
  await his.getByText('CANCELLED!').waitFor();
  await isGone('CANCEL BOOKING');

  await openRoute(his, 'Consult');
  await his.getByRole('tab', { name: 'My Plans' }).last().click();
  await button(/^Family Doctor Package/).waitFor();
  // Acts on her page, while button acts on his. A purchase and its cancellation go through her
  // screens here instead of through ask.
  const press = (name: string | RegExp) => hers.getByRole('button', { name, exact: true }).last().click();
  await meanwhile(async () => {
    await hers.goto(`${url}/consultpackagelist`);
    await press("VIEW DETAILS: Women's Care Package");
    await press('PROCEED TO PAY');
    await press(/^PAY ₹/);
    await hers.getByText('Deccan Bank').last().click();
    await hers.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
    await press('VIEW PACKAGE');
    // Her options appear once the package is hers; returning before that could bring his page back
    // too early to find it.
    await hers.getByRole('button', { name: 'Options' }).waitFor();
  });
  await button(/^Women's Care Package/).click();
  await button('Options').waitFor();
  await meanwhile(async () => {
    await press('Options');
    await hers.getByRole('menuitem', { name: 'CANCEL SUBSCRIPTION' }).click();
    // The menu item leads to a button of the same words, which has to be pressed as well.
    await press('CANCEL SUBSCRIPTION');
    await hers.getByText('Package cancelled successfully.').waitFor();
  });
  // The open page tells him that the plan is gone. The list behind it must then have dropped that
  // plan and kept the other.
  await his.getByText(/^Seems like the plan/).waitFor();
  await button('OK, GOT IT').click();
  await button(/^Family Doctor Package/).waitFor();
  await isGone(/^Women's Care Package/);
  await hers.context().close();
};

export default keepsUp;
