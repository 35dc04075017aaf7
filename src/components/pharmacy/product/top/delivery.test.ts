/*
 * Checks the wording of deliveryLine against a fixed clock, covering express, dated, fallback,
 * failing and unfinished deliveries.
 */
import { deliveryLine } from './delivery';

/**
 * Local time, month 2 being March, so seven hours on reads 04:00 PM.
 */
const now = new Date(2027, 2, 1, 9, 0).getTime();
const inHours = (hours: number) => new Date(now + hours * 3_600_000);
/**
 * The base that each case overrides.
 */
const inStock = { isInStock: true, showsDate: true, message: 'Soon', error: '', isChecking: false };

// The cases at 6 and 7 hours pin the express limit, and 0.4 rounds down to 0.
test.each([
  [{ deliveryAt: inHours(6) }, { isExpress: true, text: '  within 6 hours' }],
  [{ deliveryAt: inHours(0.4) }, { isExpress: true, text: '  within 0 hour' }],
  [{ deliveryAt: inHours(7) }, { text: 'Delivery By 1 Mar 2027 | 04:00 PM' }],
  [{ deliveryAt: inHours(7), showsDate: false }, { text: 'Soon' }],
  [{ deliveryAt: inHours(-2), showsDate: false }, { text: 'Soon' }],
  [{ deliveryAt: inHours(2), isInStock: false }, { text: 'Sorry, this item is out of stock in your area.' }],
  [{ deliveryAt: inHours(2), error: 'Nobody knows' }, { text: 'Nobody knows' }],
  [{ deliveryAt: inHours(2), isChecking: true }, { text: '' }],
])('a delivery of %j reads %j', (delivery, line) => {
  expect(deliveryLine({ ...inStock, ...delivery }, now)).toEqual(line);
});
