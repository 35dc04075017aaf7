import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '../../../../jest/showScreen';
import { ConsultDataProvider } from '@/providers/ConsultData';
import * as alerts from '@/platform/alerts';
import { cleverTap } from '@/platform/analytics';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { doctorPrice } from '../doctors/price';
import { doctorWho } from '../../../../jest/doctorWho';
import { opened, Opened } from '../../../../jest/opened';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import * as days from '@/helpers/days';
import type { SlotSelectionParams } from './model';
import { SlotSelection } from './SlotSelection';

const Stack = createNativeStackNavigator();
/**
 * The routes that the screen can lead to in these tests; each gets the recording component, so no
 * checkout has to work here.
 */
const others = [AppRoutes.PaymentCheckout, AppRoutes.PaymentCheckoutPhysical, AppRoutes.DoctorDetails];

/**
 * Filled in by the navigator's listener callback below, because the tests stand outside the tree
 * and could not call a navigation hook.
 */
let goBack: () => void;

const show = (mobile: string, params: SlotSelectionParams) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenListeners={({ navigation }) => {
          // The callback is used just to get hold of the navigation object. It has to return an
          // object of listeners, hence the empty one.
          ({ goBack } = navigation);
          return {};
        }}
      >
        <Stack.Screen name={AppRoutes.SlotSelection} component={SlotSelection} initialParams={params} />
        {others.map((name) => (
          <Stack.Screen key={name} name={name} component={Opened} />
        ))}
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

/**
 * Such a doctor has both tabs and a price for members, so one condition serves the tests of either
 * way to consult. A doctor without any pricing gives undefined here and so does not match.
 */
const hasBothForMembers = ({ consultMode, allowBookingRequest, doctorPricing }: DoctorRecord) =>
  consultMode === 'BOTH' &&
  !allowBookingRequest &&
  doctorPricing?.some((price) => price?.available_to === 'CARE_PLAN');

const proceed = () => screen.getByTestId('button-PROCEED');
/**
 * The button is enabled only when the free times are loaded and one of them is chosen, so this
 * waits for both. It also waits while the button is absent, as the failed lookup is tried again.
 */
const isReady = () => waitFor(() => expect(proceed()).toBeEnabled());
/**
 * Finds the text that ends in M, as in AM or PM. The lookup by role fails unless exactly one time
 * is checked, so each use also proves that there is a single choice.
 */
const chosenTime = () => within(screen.getByRole('radio', { checked: true })).getByText(/M$/).props.children;

beforeEach(() => opened.mockClear());
// The store outlives a single test. Without this the tests after the first one would run with its
// subscription.
afterEach(() => act(() => void store.dispatch(setOrvanaSubscriptionId(''))));

test.each([
  ['Video Consult', AppRoutes.PaymentCheckout, 'ONLINE'],
  ['Hospital Visit', AppRoutes.PaymentCheckoutPhysical, 'PHYSICAL'],
] as const)('takes a member from the next free time of a %s to its checkout', async (tab, route, type) => {
  const mobile = type === 'ONLINE' ? '9811225001' : '9811225002';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  const family = await show(mobile, {
    doctorId: doctor.id,
    consultModeSelected: tab,
    callSaveSearch: 'true',
  });
  await isReady();
  // The subscription comes after the screen has loaded, so the checkout must get the member's
  // price even though the screen was opened without it.
  await act(() => void store.dispatch(setOrvanaSubscriptionId('S')));
  const first = chosenTime();
  await userEvent.press(proceed());

  const [name, params] = opened.mock.lastCall as [string, CheckoutParams];
  const [patient] = await family();
  const { pays } = doctorPrice(doctor, true, type);
  expect(name).toBe(route);
  // The time is compared with nextAvailableSlot from the same params: nobody has pressed a time,
  // so the one chosen beforehand must be the next free one.
  expect(params).toMatchObject({
    selectedTab: tab,
    tabs: [{ title: 'Consult Online' }, { title: 'Meet In Person' }],
    price: pays,
    callSaveSearch: 'true',
    patientId: patient?.id,
    whatsAppUpdate: true,
    appointmentInput: {
      appointmentType: type,
      actualAmount: pays,
      appointmentDateTime: params.nextAvailableSlot,
      subscriptionDetails: { userSubscriptionId: 'S', plan: 'CARE_PLAN' },
      healthRecordsConsent: 'GRANTED',
    },
  });
  // The time on the button has a no-break space before AM or PM; an ordinary space in the format
  // would never match.
  expect(dayjs(params.selectedTimeSlot).format('h:mm\u00a0A')).toBe(first);
});

test('a later answer for another day or way to consult does not bring back what was left', async () => {
  const mobile = '9711225003';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  await show(mobile, { doctorId: doctor.id });
  await isReady();
  // In the evening the first of these days is the chosen one.
  const later = screen.getAllByLabelText(/^\d\d \w{3}, Available$/).at(-1)!;
  // Pressed at once, before the answer can have come.
  await fireEvent.press(later);
  // The former times are still on the screen at this point, so the disabled button is what keeps a
  // time of the old day from being confirmed for the new one.
  expect(proceed()).toBeDisabled();
  // The former times hold the place.
  expect(screen.queryAllByRole('radio')).not.toHaveLength(0);
  // Changes the way to consult without waiting for the day just pressed, so that two answers can
  // be under way at once.
  await userEvent.press(screen.getByLabelText('Hospital Visit'));
  await isReady();
  await userEvent.press(proceed());
  const [, params] = opened.mock.lastCall as [string, CheckoutParams];
  // A leftover from the video tab would show in the type, and one from the later day in the time,
  // which has to be the next free one again.
  expect(params.appointmentInput).toMatchObject({
    appointmentType: 'PHYSICAL',
    appointmentDateTime: params.nextAvailableSlot,
  });
});

test('a time that somebody else has taken meanwhile is not offered again', async () => {
  const doctor = await doctorWho('9711225009', hasBothForMembers);
  await show('9711225009', { doctorId: doctor.id });
  await isReady();
  await userEvent.press(screen.getAllByRole('radio').at(-1)!);
  const time = chosenTime();
  await userEvent.press(proceed());
  const [, { appointmentInput }] = opened.mock.lastCall as [string, CheckoutParams];
  const { client, patients } = await pharmacyCustomer('9711225010');
  // Takes over the whole input of the first customer except the patient, so that the second one
  // books precisely the time that was chosen on the screen.
  const bookAppointment = { ...appointmentInput, patientId: patients[0]!.id };
  await client.mutate({ mutation: BOOK_APPOINTMENT, variables: { bookAppointment } });

  // Returns to the screen that stayed in the stack below the checkout, not to a newly opened one.
  await act(() => goBack());
  await isReady();
  expect(chosenTime()).not.toBe(time);
});

test('nothing is offered any more once the last free time has gone meanwhile', async () => {
  const doctor = await doctorWho('9711225011', hasBothForMembers);
  await show('9711225011', { doctorId: doctor.id });
  await isReady();
  await userEvent.press(proceed());
  // Set up after the first load, so that the screen has had times to show and must now give them
  // up.
  disturb('getDoctorNextAvailableSlot', () => ({ data: { getDoctorNextAvailableSlot: null } }));
  await act(() => goBack());
  await waitFor(() => expect(screen.queryAllByRole('radio')).toEqual([]));
  // The button is still there but disabled. That differs from a day without free times, where it
  // is taken away altogether, as the next test shows.
  expect(proceed()).toBeDisabled();
});

test('a day without free times leads to the next one that has some', async () => {
  const mobile = '9711225004';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  await show(mobile, { doctorId: doctor.id, consultModeSelected: 'Hospital Visit' });
  await isReady();
  await userEvent.press(screen.getAllByLabelText(/, Not Available$/)[0]!);
  await screen.findByText('No slots available!');
  // Uses the query that gives null, since the getter behind proceed() would throw for a missing
  // button.
  expect(screen.queryByTestId('button-PROCEED')).toBeNull();
  await userEvent.press(screen.getByText('VIEW AVAILABLE SLOTS'));
  await isReady();
});

test('tells what was offered and what was chosen', async () => {
  const reported = jest.spyOn(cleverTap, 'event');
  const mobile = '9711225005';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  // Finding the doctor comes first and may report events too; clearing here leaves just those of
  // the screen itself.
  reported.mockClear();
  await show(mobile, { doctorId: doctor.id, previousScreen: 'Doctor Detail' });
  await isReady();
  // Late in the day one time may be all that is left, and it is chosen already.
  const times = screen.getAllByRole('radio');
  await userEvent.press(times.at(-1)!);
  const told = reported.mock.calls.filter(([name]) => name.startsWith('Consult Slot selection'));
  // At night the first free day is not today.
  const names = told.map(([name]) => name.split(': ')[1]).filter((name) => name !== 'Slot Date Changed');
  // The time chosen beforehand is reported as well as the one pressed. With five times that makes
  // two events; with a single one the press changes nothing, and slice(0, 2) gives one.
  expect(names).toEqual([
    'User landed on Slot Selection Screen',
    ...times.slice(0, 2).map(() => 'Slot Time Selected'),
  ]);
  expect(told[0]?.[1]).toMatchObject({ 'Last Screen': 'Doctor Detail', 'Doctor ID': doctor.id });

  // Who comes back from the checkout has chosen nothing new.
  await userEvent.press(proceed());
  reported.mockClear();
  await act(() => goBack());
  await isReady();
  expect(reported.mock.calls.filter(([name]) => name.startsWith('Consult Slot selection'))).toEqual([]);
});

test('says that the free times could not be loaded, and loads them once the connection is back', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const doctor = await doctorWho('9711225007', hasBothForMembers);
  const end = disturb('getDoctorAvailableSlots', 'noConnection');
  await show('9711225007', { doctorId: doctor.id });
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  // The disturbance must end before the news is told, or the new request would fail like the
  // first.
  end();
  tellNews();
  await isReady();
});

test('nobody is booked whom the hospital does not know', async () => {
  const mobile = '7711225008';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  await show(mobile, { doctorId: doctor.id });
  await screen.findByText('Add Patient details');
  await userEvent.press(screen.getByTestId('button-Remove'));
  // Closing the form leads to the doctor's profile, because the screen without a known patient has
  // nothing to offer.
  expect(opened).toHaveBeenCalledWith(AppRoutes.DoctorDetails, { doctorId: doctor.id });
});

test('begins with the new day for who comes back to it after midnight', async () => {
  const mobile = '9711225031';
  const doctor = await doctorWho(mobile, hasBothForMembers);
  await show(mobile, { doctorId: doctor.id });
  await isReady();
  // Counts the day buttons by the words at the end of their labels, whichever of the three a day
  // carries.
  const shown = () => screen.getAllByLabelText(/, (Few |Not )?Available$/).length;
  const before = shown();
  // Moves just the app's own idea of today to tomorrow. The day that has passed should then leave
  // the strip, so seven days before would be six after.
  const clock = jest.spyOn(days, 'today').mockReturnValue(dayjs().add(1, 'day').format('YYYY-MM-DD'));
  await act(() => tellNews());
  await waitFor(() => expect(shown()).toBe(before - 1));
  clock.mockRestore();
});
