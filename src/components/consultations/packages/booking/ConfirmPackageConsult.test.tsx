/*
 * Tests booking from a package, through the confirmation screen and by calling
 * `bookPackageConsult` directly. `show` renders the screen with parameters built from the member's
 * own package and family, `disturb` changes what a named operation answers, and `moved` records
 * navigation. The package's counter of used consultations tells how many bookings really took
 * place. Numbers differ between the tests, so that the bookings of one don't shift the counts of
 * another.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { PatientDeleted } from '@/app/startup/PatientDeleted';
import { deleteProfile } from '@/components/shared/people/saving/changes';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { bookPackageConsult } from './bookConsult';
import { ConfirmPackageConsult } from './ConfirmPackageConsult';
import type { ConfirmParams } from './useConfirmConsult';

/**
 * The part of a held package that the tests read. `used` goes up with each consultation booked.
 */
type Held = {
  subscription_id: string;
  plan_id: string;
  benefits: { _id: string; attribute_type: { used: number } }[];
};

const moved = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Navigation, moved);
});
// The mock is shared by all tests, and several read its first call, so calls left over from one
// test would be taken for the next one's.
afterEach(() => {
  forget();
  moved.mockClear();
});

/** Asks for the member's package. */
async function heldBy(mobile: string) {
  // Signs in once. The function returned asks the back end anew at each call, so a test can
  // compare the counter before and after a booking.
  const { client } = await signInForTests(mobile);
  return async () => {
    const { data } = await getUserSubscriptions(client, `+91${mobile}`);
    const plans = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response as { VELORA_CONSULT: Held[] };
    return plans.VELORA_CONSULT[0]!;
  };
}

/** Shows the confirmation of a consultation from the member's package. Returns how to ask what is left of it. */
async function show(mobile: string, params: Partial<ConfirmParams> = {}) {
  // The parameters of the caller are spread last further down, so a test can replace any of these,
  // even with undefined to leave the patient open.
  const held = await heldBy(mobile);
  const bought = await held();
  const family = await (await familyOf(mobile))();
  await showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <PatientDeleted />
        <ConfirmPackageConsult />
      </ConsultDataProvider>
    ),
    {
      specialityName: 'General Physician',
      benefitId: bought.benefits[0]!._id,
      subscriptionId: bought.subscription_id,
      subscriptionDetails: bought,
      patient: family[0],
      ...params,
    },
  );
  // `bought` is a snapshot from before the booking, so the counter has to be asked for again.
  return { used: async () => (await held()).benefits[0]!.attribute_type.used, family };
}

const book = () => userEvent.press(screen.getByTestId('button-BOOK CONSULTATION'));

test('a consultation whose answer was lost is booked once, and confirmed', async () => {
  const { used, family } = await show('9816102001');
  const before = await used();
  // The booking gets through and only its answer goes missing. The page must then find the
  // consultation among the expected ones instead of sending a second request.
  const end = disturb('bookFreeAppointmentForPharmacy', 'lostAnswer');
  await book();
  await waitFor(() => expect(moved).toHaveBeenCalled());
  end();
  // Exactly one more: a blind second try would have made it two.
  expect(await used()).toBe(before + 1);
  const [{ name, params }] = moved.mock.calls[0];
  expect(name).toBe(AppRoutes.TabBar);
  expect(params.params.appointmentData).toMatchObject({ patientId: family[0]!.id });
});

test('who comes back after a lost answer finds what it has booked, and books for somebody else anew', async () => {
  const mobile = '9816102005';
  const { client } = await signInForTests(mobile);
  const [first, other] = await (await familyOf(mobile))();
  const held = await heldBy(mobile);
  const { _id: benefitId, attribute_type: before } = (await held()).benefits[0]!;
  const { subscription_id: subscriptionId, ...subscriptionDetails } = await held();
  const params = { specialityName: '', benefitId, subscriptionId, subscriptionDetails };
  // Set once the booking has been sent. The query that comes before the booking still works, while
  // the one that should find out about the lost answer fails too, which leaves the outcome
  // 'unsure'.
  let isCut = false;
  const cut = () => Promise.reject(new TypeError('Network request failed'));
  const breaking = {
    ...client,
    query: (...asked: Parameters<typeof client.query>) => (isCut ? cut() : client.query(...asked)),
    mutate: async (...sent: Parameters<typeof client.mutate>) => {
      // The real client books here, so the consultation exists although the caller sees a network
      // error.
      await client.mutate(...sent);
      isCut = true;
      return cut();
    },
  } as typeof client;
  await expect(bookPackageConsult(breaking, params, first!.id)).rejects.toMatchObject({ outcome: 'unsure' });

  // The patient's id is part of the key for bookings under way, so the unsure booking of the first
  // person doesn't get in the way of this one.
  expect(await bookPackageConsult(client, params, other!.id)).toMatchObject({ patientId: other!.id });
  // This finds the consultation that the broken client made and sends nothing new.
  expect(await bookPackageConsult(client, params, first!.id)).toMatchObject({ patientId: first!.id });
  // Three calls with a good or broken client, but two consultations: one for each person.
  expect((await held()).benefits[0]!.attribute_type.used).toBe(before.used + 2);
});

test('booked, but without its record: the way on leads to the consultations', async () => {
  await show('9816102002');
  // The booking itself succeeds; only the record looked up afterwards is empty. The page must
  // still move on, as the consultation has been used up.
  disturb('getAppointmentData', () => ({ data: { getAppointmentData: { appointmentsHistory: [] } } }));
  await book();
  await waitFor(() => expect(moved).toHaveBeenCalled());
  expect(moved.mock.calls[0][0]).toMatchObject({ name: AppRoutes.ConsultHomeScreen });
});

// The back end's reason may be JSON with a message or plain text. The first row parses to the code
// for an exhausted benefit and gets its own text; 'oops' doesn't parse and ends in the general
// one.
test.each([
  ['{"message":"BENEFIT_EXHAUSTED"}', /^Sorry! You have exhausted your consultation limit/],
  ['oops', 'Something went wrong.'],
])('explains the refusal %s', async (error, text) => {
  await show('9816102003');
  disturb('bookFreeAppointmentForPharmacy', () => ({
    data: { bookFreeAppointmentForPharmacy: { isError: true, error } },
  }));
  await book();
  await screen.findByText(text);
  expect(moved).not.toHaveBeenCalled();
});

test('without a connection nothing can have been booked', async () => {
  await show('9816102006');
  // The appointments are asked for before anything is sent. A failure there on a first try counts
  // as not saved, so the text is the general one and not the one for an unsure booking.
  disturb('getPatientAllAppointments', 'noConnection');
  await book();
  expect(await screen.findByText('Something went wrong.')).toBeOnTheScreen();
});

test('whoever is still to be chosen can be chosen', async () => {
  // There is no doctor in these parameters either, from whom a patient could be taken, so the page
  // starts with nobody chosen.
  const { family } = await show('9816102004', { patient: undefined });
  expect(screen.getByTestId('button-BOOK CONSULTATION')).toBeDisabled();
  await userEvent.press(screen.getByTestId('button-edit'));
  expect(screen.getByTestId('button-Submit')).toBeDisabled();
  // The selector leaves out members without a `uhid`, so only somebody who has one can be pressed.
  const patient = family.find(({ uhid }) => uhid)!;
  await userEvent.press(screen.getByTestId(`button-${patient.id}`));
  await userEvent.press(screen.getByTestId('button-Submit'));
  expect(screen.getByTestId('patient')).toHaveTextContent(new RegExp(`${patient.firstName} `));
  expect(screen.getByTestId('button-BOOK CONSULTATION')).toBeEnabled();
});

test('for whoever was deleted on another phone no consultation is booked, but somebody else can be chosen', async () => {
  const mobile = '9816102007';
  const gone = (await (await familyOf(mobile))()).at(-1)!;
  await show(mobile, { patient: gone });
  const { client } = await signInForTests(mobile);
  // The page is already open with this person chosen, so it is the booking that brings the
  // deletion to light.
  await act(() => deleteProfile(client, gone.id));
  await book();
  await screen.findByText(/^This patient is not in your family any more/);
  // The page looks the chosen id up in the family at each render. Once the person is gone from
  // there, the name empties and the button is disabled.
  await waitFor(() => expect(screen.getByTestId('button-BOOK CONSULTATION')).toBeDisabled());
  expect(screen.getByTestId('patient')).toHaveTextContent('');
});
