/*
 * Tests the lab-test home as a whole, with its providers, a real navigator and storage filled
 * beforehand. Watched copies the contexts into app after each render, so tests can change the
 * location, cart or route from outside and then look at the screen. Requests can be held back or
 * made to fail, which is how late answers and lost connections are played through. Other routes
 * are replaced by a page that prints where the user has landed.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { getItemWithExpiry } from '@/helpers/labTests/cache';
import * as position from '@/platform/location';
import * as permissions from '@/platform/permissions';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { passTime } from '../../../../jest/passTime';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { Tests } from './Tests';

const Stack = createNativeStackNavigator();
const elsewhere = [AppRoutes.EmptyTestsCart, AppRoutes.SearchTestScene, AppRoutes.AddAddressNew];

/**
 * Collects the contexts in one hook, since they can be read only by a component inside the
 * providers.
 */
function useApp() {
  return {
    ...useAppCommonData(),
    auth: useAuth(),
    cart: useDiagnosticsCart(),
    navigation: useNavigation<Navigation>(),
  };
}
/**
 * Holds the values of the latest render. Read it anew after an act, as a copy taken earlier would
 * be out of date.
 */
let app: ReturnType<typeof useApp>;

function Elsewhere() {
  // Name and parameters become one line of text, so a test can compare the whole route at once.
  const { name, params } = useRoute();
  return <Text testID="elsewhere">{`${name} ${JSON.stringify(params ?? {})}`}</Text>;
}

function Watched() {
  const current = useApp();
  // No dependencies are listed, so app is renewed after every render of Watched.
  useEffect(() => {
    app = current;
  });
  return <Tests />;
}

/**
 * The providers stand outside the navigator, so the cart outlives a move between screens.
 */
const Application = () => (
  <ConsultDataProvider>
    <DiagnosticsCartProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Tests" component={Watched} />
        {elsewhere.map((name) => (
          <Stack.Screen key={name} name={name} component={Elsewhere} />
        ))}
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  </ConsultDataProvider>
);

// The store is one object for the whole file, so addresses from one test would otherwise reach the
// next.
beforeEach(() => act(() => void store.dispatch(resetPharmacyHomePageData())));

const hyderabad = { city: 'Hyderabad', pincode: '500033', latitude: 17.4326, longitude: 78.4071 };
const bengaluru = { city: 'Bengaluru', pincode: '560034', latitude: 12.9352, longitude: 77.6245 };
const kochi = { city: 'Kochi', pincode: '682024', latitude: 10.0261, longitude: 76.3083 };
/**
 * The place is kept as JSON under this key, which lets a test start with a location already
 * chosen.
 */
const stored = (place: object) => ({ diagnosticLocation: JSON.stringify(place) });

const send = globalThis.fetch;
// Puts the real fetch back after a test that used holdBack, also when the test has failed.
afterEach(() => {
  globalThis.fetch = send;
});

/** Keeps back the answers to requests that hold both words, until the returned function is called. */
function holdBack(...words: string[]) {
  let letGo = () => {};
  // A promise runs its executor at once, so letGo is the real resolver by the time it is returned.
  const released = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  globalThis.fetch = async (address, init) => {
    // The request goes out without delay and is answered; what is held back is the delivery. The
    // answer is thus the one that belonged to the moment of asking.
    const answer = await send(address, init);
    // Both words must be in the body, so the same query for another city passes freely.
    if (!words.every((word) => String(init?.body ?? '').includes(word))) return answer;
    const text = await answer.text();
    await released;
    // A body can be read once, so a new response is made from the text, with the status and
    // headers of the old one.
    return new Response(text, answer);
  };
  return letGo;
}

/** What the first package costs; undefined while nothing can be bought. */
const priceShown = () => screen.queryAllByText(/^₹\d+$/)[0]?.props.children;

// The city is changed at two moments: while the old city's prices are on their way, and while it
// is still unknown whether that city is served. The query and the value together pick out the
// request for Hyderabad.
test.each([
  ['prices load', 'findDiagnosticsWidgetsPricing', '"cityID":9', '9733800001'],
  ['it is being asked about', 'getDiagnosticServiceability', '17.4326', '9733800005'],
])('whoever changes the city while %s sees the prices of the new one', async (_, query, value, mobile) => {
  // Must come before the app is shown, or the first request would slip by.
  const letGo = holdBack(query, value);
  await showTo(mobile, Application, undefined, stored(hyderabad));
  await screen.findByLabelText('Sample collection address, Hyderabad 500033');
  await screen.findByText('Upload Prescription');
  // priceShown looks for a text that is nothing but a rupee sign and digits, such as ₹499, so
  // undefined means that no such price is on the screen.
  expect(priceShown()).toBeUndefined();
  // Waiting is not failing, so there must be no offer to try again.
  expect(screen.queryByTestId('button-RETRY')).toBeNull();

  await act(async () => app.setDiagnosticLocation(bengaluru));
  await screen.findByLabelText('Sample collection address, Bengaluru 560034');
  await waitFor(() => expect(priceShown()).toBeDefined());
  // Remembered before the late answer is let go, to show below that it changes nothing.
  const inBengaluru = priceShown();
  await act(async () => letGo());
  // The answer for Hyderabad arrives last, but must not overwrite the newer city's prices or
  // serviceability.
  expect(priceShown()).toEqual(inBengaluru);
  expect(app.diagnosticServiceabilityData).toMatchObject({ cityId: '12', city: 'Bengaluru' });
});

test('a city that cannot be asked about shows no prices of another, until it can', async () => {
  await showTo('9733800002', Application, undefined, stored(hyderabad));
  // Prices of the first city must be on the screen, or their disappearance below would prove
  // nothing.
  await waitFor(() => expect(priceShown()).toBeDefined());
  const recover = disturb('getDiagnosticServiceability', 'noConnection');
  await act(async () => app.setDiagnosticLocation(bengaluru));
  const retry = await screen.findByText('RETRY');
  // The old prices and the old serviceability both go, as they belong to a city the user has left.
  expect(priceShown()).toBeUndefined();
  expect(app.diagnosticServiceabilityData).toBeNull();
  recover();
  await userEvent.press(retry);
  await waitFor(() => expect(priceShown()).toBeDefined());
  // The retry asks about the place chosen last, which is city 12.
  expect(app.diagnosticServiceabilityData?.cityId).toBe('12');
});

test('says where nobody comes, and lets the user choose a saved address instead', async () => {
  const mobile = '9800000801';
  await showTo(mobile, Application, undefined, stored(kochi));
  await screen.findByText('This location is Unserviceable');
  // Exactly false, which differs from not yet known.
  expect(app.isDiagnosticLocationServiceable).toBe(false);
  await toldBy(mobile, 'Diagnostic address entered', {
    Serviceability: 'No',
    City: 'Kochi',
  });
  await userEvent.press(screen.getByText('CHANGE LOCATION'));
  await fireEvent.changeText(await screen.findByLabelText(/^Search for street name/), 'Palm');
  await userEvent.press(await screen.findByTestId('button-locationView'));

  // The same place again is not served either, and says so again.
  await userEvent.press(await screen.findByText('CHANGE LOCATION'));
  // A saved address is picked this time, which leads to a city that is served.
  await userEvent.press(await screen.findByText('Office'));
  await screen.findByLabelText(/^Sample collection address, Hyderabad/);
  await waitFor(() => expect(app.isDiagnosticLocationServiceable).toBe(true));
  // The array must match in length too, so there is one default address, and it is the one the
  // cart delivers to.
  expect(store.getState().pharmacyHomepage.addresses?.filter((one) => one?.defaultAddress)).toMatchObject([
    { id: app.cart.deliveryAddressId, addressType: 'OFFICE' },
  ]);
});

test('the usual address counts once there is a connection', async () => {
  // No location is stored, so the user's address list is what can supply one, and its first
  // request fails.
  const connect = disturb('getPatientAddressList', 'noConnection');
  await showTo('9800000871', Application);
  await screen.findByText('No location selected');
  connect();
  await act(() => tellNews());
  expect(await screen.findByLabelText(/^Sample collection address, Hyderabad/)).toBeOnTheScreen();
});

test('without any location the offer of the default city shows, and the user is asked for one', async () => {
  await showTo('8133800003', Application);
  await screen.findByText('No location selected');
  // The prices load behind the notice, which does not block the page.
  await waitFor(() => expect(priceShown()).toBeDefined());
  // Dismissing the notice leaves the header's own button for locating the phone.
  await fireEvent.press(screen.getByTestId('overlay-backdrop'));
  expect(screen.getByTestId('button-locateMe')).toBeOnTheScreen();

  await userEvent.press(screen.getByLabelText('Cart'));
  // The default city's id travels on as text, with the screen the user came from.
  expect((await screen.findByTestId('elsewhere')).props.children).toBe(
    'EmptyTestsCart {"movedFrom":"TESTS","cityId":"9"}',
  );
});

// Both phones end without a position, but the message differs: one has permission and gets no
// position, the other has no permission.
test.each<[string, string, Awaited<ReturnType<typeof permissions.requestPermission>>, string]>([
  ['8133800005', 'cannot be located', 'authorized', 'We are unable to fetch your location'],
  ['8133800006', 'may not be located', 'restricted', 'Enable location access from settings'],
])('%s: a phone that %s says why', async (mobile, _, permission, text) => {
  jest.spyOn(permissions, 'requestPermission').mockResolvedValue(permission);
  jest.spyOn(position, 'currentPosition').mockRejectedValue(new Error('No position in time'));
  const alert = jest.spyOn(Alert, 'alert');
  await showTo(mobile, Application);
  await userEvent.press(await screen.findByText('SELECT LOCATION'));
  // The second argument of Alert.alert is its message. The last call counts, in case something
  // else was shown before.
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe(text));
  // The spies replace shared modules, so they are taken off before the next test.
  jest.restoreAllMocks();
});

test('what comes for a user who has signed out is not kept for the next one', async () => {
  // Keeps the prescriptions on their way until the user has gone.
  const letGo = holdBack('getPatientLatestPrescriptions');
  await showTo('9800000803', Application, undefined, stored(hyderabad));
  await screen.findByText('Upload Prescription');
  await act(() => app.auth.signOut());
  await act(async () => letGo());
  // The late answer must not be written to the device's cache, where the next user would find it.
  expect(await getItemWithExpiry('diagHomePagePrescriptionData')).toBeNull();
});

test('a link shows what the cart holds, also where the page stands already, and does so once', async () => {
  await showTo('9733800004', Application, undefined, stored(hyderabad));
  await userEvent.press((await screen.findAllByText('ADD TO CART'))[0]!);
  await screen.findByText('01 Item added');
  // The page is on the screen already, so navigating brings it new parameters and does not mount
  // it again.
  await act(async () => app.navigation.navigate('Tests', { openWidget: true }));
  await screen.findByText('01 Item added to your cart');
  // Its prices are brought up to date first.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  await userEvent.press(screen.getByText('Show Less'));
  // Closing must last: the parameter is still on the route and must not open the summary again.
  await waitFor(() => expect(screen.queryByText('01 Item added to your cart')).toBeNull());

  await act(async () => app.cart.setCartItems([]));
  // The link is followed with an empty cart, when there is nothing to show.
  await act(async () => app.navigation.navigate('Tests', { openWidget: true }));
  passTime();
  await userEvent.press(screen.getAllByText('ADD TO CART')[0]!);
  await screen.findByText('01 Item added');
  // The item added afterwards shows in the small bar alone, so the earlier link has not been saved
  // up for it.
  expect(screen.queryByText('01 Item added to your cart')).toBeNull();
});

test('tells from which tab the user has come', async () => {
  const mobile = '9733800006';
  await showTo(mobile, Application, undefined, stored(hyderabad));
  await waitFor(() => expect(priceShown()).toBeDefined());
  await act(async () => app.navigation.navigate(AppRoutes.SearchTestScene));
  // The journey changes while another screen covers the page, so the report comes from the return
  // to it.
  await act(async () => app.setTabRouteJourney({ previousRoute: 'Home', currentRoute: 'Medicine' }));
  await act(async () => app.navigation.goBack());
  // The source is the journey's currentRoute, Medicine, and not its previousRoute, Home.
  await toldBy(mobile, 'Diagnostic landing page viewed', { Source: 'Medicine' });
});

test('names the newest order, although the device has kept an older one', async () => {
  const order = { diagnosticOrderLineItems: [{ itemName: 'Older Test' }] };
  // Ten minutes ahead, so the stored order has not expired and could be used.
  const expireAt = new Date(Date.now() + 600_000);
  // The stored values are JSON, hence the quotation marks inside "Repeat". The date becomes text
  // in the same way.
  await showTo('9800000804', Application, undefined, {
    ...stored(hyderabad),
    diagnosticUserType: '"Repeat"',
    diagnosticRecentOrder: JSON.stringify([{ data: order, expireAt }]),
  });
  // The name comes from the newer order, although the stored one was at hand first.
  expect(await screen.findByLabelText('BOOK AGAIN: Healthy Heart Check')).toBeOnTheScreen();
});
