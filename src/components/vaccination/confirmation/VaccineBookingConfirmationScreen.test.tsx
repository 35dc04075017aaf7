/*
 * Runs the confirmation screen from booking a slot to cancelling it or downloading its documents.
 * The helpers book and earlierBookings supply the params with which open shows the screen, while
 * disturb changes how one named operation is answered, by a keyword or by a function. The tests
 * then press texts and check what is shown, reported or navigated to. They use different mobile
 * numbers, which keeps their bookings apart.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import {
  bookVaccination,
  cancelVaccination,
  getVaccinationBookings,
  getVaccinationSites,
  getVaccinationSlots,
} from '@/graphql/calls/vaccination';
import { buildVaccineGraphQLClient } from '@/graphql/client/vaccinationClient';
import { htmlToPdf } from '@/platform/files';
import { disturb, familyOf } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import type { ConfirmationParams } from './params';
import { VaccineBookingConfirmationScreen } from './VaccineBookingConfirmationScreen';
import { passTime } from '../../../../jest/passTime';

/**
 * Jest lifts jest.mock above the imports and lets its factory refer only to outer variables whose
 * names begin with "mock". This one is read when htmlToPdf is called, by which time it is set.
 */
const mockOpen = jest.fn(async () => {});
jest.mock('@/platform/files', () => ({ htmlToPdf: jest.fn(async () => mockOpen) }));

const refund = /Your refund against Booking/;
/**
 * findByText waits for the text, so a press may follow a step that is still loading.
 */
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

/**
 * A client of its own, with which a test can act for the family beside the screen.
 */
const clientOf = async (mobile: string) => buildVaccineGraphQLClient((await signInForTests(mobile)).idToken);
const open = (mobile: string, params: ConfirmationParams) =>
  showWidget(
    mobile,
    VaccineBookingConfirmationScreen,
    [AppRoutes.CowinRegistration, AppRoutes.PaymentMethods],
    undefined,
    params,
  );

/** Books a slot some days ahead for one of the family. */
async function book(
  mobile: string,
  payment: 'COD' | 'IN_APP_PURCHASE',
  firstName = 'Asha',
): Promise<ConfirmationParams> {
  const client = await clientOf(mobile);
  const person = (await (await familyOf(mobile))()).find((one) => one.firstName === firstName);
  // Used for the sites and again for the slots, so that what is offered fits the person and the
  // dose that are booked below.
  const asked = { patient_id: person!.id, is_retail: true, dose_number: 'FIRST' } as const;
  const sites = await getVaccinationSites(client, { city: 'Delhi', ...asked });
  for (const { id, session_dates } of sites?.response ?? []) {
    // The fifth available session of the site, which lies far enough ahead to be cancelled under
    // the threshold of one hour. A site with fewer gives undefined.
    const session_date = session_dates?.filter(({ available }) => available)[4]?.date;
    const slots = await getVaccinationSlots(client, { resource_id: id, session_date, ...asked });
    const slot = slots.find((one) => one.payment_type === payment && one.available_for_booking);
    // A site need not have a free slot with the wanted payment, so the search goes on to the next
    // one.
    if (!slot) continue;
    const answer = await bookVaccination(client, {
      patient_id: person!.id,
      resource_session_id: slot.id,
      dose_number: 'FIRST',
      booking_source: 'MOBILE',
    });
    return { appointmentId: answer!.response!.id, displayId: answer!.response!.display_id };
  }
  // Ends the test with the reason, where it would otherwise fail later on a screen without a
  // booking.
  throw new Error(`No slot with ${payment}`);
}

async function earlierBookings(mobile: string) {
  // Fetched once; the function returned picks the first booking with the given status and throws
  // if there is none.
  const held = (await getVaccinationBookings(await clientOf(mobile)))!.response!;
  return (status: string): ConfirmationParams => {
    const { id, display_id } = held.find((one) => one.status === status)!;
    return { appointmentId: id, displayId: display_id };
  };
}

beforeEach(() => {
  // In hours. Set before each test, because one of them raises it.
  AppConfig.Configuration.Cancel_Threshold_Pre_Vaccination = 1;
});

test('a booking is cancelled though the answer is lost, without a refund of what was not paid', async () => {
  const booking = await book('9830130001', 'COD');
  await open('9830130001', booking);
  await screen.findByText('SUCCESS! ');
  screen.getByText(/you already have a confirmed slot/);
  // The screen gets no answer to its cancellation, so "CANCELLED!" has to come from another source
  // than that answer.
  disturb('CancelAppointment', 'lostAnswer');
  await press('CANCEL BOOKING');
  await press('Yes');
  await screen.findByText('CANCELLED! ');
  // Nothing was paid in the app for a COD booking, so no refund may be announced.
  expect(screen.queryByText(refund)).toBeNull();
  expect(screen.queryByText('CANCEL BOOKING')).toBeNull();
  expect(screen.getByRole('button', { name: 'REGISTER ON COWIN' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'GO TO HOMEPAGE' })).toBeDisabled();
  await toldBy('9830130001', 'Vaccine_Cancellation', {
    'Booking Id': booking.displayId,
  });
});

test('what the family has cancelled on another phone meanwhile counts as cancelled', async () => {
  const mobile = '9830130016';
  const booking = await book(mobile, 'COD');
  await open(mobile, booking);
  await press('CANCEL BOOKING');
  // Happens between the question and the "Yes", so the screen still holds the old status when it
  // sends its own cancellation.
  await cancelVaccination(await clientOf(mobile), booking.appointmentId!, Number(booking.displayId));
  await press('Yes');
  await screen.findByText('CANCELLED! ');
  expect(screen.queryByText(/^Couldn't cancel/)).toBeNull();
});

test('a booking that cannot be cancelled stays, and the user is told', async () => {
  await open('9830130002', await book('9830130002', 'COD'));
  // Unlike a lost answer this is a clear no, so the booking has to come back as it was once the
  // shimmer is gone.
  disturb('CancelAppointment', () => ({ data: { CancelAppointment: { success: false } } }));
  await press('CANCEL BOOKING');
  await press('Yes');
  await screen.findByText("Couldn't cancel the booking,please retry");
  expect(await screen.findByText('SUCCESS! ')).toBeTruthy();
});

test('what begins soon is not cancelled', async () => {
  await open('9830130003', await book('9830130003', 'COD'));
  // 2000 hours are about 83 days, so a slot a few days ahead now begins too soon. The value is
  // raised only after booking.
  AppConfig.Configuration.Cancel_Threshold_Pre_Vaccination = 2000;
  await press('CANCEL BOOKING');
  // [^]* also runs across line breaks, which a dot would not.
  await screen.findByText(/^Cancellation & refund is not allowed[^]*till 2000 hours/);
  expect(screen.queryByText('Yes')).toBeNull();
});

test('an unpaid booking has no code, and brings no refund', async () => {
  // book never pays, so a booking of this kind is left with its payment open.
  await open('9830130004', await book('9830130004', 'IN_APP_PURCHASE'));
  await screen.findByText('-----');
  expect(screen.queryByText(/confirmed slot/)).toBeNull();
  await press('DOWNLOAD PDF');
  await screen.findByText(/only be available once your booking has been confirmed/);
  await press('CANCEL BOOKING');
  await press('Yes');
  await screen.findByText('CANCELLED! ');
  expect(screen.queryByText(refund)).toBeNull();
});

test.each([
  ['PAYMENT_PENDING', 'Your appointment payment is being verified .', 0],
  ['BOOKED', 'SUCCESS! ', 1],
])('only whoever has paid hears of a refund: %s', async (status, shown, alerts) => {
  // Kept in a variable that the cancellation below replaces, so that the details loaded afterwards
  // show the new status.
  let booking: object = { status };
  // 864e5 milliseconds are 24 hours, well beyond the threshold of one hour, so cancelling is
  // allowed.
  const resource_session_details = { start_date_time: new Date(Date.now() + 864e5).toISOString() };
  disturb('GetAppointmentDetails', () => {
    const response = { ...booking, payment_type: 'IN_APP_PURCHASE', resource_session_details };
    return { data: { GetAppointmentDetails: { response } } };
  });
  disturb('CancelAppointment', () => {
    booking = { status: 'CANCELLED' };
    return { data: { CancelAppointment: { success: true } } };
  });
  await open('9830130006', { appointmentId: 'slow' });
  await screen.findByText(shown);
  // Named although this booking has none.
  screen.getByText('Slot');
  // A missing vaccine type gets no row at all, unlike the slot.
  expect(screen.queryByText('Vaccine type')).toBeNull();
  await press('CANCEL BOOKING');
  await press('Yes');
  await screen.findByText('CANCELLED! ');
  // Both cases end as CANCELLED, so the difference between 0 and 1 has to come from the status
  // before the cancellation.
  expect(screen.queryAllByText(refund)).toHaveLength(alerts);
});

test('a completed vaccination has an invoice, which is never made of an error page', async () => {
  // Relies on this number already having a completed booking, as book cannot make one.
  await open('9899600011', (await earlierBookings('9899600011'))('COMPLETED'));
  await press('DOWNLOAD INVOICE');
  await screen.findByText('Successfully generated vaccination invoice.');
  expect(htmlToPdf).toHaveBeenCalledWith(
    expect.stringContaining('Invoice'),
    expect.stringMatching(/^velora_vaccine_booking_invoice_\d+$/),
  );
  // "OPEN" has to call the function with which htmlToPdf resolved.
  await press('OPEN');
  await waitFor(() => expect(mockOpen).toHaveBeenCalled());

  const { fetch } = globalThis;
  // The error page has a body that could be made into a PDF as well, so the status has to be
  // looked at. That htmlToPdf is still at one call afterwards proves it.
  globalThis.fetch = async () => new Response('Out of order', { status: 500 });
  passTime();
  await press('DOWNLOAD INVOICE');
  await screen.findByText('Unable to generate invoice pdf.');
  // Put back before the last check, so that a wrong count cannot leave the replacement to later
  // tests.
  globalThis.fetch = fetch;
  expect(htmlToPdf).toHaveBeenCalledTimes(1);
});

test('the registration is for whoever is vaccinated', async () => {
  // Rohan and not the default Asha, so that handing over another member of the family would be
  // noticed.
  await open('9899600012', await book('9899600012', 'COD', 'Rohan'));
  await press('REGISTER ON COWIN');
  expect(await whereItLed()).toMatchObject([
    AppRoutes.CowinRegistration,
    { patient: { firstName: 'Rohan' } },
  ]);
});

test('a booking that does not load is told, and cannot be cancelled', async () => {
  disturb('GetAppointmentDetails', 'noConnection');
  await open('9830130005', { appointmentId: 'lost' });
  await screen.findByText(/couldn't get the details/);
  // The button is offered even without a booking. As no start is known then, the answer has to be
  // the refusal.
  await press('CANCEL BOOKING');
  expect(await screen.findByText(/^Cancellation & refund is not allowed/)).toBeTruthy();
});
