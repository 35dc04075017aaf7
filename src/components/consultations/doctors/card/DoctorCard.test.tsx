/*
 * Exercises the doctor card inside a small navigator, from a press to the page it opens. The first
 * test books with a doctor from the server and looks the saved search up there; the other two use
 * records made by hand, one for presses that the screen handles itself and one for the change from
 * guest to member. They share the opened mock, which records the route and params of a page, and
 * the store, so both are reset around each test.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { GET_PATIENT_PAST_SEARCHES } from '@/graphql/documents/consultations/discovery';
import { setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { doctorWho } from '../../../../../jest/doctorWho';
import { opened, Opened } from '../../../../../jest/opened';
import { DoctorCard } from './DoctorCard';
import type { DoctorCardProps } from './useDoctorCard';

const Stack = createNativeStackNavigator();

/**
 * Puts the card on the first page of the stack. The two pages it can lead to both render Opened,
 * so a test can wait for the word "Opened" and then ask the mock which route was taken.
 */
async function show(mobile: string, props: DoctorCardProps) {
  await showTo(mobile, () => (
    <Stack.Navigator>
      <Stack.Screen name="Card">{() => <DoctorCard {...props} />}</Stack.Screen>
      <Stack.Screen name={AppRoutes.SlotSelection} component={Opened} />
      <Stack.Screen name={AppRoutes.CommonWebView} component={Opened} />
    </Stack.Navigator>
  ));
}

beforeEach(() => opened.mockClear());
// The store outlives a single test, so the subscription set by the last one must not make a member
// of the next user. The dispatch runs in act because mounted components may render again.
afterEach(() => act(() => store.dispatch(setOrvanaSubscriptionId(''))));

test('books a hospital visit, and remembers whom the user looked for', async () => {
  const mobile = '9722009120';
  // The doctor has to offer both modes and take no requests for either, or the button pressed
  // below would not read "Book Hospital Visit".
  const doctor = await doctorWho(
    mobile,
    (one) => one.consultMode === 'BOTH' && !one.allowBookingRequest && !one.allowBookingRequestForOnline,
  );
  const told = jest.fn();
  await show(mobile, { rowData: doctor, saveSearch: true, onPressConsultNowOrBookAppointment: told });
  await userEvent.press(screen.getByText('Book Hospital Visit'));

  await screen.findByText('Opened');
  expect(told).toHaveBeenCalledWith('consult-now', 'PHYSICAL');
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.SlotSelection,
    expect.objectContaining({
      doctorId: doctor.id,
      showBookAppointment: true,
      consultModeSelected: 'Hospital Visit',
    }),
  );
  const { client } = await signInForTests(mobile);
  const family = await familyOf(mobile);
  // Asks for the past searches of the whole family, as the test doesn't fix which patient the
  // search is saved for.
  const searches = await Promise.all(
    (await family()).map(({ id }) =>
      client.query({
        query: GET_PATIENT_PAST_SEARCHES,
        variables: { patientId: id },
      }),
    ),
  );
  expect(JSON.stringify(searches)).toContain(doctor.id);
});

test('what a press on the card does is up to the screen that shows it', async () => {
  const onPress = jest.fn();
  const onPressRequest = jest.fn();
  const doctor = {
    id: 'D',
    displayName: 'Dr. Asha Rao',
    consultMode: 'ONLINE',
    allowBookingRequestForOnline: true,
  };
  await show('9722009121', { rowData: doctor, onPress, onPressRequest });
  await userEvent.press(screen.getByText('Dr. Asha Rao'));
  await userEvent.press(screen.getByText('BOOK APPOINTMENT'));
  // One press on the name and one on the time, each counted once, although the name is a button
  // inside the larger touch area.
  expect(onPress.mock.calls).toEqual(Array(2).fill(['D', true]));
  await userEvent.press(screen.getByText('Request Video Consult'));
  expect(onPressRequest).toHaveBeenCalledWith(true);
  // Still two: the request went to onPressRequest alone. With both handlers given, the card opens
  // no page by itself.
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(opened).not.toHaveBeenCalled();
});

test('invites to the membership until the user is a member', async () => {
  // The full price of 500 less the price of 400 for members gives the ₹100 that a guest is shown
  // as the discount.
  const price = { available_to: 'CARE_PLAN', appointment_type: 'ONLINE', mrp: 500, slashed_price: 400 };
  await show('9722009122', { rowData: { id: 'D', doctorPricing: [price] } });
  screen.getByText('₹100');
  await userEvent.press(screen.getByText('Upgrade now'));
  await screen.findByText('Opened');
  expect(opened).toHaveBeenCalledWith(AppRoutes.CommonWebView, expect.objectContaining({ isCallback: true }));

  await act(() => store.dispatch(setOrvanaSubscriptionId('S')));
  // Hidden elements are included because the opened page now covers the card. Without that, the
  // query would find nothing even if the invitation were still there.
  expect(screen.queryByText('Upgrade now', { includeHiddenElements: true })).toBeNull();
  screen.getByText('ORVANA discount of ₹100', { includeHiddenElements: true });
});
