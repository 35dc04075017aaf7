/*
 * Runs splitAmount on an amount, a voucher and credits, in that order, and compares both parts of
 * the split.
 */
import { splitAmount } from './splitAmount';

/**
 * Where 99.5 credits would leave 0.5 of 100, one credit is held back: 98.5 burnt, 1.5 to pay.
 */
const cases: [string, [number, number, number], { toPay: number; burnt: number }][] = [
  ['nothing but money', [499, 0, 0], { toPay: 499, burnt: 0 }],
  ['credits for a part', [499.1, 0, 100], { toPay: 399.1, burnt: 100 }],
  ['credits for all', [100, 0, 250], { toPay: 0, burnt: 100 }],
  ['a rupee stays to pay online', [100, 0, 99.5], { toPay: 1.5, burnt: 98.5 }],
  ['less than one credit burns none', [1, 0, 0.4], { toPay: 1, burnt: 0 }],
  ['a voucher first, then credits', [500, 199.9, 100], { toPay: 200.1, burnt: 100 }],
];

test.each(cases)('%s', (_name, [amount, voucher, credits], expected) =>
  expect(splitAmount(amount, voucher, credits)).toEqual(expected),
);
