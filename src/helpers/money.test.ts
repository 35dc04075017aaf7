/*
 * Pins how discounts are rounded and how amounts are written, down to prices that are missing or
 * zero.
 */
import * as money from './money';

// From 120 to 100 the drop is 20 / 120 = 16.67 percent, shown as 16.7. A price above the list
// price comes out negative.
test.each([
  [120, 100, 16.7],
  [200, '150', 25],
  [557, 550.04, 1.2],
  [100, 100, 0],
  [100, undefined, 0],
  [100, 110, -10],
  [0, 100, 0],
  [undefined, 100, 0],
])('a price of %p sold at %p is %p percent off', (mrp, specialPrice, percentage) => {
  expect(money.getDiscountPercentage(mrp, specialPrice)).toBe(percentage);
});

test.each([
  ['no rounding errors', money.rupees(0.1 + 0.2), '₹0.30'],
  ['no decimals of whole rupees', money.rupees(599.9999999), '₹600'],
  ['a number as it stands', money.plainRupees(99.5), '₹99.5'],
  ['both decimals of a text', money.rupees('99.5'), '₹99.50'],
  ['nothing to pay', money.rupees(0), '₹0'],
  ['what is not known as such', money.rupeesIfKnown(undefined, '--'), '₹--'],
  ['no sign without a number', money.rupeesIfKnown(null), ''],
  ['what is free as free', money.rupeesIfKnown(0, '--'), '₹0'],
])('an amount shows %s', (_, shown, expected) => {
  expect(shown).toBe(expected);
});
