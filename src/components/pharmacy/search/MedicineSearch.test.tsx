/*
 * Runs the search screen inside a real navigator and store, and checks two functions of the model
 * directly. The pages that a search can lead to are replaced by one that prints its route name and
 * parameters, so a test sees where it landed by reading the text. Requests go to the local
 * backend, and some tests put their own fetch in front of it to fail or hold back the search. Each
 * screen test uses its own mobile number, which keeps past searches and events of one test out of
 * another.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { settings } from '@/config/settings';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { MedicineSearch } from './MedicineSearch';
import { priceOf, rowsOf } from './model';

// The store is shared by the tests of this file, so a cart filled by one would otherwise be there
// in the next.
beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));

const Stack = createNativeStackNavigator();
/**
 * Gives a line such as MedicineSearchListing {...}, with {} where no parameters were passed.
 */
const Page = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const pages = [
  AppRoutes.MedicineSearchListing,
  AppRoutes.ProductDetailPage,
  AppRoutes.UploadPrescriptionMain,
];
const Pages = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={AppRoutes.MedicineSearch} component={MedicineSearch} />
    {pages.map((name) => (
      <Stack.Screen key={name} name={name} component={Page} />
    ))}
  </Stack.Navigator>
);

const field = () => screen.getByTestId('textInput-search');
const type = (text: string) => userEvent.type(field(), text);
/**
 * Reads back the events that the backend has noted for this number, which shows what was really
 * sent and not just what was called.
 */
const eventsOf = async (mobile: string) =>
  (await (await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`)).json()) as {
    name: string;
    data?: Record<string, unknown>;
  }[];

test('what was searched for and looked at is offered the next time', async () => {
  await showTo('9705100017', Pages);
  await type('me');
  // Two letters bring no results yet. The next two are added to them and make "metf".
  expect(screen.queryByText('View All')).toBeNull();
  await type('tf');
  // Suggestions share one test ID, so the first of them is taken.
  await userEvent.press((await screen.findAllByTestId('button-searchSuggestion'))[0]!);
  await screen.findByText(/MedicineSearchListing .*"Metformin"/);

  // A new mount starts with an empty field, which is when the chips of past searches are shown.
  await act(() => screen.unmount());
  await showTo('9705100017', Pages);
  await userEvent.press(await screen.findByTestId('button-Metformin'));
  await screen.findByText(/MedicineSearchListing .*"Metformin"/);
});

test('a suggested medicine goes into the cart, and a dialog tells of a search that has failed', async () => {
  const mobile = '9705100018';
  await showTo(mobile, Pages);
  // Kept so that other requests still get through and the search can be repaired later in the
  // test.
  const send = globalThis.fetch;
  globalThis.fetch = async (address, init) => {
    if (String(address instanceof Request ? address.url : address).includes('/search/search'))
      throw new TypeError('Network request failed');
    return send(address, init);
  };
  await type('thermometer');
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  // A failed search must not claim that the medicine does not exist.
  expect(screen.queryByText(/could not be found/)).toBeNull();
  globalThis.fetch = send;
  // The same text has to be typed anew for another search to start, now that requests get through.
  await userEvent.clear(field());
  await type('thermometer');

  const add = (await screen.findAllByTestId('button-AddToCartCTA'))[0]!;
  // Saving the cart fails until restore is called, so the first press has to end in a dialog.
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(add);
  await userEvent.press(await screen.findByText('OKAY'));
  // The quantity buttons go away again, as the addition that could not be saved is taken back.
  await waitFor(() => expect(screen.queryByTestId('button-qtyButton')).toBeNull());
  restore();

  // The search runs again once the hub is known.
  await userEvent.press((await screen.findAllByTestId('button-AddToCartCTA'))[0]!);
  await screen.findByText('Proceed to Checkout');
  // The quantity shown carries its own number as test ID.
  expect(screen.getByTestId('1')).toBeOnTheScreen();
  const reports = async () => (await eventsOf(mobile)).filter(({ data }) => data?.Action === 'Add to cart');
  // An array in toMatchObject must match in length too, so this asks for exactly one report: the
  // addition that failed is not among them.
  await waitFor(async () =>
    expect(await reports()).toMatchObject([{ data: { Keyword: 'thermometer', in_stock: true } }]),
  );
  // Nobody has to wait for the first change to be saved.
  for (const quantity of [2, 3]) {
    await userEvent.press(screen.getByLabelText(/^One more of/));
    // Checked right after the press, without waiting, since the number must change before the
    // backend has answered.
    expect(screen.getByTestId(String(quantity))).toBeOnTheScreen();
  }
  // How many reports the two further presses give is left open; there must be more than the first
  // one.
  await waitFor(async () => expect((await reports()).length).toBeGreaterThan(1));
});

test('a text that is sent on at once is looked up and reported all the same', async () => {
  const mobile = '9705100019';
  await showTo(mobile, Pages);
  // Submits straight after the last letter, so the screen is left before the suggestions have been
  // waited for.
  await userEvent.type(field(), 'thermometer', { submitEditing: true });
  await screen.findByText(/MedicineSearchListing .*"thermometer"/);
  // The report may reach the backend after the listing has opened, hence the waiting.
  await waitFor(async () =>
    expect(await eventsOf(mobile)).toContainEqual(
      expect.objectContaining({
        name: 'Pharmacy Search',
        data: expect.objectContaining({ keyword: 'thermometer' }),
      }),
    ),
  );
});

test('a text without results says nothing of the one typed in its place', async () => {
  await showTo('9705100020', Pages);
  const send = globalThis.fetch;
  // Each promise holds back one search, so that the test decides when its answer arrives.
  const first = Promise.withResolvers<void>();
  const second = Promise.withResolvers<void>();
  const asked: string[] = [];
  globalThis.fetch = async (address, init) => {
    // Building a Request gives the address as text, whichever form fetch was called with.
    const { url } = new Request(address, init);
    if (!url.includes('/search/search')) return send(address, init);
    // The body and the address are joined, so the typed text is found in whichever of them carries
    // it.
    const text = String(init?.body ?? '') + url;
    asked.push(text);
    await (text.includes('zzz') ? first : second).promise;
    return send(address, init);
  };
  await fireEvent.changeText(field(), 'zzz');
  // The first search has to be under way before the text changes; otherwise there would be no late
  // answer to test.
  await waitFor(() => expect(asked).toHaveLength(1));
  await fireEvent.changeText(field(), 'thermometer');
  first.resolve();
  await waitFor(() => expect(asked).toHaveLength(2));
  // The empty answer for "zzz" may come in by now, but the second search is still held back, so
  // the screen must show that it is searching and not that nothing was found.
  expect(screen.getByLabelText('Searching')).toBeOnTheScreen();
  expect(screen.queryByText(/could not be found/)).toBeNull();
  second.resolve();
  await screen.findByText('View All');
  globalThis.fetch = send;
});

test('where nothing is found an order by prescription is', async () => {
  await showTo('9733500000', Pages);
  await type('zzz');
  await userEvent.press(await screen.findByText('Order via Prescription'));
  expect(await screen.findByText(/^UploadPrescriptionMain/)).toBeTruthy();
});

// The last two rows are the edges: a special price equal to the price, or above it as 1200 is to
// 1000.5, is shown alone, without a list price or discount. In the first row 80 instead of 100
// gives 20.0%off.
test.each([
  [{ price: 100, specialPrice: 80 }, '₹80', 'MRP ₹ 100', '20.0%off'],
  [{ price: 100 }, 'MRP ₹100', '', ''],
  [{ price: 100, specialPrice: 100 }, '₹100', '', ''],
  [{ price: 1000.5, specialPrice: 1200 }, '₹1200', '', ''],
])('the price of %j', (product, price, listPrice, discount) => {
  // Label and price are joined because the label is a part of its own, empty when there is a
  // special price.
  const shown = priceOf(product);
  expect([shown.label + shown.price, shown.listPrice, shown.discount]).toEqual([price, listPrice, discount]);
});

test('the marks of the search service reach neither a name nor the cart', () => {
  const found = { sku: 'A', price: 10, status: 'banned', pack_form: 'Strip', pack_size: '15' };
  const rows = rowsOf([
    { type: 'suggestion', name: 'Cold' },
    { type: 'product', name: 'Good <span>cold</span> cure', ...found },
  ]);
  // The tags around "cold" split the name into three pieces and are dropped from the name itself.
  // The product is the second row but the first product, so its two positions are 2 and 1, both
  // counted from one.
  expect(rows[1]).toMatchObject({
    name: 'Good cold cure',
    pieces: ['Good ', 'cold', ' cure'],
    product: { name: 'Good cold cure', isSold: false },
    pack: 'Strip of 15',
    position: 2,
    productPosition: 1,
  });
});
