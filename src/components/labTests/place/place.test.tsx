import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { formatAddressForApi } from '@/helpers/address';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { disturb, showTo } from '../../../../jest/showScreen';
import { noticeKeyOf, recheckedCart } from './recheck';
import { SlotAddressCard } from './SlotAddressCard';
import { useCollectionAddresses } from './useCollectionAddresses';
import { usePlaceCheck } from './usePlaceCheck';
import { usePlaceNotice } from './usePlaceNotice';

const CBC = 101;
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

let cart: ReturnType<typeof useDiagnosticsCart>;
let place: ReturnType<typeof usePlaceCheck>;
let notice: string | undefined;

function Screen() {
  const { addresses } = useCollectionAddresses('HomeScreen');
  const labTestCart = useDiagnosticsCart();
  const address = addresses.find(({ id }) => id === labTestCart.deliveryAddressId);
  const checked = usePlaceCheck(address, { keepsCartWithoutOffer: true });
  const told = usePlaceNotice(checked.check, address);
  useEffect(() => {
    cart = labTestCart;
    place = checked;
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
      navigateToPlaceAddress={nothing}
      onSelectAddress={nothing}
      onPressOutside={nothing}
    />
  );
}

function WithCart() {
  const { cartItems, setCartItems, setPatientCartItems, setDeliveryAddressCityId } = useDiagnosticsCart();
  useEffect(() => {
    const items = [item(CBC), item(99_999)];
    setDeliveryAddressCityId('9');
    setPatientCartItems([{ patientId: 'asha', cartItems: items }]);
    setCartItems(items);
  }, [setCartItems, setPatientCartItems, setDeliveryAddressCityId]);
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
  await waitFor(() => expect(place.check.kind).toBe('failed'));
  expect(cart.patientCartItems[0]?.cartItems).toHaveLength(2);
  recover();

  await act(async () => place.retry());
  await waitFor(() => expect(place.check).toMatchObject({ kind: 'served', cityId: '9' }));
  expect(place.check).toMatchObject({ news: { missing: ['CBC'], isPriceChanged: true } });
  expect(cart.cartItems).toMatchObject([{ id: String(CBC), specialPrice: 300 }]);
  expect(cart.patientCartItems[0]?.cartItems).toMatchObject([{ id: String(CBC), specialPrice: 300 }]);

  expect(notice).toMatch(/^Few items in your cart are not available.* Not available: CBC\.$/);

  // From now on the reports take longer, wherever the samples are collected.
  const slower = (itemId: number) => ({ itemId, preOrderReportTATMessage: 'Next week' });
  disturb('getConfigurableReportTAT', () => ({
    data: { getConfigurableReportTAT: { itemLevelReportTATs: [slower(CBC)] } },
  }));
  const before = cart.deliveryAddressId;
  await fireEvent.press(screen.getByText('EDIT ADDRESS'));
  const other = cart.addresses.find(({ id }) => id !== before);
  await fireEvent.press(await screen.findByTestId(`button-address-${other?.id}`));
  await waitFor(() => expect(cart.deliveryAddressId).toBe(other?.id));
  await waitFor(() =>
    expect(cart.addresses.filter(({ defaultAddress }) => defaultAddress).map(({ id }) => id)).toEqual([
      other?.id,
    ]),
  );
  await waitFor(() => expect(notice).toMatch(/^Prices and Report TAT/));
});

const offer = (itemId: number, price: number, status = 'active') => ({
  itemId,
  diagnosticPricing: [{ groupPlan: 'ALL', mrp: 400, price, status }],
});
const listsOf = (...cartItems: DiagnosticsCartItem[]) => ({
  cartItems,
  patientCartItems: [{ patientId: 'asha', cartItems }],
  modifiedPatientCart: [],
});

test('brings also what nobody has selected to the prices of the place', () => {
  const unticked = listsOf(item(3, { isSelected: false }));
  const { lists: after, ...news } = recheckedCart(unticked, [offer(3, 250)], false, false);
  expect(news).toEqual({ isPriceChanged: false, missing: [], isChanged: true });
  expect(after.patientCartItems[0]?.cartItems).toMatchObject([{ specialPrice: 250, isSelected: false }]);
});

test('leaves alone what nobody has selected and is not offered, and what has no price today', () => {
  const lists = listsOf(item(1, { isSelected: false }), item(2), item(3));
  const { lists: after, ...news } = recheckedCart(
    lists,
    [offer(2, 9, 'inactive'), offer(3, 250)],
    false,
    false,
  );
  expect(news).toEqual({ isPriceChanged: true, missing: [], isChanged: true });
  expect(after.patientCartItems[0]?.cartItems.map(({ specialPrice }) => specialPrice)).toEqual([1, 1, 250]);
  expect(recheckedCart(after, [offer(2, 9, 'inactive'), offer(3, 250)], false, false).isChanged).toBe(false);
});

test.each([
  [{ isNothingOffered: true, missing: [], isPriceChanged: false }, 'noItemsAvailableMessage'],
  [{ isNothingOffered: false, missing: ['CBC'], isPriceChanged: false }, 'partialTestAvailableMessage'],
  [{ isNothingOffered: false, missing: [], isPriceChanged: true }, 'priceOrReportChangeMessage'],
  [{ isNothingOffered: false, missing: [], isPriceChanged: false }, undefined],
])('notice of %o', (news, key) => expect(noticeKeyOf(news)).toBe(key));
