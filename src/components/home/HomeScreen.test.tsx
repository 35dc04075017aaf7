import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { CacheProvider } from '@/providers/Cache';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb, showTo } from '../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import * as network from '@/platform/network';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { reported } from '../../../jest/reported';
import { HomeScreen } from './HomeScreen';
import { toldBy } from '../../../jest/showWidget';

jest.setTimeout(60_000);

const Stack = createNativeStackNavigator();

/** Stands for everything that the user can open from home. */
function Elsewhere() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <>
      <Text onPress={() => navigation.goBack()}>Go back</Text>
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

const send = globalThis.fetch;
let asked: string[] = [];
/** Operations whose answers stay on their way until `release` is called. */
let held: string[] = [];
let release = () => {};
let underWay = 0;
let lastAnswer = 0;

beforeEach(() => {
  globalThis.fetch = async (address, init) => {
    const operation = /(?:query|mutation) (\w+)/.exec(String(init?.body))?.[1] ?? '';
    if (!operation) return send(address, init);
    asked.push(operation);
    const isHeld = held.includes(operation);
    underWay += 1;
    const answer = await send(address, init).finally(() => {
      underWay -= 1;
      lastAnswer = Date.now();
    });
    if (isHeld)
      await new Promise<void>((resolve) => {
        release = resolve;
      });
    return answer;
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
  expect(events.filter(({ name }) => name === 'Home page viewed')).toEqual([
    expect.objectContaining({
      data: expect.objectContaining({ 'Orvana Member': 'Yes', 'Orvana Plan type': 'Annual' }),
    }),
  ]);

  await waitFor(() => expect(asked).toContain('isAppVersionDeprecated'));
  // One answer can lead to the next question, on a busy machine long after the page stands.
  await waitFor(() => expect(underWay === 0 && Date.now() - lastAnswer > 500).toBe(true));
  asked = [];
  await fireEvent.press(screen.getByText('Leave'));
  await fireEvent.press(await screen.findByText('Go back'));
  await screen.findByText('₹420 Health Credits Available');
  // With the first drawing: whatever came later would move the page.
  screen.getByText('My Doctors');
  screen.getByText('Not feeling well? Tell us your symptoms.');
  expect(asked).toEqual([]);

  await fireEvent.press(screen.getByText('Leave'));
  await fireEvent.press(await screen.findByText('Book and go back'));
  await waitFor(() =>
    expect(asked.toSorted()).toEqual([
      'getMedibarForConsults',
      'getPatientFutureAppointmentCount',
      'getPatientPastConsultedDoctors',
    ]),
  );
});

test('the cart is asked for again once there is a network', async () => {
  const watch = jest.spyOn(network, 'onConnectionChanged');
  const reconnect = disturb('fetchCartV2', 'noConnection');
  await showTo('9800300109', Application);
  await waitFor(() => expect(watch).toHaveBeenCalled());
  expect(store.getState().pharmacyCart.serverCartItems).toBeNull();
  reconnect();
  for (const [tell] of watch.mock.calls) tell(true);
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).not.toBeNull());
});

test('whoever is selected sees what is theirs, however late an answer about others comes', async () => {
  const addresses = () => store.getState().pharmacyHomepage.addresses;
  await showTo('9800300102', Application);
  await waitFor(() => expect(addresses()).toHaveLength(5));

  await fireEvent.press(screen.getByText('Be Rohan'));
  await waitFor(() => expect(addresses()).toHaveLength(1));
  expect(asked).toEqual(expect.arrayContaining(['getOneVeloraUser', 'fetchCartV2']));

  held = ['getPatientAddressList'];
  asked = [];
  await fireEvent.press(screen.getByText('Be Asha'));
  await waitFor(() => expect(asked).toContain('getPatientAddressList'));
  held = [];
  await fireEvent.press(screen.getByText('Be Rohan'));
  await screen.findByText('₹420 Health Credits Available');
  release();
  await act(async () => {});
  expect(addresses()).toHaveLength(1);
});
