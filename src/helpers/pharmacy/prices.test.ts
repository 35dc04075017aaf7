/*
 * Checks when the pin code's price replaces the catalogue's, and which changes of a cart price
 * count as within range.
 */
import { getPriceAndSpecialPrice, isCartPriceWithInSpecifiedRange } from './prices';

// 49 * 2 is 98, which is 2 percent off 100: under a limit of 5 it is shown, and 90 shrinks in
// proportion to 88.2. A limit of 0 refuses even an equal price.
test.each<[string, Parameters<typeof getPriceAndSpecialPrice>, object]>([
  ['close enough', [100, '90', 49, 2, 5], { price: '98.00', specialPrice: 88.2 }],
  ['too far off', [100, '90', 49, 2, 1], { price: 100, specialPrice: '90' }],
  ['unknown', [100, 90, 0, 2, 5], { price: 100, specialPrice: 90 }],
  ['without a limit', [100, 90, 50, 2, 0], { price: 100, specialPrice: 90 }],
])('the price at a pin code that is %s', (_, given, shown) => {
  expect(getPriceAndSpecialPrice(...given)).toEqual(shown);
});

test('a change of price is within its limits, both included', () => {
  const within = (newPrice: number) => isCartPriceWithInSpecifiedRange(100, newPrice, 20, 5);
  expect([96, 95, 120, 121].map(within)).toEqual([false, true, true, false]);
  // An old price of 0 makes the change NaN, which fits no range.
  expect(isCartPriceWithInSpecifiedRange(0, 0, 20, 5)).toBe(false);
});
