/*
 * Runs the listing and a single card against a local back end, comparing what the screen shows
 * with what the server's cart holds. `show` renders the listing for a customer and returns a
 * reader of that server cart. Tests then press buttons, sometimes with `saveCartV2` disturbed, and
 * wait for the store to fall idle between changes. Each test uses its own mobile number, so their
 * server carts stay apart.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getProductsByCategoryApi } from '@/api/pharmacy';
import { settings } from '@/config/settings';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { AddedToCartToast } from './AddedToCartToast';
import { MedicineListingProducts } from './MedicineListingProducts';
import { productOfCatalogue, type Product } from './model';
import { SearchMedicineCard } from './SearchMedicineCard';
import { useAddedToast } from './useAddedToast';

/**
 * Filled once before the tests; `Listing` and `sold` read it when they are called, not when they
 * are defined.
 */
let products: Product[] = [];
beforeAll(async () => {
  // At most three products from each of two categories, which keeps the list short.
  const pages = await Promise.all(['100', '101'].map((category) => getProductsByCategoryApi(category)));
  products = pages.flatMap(({ data }) => data.products!.slice(0, 3).map(productOfCatalogue));
});
// The store outlives a single test, so a cart left in it would show up in the next one.
beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));

function Listing() {
  const toast = useAddedToast();
  useCartErrorAlert('medicine_listing');
  return (
    <DiagnosticsCartProvider>
      <MedicineListingProducts
        data={products}
        view="list"
        addToCartSource="Pharmacy List"
        movedFrom="category or listing"
        onAddedSuccessfully={toast.show}
      />
      {toast.isShown && <AddedToCartToast />}
    </DiagnosticsCartProvider>
  );
}

/**
 * The returned function asks the back end anew on each call and gives the quantity of each line,
 * so [2] means one product, two pieces.
 */
async function show(mobile: string) {
  const { client, patientId } = await pharmacyCustomer(mobile);
  await showTo(mobile, Listing);
  return async () => {
    const { data } = await fetchCartServerCall({ client, patientId });
    return data.fetchCartV2?.data?.medicineOrderCartLineItems?.map(({ quantity }) => quantity);
  };
}

/**
 * Undefined while no card shows a counter. The query throws on several matches, so only one
 * product may be in the cart at a time.
 */
const quantity = () => screen.queryByTestId('quantity')?.props.children as number | undefined;
/**
 * Needed before each further press, because the counter ignores taps while a change is being
 * saved.
 */
const isIdle = () => waitFor(() => expect(store.getState().pharmacyCart.serverCartLoading).toBe(false));
/**
 * Picks by whether more than one piece is suggested: `sold(true)` finds a product that brings up
 * the monthly recommendation, `sold(false)` one that does not.
 */
const sold = (isMonthly: boolean) =>
  products.find((one) => one.isInStock && one.isSold && one.suggestedQty > 1 === isMonthly)!;

test('a card shows a tap at once, and what the back end holds when a change is lost', async () => {
  const held = await show('9733400011');
  const { sku } = sold(false);
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByTestId(`button-add-${sku}`));
  await userEvent.press(await screen.findByText('OKAY'));
  // The failed addition is taken back: no counter remains and no success is announced.
  expect(quantity()).toBeUndefined();
  expect(screen.queryByText('Added to cart successfully')).toBeNull();
  restore();

  await userEvent.press(screen.getByTestId(`button-add-${sku}`));
  // Read straight after the press, without waiting, since the count has to change before the back
  // end answers.
  expect(quantity()).toBe(1);
  await screen.findByText('Added to cart successfully');
  for (const expected of [2, 3]) {
    await isIdle();
    await userEvent.press(screen.getByTestId('button-more'));
    expect(quantity()).toBe(expected);
  }
  await isIdle();
  // Unlike the lost connection above, this change does reach the back end and only its answer is
  // lost. From 3, one less must therefore end at 2 on both sides.
  disturb('saveCartV2', 'lostAnswer');
  await userEvent.press(screen.getByTestId('button-less'));
  await isIdle();
  await waitFor(() => expect(quantity()).toBe(2));
  expect(await held()).toEqual([2]);
});

test("a month's supply is recommended once, after the medicine has arrived in the cart", async () => {
  const held = await show('9733400012');
  // A product without a special price is expected in the event at its ordinary price.
  const { sku, name, price, specialPrice = price, suggestedQty } = sold(true);
  await userEvent.press(screen.getByTestId(`button-add-${sku}`));
  await screen.findByText('Recommended for monthly purchase');
  await userEvent.press(screen.getByTestId('button-nudgeAdd'));
  await isIdle();
  // The suggested quantity is the new total; it is not added to the piece that was already there.
  expect(quantity()).toBe(suggestedQty);
  expect(screen.queryByText('Recommended for monthly purchase')).toBeNull();
  expect(await held()).toEqual([suggestedQty]);

  const isFollowed = expect.objectContaining({
    name: 'Pharmacy Add to Cart',
    data: expect.objectContaining({
      'product name': name,
      'product id (SKUID)': sku,
      Price: price,
      'Discounted Price': specialPrice,
      Quantity: suggestedQty,
    }),
  });
  // Reads the events that the local back end has recorded for this customer.
  const events = async () =>
    (await fetch(`${settings.localBackend}/dev/events?mobile=9733400012`)).json() as Promise<unknown>;
  // Tracking may arrive after the cart is idle, so the events are fetched again until the expected
  // one is among them.
  await waitFor(async () => expect(await events()).toContainEqual(isFollowed));
});

test('a card opens its product wherever it is touched, but not by a button that can do no more', async () => {
  const nothing = () => {};
  const open = jest.fn();
  await showTo('9733400013', () => (
    <SearchMedicineCard
      product={{ ...sold(false), maxOrderQty: 2 }}
      quantity={2}
      onPress={open}
      onPressAddToCart={nothing}
      onPressAddQty={nothing}
      onPressSubtractQty={nothing}
      onPressNotify={nothing}
      onPressCashback={nothing}
    />
  ));
  // Two of at most two are in the cart, so plus does nothing, but it must still keep the tap from
  // reaching the card.
  await userEvent.press(screen.getByTestId('button-more'));
  expect(open).not.toHaveBeenCalled();
  // The count is plain text without a press handler, so this tap passes through to the card.
  await userEvent.press(screen.getByTestId('quantity'));
  expect(open).toHaveBeenCalledTimes(1);
});
