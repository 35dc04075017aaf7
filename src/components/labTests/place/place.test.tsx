/*
 * Follows a cart through changes of its collection address, first in a running app and then in the
 * plain functions of recheck. The app part mounts the address card with the hooks that check the
 * place, and copies their results into shared variables that the tests read. The later tests pass
 * small carts and price records straight to itemsAt, newsOf and noticeKeyOf.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tellNews } from '@/common/news';
import { deleteAddress } from '@/components/shared/addresses/savedAddresses';
import { formatAddressForApi } from '@/helpers/address';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { itemsAt, newsOf, noticeKeyOf } from './recheck';
import { SlotAddressCard } from './SlotAddressCard';
import { useCollectionAddresses } from './useCollectionAddresses';
import { usePlaceCheck } from './usePlaceCheck';
import { usePlaceNotice } from './usePlaceNotice';

const CBC = 101;
/**
 * The special price of 1 differs from the prices the tests offer, so a fresh price shows up as a
 * change.
 */
const item = (id: number | string, more?: Partial<DiagnosticsCartItem>): DiagnosticsCartItem => ({
  id,
  name: 'CBC',
  isSelected: true,
  groupPlan: 'ALL',
  price: 400,
  specialPrice: 1,
  ...more,
});
const nothing = () => {};

/**
 * Written by Screen and read by the first two tests. They hold the values of the latest render, so
 * they have to be read inside waitFor while something is still changing.
 */
let cart: ReturnType<typeof useDiagnosticsCart>;
let place: ReturnType<typeof usePlaceCheck>;
let notice: string | undefined;

function Screen() {
  const { addresses } = useCollectionAddresses('HomeScreen');
  const labTestCart = useDiagnosticsCart();
  const address = addresses.find(({ id }) => id === labTestCart.deliveryAddressId);
  const check = usePlaceCheck(address, { keepsCartWithoutOffer: true });
  const told = usePlaceNotice(check, address);
  // Without a dependency list the effect runs after every render of Screen, which keeps the shared
  // variables current.
  useEffect(() => {
    cart = labTestCart;
    place = check;
    notice = told;
  });
  return (
    <SlotAddressCard
      addressText={formatAddressForApi(address)}
      noAddressFound={!address}
      isReorderNoAddress={false}
      isResampleFlow={false}
      openAddressPopUp={false}
      navigateToAddAddress={nothing}
      navigateToEditAddress={nothing}
      onSelectAddress={nothing}
      onPressOutside={nothing}
    />
  );
}

/**
 * Puts the same two items into the cart and into the patient's own cart. Screen is mounted once
 * the cart has items, so the check of the place never starts on an empty cart.
 */
function WithCart() {
  const patientId = useCurrentPatient()?.id ?? '';
  const { cartItems, setCartItems, setPatientCartItems, setDeliveryAddressCityId } = useDiagnosticsCart();
  useEffect(() => {
    const items = [item(CBC), item(99_999)];
    setDeliveryAddressCityId('9');
    setPatientCartItems([{ patientId, cartItems: items }]);
    setCartItems(items);
  }, [patientId, setCartItems, setPatientCartItems, setDeliveryAddressCityId]);
  return cartItems.length ? <Screen /> : null;
}

const App = () => (
  <DiagnosticsCartProvider>
    <WithCart />
  </DiagnosticsCartProvider>
);

test('brings the cart to the prices of the address, and says when nobody knows', async () => {
  const recover = disturb('getDiagnosticServiceability', 'noConnection');
  await showTo('9800000441', App);
  // A check that fails for want of a connection leaves both items in place, since nobody knows yet
  // what is offered.
  await waitFor(() => expect(place.kind).toBe('failed'));
  expect(cart.patientCartItems[0]?.cartItems).toHaveLength(2);
  recover();
  // The connection is back.
  tellNews();
  await waitFor(() => expect(place).toMatchObject({ kind: 'served', cityId: '9' }));
  // Item 99999 is not offered at this address and leaves the cart, while the price of the other
  // goes from 1 to 300. Both flags are therefore set.
  expect(place).toMatchObject({ news: { isSomethingGone: true, isPriceChanged: true } });
  const here = [{ id: String(CBC), specialPrice: 300, isSelected: true }];
  // toMatchObject compares the length of arrays too, so this also proves that the second item is
  // gone, from the cart and from the patient's part of it.
  expect(cart.cartItems).toMatchObject(here);
  expect(cart.patientCartItems[0]?.cartItems).toMatchObject(here);

  expect(notice).toMatch(/^Few items in your cart are not available/);

  // From now on the reports take longer, wherever the samples are collected.
  const slower = (itemId: number) => ({ itemId, preOrderReportTATMessage: 'Next week' });
  disturb('getConfigurableReportTAT', () => ({
    data: { getConfigurableReportTAT: { itemLevelReportTATs: [slower(CBC)] } },
  }));
  const before = cart.deliveryAddressId;
  await fireEvent.press(screen.getByText('EDIT ADDRESS'));
  // Any address but the current one will do. Choosing it sets the delivery address first and makes
  // it the usual one afterwards, so the two are awaited one after the other.
  const other = cart.addresses.find(({ id }) => id !== before)!;
  await fireEvent.press(await screen.findByTestId(`button-address-${other.id}`));
  await waitFor(() => expect(cart.deliveryAddressId).toBe(other.id));
  await waitFor(() =>
    expect(cart.addresses.filter(({ defaultAddress }) => defaultAddress).map(({ id }) => id)).toEqual([
      other.id,
    ]),
  );
  // This notice covers changed prices and changed report times, and noticeKeyOf gives it when no
  // item has gone.
  await waitFor(() => expect(notice).toMatch(/^Prices and Report TAT/));

  // Another phone deletes it.
  const { client } = await signInForTests('9800000441');
  // The deletion goes straight to the server, past the cart's own state, so the screen learns of
  // it through tellNews. The delivery address is then no longer in the list, and the card falls
  // back to its text for no address.
  await act(() => deleteAddress(client, '', other.id!));
  tellNews();
  await screen.findByText('No address selected!');
  expect(pharmacyHomepageSelector(store.getState()).addresses).toEqual(cart.addresses);
});

test('finds out that an address is served from little: one without its point, and an answer with no more than the city', async () => {
  disturb('getPatientAddressList', { without: ['latitude', 'longitude'] });
  disturb('getDiagnosticServiceability', { without: ['status'] });
  await showTo('9800000882', App);
  await waitFor(() => expect(place).toMatchObject({ kind: 'served', cityId: '9' }));
});

const offer = (itemId: number, price: number, status = 'active') => ({
  itemId,
  diagnosticPricing: [{ groupPlan: 'ALL', mrp: 400, price, status }],
});
/**
 * Asks for every item given and passes no patient carts. An item without a record therefore
 * leaves.
 */
const after = (items: DiagnosticsCartItem[], ...records: ReturnType<typeof offer>[]) =>
  itemsAt(
    items,
    items.map(({ id }) => Number(id)),
    records,
    [],
  );

test('what a place does not offer leaves the cart, and is told if somebody was to have it', () => {
  // Item 1 has no record and goes, and item 2 moves from 1 to 250. If the patient's cart holds
  // item 2 alone, the loss of item 1 is not news, because newsOf compares just the booked items.
  const items = [item(1), item(2)];
  const there = after(items, offer(2, 250));
  expect(there).toMatchObject([{ id: '2', specialPrice: 250 }]);
  const news = (own: DiagnosticsCartItem[]) =>
    newsOf(items, there, [{ patientId: 'asha', cartItems: own }], false);
  expect(news(items)).toEqual({ isNothingOffered: false, isSomethingGone: true, isPriceChanged: true });
  expect(news([item(2)])).toMatchObject({ isSomethingGone: false, isPriceChanged: true });
});

test('leaves alone what has no price today, and what has come into the cart meanwhile', () => {
  const items = [item(2)];
  // An inactive price is not on sale, so the item keeps its old price of 1 instead of taking 9. In
  // the second case no id was asked for, so a missing record says nothing about the item.
  expect(after(items, offer(2, 9, 'inactive'))).toEqual(items);
  expect(itemsAt(items, [], [], [])).toEqual(items);
});

test('keeps what a place does not offer but nobody is to have', () => {
  const items = [item(1), item(2)];
  const carts = [
    { patientId: 'asha', cartItems: [item(1, { isSelected: false }), item(2)] },
    { patientId: 'rohan', cartItems: [item(1, { isSelected: false }), item(2, { isSelected: false })] },
  ];
  // Neither item has a record. Item 1 is selected for neither patient and stays for the next
  // place, while item 2 is selected for one of them, so it is wanted and leaves.
  expect(itemsAt(items, [1, 2], [], carts)).toEqual([item(1)]);
});

// Each of the first three rows sets one flag to show which key it leads to. With no flag set and
// report times left at their default of unchanged, there is no notice.
test.each([
  [{ isNothingOffered: true, isSomethingGone: false, isPriceChanged: false }, 'noItemsAvailableMessage'],
  [{ isNothingOffered: false, isSomethingGone: true, isPriceChanged: false }, 'partialTestAvailableMessage'],
  [{ isNothingOffered: false, isSomethingGone: false, isPriceChanged: true }, 'priceOrReportChangeMessage'],
  [{ isNothingOffered: false, isSomethingGone: false, isPriceChanged: false }, undefined],
])('notice of %o', (news, key) => expect(noticeKeyOf(news)).toBe(key));
