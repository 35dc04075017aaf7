/*
 * Tests the list of booked vaccinations as a user meets it, by pressing texts and checking where
 * that leads. Most tests open the screen alone through showWidget, with a mobile number that picks
 * the customer and with values put into storage. Some break one named request with disturb and
 * repair it with mend, to tell a failed answer from an empty one. The last test runs a real
 * navigation stack, because it is about what remains beneath a screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { storage } from '@/platform/storage';
import { disturb, showTo } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { BookedVaccineScreen } from './BookedVaccineScreen';
import { VaccineTermsAndConditions } from './VaccineTermsAndConditions';
import { passTime } from '../../../../jest/passTime';

const { VaccineBookingScreen, VaccineBookingConfirmationScreen } = AppRoutes;
/**
 * findByText waits for the text to appear, so a press can follow a step that is still loading.
 */
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

const agreed = { hasAgreedVaccineTnC: 'yes' };
/**
 * What is passed as stored replaces the agreed terms and is not merged with them.
 */
const open = (mobile: string, stored: object = agreed) =>
  showWidget(mobile, BookedVaccineScreen, [VaccineBookingScreen, VaccineBookingConfirmationScreen], stored);

test('who pays alone is asked first, and then books', async () => {
  await open('9830120001');
  await press('VACCINATION BOOKING');
  await screen.findByText('NO BOOKINGS');
  await press('BOOK A SLOT');
  expect(await whereItLed()).toMatchObject([VaccineBookingScreen, { isCorporateSubscription: false }]);
  await toldBy('9830120001', 'Vaccination Booking Clicked', {
    'Patient First Name': 'Asha',
  });
});

test('an employee sees the bookings of the family, and books what the employer still pays for', async () => {
  await open('9899600001');
  await screen.findByText('Asha Rao');
  screen.getByText('COMPLETED');
  screen.getByText('REJECTED');
  await press('Rohan Rao | Husband');
  expect(await whereItLed()).toMatchObject([
    VaccineBookingConfirmationScreen,
    { appointmentId: expect.any(String), displayId: expect.any(Number) },
  ]);
  await press('BOOK A SLOT');
  expect(await whereItLed()).toMatchObject([
    VaccineBookingScreen,
    {
      isCorporateSubscription: true,
      remainingVaccineSlots: 4,
      subscriptionId: expect.stringMatching(/./),
      subscriptionInclusionId: expect.stringMatching(/./),
    },
  ]);
});

// While the request for subscriptions fails, the bookings are shown, but neither the question of
// who pays nor the button to book. A failure must not look like the answer that no employer pays.
test('nobody is taken for a private customer before it is known', async () => {
  const mend = disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', 'noConnection');
  await open('9899600002');
  await screen.findByText('Unable to see your booking? Try refresh!');
  expect(await screen.findByText('Asha Rao')).toBeTruthy();
  expect(screen.queryByText('VACCINATION BOOKING')).toBeNull();
  expect(screen.queryByText('BOOK A SLOT')).toBeNull();
  mend();
  await press(/REFRESH/);
  await press('BOOK A SLOT');
  expect(await whereItLed()).toMatchObject([VaccineBookingScreen, { isCorporateSubscription: true }]);
});

// The stored 'no' is enough to ask the question at once. The button to book still waits for the
// real answer, which fails here.
test('whom no employer pays for is asked at once, but books only when that is certain', async () => {
  const mend = disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', 'noConnection');
  await open('9830120005', { isCorporateSubscribed: 'no' });
  await press('VACCINATION BOOKING');
  await screen.findByText('Unable to see your booking? Try refresh!');
  expect(screen.queryByText('BOOK A SLOT')).toBeNull();
  mend();
});

// With no bookings loaded, the screen has to offer the refresh and must not claim that there are
// none. After the repair the same screen shows them.
test('bookings that fail to load do not count as none', async () => {
  const mend = disturb('GetAllAppointments', 'noConnection');
  await open('9899600003');
  await screen.findByText('Unable to see your booking? Try refresh!');
  expect(screen.queryByText('NO BOOKINGS')).toBeNull();
  mend();
  await press(/REFRESH/);
  expect(await screen.findByText('Asha Rao')).toBeTruthy();
});

test('an employee accepts the terms once, and does not come back to them', async () => {
  const Stack = createNativeStackNavigator();
  const Below = ({ navigation }: { navigation: { navigate: (name: string) => void } }) => (
    <Text onPress={() => navigation.navigate(AppRoutes.BookedVaccineScreen)}>Below</Text>
  );
  const Booking = ({ navigation }: { navigation: { goBack: () => void } }) => (
    <Text onPress={() => navigation.goBack()}>Booking</Text>
  );
  await showTo('9899600004', () => (
    <Stack.Navigator>
      <Stack.Screen name="Below" component={Below} />
      <Stack.Screen name={AppRoutes.VaccineTermsAndConditions} component={VaccineTermsAndConditions} />
      <Stack.Screen name={AppRoutes.BookedVaccineScreen} component={BookedVaccineScreen} />
      <Stack.Screen name={VaccineBookingScreen} component={Booking} />
    </Stack.Navigator>
  ));
  await press('Below');
  await press('PROCEED');
  // Matches the beginning of the error, which has to appear on the first press without a tick and
  // vanish once the box is ticked.
  const error = /^Without agreeing/;
  await screen.findByText(error);
  await userEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText(error)).toBeNull();
  passTime();
  await press('PROCEED');
  await press('BOOK A SLOT');
  expect(await storage.get('hasAgreedVaccineTnC')).toBe('yes');
  await press('Booking');
  // Going back from Booking has to end at Below, past both the list and the terms.
  expect(await screen.findByText('Below')).toBeTruthy();
  // Screens further down a stack are hidden from ordinary queries. Including hidden elements
  // proves that the terms are gone and not merely covered.
  expect(screen.queryByText('PROCEED', { includeHiddenElements: true })).toBeNull();
});
