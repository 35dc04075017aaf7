import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '@/components/account/profiles/testFrame';
import { showWidget, toldBy, whereItLed } from '@/components/home/widgets/testFrame';
import { Text } from '@/components/ui/Text';
import { storage } from '@/platform/storage';
import { BookedVaccineScreen } from './BookedVaccineScreen';
import type { BookedVaccineParams } from './params';
import { VaccineTermsAndConditions } from './VaccineTermsAndConditions';

jest.setTimeout(60_000);

const late = { timeout: 10_000 };
const { VaccineBookingScreen, VaccineBookingConfirmationScreen } = AppRoutes;
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text, {}, late));

const employed = { isCorporateSubscription: true, isVaccineSubscription: true };
const open = (mobile: string, params?: BookedVaccineParams, stored?: object) =>
  showWidget(
    mobile,
    BookedVaccineScreen,
    [VaccineBookingScreen, VaccineBookingConfirmationScreen],
    stored,
    params,
  );

test('who pays alone is asked first, and then books', async () => {
  await open('9830120001', { isCorporateSubscription: false, isVaccineSubscription: true });
  await press('VACCINATION BOOKING');
  await screen.findByText('NO BOOKINGS', {}, late);
  await press('BOOK A SLOT');
  expect(await whereItLed()).toMatchObject([VaccineBookingScreen, { isCorporateSubscription: false }]);
  expect(await toldBy('9830120001', 'Vaccination Booking Clicked')).toMatchObject({
    'Patient First Name': 'Asha',
  });
});

test('an employee sees the bookings of the family, and books what the employer still pays for', async () => {
  await open('9899600001', employed, { VaccinationSubscriptionInclusionId: 'stored' });
  await screen.findByText('Asha Rao', {}, late);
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
    { remainingVaccineSlots: 4, subscriptionInclusionId: 'stored' },
  ]);
});

test('nobody is told that the employer pays for none when that is not known', async () => {
  disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', 'noConnection');
  await open('9899600002', employed);
  await press('BOOK A SLOT');
  const [, params] = (await whereItLed())!;
  expect((params as { remainingVaccineSlots?: number }).remainingVaccineSlots).toBeUndefined();
});

test('bookings that fail to load do not count as none', async () => {
  const mend = disturb('GetAllAppointments', 'noConnection');
  await open('9899600003', employed);
  await screen.findByText('Unable to see your booking? Try refresh!', {}, late);
  expect(screen.queryByText('NO BOOKINGS')).toBeNull();
  mend();
  await press(/REFRESH/);
  expect(await screen.findByText('Asha Rao', {}, late)).toBeTruthy();
});

test('terms are accepted once, and do not lie below the booking', async () => {
  const Stack = createNativeStackNavigator();
  const Below = ({ navigation }: { navigation: { navigate: (name: string, params: object) => void } }) => (
    <Text onPress={() => navigation.navigate(AppRoutes.VaccineTermsAndConditions, employed)}>Below</Text>
  );
  const Booking = ({ navigation }: { navigation: { goBack: () => void } }) => (
    <Text onPress={() => navigation.goBack()}>Booking</Text>
  );
  await showTo(
    '9899600004',
    () => (
      <Stack.Navigator>
        <Stack.Screen name="Below" component={Below} />
        <Stack.Screen name={AppRoutes.VaccineTermsAndConditions} component={VaccineTermsAndConditions} />
        <Stack.Screen name={AppRoutes.BookedVaccineScreen} component={BookedVaccineScreen} />
        <Stack.Screen name={VaccineBookingScreen} component={Booking} />
      </Stack.Navigator>
    ),
    undefined,
    { VaccinationCmsIdentifier: 'vaccination' },
  );
  await press('Below');
  await press('PROCEED');
  const error = /^Without agreeing/;
  await screen.findByText(error);
  await userEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText(error)).toBeNull();
  await new Promise((resolve) => setTimeout(resolve, 1100));
  await press('PROCEED');
  await press('BOOK A SLOT');
  expect(await storage.get('hasAgreedVaccineTnC')).toBe('yes');
  await press('Booking');
  expect(await screen.findByText('Below')).toBeTruthy();
  expect(screen.queryByText('PROCEED', { includeHiddenElements: true })).toBeNull();
});
