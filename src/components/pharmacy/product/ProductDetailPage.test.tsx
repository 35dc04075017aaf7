/*
 * Runs the product page against the local backend and the real store, from opening a product to
 * the lines that end up in the cart. Each test shows the page to a mobile number of its own,
 * presses what a user would press, and then looks at the screen, the store, the device storage or
 * the events that the backend has received. Failing or altered answers are brought about with
 * disturb, which returns a function that ends the disturbance. The store is shared by the tests
 * and is therefore reset before each one.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { getMedicineDetailsApiV3 } from '@/api/pharmacy';
import { tellNews } from '@/common/news';
import { settings } from '@/config/settings';
import * as membershipCalls from '@/graphql/calls/membership';
import { storage } from '@/platform/storage';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetOrvanaMembershipSlice, setOrvanaCashback } from '@/store/orvanaMembership/slice';
import { resetPharmacyCart, setCartLocationDetails } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { passTime } from '../../../../jest/passTime';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../../jest/planBuyer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { ProductDetailPage } from './ProductDetailPage';

/**
 * The page is wrapped in the consult and diagnostics cart providers. Another component can be
 * passed as Page when a test needs more around it, as the one with two stacked screens does.
 */
const show = (mobile: string, params: object, stored?: object, Page = ProductDetailPage) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <DiagnosticsCartProvider>
          <Page />
        </DiagnosticsCartProvider>
      </ConsultDataProvider>
    ),
    params,
    stored,
  );

// The store outlives a single test, so without these resets a cart filled by one test would still
// be there in the next. The cashback is set last, since the reset of the membership slice before
// it would undo it.
beforeEach(async () => {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
    store.dispatch(resetOrvanaMembershipSlice());
    store.dispatch(setOrvanaCashback({ PHARMA: 5 }));
  });
});

/**
 * Gives each cart line as a pair of SKU and quantity, such as ['MED1001', 3]. It is undefined
 * while the store has no lines, so a comparison with a list fails until the cart has come, which
 * is why it is often called inside waitFor.
 */
const inCart = () =>
  store.getState().pharmacyCart.serverCartItems?.map((line) => [line?.sku, line?.quantity]);

// The first attempt fails on purpose. It must end in a message with OKAY and without the notice,
// and the second attempt, after the restore, must still use the chosen quantity of 3.
test('as many as were chosen go into the cart, and the page says so once they are there', async () => {
  await show('9733600001', { urlKey: 'velora-paracetamol-500-mg-tablet-15-s', movedFrom: 'cart' });
  await screen.findByText('In Stock');
  await toldBy('9733600001', 'Pharmacy TAT API Called', {
    Input_SKU: 'MED1001',
    Input_qty: 1,
    Response_Exist: 'Yes',
  });
  await userEvent.press(screen.getByTestId('skuReminderList'));
  await userEvent.press(await screen.findByLabelText('3'));
  // Only the saving of the cart is cut off, so the page itself keeps what it has loaded.
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await userEvent.press(await screen.findByText('OKAY'));
  expect(screen.queryByText('Added to cart')).toBeNull();
  restore();

  passTime();
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  // Nobody knows yet what it comes to.
  expect(screen.queryByText(/\(0 items\)/)).toBeNull();
  await screen.findByText('Added to cart');
  // The failed attempt must leave nothing behind: one line with 3 pieces, not 6.
  expect(inCart()).toEqual([['MED1001', 3]]);
  // The bar counts lines and not pieces, so 3 pieces of one product are 1 item.
  expect(screen.getByText(/^Proceed to Checkout \(1 items\)/)).toBeOnTheScreen();
  await toldBy('9733600001', 'Pharmacy Add to Cart', {
    'Category ID': '100',
    Pincode: '',
  });
  await toldBy('9733600001', 'Pharmacy Add to cart', { item_type: 'Drugs' });

  // What is bought along with it comes in beside it.
  await userEvent.press(await screen.findByText('ADD 3 ITEMS TO CART'));
  // The bundle of 3 includes the product itself, which is already in the cart. Two lines are
  // therefore added to the one that is there, which makes 3 and not 4, and the line of MED1001
  // keeps its quantity.
  await waitFor(() => expect(inCart()).toHaveLength(3));
  expect(inCart()).toContainEqual(['MED1001', 3]);
  expect(await screen.findByText('ADDED TO CART')).toBeOnTheScreen();
});

test('another quantity of what the cart holds leads to no recommendation', async () => {
  const { change } = await pharmacyCustomer('9733600021');
  change('ADD_TO_CART', {
    medicineOrderCartLineItems: [{ medicineSKU: 'velora-metformin-500-mg-tablet-15-s', quantity: 1 }],
  });
  // The line has to be in the store before the page opens, or the page would treat the product as
  // new to the cart.
  await waitFor(() => expect(inCart()).toHaveLength(1));
  await show('9733600021', { urlKey: 'velora-metformin-500-mg-tablet-15-s' });
  await screen.findByText('In Stock');
  await userEvent.press(screen.getByTestId('skuReminderList'));
  await userEvent.press(await screen.findByLabelText('2'));
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await screen.findByText('Added to cart');
  // The chosen quantity replaces the one in the cart: 1 becomes 2, not 3. The list must also match
  // in length, so a second line for the same product would fail here.
  expect(inCart()).toMatchObject([[expect.anything(), 2]]);
  expect(screen.queryByText('Recommended for monthly purchase')).toBeNull();
});

// Two changes of place are made, one from outside the page and one through its own pin code field.
// Both must lead to a new view event, but only the second to a check event.
test('only a place that is chosen on the page is reported as the check of a pin code', async () => {
  const { change } = await pharmacyCustomer('9733600023');
  await show('9733600023', { sku: 'MED1001', movedFrom: 'cart' });
  await screen.findByText('In Stock');
  const viewedFor = (pincode: string) =>
    toldBy('9733600023', 'Pharmacy Product Page Viewed', { Pincode: pincode });
  // As the cart's own page does.
  await act(() => change('ADDRESS_CHANGE', { address: { zipcode: '560038' } }));
  await viewedFor('560038');

  await userEvent.press(screen.getByText(/\(Change\)/));
  await userEvent.press(await screen.findByText('Enter Delivery Pincode'));
  await userEvent.type(await screen.findByLabelText('Pincode'), '500033');
  await userEvent.press(screen.getByText('APPLY'));
  await viewedFor('500033');
  await toldBy('9733600023', 'Product Detail Pincode Check');
  // Waiting for an event shows that it came, not that it came just once. So the whole list is
  // fetched, and since arrays must match in length, a check event for 560038 would make this fail.
  // The pin code is a number here, though the view event carries it as text.
  const answer = await fetch(`${settings.localBackend}/dev/events?mobile=9733600023`);
  const events = (await answer.json()) as { name: string; data: object }[];
  expect(events.filter(({ name }) => name === 'Product Detail Pincode Check')).toMatchObject([
    { data: { pincode: 500033 } },
  ]);
});

// Counts the requests for banners: 1 after opening, still 1 after news that changes nothing, and 2
// once the plan has begun.
test('the banners are asked for again only once the user has joined the membership', async () => {
  const asked = jest.spyOn(membershipCalls, 'getUserBannersList');
  const { buy, begin } = await planBuyer('9733600024');
  await show('9733600024', { sku: 'MED1001' });
  await screen.findByTestId(/^button-banner-join-orvana/);
  const status = jest.spyOn(membershipCalls, 'getUserSubscriptionStatus');
  await act(() => tellNews());
  // The count below means something only after the news has been acted on. The request for the
  // subscription status is the sign of that; without this wait the count would be checked too
  // early and pass for the wrong reason.
  await waitFor(() => expect(status).toHaveBeenCalled());
  expect(asked).toHaveBeenCalledTimes(1);

  await begin(await buy(), 199);
  await act(() => tellNews());
  expect(await screen.findByTestId(/^button-banner-orvana-benefits/)).toBeOnTheScreen();
  expect(asked).toHaveBeenCalledTimes(2);
});

// Opens one size, picks the other, and expects the cart to get the SKU of the picked one alone.
test('another size takes the place of the first, with all that belongs to it', async () => {
  await show('9733600002', { sku: 'MED1211' });
  await screen.findByText('In Stock');
  await userEvent.press(screen.getByLabelText(/^60/));
  // Other products' lists may name it too.
  await screen.findAllByText(/Vitamin C .* 60 tablets$/);
  // The button is disabled while the page changes over to the other size, and a press on a
  // disabled button does nothing, so the test waits first.
  await waitFor(() => expect(screen.getByTestId('button-ADD TO CART')).toBeEnabled());
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await waitFor(() => expect(inCart()).toEqual([['MED1212', 1]]));
});

// The storage begins with one SKU already noted, so that the test can tell adding to the list from
// overwriting it.
test('a member has a medicine looked for that is out of stock, and finds that again', async () => {
  const { client } = await signInForTests('9800600003');
  const family = await show('9800600003', { sku: 'MED1032' }, { userNotifyId: '["MED1"]' });
  // The cart tells who is a member; home has fetched it before.
  await act(async () => {
    const payload = { client, patientId: (await family())[0]!.id };
    store.dispatch({ type: 'FETCH_CART_API', payload });
  });
  // Membership is read from the cart, so the texts for members cannot be expected before these
  // details have arrived.
  await waitFor(() => expect(store.getState().pharmacyCart.cartSubscriptionDetails).toBeTruthy());
  expect(await screen.findByText(/ HCs \(5%\)$/)).toBeOnTheScreen();
  await userEvent.press(await screen.findByText('FIND FOR ME'));
  await userEvent.press(screen.getByText('YES, GET IT FOR ME'));
  expect(await screen.findByText('We’re trying to procure this medicine for you!')).toBeOnTheScreen();
  // The new SKU is put behind the one that was there, in the same JSON text.
  expect(await storage.get('userNotifyId')).toBe('["MED1","MED1032"]');
  expect(screen.queryByTestId('button-ADD TO CART')).toBeNull();
});

// Follows both ways out of the same dialog for a user who is not a member: the membership plans
// first, then the other variant.
test('others can join the membership for that, or try another variant', async () => {
  // The true answer is fetched before the disturbance is set up, because the changed answer is
  // built from it and differs only in its variants.
  const { data } = await getMedicineDetailsApiV3('MED1032');
  // Two pack sizes are offered: 10, which is in stock, and 15, the one that the page opens with
  // and that is not.
  const sizes = {
    attributes: [{ label: 'pack_size', values: [10, 15].map((size) => ({ code: size, label: `${size}` })) }],
    products: { 10: { sku: 'MED1031', is_in_stock: 1 }, 15: { sku: 'MED1032', is_in_stock: 0 } },
  };
  disturb('"params":"MED1032"', () => ({
    productdp: [{ ...data.productdp![0], multi_variants_products: sizes }],
  }));
  await show('9733600006', { sku: 'MED1032' });
  await userEvent.press(await screen.findByText('FIND FOR ME'));
  expect(screen.getByText('JOIN ORVANA')).toBeOnTheScreen();
  expect(screen.getByText('and get 5% cashback and Free Delivery')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('JOIN ORVANA'));
  // The plans are opened by a flag in the store, so the flag is checked and not a screen.
  expect(store.getState().orvanaMembership.showOrvanaPlans).toBe(true);
  await userEvent.press(screen.getByText('FIND FOR ME'));
  await userEvent.press(screen.getByText('TRY AVAILABLE VARIANTS'));
  await userEvent.press(await screen.findByText('GO BACK'));
  await userEvent.press(await screen.findByText('TRY AVAILABLE VARIANTS'));
  await screen.findByText('SELECT');
  // The page underneath may show the same sizes, so several labels can begin with 10. The last one
  // belongs to the dialog, which is rendered after the page's content.
  await userEvent.press(screen.getAllByLabelText(/^10/).at(-1)!);
  expect(await screen.findByText('In Stock')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('SELECT'));
  await waitFor(() => expect(screen.queryByText('SELECT')).toBeNull());
  // The page has taken over the size of 10, which is in stock, so there is nothing left to look
  // for.
  expect(screen.queryByText('FIND FOR ME')).toBeNull();
});

// Guards the state of a mounted page: the opened list of substitutes must survive both a screen
// pushed on top and a new delivery place.
test('a page stays as it is, also unfolded, while another covers it and while another place is checked', async () => {
  // One component serves as both screens. An empty SKU is falsy and gives the covering screen with
  // BACK, any other gives the product page with a link to leave it.
  function Pages() {
    const navigation = useNavigation<{ push: (name: string, params: object) => void; goBack: () => void }>();
    const { params } = useRoute<RouteProp<{ Screen: { sku: string } }>>();
    if (!params.sku) return <Text onPress={navigation.goBack}>BACK</Text>;
    return (
      <>
        <Text onPress={() => navigation.push('Screen', { sku: '' })}>LEAVE</Text>
        <ProductDetailPage />
      </>
    );
  }
  await show('9733600022', { sku: 'MED1001' }, {}, Pages);
  await userEvent.press(await screen.findByText(/^View FASTER AVAILABLE SUBSTITUTES/));
  await userEvent.press(screen.getByText('LEAVE'));
  await userEvent.press(await screen.findByText('BACK'));
  // The covering screen must be gone before the substitutes are looked for, so that the page found
  // is the one returned to.
  await waitFor(() => expect(screen.queryByText('BACK')).toBeNull());
  expect(screen.getByTestId(/^button-substitute-/)).toBeOnTheScreen();
  const elsewhere = { id: null, zipcode: '560038', city: null, state: null, coordinate: null };
  // The bundle has to be on the page before the place changes; otherwise its presence afterwards
  // would not show that it had stayed.
  await screen.findByText('ADD 3 ITEMS TO CART');
  await act(() => void store.dispatch(setCartLocationDetails(elsewhere)));
  // These lookups do not wait. They look at the page right after the change of place, while the
  // new place is still being checked, so a section that vanished for a moment would be noticed.
  expect(screen.getByTestId(/^button-substitute-/)).toBeOnTheScreen();
  expect(screen.getByTestId('button-ADD TO CART')).toBeOnTheScreen();
  expect(screen.getByText('ADD 3 ITEMS TO CART')).toBeOnTheScreen();
});

test('what may not be sold cannot be put into the cart by another way', async () => {
  await show('9733600005', { sku: 'MED1288' });
  await screen.findByText('Banned for Sale');
  // Nothing can be concluded from a missing button while the page is still loading, so the test
  // waits for the description first.
  await screen.findByText(/^(About|Description)/);
  // The pattern covers the page's own button, the pinned one and that of the bundle, since each
  // text ends in TO CART.
  expect(screen.queryByText(/TO CART$/)).toBeNull();
});

// A failed request must lead to an alert and not to the card for missing products; an unknown SKU
// must lead to that card.
test('a product that nobody knows is told apart from one that could not be asked for', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const restore = disturb('MED1001', 'noConnection');
  await show('9733600004', { sku: 'MED1001' });
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(screen.queryByText('Product Details Not Available!')).toBeNull();
  restore();

  // The first page is removed so that the card found next can only come from the second.
  await screen.unmount();
  await show('9733600004', { sku: 'nothing' });
  expect(await screen.findByText('Product Details Not Available!')).toBeOnTheScreen();
});
