import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { DeviceEventEmitter } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { showAlert } from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { opened, Opened } from '../../../../../jest/opened';
import { Consult } from './Consult';
import { movesLeftText, type ListParams } from './model';

jest.mock('@/platform/alerts');
// There is no native view here that could turn a page.
jest.mock('react-native-pager-view', () => {
  // Jest lifts the mock above the imports, so the factory has to fetch the actual module itself.
  const { default: PagerView } =
    jest.requireActual<typeof import('react-native-pager-view')>('react-native-pager-view');
  return {
    __esModule: true,
    default: class extends PagerView {
      /**
       * A field of the instance is set after the parent's constructor has run, so it wins over the
       * parent's own version whether that is a method or a field.
       */
      setPageWithoutAnimation = () => {};
    },
  };
});

const Stack = createNativeStackNavigator();

/**
 * Routes that the list may navigate to. Each needs a screen in the stack, or the navigation would
 * find no target.
 */
const others = [
  AppRoutes.ChatRoom,
  AppRoutes.AppointmentOnlineDetails,
  AppRoutes.AppointmentDetailsPhysical,
  AppRoutes.ConsultPackagePostPurchase,
];

/**
 * Route params go in as initialParams, the way another screen would hand them over; "stored" is
 * for tests that need values in the storage beforehand.
 */
const show = (mobile: string, params?: ListParams, stored?: object) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={AppRoutes.Consult} component={Consult} initialParams={params} />
          {others.map((name) => (
            <Stack.Screen key={name} name={name} component={Opened} />
          ))}
        </Stack.Navigator>
      </ConsultDataProvider>
    ),
    undefined,
    stored,
  );

/**
 * Asks the back end directly for what the screen should list, so the tests compare with the data
 * and not with fixed numbers. The limit of 50 takes in one query what the screen fetches in steps
 * of 5.
 */
async function appointmentsOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 50 },
  });
  // A missing answer counts as no appointments.
  return data.getPatientAllAppointments?.appointments ?? [];
}

/**
 * Throws when there is no card at all, so inside waitFor it also waits for the first one.
 */
const cards = () => screen.getAllByTestId('button-appointment');
const press = (name: string) => userEvent.press(screen.getByTestId(`button-${name}`));

// The mock is shared by all tests here; without clearing, its first call could be one from an
// earlier test.
beforeEach(() => opened.mockClear());

test('lists five at a time, of everybody or of one patient', async () => {
  const all = await appointmentsOf('9814102001');
  await show('9814102001');
  await screen.findByText('Previous Appointments');
  expect(cards()).toHaveLength(5);
  // Spied on only after the first page is there, so the recorded requests are those that follow.
  const sent = jest.spyOn(globalThis, 'fetch');
  const isAsked = (offset: number) =>
    sent.mock.calls.some(([, init]) => String(init?.body).includes(`"offset":${offset}`));
  // With 12 appointments this presses twice, for offsets 5 and 10, and stops as 15 is past the
  // end. Waiting for the spinner to go matters, because it stands in the button's place and the
  // next press needs the button.
  for (let listed = 5; listed < all.length; listed += 5) {
    await press('previousAppointments');
    await waitFor(() => expect(isAsked(listed)).toBe(true));
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  }
  // Once everything is listed, the footer must be gone.
  await waitFor(() => expect(screen.queryByText('Previous Appointments')).toBeNull());

  await press('selectPatient');
  await press('reset');
  // A reset leaves no choice, so there is nothing to apply.
  expect(screen.getByTestId('button-APPLY FILTERS')).toBeDisabled();
  const name = all.at(-1)!.patientName!;
  await press(name);
  await press('APPLY FILTERS');
  const own = all.filter(({ patientName }) => patientName === name);
  // The filtered list starts again at its first page: 7 own appointments show 5 cards, 3 show 3.
  await waitFor(() => expect(cards()).toHaveLength(Math.min(own.length, 5)));
  // The lookahead finds cards that name anybody else, and there must be none.
  expect(screen.queryAllByText(new RegExp(`^Patient Name {2}(?!${name})`))).toEqual([]);
  await press('chosenPatient');
  await waitFor(() => expect(cards()).toHaveLength(5));
});

test('the back key leads to the screen before, not home, also from the notice of a move', async () => {
  await show('9814102007', { Data: { appointmentDateTime: new Date().toISOString() } });
  await screen.findByText('APPOINTMENT RESCHEDULED');
  const wentBack = jest.fn();
  const wentHome = jest.fn();
  // The subscriptions end before the expectations, so a failing one does not leave them behind for
  // later tests.
  const ends = [subscribe(PubSubTypes.Back, wentBack), subscribe(PubSubTypes.Navigation, wentHome)];
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  ends.forEach((end) => end());
  expect(wentBack).toHaveBeenCalledTimes(1);
  expect(wentHome).not.toHaveBeenCalled();
});

test('says that nothing could be loaded', async () => {
  // Has to come before showing the screen, since the first load starts there.
  disturb('getPatientAllAppointments', 'noConnection');
  await show('9814102002');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String)));
});

test('opens the appointment that it was asked for', async () => {
  // The assertion after find relies on this user having a pending appointment.
  const wanted = (await appointmentsOf('9814102003')).find(({ status }) => status === 'PENDING')!;
  await show('9814102003', {
    redirectToApmntDetail: true,
    redirectedAptmntId: wanted.id,
    redirectAppointmentType: 'ONLINE',
  });
  await screen.findByText('Opened');
  const data = expect.objectContaining({ id: wanted.id });
  expect(opened.mock.calls[0]).toEqual([AppRoutes.AppointmentOnlineDetails, { data, from: 'medibar' }]);
});

test('tells when a moved appointment is now, and then lists the first ones', async () => {
  // A fixed clock time two days ahead keeps the date in the future on whatever day the test runs.
  const time = dayjs().add(2, 'day').hour(9).minute(15);
  const Data = { appointmentDateTime: time.toISOString(), rescheduleCount: 1 };
  await show('9814102004', { Data, DoctorName: 'Dr. Rahul Sen' });
  await screen.findByText('Your appointment with Dr. Rahul Sen has been rescheduled to:');
  expect(screen.getByText(time.format('dddd, DD MMMM YYYY'))).toBeOnTheScreen();
  // One move is used up of three, which leaves 2.
  expect(screen.getByText('You have 2 free reschedules left.')).toBeOnTheScreen();
  await press('closeNotice');
  expect(screen.queryByText('APPOINTMENT RESCHEDULED')).toBeNull();
  expect(await storage.get('showSchduledPopup')).toBe('true');
});

test('the list stays whole when it cannot be loaded anew after the notice of a move', async () => {
  await show('9814102008', { Data: { appointmentDateTime: new Date().toISOString() } });
  // Behind the notice.
  await screen.findByText('Previous Appointments', { includeHiddenElements: true });
  // Forgets earlier alerts, so the wait below can only be met by the load that closing the notice
  // sets off.
  jest.mocked(showAlert).mockClear();
  disturb('getPatientAllAppointments', 'noConnection');
  await press('closeNotice');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(screen.getByText('Previous Appointments')).toBeOnTheScreen();
});

test('tells once who has taken over an appointment', async () => {
  const TransferData = {
    doctorName: 'Dr. Mira Das',
    specilty: 'Dermatology',
    experience: 1,
  };
  await show(
    '9814102005',
    { TransferData, TranferDateTime: '2024-03-14T04:00:00.000Z' },
    {
      showTransferPopup: 'true',
    },
  );
  await screen.findByText('Your appointment with Dr. Mira Das has been transferred to —');
  expect(screen.getByText('Dr. Mira Das')).toBeOnTheScreen();
  expect(screen.getByText('Dermatology 1 YR')).toBeOnTheScreen();
  await press('GotIt');
  // Lets pending promises finish, so that the notice is gone and the flag is written before both
  // are checked.
  await act(async () => {});
  expect(screen.queryByText(/has been transferred/)).toBeNull();
  expect(await storage.get('showTransferPopup')).toBe('false');
});

test('shows the packages of who has any', async () => {
  await show('9814102006', { showPackages: true });
  await userEvent.press(await screen.findByTestId('button-package'));
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.ConsultPackagePostPurchase,
    expect.objectContaining({ subscriptionId: expect.any(String) }),
  );
});

// Three moves are free and a missing count means none used: 3 - 2 leaves 1, with "reschedule" in
// the singular. At 3 and beyond the text stays the same instead of counting below zero.
test.each([
  [undefined, 'You have 3 free reschedules left.'],
  [2, 'You have 1 free reschedule left.'],
  [3, 'You have reached the maximum number of reschedules for this appointment.'],
  [4, 'You have reached the maximum number of reschedules for this appointment.'],
])('after %s moves: %s', (count, text) => {
  expect(movesLeftText(count)).toBe(text);
});
