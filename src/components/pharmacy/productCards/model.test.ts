/*
 * Checks how catalogue records and search results become products, and which offer and price texts
 * follow from them. Each table spreads a few fields over a sellable base record, so a row names
 * only what differs.
 */
import type { CatalogueProduct, SearchProduct } from '@/common/pharmacyTypes';
import { offerOf, priceTexts, productOfCatalogue, productOfSearch } from './model';

const catalogue: CatalogueProduct = {
  id: 1,
  sku: 'A',
  name: 'Aspirin',
  price: 120,
  image: '/a.jpg',
  is_in_stock: 1,
  sell_online: 1,
  MaxOrderQty: 0,
};
const found: SearchProduct = { sku: 'A', name: 'Aspirin', price: 120, status: 'in-stock' };

// A product becomes `notify` when both fields say no; an empty `is_in_contract` is not enough. Not
// being sold online outranks missing stock.
test.each([
  [{}, 'add'],
  [{ dc_availability: 'No', is_in_contract: 'NO' }, 'notify'],
  [{ dc_availability: 'No', is_in_contract: '' }, 'add'],
  [{ dc_availability: 'No', is_in_contract: 'NO', sell_online: 0 }, 'notSold'],
  [{ sell_online: null }, 'notSold'],
])('the catalogue product %j offers to %s', (fields, offer) => {
  expect(offerOf(productOfCatalogue({ ...catalogue, ...fields }))).toBe(offer);
});

test.each([
  ['in-stock', 'add'],
  ['out-of-stock', 'notify'],
  ['banned', 'notSold'],
])('what a search finds %s offers to %s', (status, offer) => {
  expect(offerOf(productOfSearch({ ...found, status }))).toBe(offer);
});

test.each([
  [undefined, { price: 'MRP ₹120' }],
  ['0', { price: 'MRP ₹120' }],
  ['120', { price: 'MRP ₹120' }],
  [99.5, { price: '₹99.50', listPrice: 'MRP\u00a0₹120', discount: '17.1%off' }],
])('with the special price %p a card says %j', (special_price, texts) => {
  expect(priceTexts(productOfCatalogue({ ...catalogue, special_price }))).toEqual(texts);
});

// The base record's limit of 0 stands for none, which gives 10.
test('a product that names no limit can be ordered up to the usual one', () => {
  expect(productOfCatalogue(catalogue)).toMatchObject({ maxOrderQty: 10, suggestedQty: 0, isExpress: false });
  expect(productOfCatalogue({ ...catalogue, merchandising: '2', is_express: 'Yes' })).toMatchObject({
    ribbon: 'Recommended',
    isExpress: true,
  });
});
