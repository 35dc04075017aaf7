/*
 * Checks how catalogue and search products become cart items, how stock and order limits are read,
 * and what adding an item reports. The conversions are compared field by field against one base
 * product. The last test sends three taps through the add-to-cart helper and inspects both its
 * callbacks and the events collected around them.
 */
import type { CatalogueProduct, SearchProduct } from '@/common/pharmacyTypes';
import { reported } from '../../../jest/reported';
import { addPharmaItemToCart } from './addPharmaItemToCart';
import {
  formatSearchProductToCartItem,
  formatToCartItem,
  getMaxQtyForMedicineItem,
  isProductInStock,
  type PharmacyItem,
} from './items';

/**
 * The base for the table below, which overrides single fields. It has no special price, so the
 * item made from it has none either.
 */
const product: CatalogueProduct = {
  id: 1,
  sku: 'A',
  name: 'Aspirin',
  price: 120,
  image: '/a.jpg',
  is_in_stock: 1,
  sell_online: 1,
  MaxOrderQty: 5,
};

// A special price of 0, as number or text, means no special price, because the conversion turns it
// into undefined. The kind is matched in lower case, so "PL" gives "2", and an unlisted kind such
// as "FMCG" gives "0". A null `sell_online` counts as sold online; just a real 0 makes the product
// unavailable.
test.each<[Partial<CatalogueProduct>, Partial<PharmacyItem>]>([
  [
    { special_price: '99.50', type_id: 'Pharma' },
    { specialPrice: 99.5, isMedicine: '1', thumbnail: '/a.jpg' },
  ],
  [
    { special_price: '0', type_id: 'PL' },
    { specialPrice: undefined, isMedicine: '2' },
  ],
  [
    { special_price: 0, type_id: 'FMCG', is_in_stock: 0 },
    { specialPrice: undefined, isMedicine: '0', isInStock: false },
  ],
  [
    { sell_online: 0, is_prescription_required: '1' },
    { unavailableOnline: true, prescriptionRequired: true },
  ],
  [{ sell_online: null }, { unavailableOnline: false }],
])('the catalogue product %j becomes %j', (fields, item) => {
  expect(formatToCartItem({ ...product, ...fields })).toMatchObject({ id: 'A', quantity: 1, ...item });
});

test('a banned search result cannot be bought', () => {
  // The cast allows leaving out the SKU and the price, which then fall back to an empty text and
  // 0.
  const banned = { name: 'Balm', status: 'banned', category: 'Pharma' } as SearchProduct;
  expect(formatSearchProductToCartItem(banned)).toMatchObject({
    id: '',
    price: 0,
    isMedicine: '1',
    isInStock: false,
    unavailableOnline: true,
  });
});

test('stock and order limits', () => {
  expect(isProductInStock({ dc_availability: 'No', is_in_contract: 'NO' })).toBe(false);
  expect(isProductInStock({ dc_availability: 'No', is_in_contract: 'Yes' })).toBe(true);
  // An unknown contract is not a "no", so the product still counts as in stock.
  expect(isProductInStock({ dc_availability: 'No' })).toBe(true);
  // A limit of 0 means no limit of its own, so the configured maximum applies, as it does for
  // undefined.
  expect(['5', 0, undefined].map(getMaxQtyForMedicineItem)).toEqual([5, 10, 10]);
});

test('adding to the cart is reported as far as it goes', async () => {
  const item = formatToCartItem(product);
  const tap = {
    pincode: '500033',
    isServiceable: true,
    patient: { id: 'U1' },
    context: { source: 'search' },
  };
  const onNotServiceable = jest.fn();
  const onAdded = jest.fn();
  const events = await reported(
    '9111120012',
    () => {
      addPharmaItemToCart({
        ...tap,
        item,
        isServiceable: false,
        search: { attributes: { Keyword: 'asp' } },
        onNotServiceable,
        onAdded,
      });
      // Checked between the taps, since the later ones do call `onAdded`.
      expect(onAdded).not.toHaveBeenCalled();
      addPharmaItemToCart({ ...tap, item: { ...item, isInStock: false }, onAdded });
      addPharmaItemToCart({ ...tap, item, onAdded });
    },
    5,
  );
  expect(onNotServiceable).toHaveBeenCalledTimes(1);
  // The item out of stock still reaches `onAdded`, yet the list below holds just one set of
  // add-to-cart events for the two taps.
  expect(onAdded).toHaveBeenCalledTimes(2);
  const sent = events.filter(({ service }) => service !== 'crashReporting');
  expect(sent).toMatchObject([
    { name: 'Pharmacy Search Success', data: { Keyword: 'asp' } },
    { name: 'Pharmacy Add to cart Nonserviceable', data: { 'product id': 'A', pincode: '500033' } },
    {
      name: 'Pharmacy Add to Cart',
      data: { 'Nav src': 'search', 'Discounted price': 'undefined', 'No of items': 1 },
    },
    { name: 'PharmacyAddtoCart', data: { af_revenue: 120 } },
    { name: 'Pharmacy Add to cart', data: { 'customer id': 'U1', af_price: 120 } },
  ]);
});
