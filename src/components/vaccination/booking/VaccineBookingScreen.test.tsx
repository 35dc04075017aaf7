/*
 * Drives the booking page as a user would, from the choice of the person to the screen that the
 * booking leads to. `open` mounts the page for one mobile number and returns a function that asks
 * the back end for that user's bookings, so a test can compare what was shown with what was
 * booked. Small helpers press through person, city and slot in that order, as each step needs the
 * one before. `disturb` changes the answer to a named GraphQL operation, and the function it
 * returns ends that.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { PatientDeleted } from '@/app/startup/PatientDeleted';
import { AppRoutes } from '@/common/routes';
import {
  askForFamily,
  createProfileAddition,
  deleteProfile,
} from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { AppConfig } from '@/config/AppConfig';
import { getVaccinationBookings } from '@/graphql/calls/vaccination';
import { buildVaccineGraphQLClient } from '@/graphql/client/vaccinationClient';
import { showAlert } from '@/platform/alerts';
import type { Patient } from '@/providers/appCommonValues';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import type { VaccineBookingParams } from './params';
import { VaccineBookingScreen } from './VaccineBookingScreen';
import { passTime } from '../../../../jest/passTime';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const user = userEvent;
const { PaymentMethods, VaccineBookingConfirmationScreen, EditProfile } = AppRoutes;
const failed = 'Vaccination Booking Failed';

/**
 * Holds the latest family hook outside the component, so that a test can refresh the family as
 * another screen would.
 */
let family: ReturnType<typeof useFamily>;
function Page() {
  const now = useFamily();
  // Without a dependency list the effect runs after each render, which keeps `family` current.
  // `void` makes it return undefined, as React takes a returned value for a cleanup.
  useEffect(() => void (family = now));
  return (
    <>
      <PatientDeleted />
      <VaccineBookingScreen />
    </>
  );
}

/**
 * Each test signs in with a number of its own, so the bookings of one are not counted in another.
 */
async function open(mobile: string, params?: VaccineBookingParams) {
  await showWidget(
    mobile,
    Page,
    [PaymentMethods, VaccineBookingConfirmationScreen, EditProfile],
    undefined,
    params,
  );
  const { idToken } = await act(() => signInForTests(mobile));
  return async () => (await getVaccinationBookings(buildVaccineGraphQLClient(idToken)))?.response;
}

const press = async (text: string | RegExp) => user.press(await screen.findByText(text));
const option = async (name: string | RegExp) => user.press(await screen.findByRole('menuitem', { name }));

async function choosePerson(name: string) {
  await press(name);
  await press('DONE');
}
async function chooseCity(city: string) {
  await press('Search city');
  await option(city);
}
/** A day some days ahead, so that nothing is late, at one of the sites. */
async function chooseSlot(site: RegExp) {
  await screen.findByText('Choose slot');
  const days = screen.getAllByRole('radio', { name: site });
  // Index 4 is the fifth day that the site offers. The slots belong to a day, so the helper waits
  // until it is checked before it opens their menu.
  await fireEvent.press(days[4]!);
  await waitFor(() => expect(days[4]).toBeChecked());
  await press('Choose slot');
  const [slot] = await screen.findAllByRole('menuitem', { name: /₹/ });
  await user.press(slot!);
}
const proceed = () => screen.getByTestId('button-Proceed');
/** The button takes presses within a second for one. */
async function confirm(title: string) {
  // Time moves on first, or this press could be joined to the one before: "Proceed" and the
  // confirming title are on the same button.
  passTime();
  await fireEvent.press(await screen.findByTestId(`button-${title}`));
}

// The configuration is shared by the tests, and some of them change it. Without this a threshold
// of 2000 or a rule for Delhi would reach the tests that follow.
beforeEach(() => {
  AppConfig.Configuration.Cancel_Threshold_Pre_Vaccination = 1;
  AppConfig.Configuration.Vacc_City_Rule = undefined;
});

test('a slot at a clinic is booked once, for the person who was chosen', async () => {
  const bookings = await open('9830110001');
  await choosePerson('Rohan Rao');
  await chooseCity('Delhi');
  expect(proceed()).toBeDisabled();
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  const button = await screen.findByTestId('button-Pay on site');
  passTime();
  // The answer to the booking request gets lost, so the page has to find the booking among those
  // the back end holds.
  const mend = disturb('CreateAppointment', 'lostAnswer');
  // No time passes between the three presses, so they must make one booking and not three.
  for (let taps = 0; taps < 3; taps += 1) await fireEvent.press(button);

  const [route, params] = (await whereItLed())!;
  mend();
  const [booking, ...others] = (await bookings())!;
  expect(others).toEqual([]);
  expect(booking?.status).toBe('BOOKED');
  expect([route, params]).toMatchObject([VaccineBookingConfirmationScreen, { appointmentId: booking?.id }]);
  await toldBy('9830110001', 'Vaccine_Booking confirmation', {
    'Customer First Name': 'Rohan',
    Dose: 'FIRST',
  });
});

test('who comes back from the payment screen goes on with the same booking and payment', async () => {
  const bookings = await open('9830110002');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Hospitals/);
  await user.press(proceed());
  await confirm('Proceed to Pay');
  const first = await whereItLed();
  expect(first).toMatchObject([PaymentMethods, { businessLine: 'vaccination', amount: expect.any(Number) }]);
  await confirm('Proceed to Pay');
  // The same route with the same parameters shows that the payment goes on, and the count below
  // that no second booking was made.
  expect(await whereItLed()).toEqual(first);
  expect(await bookings()).toHaveLength(1);
});

test('who waits for the answer of a bank does not pay again', async () => {
  const bookings = await open('9830110010');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Hospitals/);
  await user.press(proceed());
  await confirm('Proceed to Pay');
  expect((await whereItLed())?.[0]).toBe(PaymentMethods);
  // Only the status is changed. Site, dose, person and start stay as booked, so the page still
  // recognises its own order in the answer.
  const response = (await bookings())!.map((one) => ({ ...one, status: 'PAYMENT_PENDING' }));
  disturb('GetAllAppointments', () => ({ data: { GetAllAppointments: { success: true, response } } }));
  await confirm('Proceed to Pay');
  const appointmentId = response[0]?.id;
  // For a slot paid in the app only `ORDER_INITIATED` leaves something to pay. `PAYMENT_PENDING`
  // counts as done and leads to the confirmation, not to the payment.
  expect(await whereItLed()).toMatchObject([VaccineBookingConfirmationScreen, { appointmentId }]);
});

test('who takes another time keeps the site and the day', async () => {
  await open('9830110011');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  await press('EDIT');
  await screen.findByText('Choose slot');
  // The day stays checked while the time has to be taken again, which is why the button is
  // disabled.
  expect(screen.getAllByRole('radio', { name: /Clinic/ })[4]).toBeChecked();
  expect(proceed()).toBeDisabled();
});

test('who was not given a booking can try again', async () => {
  await open('9830110003');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  // A refusal, unlike a lost answer: the back end holds no booking that could be found afterwards.
  disturb('CreateAppointment', () => ({ data: { CreateAppointment: { success: false } } }));
  await confirm('Pay on site');
  await screen.findByText(failed);
  await press('RETRY!');
  expect(screen.queryByText(failed)).toBeNull();
});

test('another dose keeps the slot, and is checked against the rules of the city', async () => {
  const message = 'Not before the age of 60.';
  // The rule names no forbidden vaccine, so the age alone decides. It is for Dose 2, so Dose 1 in
  // the same city passes.
  AppConfig.Configuration.Vacc_City_Rule = [
    { city: 'Delhi', constraint: [{ dose: 'Dose 2', minAge: 60, restrict: true, message }] },
  ];
  await open('9830110004');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await press('Select Vaccine type');
  await option('Covishield');
  await chooseSlot(/Clinic/);
  expect(proceed()).toBeEnabled();

  await press('Dose 1');
  await option('Dose 2');
  // Two notices follow each other: this press agrees to the caution for the second dose, the next
  // one closes the message of the city's rule.
  await press('OK, GOT IT');
  await screen.findByText(message);
  await press('OK, GOT IT');
  expect(screen.queryByText('Choose slot')).toBeNull();
  expect(proceed()).toBeDisabled();
});

test('who looks at the second dose and returns finds the same sites and the same choice', async () => {
  await open('9830110015');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  // From here on a request for sites would bring an empty list. The checked day at the end
  // therefore has to come from the sites that were loaded before.
  disturb('getResourcesList', () => ({ data: { getResourcesList: { response: [] } } }));
  await press('Dose 1');
  await option('Dose 2');
  await press('OK, GOT IT');
  await press('Dose 2');
  await option('Dose 1');
  await screen.findByText('Choose slot');
  expect(screen.getAllByRole('radio', { name: /Clinic/ })[4]).toBeChecked();
});

test('the rules of the city for a second dose wait for its vaccine', async () => {
  const message = 'Not before the age of 60.';
  AppConfig.Configuration.Vacc_City_Rule = [
    { city: 'Delhi', constraint: [{ dose: 'Dose 2', minAge: 60, restrict: true, message }] },
  ];
  await open('9830110014');
  await choosePerson('Asha Rao');
  await press('Dose 1');
  await option('Dose 2');
  await press('OK, GOT IT');
  await chooseCity('Delhi');
  // The city, the dose and the age already meet the rule here, but the vaccine of a second dose is
  // still missing, so the page says nothing yet.
  expect(screen.queryByText(message)).toBeNull();
  await press('Select Vaccine type');
  await option('Covishield');
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('what the back end says late of a dose does not take away the question about another', async () => {
  await open('9830110012');
  await choosePerson('Asha Rao');
  const message = 'Asha already has a booking for this dose.';
  disturb('getResourcesList', () => ({ data: { getResourcesList: { message, response: [] } } }));
  const { fetch } = globalThis;
  const question = Promise.withResolvers<void>();
  // Holds back each request for sites until `question` is resolved, so that the answer for Dose 1
  // arrives while the caution for Dose 2 is open.
  globalThis.fetch = async (address, init) => {
    if (String(init?.body).includes('getResourcesList')) await question.promise;
    return fetch(address, init);
  };
  await chooseCity('Delhi');
  await press('Dose 1');
  await option('Dose 2');
  await screen.findByText('Alert!');
  question.resolve();
  await screen.findByText(/^Vaccine is not available/);
  // The caution must have outlived the late answer, as only agreeing to it makes Dose 2 the chosen
  // one.
  await press('OK, GOT IT');
  expect(await screen.findByText('Dose 2')).toBeTruthy();
  globalThis.fetch = fetch;
});

test('a new person on the confirmation page leads back to the details', async () => {
  await open('9830110005');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  await press('CHANGE');
  await choosePerson('Rohan Rao');
  await screen.findByText(/^Rohan Rao, MALE/);
  // Another person ends the confirmation: the button is disabled again, and the city has to be
  // searched anew.
  expect(proceed()).toBeDisabled();
  screen.getByText('Search city');
});

test('somebody new adds a member, who is chosen at once', async () => {
  await open('9130110013');
  await press('+ADD MEMBER');
  const [, params] = (await whereItLed())!;
  // The callback travels in the route parameters. The test plays the part of the profile screen:
  // it saves the member, refreshes the family and then calls back.
  const { onNewProfileAdded } = params as { onNewProfileAdded: (record: { profileData: Patient }) => void };
  const { client } = await signInForTests('9130110013');
  // With a date of birth and a gender the record is complete, so the page asks for no more
  // details.
  const mira = { firstName: 'Mira', lastName: 'Rao', gender: 'FEMALE', dateOfBirth: '1990-01-01' } as const;
  const mobileNumber = '+919130110013';
  await act(async () => {
    const sent = { ...mira, relation: 'SISTER', mobileNumber } as const;
    const profileData = await createProfileAddition().add(client, sent, []);
    await family.refreshAfterSave(profileData);
    onNewProfileAdded({ profileData });
  });
  expect(await screen.findByText(/^Mira Rao, FEMALE/)).toBeTruthy();
});

test('for whoever was deleted on another phone nothing is booked, and the page asks for somebody else', async () => {
  await open('9830110016');
  await choosePerson('Rohan Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  // A second client for the same number plays the other phone. The page still shows Rohan when the
  // confirming button is pressed.
  const { client } = await signInForTests('9830110016');
  const rohan = (await askForFamily(client)).find(({ firstName }) => firstName === 'Rohan')!;
  await act(() => deleteProfile(client, rohan.id));
  await confirm('Pay on site');
  await screen.findByText(/^This patient is not in your family any more/);
  expect(screen.queryByText(failed)).toBeNull();
  await press('OK, GOT IT');
  // With the deleted person gone nobody is chosen, so the page asks again. The steps after it show
  // that a new choice can go on from there.
  await screen.findByText('Select Person’s Name');
  expect(screen.queryByText(/Rohan Rao/)).toBeNull();
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
});

test('a late slot is booked only after a warning', async () => {
  // With this threshold a slot some days ahead already counts as late, which it does not with the
  // usual 1.
  AppConfig.Configuration.Cancel_Threshold_Pre_Vaccination = 2000;
  const bookings = await open('9830110007');
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await chooseSlot(/Clinic/);
  await user.press(proceed());
  await confirm('Pay on site');
  await screen.findByText(/Non-cancellable/);
  // Nothing may reach the back end before the user has seen the warning and agreed.
  expect(await bookings()).toEqual([]);
  await press('OK, GOT IT');
  await confirm('Pay on site');
  expect((await whereItLed())?.[0]).toBe(VaccineBookingConfirmationScreen);
});

test('sites that fail to load are told of, and asked for again with the city', async () => {
  await open('9830110008');
  await choosePerson('Asha Rao');
  const mend = disturb('getResourcesList', 'noConnection');
  await chooseCity('Delhi');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  mend();
  // The city is the same as before. Choosing it again still has to send a new request, as the
  // first one failed.
  await press('Delhi');
  await option('Delhi');
  expect(await screen.findByText('Choose slot')).toBeTruthy();
});

test('an employer who pays for no more is not chosen', async () => {
  // With 0 bookings left the page starts with the user paying, and the employer cannot be chosen:
  // 0 is known and less than 1.
  await open('9830110009', { isCorporateSubscription: true, remainingVaccineSlots: 0 });
  await choosePerson('Asha Rao');
  await chooseCity('Delhi');
  await press('Corporate Sponsored');
  await screen.findByText(/You have used up all your allotted booking slots/);
  expect(screen.getByRole('radio', { name: 'Pay By Self' })).toBeChecked();
});
