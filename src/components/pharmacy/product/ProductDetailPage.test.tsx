import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { disturb, showTo } from '@/components/account/profiles/testFrame';
import { storage } from '@/platform/storage';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { signInForTests } from '../../../../jest/signIn';
import { ProductDetailPage } from './ProductDetailPage';

jest.setTimeout(60_000);
const slow = { timeout: 20_000 };

const show = (mobile: string, params: object, stored?: object) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <DiagnosticsCartProvider>
          <ProductDetailPage />
        </DiagnosticsCartProvider>
      </ConsultDataProvider>
    ),
    params,
    stored,
  );

beforeEach(async () => {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
});

const inCart = () =>
  store.getState().pharmacyCart.serverCartItems?.map((line) => [line?.sku, line?.quantity]);

test('as many as were chosen go into the cart, and the page says so once they are there', async () => {
  await show('9733600001', { urlKey: 'velora-paracetamol-500-mg-tablet-15-s', movedFrom: 'cart' });
  await screen.findByText('In Stock', {}, slow);
  await userEvent.press(screen.getByTestId('skuReminderList'));
  await userEvent.press(await screen.findByLabelText('3'));
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await userEvent.press(await screen.findByText('OKAY', {}, slow));
  expect(screen.queryByText('Added to cart')).toBeNull();
  restore();

  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await screen.findByText('Added to cart', {}, slow);
  expect(inCart()).toEqual([['MED1001', 3]]);
  expect(screen.getByText(/^Proceed to Checkout \(1 items\)/)).toBeOnTheScreen();

  // What is bought along with it comes in beside it.
  await userEvent.press(await screen.findByText('ADD 3 ITEMS TO CART', {}, slow));
  await waitFor(() => expect(inCart()).toHaveLength(3), slow);
  expect(inCart()).toContainEqual(['MED1001', 3]);
  expect(await screen.findByText('ADDED TO CART')).toBeOnTheScreen();
});

test('another size takes the place of the first, with all that belongs to it', async () => {
  await show('9733600002', { sku: 'MED1211' });
  await screen.findByText('In Stock', {}, slow);
  await userEvent.press(screen.getByLabelText(/^60/));
  await screen.findByText(/Vitamin C .* 60 tablets$/, {}, slow);
  await waitFor(() => expect(screen.getByTestId('button-ADD TO CART')).toBeEnabled(), slow);
  await userEvent.press(screen.getByTestId('button-ADD TO CART'));
  await waitFor(() => expect(inCart()).toEqual([['MED1212', 1]]), slow);
});

test('a member has a medicine looked for that is out of stock, and finds that again', async () => {
  const family = await show('9800600003', { sku: 'MED1032' }, { userNotifyId: '["MED1"]' });
  const { client } = await signInForTests('9800600003');
  // The cart tells who is a member; home has fetched it before.
  const payload = { client, patientId: (await family())[0]!.id };
  await act(() => store.dispatch({ type: 'FETCH_CART_API', payload }));
  await waitFor(() => expect(store.getState().pharmacyCart.cartSubscriptionDetails).toBeTruthy(), slow);
  await userEvent.press(await screen.findByText('FIND FOR ME', {}, slow));
  await userEvent.press(screen.getByText('YES, GET IT FOR ME'));
  expect(await screen.findByText('We’re trying to procure this medicine for you!')).toBeOnTheScreen();
  expect(await storage.get('userNotifyId')).toBe('["MED1","MED1032"]');
  expect(screen.queryByTestId('button-ADD TO CART')).toBeNull();
});

test('a product that nobody knows is told apart from one that could not be asked for', async () => {
  const restore = disturb('MED1001', 'noConnection');
  await show('9733600004', { sku: 'MED1001' });
  await userEvent.press(await screen.findByText('TRY AGAIN', {}, slow));
  restore();
  await userEvent.press(await screen.findByText('TRY AGAIN', {}, slow));
  await screen.findByText(/^Velora Paracetamol 500 mg/, {}, slow);

  await show('9733600004', { sku: 'nothing' });
  expect(await screen.findByText('Product Details Not Available!', {}, slow)).toBeOnTheScreen();
});
