import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { tellNews } from '@/common/news';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { CacheProvider } from '@/providers/Cache';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { LabTestCartCount } from '@/providers/kitContexts';
import { resetPharmacyCart, setCartAlertMessageDetails } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { showTo } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed as whereWidgetLed } from '../../../../../jest/showWidget';
import { Medicine } from './Medicine';
import { TopView } from './TopView';

const Stack = createNativeStackNavigator();
/**
 * A tap that leads to a further route needs that route here, or the navigator has no screen for
 * it.
 */
const elsewhere = [
  AppRoutes.MedicineSearch,
  AppRoutes.MedicineListing,
  AppRoutes.MyOrdersScreen,
  AppRoutes.PharmacyCart,
  AppRoutes.ConsultHomeScreen,
  AppRoutes.OneVeloraMembership,
];

/**
 * Missing parameters are printed as {}, which is why the tests expect an empty object for a route
 * that was opened with none. A parameter whose value is undefined drops out in the JSON.
 */
function Elsewhere() {
  const navigation = useNavigation<Navigation>();
  const { name, params } = useRoute();
  return (
    <Text testID="elsewhere" onPress={() => navigation.goBack()}>
      {`${name} ${JSON.stringify(params ?? {})}`}
    </Text>
  );
}

/**
 * The providers lie outside the navigator, so their data outlast the moves between the page and
 * the other screens.
 */
const Application = () => (
  <ConsultDataProvider>
    <DiagnosticsCartProvider>
      <CacheProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Medicine" component={Medicine} initialParams={{ comingFrom: 'test' }} />
          {elsewhere.map((name) => (
            <Stack.Screen key={name} name={name} component={Elsewhere} />
          ))}
        </Stack.Navigator>
      </CacheProvider>
    </DiagnosticsCartProvider>
  </ConsultDataProvider>
);

// Without this a product added by one test would still be in the cart of the next, where GO TO
// CART is expected to be absent at first.
beforeEach(() =>
  act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  }),
);

/** Where the last tap has led, with what the screen was told. Goes back from there. */
async function whereItLed() {
  const there = await screen.findByTestId('elsewhere');
  // Splits at the first blank: in 'MyOrdersScreen {}' the word before it is the route and the rest
  // is the JSON, which may itself contain blanks.
  const [, name, params] = /^(\w+) (.*)$/.exec(String(there.props.children))!;
  // The press goes back, and the wait that follows makes sure the page is there again before the
  // caller looks for its next button.
  await userEvent.press(there);
  await screen.findByText('Buy Medicines and Essentials');
  return [name, JSON.parse(params!)];
}

test('leads to the search, the orders, the offers and the doctors', async () => {
  const mobile = '9800000521';
  await showTo(mobile, Application);
  await screen.findByText('Deliver to Asha');
  // The label of the place: text without digits, a blank and a pin code of six digits, such as
  // "Pune 411001".
  await screen.findByText(/^\D+ \d{6}$/);

  await userEvent.press(await screen.findByLabelText('Search medicines, brands & more'));
  expect(await whereItLed()).toEqual([
    'MedicineSearch',
    expect.objectContaining({ isUniversalSearch: true, isSearchScreenToggleOptionsVisible: true }),
  ]);
  // The tile leads to the same search as the bar above, but passes false where the bar passes
  // true; entry 1 of the result is the parameters.
  await userEvent.press(screen.getByText('Buy Medicines and Essentials'));
  expect((await whereItLed())[1]).toMatchObject({ isSearchScreenToggleOptionsVisible: false });
  await toldBy(mobile, 'Pharmacy Buy Medicines Clicked', {
    Source: 'Medicine Screen',
    'Nav src': 'Bottom bar',
    'Orvana Member': 'Existing',
  });

  await userEvent.press(await screen.findByText('My Orders'));
  expect(await whereItLed()).toEqual(['MyOrdersScreen', {}]);
  await userEvent.press(await screen.findByLabelText('Deals of the Day, offer 1 of 2'));
  expect(await whereItLed()).toEqual([
    'MedicineListing',
    { category_id: expect.any(String), title: 'Deals of the Day' },
  ]);

  // A hospital visit opens the consult screen without parameters, whereas a video consult would
  // pass isOnlineConsultMode.
  await userEvent.press(screen.getByText('Hospital Visit'));
  expect(await whereItLed()).toEqual([AppRoutes.ConsultHomeScreen, {}]);
  await toldBy(mobile, 'Consult Homescreen Book doctor appointment clicked', {
    'Nav src': 'Medicines- Hospital Visit',
    'Orvana Member': true,
  });
});

test('tells which banner was tapped, and how far the user went down', async () => {
  const mobile = '9700000522';
  await showTo(mobile, Application);
  // The operator's layout puts the sections in another order.
  await screen.findByText('My Orders');
  // A category has the same name.
  const banners = await screen.findAllByTestId('button-banner');
  const banner = banners.find(({ props }) => props.accessibilityLabel === 'Baby Care');
  // Three positions with one move back up, from 100 to 50; the two moves down, to 100 and to 200,
  // make the 2 that is expected below.
  for (const y of [100, 50, 200])
    await fireEvent.scroll(screen.getByTestId('medicinePage'), { nativeEvent: { contentOffset: { y } } });
  await userEvent.press(banner!);
  expect(await whereItLed()).toEqual([
    'MedicineListing',
    { category_id: expect.any(String), title: 'Baby Care' },
  ]);
  await toldBy(mobile, 'Pharmacy Home Page Banner', { 'Banner position': 1 });
  // The source 'test' is the comingFrom with which Application opens the page.
  await toldBy(mobile, 'Screen Scrolled', { Scrolls: 2, 'Nav src': 'test' });
});

test('the cart shows below the page once there is something in it, with what it has to say', async () => {
  await showTo('9700000523', Application);
  await screen.findByText('Hot Sellers');
  expect(screen.queryByText('GO TO CART')).toBeNull();
  // Several products offer the button; the first will do, since just the count matters.
  await userEvent.press((await screen.findAllByText('ADD TO CART'))[0]!);
  await userEvent.press(await screen.findByText('GO TO CART'));
  expect(await whereItLed()).toEqual(['PharmacyCart', {}]);
  // Back on the page, the sign in the top bar has to count the one product that was added.
  expect(within(screen.getByTestId('button-cart')).getByText('1')).toBeOnTheScreen();

  // Dispatching inside act lets the page render the message before the next check. Without it the
  // check for an absent text could pass merely because nothing had been drawn yet.
  const say = (value: string, showOnlyAtCart: boolean) =>
    act(() => void store.dispatch(setCartAlertMessageDetails({ value, showOnlyAtCart } as never)));
  // A message kept for the cart must not show on this page; the one after it has showOnlyAtCart
  // false, so it appears and stays until OKAY is pressed.
  await say('Only for the cart', true);
  expect(screen.queryByText('Only for the cart')).toBeNull();
  await say('Less is left than you want', false);
  await screen.findByText('Less is left than you want');
  await userEvent.press(screen.getByText('OKAY'));
  await waitFor(() => expect(screen.queryByText('Less is left than you want')).toBeNull());
});

test('the sign of the cart counts lab tests, too, and leads to both carts', async () => {
  // No product is in the cart, so the 2 in the label below can come from the lab tests alone.
  const Top = () => (
    <LabTestCartCount value={2}>
      <TopView serviceabilityMsg="" showLocationChooser={() => {}} />
    </LabTestCartCount>
  );
  await showWidget('9700000525', Top, [AppRoutes.MedAndTestCart]);
  await userEvent.press(await screen.findByLabelText('Cart, 2 items'));
  expect(await whereWidgetLed()).toEqual([AppRoutes.MedAndTestCart, undefined]);
});

test('until there is a connection for the layout of the operator the page has its own sections', async () => {
  const send = globalThis.fetch;
  // Fails the request for the layout alone, with the TypeError that fetch gives when there is no
  // network; the others go through, so the rest of the page loads as usual. The address is taken
  // from a Request or from a string or URL, since fetch accepts each of them.
  globalThis.fetch = async (request, init) => {
    const address = request instanceof Request ? request.url : String(request);
    if (address.includes('home/widgets')) throw new TypeError('Network request failed');
    return send(request, init);
  };
  // Keeps the test from opening a real link and records the address instead.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  try {
    await showTo('9700000524', Application);
    await screen.findByText('Order via Prescription');
    await screen.findByText('Buy Orvana', { exact: false });
    expect(screen.queryByText('My Orders')).toBeNull();

    // Opening the floating note and closing it again must not start a chat; the banner after them
    // does, with a ready text and a number made of 91 and ten digits.
    await userEvent.press(screen.getByTestId('button-whatsApp'));
    await userEvent.press(screen.getByTestId('button-+'));
    expect(open).not.toHaveBeenCalled();
    await userEvent.press(screen.getByTestId('button-whatsappBanner'));
    expect(open).toHaveBeenCalledWith(
      expect.stringMatching(/send\/\?text=I'm%20interested%20in%20[\w%]+&phone=91\d{10}$/),
    );

    // The real fetch has to be back before the news is told, or the repeated request would fail
    // again and the operator's 'My Orders' would not appear.
    globalThis.fetch = send;
    tellNews();
    await screen.findByText('My Orders');
  } finally {
    // Repeated here so that a failed expectation above doesn't leave the broken fetch to later
    // tests.
    globalThis.fetch = send;
  }
});
