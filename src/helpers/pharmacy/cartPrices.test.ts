/*
 * Checks the wording and arithmetic of cart amounts: prices, savings, discounts, the smallest
 * order and the split between health credits and cash. Each case calls a pure function and
 * compares its exact result, so rounding and fallbacks are pinned.
 */
import { formatPrice } from '@/helpers/money';
import { getDiscountPercent, isValidCart, paymentOf, savingsByOrvana } from './cartPrices';

test('amounts in words', () => {
  expect([120, 4.35 * 100, 99.5, 1.005, 0, undefined].map(formatPrice)).toEqual([
    '120',
    '435',
    '99.50',
    '1.00',
    '0',
    '',
  ]);
  // 30 * 200 / 400 is 15 half percents, so 7.5; with 29 it is 14.5, cut to 14, so 7.
  expect(savingsByOrvana(30, 50, 400)).toBe('7.5%');
  expect(savingsByOrvana(29, 50, 400)).toBe('7%');
  expect(savingsByOrvana(29, 50, 100)).toBe('29%');
  expect(savingsByOrvana(60, 50, 400)).toBe('₹60');
  expect(savingsByOrvana(30, 50, 0)).toBe('₹30');
  expect(getDiscountPercent(true, 12.5, 100, 90)).toBe('12.5');
  // A coupon discount of 0 counts as none, so the special price decides: 100 - 90.
  expect(getDiscountPercent(true, 0, 100, 90)).toBe('10.0');
  expect(getDiscountPercent(false, 12.5, 100, undefined)).toBe('0.0');
});

test('a membership plan in the cart does not bring it nearer to the smallest order', () => {
  expect(isValidCart(200, 1, 99, 250)).toEqual({ isValidCartValue: true, toAdd: '49.00' });
  // A pre-coupon amount of 0 gives way to the estimated 150.
  expect(isValidCart(200, 150, 0, 0)).toEqual({ isValidCartValue: false, toAdd: '50.00' });
});

test.each([
  [120, 80, true, 80, 40],
  [120.3, 80.1, true, 80.1, 40.2],
  [120, 150, true, 120, 0],
  [120, 150, false, 0, 120],
  [undefined, 80, true, 0, 0],
])('of %p with %p credits (used: %p) they take %p and leave %p', (amount, credits, isUsed, used, left) => {
  expect(paymentOf(amount, credits, isUsed)).toEqual({ healthCreditsUsed: used, amountToPay: left });
});
