/*
 * Tests the product rows of the cart and the empty cart on rendered screens with the real store,
 * and the ordering of sections as a plain function. `show` resets the cart, prepares a customer
 * and renders `Cart`; the tests then press buttons and wait for the store or the screen to follow.
 * The store is shared by the tests in this file, which is why the cart is reset before each of
 * those screens.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { pharmacyCartSelector, resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { EmptyPharmacyCart } from './EmptyPharmacyCart';
import { HotSellers } from './HotSellers';
import { LastMinuteBuysItemsList } from './LastMinuteBuysItemsList';
import { productSections } from './model';

const onPressAddMedicines = jest.fn();

/**
 * Stands in for the cart screen: it feeds the row from the store, so a dispatched action reaches
 * the cards without rendering again by hand.
 */
function Cart() {
  const { lastMinuteBuyProducts } = useSelector(pharmacyCartSelector);
  return (
    <ScrollView>
      <LastMinuteBuysItemsList lastMinuteBuyProducts={lastMinuteBuyProducts} isDeliveryFree={false} />
      <EmptyPharmacyCart isEmpty onPressAddMedicines={onPressAddMedicines} />
    </ScrollView>
  );
}

/**
 * Resets the cart before the customer is prepared, so that lines left by an earlier test cannot
 * hide cards or upset the expected skus. It returns `client` and `change` for tests that alter the
 * cart or dispatch with that client.
 */
async function show(mobile: string) {
  await act(() => void store.dispatch(resetPharmacyCart()));
  const { client, change } = await pharmacyCustomer(mobile);
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Cart />
    </DiagnosticsCartProvider>
  ));
  return { client, change };
}
/**
 * Reads the server's cart, not the awaited quantities, so a sku appears only after an addition has
 * gone through; no cart at all gives an empty list.
 */
const skusInCart = () => store.getState().pharmacyCart.serverCartItems?.map((item) => item?.sku) ?? [];

test('an empty cart offers what sells well, section by section', async () => {
  // A function and not a value, because the store's answer arrives later and each call must read
  // the current state.
  const widgets = () => store.getState().pharmacyHomepage.medicinePageWidgetApiResponse;
  await act(() => void store.dispatch({ type: 'MEDICINE_HOMEPAGE_WIDGETS_CALLS', payload: {} }));
  await waitFor(() => expect(widgets()).toBeTruthy());
  await show('9700000631');
  await screen.findByText('YOUR CART IS EMPTY');
  await userEvent.press(screen.getByText('ADD MEDICINES'));
  expect(onPressAddMedicines).toHaveBeenCalled();

  await userEvent.press(screen.getByRole('tab', { name: 'Health Devices' }));
  // Takes the expected product from the same `productSections` that orders the sections, so the
  // test does not depend on a fixed product name.
  const [product] = productSections(widgets()).find(({ title }) => title === 'Health Devices')!.products;
  await userEvent.press(await screen.findByLabelText(`ADD TO CART ${product!.name}`));
  await waitFor(() => expect(skusInCart()).toEqual([product!.sku]));
  expect(screen.getByLabelText(`Remove ${product!.name} from the cart`)).toBeOnTheScreen();
});

// One product has both pictures and the other an empty `image`, so the fallback must also work for
// an empty string, not just a missing field.
test('a card shows the large picture of a product, or the small one where there is no other', async () => {
  const product = { name: 'Balm', price: 10, MaxOrderQty: 5, thumbnail: '/small.webp' };
  const products = [
    { ...product, sku: 'both', image: '/large.webp' },
    { ...product, sku: 'one', image: '' },
  ] as CatalogueProduct[];
  await showTo('9700000633', () => <HotSellers title="Balms" products={products} />);
  await screen.findByText('Balms');
  // The pictures are searched in the rendered tree as text. The set drops repeated mentions and
  // keeps the order of first appearance, so the large one of the first product precedes the small
  // one of the second.
  const pictures = JSON.stringify(screen.toJSON()).match(/(small|large)\.webp/g);
  expect([...new Set(pictures)]).toEqual(['large.webp', 'small.webp']);
});

test('a last-minute buy leaves the row once it is in the cart, and only then', async () => {
  const { client, change } = await show('9700000632');
  await act(() => void change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) }));
  await act(() => void store.dispatch({ type: 'LAST_MINUTE_BUYS', payload: { client } }));
  await screen.findByText('Last Minute Buys');
  const [product] = store.getState().pharmacyCart.lastMinuteBuyProducts;
  const name = `ADD ${product!.name}`;

  // The first press must fail: with the save mutation cut off, the card has to stay and its button
  // become enabled again. Only the second press, after reconnecting, may remove it.
  const reconnect = disturb('mutation saveCartV2', 'noConnection');
  await userEvent.press(screen.getByLabelText(name));
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartErrorMessage).toBeTruthy());
  reconnect();
  await waitFor(() => expect(screen.getByLabelText(name)).toBeEnabled());
  await userEvent.press(screen.getByLabelText(name));
  await waitFor(() => expect(screen.queryByLabelText(name)).toBeNull());
  expect(skusInCart()).toContain(product!.sku);
});

// Positions are strings, and 10 and 9 show that they are compared as numbers: as text, 10 would
// come first. Section c is hidden despite its position 1, and d has no products, so B and A
// remain.
test('sections without products or hidden ones are left out, the others stand in their order', () => {
  const section = (key: string, position: string, visible = true) => ({
    section_key: key,
    section_name: key.toUpperCase(),
    section_position: position,
    visible,
  });
  const filled = { products: [{ sku: 'one' }] };
  const widgets = {
    metadata: [section('a', '10'), section('b', '9'), section('c', '1', false), section('d', '2')],
    a: filled,
    b: filled,
    c: filled,
    d: { products: [] },
  };
  expect(productSections(widgets as never).map(({ title }) => title)).toEqual(['B', 'A']);
});
