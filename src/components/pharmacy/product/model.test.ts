/*
 * Checks the pure functions of the product model: rounding, the price per unit, the composition
 * and the reading of a search result.
 */
import type { ProductDetails } from '@/common/pharmacyTypes';
import { compositionOf, detailsOfListed, getPricePerUnitText, getRoundedOffPrice } from './model';

// Everyday kinds round to the nearest half: 10.25 doubles to 20.5, rounds to 21 and halves to
// 10.50. Others only get two decimals.
test.each([
  ['fmcg', 10.25, '10.50'],
  ['FMCG', 99.74, '99.50'],
  ['PL', 99.75, '100.00'],
  ['Pharma', 99.749, '99.75'],
  [undefined, 10.25, '10.25'],
])('a price of the kind %s is rounded: %p', (type, price, text) => {
  expect(getRoundedOffPrice(price, type)).toBe(text);
});

// '2x0.5' holds 1 KG, hence 150.00. The empty results come from an unlisted measure, three
// factors, a capital X that does not split, no size, a division by zero and a price of zero.
test.each([
  ['ml', '200', 150, '(₹0.75 / 1 ml)'],
  ['KG', '2x0.5', 150, '(₹150.00 / 1 KG)'],
  [['ml'], '200', 150, '(₹0.75 / 1 ml)'],
  ['', '10', 55, '(₹5.50 per unit)'],
  ['cm', '10', 55, ''],
  ['', '2x3x4', 55, ''],
  ['', '2X100', 55, ''],
  ['', '', 55, ''],
  ['', '0', 55, ''],
  ['ml', '200', 0, ''],
])('with the unit %p a pack of %p for %p costs %p', (unit, packSize, price, text) => {
  expect(getPricePerUnitText(unit, packSize, price)).toBe(text);
});

// A ready Composition wins over the parts. Strengths and units are matched by position, so a
// second substance without them ends in a bare dash.
test.each([
  [
    { generic: 'Paracetamol+Caffeine', Strength: '500+30', Unit: 'mg+mg' },
    'Paracetamol-500mg + Caffeine-30mg',
  ],
  [{ generic: 'A+B', Strength: '10', Unit: 'mg' }, 'A-10mg + B-'],
  [{ generic: 'A', Strength: '10' }, ''],
  [{ Composition: 'A 10 mg', generic: 'A', Strength: '10', Unit: 'mg' }, 'A 10 mg'],
])('names what is in a medicine: %j', (overview, text) => {
  expect(compositionOf({ id: 1, PharmaOverview: [overview] } as ProductDetails)).toBe(text);
});

// None of id, type_id, is_in_stock and MaxOrderQty is present, which is what marks this as a
// search result.
test('what a search has found is shown as the catalogue would tell it', () => {
  const found = {
    sku: 'A',
    name: 'Balm',
    price: 90,
    status: 'banned',
    category: 'FMCG',
    thumbnail: '/a.png',
  };
  expect(detailsOfListed(found)).toMatchObject({ type_id: 'FMCG', sell_online: 0, image: ['/a.png'] });
});
