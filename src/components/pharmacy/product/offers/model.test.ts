/*
 * Checks the total, the price texts and the button's words for products bought together.
 */
import { addText, bundlePrices, totalOf } from './model';

const item = { sku: 'A', name: 'A', price: 100 };

test('what is bought together costs what is asked for each', () => {
  // Compared loosely, since sums of decimal fractions need not be exact.
  expect(totalOf([item, { ...item, specialPrice: 87.4 }])).toBeCloseTo(187.4);
});

// At 99.8 the discount of 0.2% rounds to 0 and the list price stands alone; at 87.4 it is 12.6%,
// shown as 13%.
test.each([
  [undefined, { price: '₹100' }],
  [100, { price: '₹100' }],
  [99.8, { price: '₹100' }],
  [87.4, { price: '₹87.40', listPrice: '₹100', discount: '13%off' }],
])('with the special price %p a row says %j', (specialPrice, texts) => {
  expect(bundlePrices({ ...item, specialPrice })).toEqual(texts);
});

test.each([
  [3, false, 'ADD 3 ITEMS TO CART'],
  [1, false, 'ADD 1 ITEM TO CART'],
  [0, false, 'ADD ITEMS TO CART'],
  [3, true, 'ADDED TO CART'],
])('for %p ticked items, added: %p, the button says %p', (count, isAdded, text) => {
  expect(addText(count, isAdded)).toBe(text);
});
