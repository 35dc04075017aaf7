import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { useAppCommonData } from '@/providers/AppCommonData';
import { CacheProvider } from '@/providers/Cache';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb, showTo } from '../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import * as network from '@/platform/network';
import * as permissions from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { setShowOrvanaPlans } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { reported } from '../../../jest/reported';
import { HomeScreen } from './HomeScreen';
import { toldBy } from '../../../jest/showWidget';

const Stack = createNativeStackNavigator();

/** Stands for everything that the user can open from home. */
function Elsewhere() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { setHealthCredits } = useAppCommonData();
  return (
    <>
      <Text onPress={() => navigation.goBack()}>Go back</Text>
      <Text onPress={() => setHealthCredits(300)}>Look up the credits</Text>
      <Text
        onPress={() => {
          tellNews();
          navigation.goBack();
        }}
      >
        Book and go back
      </Text>
    </>
  );
}

/**
 * Home with controls beside it. Leave puts the other screen on top while home stays mounted, so
 * going back is a return of focus and not a first load.
 */
function Home() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { allCurrentPatients, setCurrentPatientId } = useAllCurrentPatients();
  return (
    <>
      <HomeScreen />
      <Text onPress={() => navigation.navigate('Elsewhere')}>Leave</Text>
      {allCurrentPatients.map(({ id, firstName }) => (
        <Text key={id} onPress={() => setCurrentPatientId(id)}>{`Be ${firstName}`}</Text>
      ))}
    </>
  );
}

/**
 * The providers wrap the navigator and not the single screens, so both screens share one cache and
 * one cart.
 */
const Application = () => (
  <ConsultDataProvider>
    <DiagnosticsCartProvider>
      <CacheProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomeScreen" component={Home} />
          <Stack.Screen name="Elsewhere" component={Elsewhere} />
        </Stack.Navigator>
      </CacheProvider>
    </DiagnosticsCartProvider>
  </ConsultDataProvider>
);

/**
 * Taken once when the module loads, so the wrapper of each test calls the real fetch and not an
 * earlier wrapper.
 */
const send = globalThis.fetch;
let asked: string[] = [];
let answered: string[] = [];
/** An operation whose next answer stays on its way until `release` is called. */
let held = '';
let release: (() => void) | undefined;

beforeEach(() => {
  asked = [];
  answered = [];
  globalThis.fetch = async (address, init) => {
    // A body with "query getMedibarForConsults" yields getMedibarForConsults. A request that names
    // no operation passes through unrecorded.
    const operation = /(?:query|mutation) (\w+)/.exec(String(init?.body))?.[1] ?? '';
    if (!operation) return send(address, init);
    asked.push(operation);
    const isHeld = operation === held;
    // Cleared at once, so only one request is held and the next one of the same name gets through.
    if (isHeld) held = '';
    const answer = await send(address, init);
    // The body is read before the hold, so a held answer is already complete and can truly be out
    // of date when it is released.
    const text = await answer.text();
    if (isHeld)
      await new Promise<void>((resolve) => {
        release = resolve;
      });
    answered.push(operation);
    // Reading the text has used up the body, so a new response carries it, with the status and
    // headers of the first.
    return new Response(text, answer);
  };
});
afterEach(() => {
  globalThis.fetch = send;
});

test('a member sees how they stand, and coming back asks only for what has changed', async () => {
  const mobile = '9800300101';
  const events = await reported(mobile, async () => {
    await showTo(mobile, Application, undefined, { APP_OPENED: 'true' });
    await screen.findByText('₹420 Health Credits Available');
    await screen.findByText(/You saved ₹\d+ with/);
    await screen.findByText('My Doctors');
    await waitFor(async () => expect(await storage.get('saveTokenDeviceApiCall')).toBe('called'));
    await toldBy(mobile, 'Home page viewed');
  });
  // The exact array also proves that the page view was reported once and not repeated as data
  // arrived.
  expect(events.filter(({ name }) => name === 'Home page viewed')).toEqual([
    expect.objectContaining({
      data: expect.objectContaining({ 'Orvana Member': 'Yes', 'Orvana Plan type': 'Annual' }),
    }),
  ]);

  // Sorted as toSorted does it, capitals before small letters, because the last check of this test
  // compares the list exactly, where a request made twice would fail too.
  const live = [
    'GetAllGroupBannersOfUser',
    'GetAllUserSubscriptionsWithPlanBenefitsV2',
    'GetOrvanaSavingsOfUserByMobile',
    'GetSubscriptionsOfUserByStatus',
    'fetchCartV2',
    'getMedibarForConsults',
    'getOneVeloraUser',
    'getPatientByMobileNumber',
    'getPatientFutureAppointmentCount',
    'getPatientPastConsultedDoctors',
  ];
  // Waits until the first load has been answered, so that its requests are not mistaken for those
  // of the return.
  await waitFor(() => expect(answered).toEqual(expect.arrayContaining([...asked, ...live])));
  // One answer can lead to the next question, on a busy machine long after the page stands.
  const known = asked;
  // Counts only operations from the first visit; one that is asked for the first time after the
  // return is left out.
  const askedAgain = () => asked.filter((operation) => known.includes(operation)).toSorted();
  asked = [];
  await fireEvent.press(screen.getByText('Leave'));
  const now = Date.now();
  // Only the clock moves on, by two minutes; timers still run in real time. After this gap just
  // two operations are due again.
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now + 120_000);
  await fireEvent.press(await screen.findByText('Go back'));
  await screen.findByText('₹420 Health Credits Available');
  // With the first drawing: whatever came later would move the page.
  screen.getByText('My Doctors');
  // getByText does not wait, so the section has to be there already.
  screen.getByText('Not feeling well? Tell us your symptoms.');
  await waitFor(() =>
    expect(askedAgain()).toEqual(['getMedibarForConsults', 'getPatientPastConsultedDoctors']),
  );
  later.mockRestore();

  asked = [];
  await fireEvent.press(screen.getByText('Leave'));
  await fireEvent.press(await screen.findByText('Book and go back'));
  // After tellNews the whole live list is asked for again, although the clock is back to normal
  // and hardly any time has passed.
  await waitFor(() => expect(askedAgain()).toEqual(live));
});

test('home tells the balance that another page has learned of', async () => {
  await showTo('9800300113', Application);
  await screen.findByText('₹420 Health Credits Available');
  await fireEvent.press(screen.getByText('Leave'));
  await fireEvent.press(await screen.findByText('Look up the credits'));
  // Serves as a signal that home has started its work after the return. The empty act then lets
  // pending promises finish, so that the new balance is checked after that work and not just
  // before it.
  const read = jest.spyOn(storage, 'allKeys');
  await fireEvent.press(screen.getByText('Go back'));
  await waitFor(() => expect(read).toHaveBeenCalled());
  await act(async () => {});
  await screen.findByText('₹300 Health Credits Available');
  read.mockRestore();
});

test('who buys a membership on home can read that it is active, also once home knows the member', async () => {
  await showTo('9700300436', Application);
  await screen.findByText(/^Buy Orvana/);
  await act(() => store.dispatch(setShowOrvanaPlans(true)));
  await fireEvent.press(await screen.findByTestId('button-plan-orvana-3'));
  await fireEvent.press(await screen.findByText('UPGRADE WITH 199 HC'));
  await screen.findByText('Orvana Membership Activated!');
  // The offer disappears once home knows the member. The message is then looked up without
  // waiting, so it must have outlasted that change.
  await waitFor(() => expect(screen.queryByText(/^Buy Orvana/)).toBeNull());
  expect(screen.getByText('Orvana Membership Activated!')).toBeOnTheScreen();
});

test('banners that the device has kept give way to those of today', async () => {
  const kept = JSON.stringify({ value: [{ _id: 'of-the-last-visit' }] });
  // Fills the cache before home opens; the banners have to be requested all the same.
  await showTo('9800300111', Application, undefined, { 'cache/appGlobalCache/bannerData': kept });
  await waitFor(() => expect(asked).toContain('GetAllGroupBannersOfUser'));
});

test('appointments show also where the device remembers another patient', async () => {
  const { promise, resolve } = Promise.withResolvers<string>();
  // Kept before the spy is set, as the mock would otherwise call itself for all other keys.
  const read = storage.get;
  jest.spyOn(storage, 'get').mockImplementation((key) => (key === 'selectedProfileId' ? promise : read(key)));
  const remove = jest.spyOn(storage, 'remove');
  await showTo('9800300112', Application);
  await screen.findByText('Active Appointments');
  // Until here the remembered selection is unread and the appointments already show. The late
  // answer names another patient, so the cached count is removed and the section has to appear
  // again.
  await act(async () => resolve('"somebody else"'));
  await waitFor(() => expect(remove).toHaveBeenCalledWith('cache/appGlobalCache/appointmentCount'));
  await screen.findByText('Active Appointments');
  jest.restoreAllMocks();
});

test('appointments that could not be counted are counted when the user comes back', async () => {
  const mend = disturb('getPatientFutureAppointmentCount', () => ({ errors: [{ message: 'NOT_NOW' }] }));
  await showTo('9800300114', Application);
  await screen.findByText('₹420 Health Credits Available');
  await fireEvent.press(screen.getByText('Leave'));
  // Mended while the user is away, so only a new count made on the return can bring the section
  // up.
  mend();
  await fireEvent.press(await screen.findByText('Go back'));
  expect(await screen.findByText('Active Appointments')).toBeOnTheScreen();
});

test('the cart is asked for again once there is a network', async () => {
  const watch = jest.spyOn(network, 'onConnectionChanged');
  const reconnect = disturb('fetchCartV2', 'noConnection');
  await showTo('9800300109', Application);
  await waitFor(() => expect(watch).toHaveBeenCalled());
  // Null means that no cart has arrived, which proves that the first request really failed.
  expect(store.getState().pharmacyCart.serverCartItems).toBeNull();
  reconnect();
  await act(async () => {
    // Calls each registered listener, as the test does not tell which of them belongs to the cart.
    for (const [tell] of watch.mock.calls) tell(true);
  });
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).not.toBeNull());
});

test('whoever is selected sees what is theirs, however late an answer about others comes', async () => {
  const addresses = () => store.getState().pharmacyHomepage.addresses;
  await showTo('9800300102', Application);
  // The lengths tell the patients apart: five addresses for the one selected first, one for Rohan.
  await waitFor(() => expect(addresses()).toHaveLength(5));

  await fireEvent.press(screen.getByText('Be Rohan'));
  await waitFor(() => expect(addresses()).toHaveLength(1));
  expect(asked).toEqual(expect.arrayContaining(['getOneVeloraUser', 'fetchCartV2']));

  held = 'getPatientAddressList';
  await fireEvent.press(screen.getByText('Be Asha'));
  // Once release is set, the answer for Asha has been read and is waiting, so the switch back to
  // Rohan overtakes it.
  await waitFor(() => expect(release).toBeDefined());
  // Emptied so that the wait below is met by Rohan's new answer and not by an earlier one.
  answered = [];
  await fireEvent.press(screen.getByText('Be Rohan'));
  await waitFor(() => expect(answered).toContain('getPatientAddressList'));
  // The older answer arrives last; had it been stored, the list would no longer have Rohan's
  // single address.
  await act(async () => release!());
  expect(addresses()).toHaveLength(1);
});

test('asks for the camera before a consultation, but not over what the user has opened meanwhile', async () => {
  const check = jest.spyOn(permissions, 'checkPermission').mockResolvedValue('denied');
  await showTo('9800300110', Application);
  await fireEvent.press(await screen.findByText('NOT NOW'));

  const { promise, resolve } = Promise.withResolvers<permissions.PermissionStatus>();
  await fireEvent.press(screen.getByText('Leave'));
  // Home asks twice about each of the two: whether there is a need, and then what to say.
  check.mockClear().mockResolvedValueOnce('denied').mockResolvedValueOnce('denied').mockReturnValue(promise);
  await fireEvent.press(await screen.findByText('Go back'));
  // The third and fourth checks hang on the promise, so home is still undecided about its popup
  // when the user leaves again.
  await waitFor(() => expect(check).toHaveBeenCalledTimes(4));
  await fireEvent.press(screen.getByText('Leave'));
  // The answer calls for the popup, but home is no longer in front and must not open it.
  await act(async () => resolve('denied'));
  expect(screen.queryByText('NOT NOW')).toBeNull();

  // The promise is settled by now, so on this visit the checks finish and the popup opens; leaving
  // has to take it away.
  await fireEvent.press(await screen.findByText('Go back'));
  await screen.findByText('NOT NOW');
  await fireEvent.press(screen.getByText('Leave'));
  expect(screen.queryByText('NOT NOW')).toBeNull();
  check.mockRestore();
});
