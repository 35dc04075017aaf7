/*
 * Checks the sums and the grouping behind the cart's lines with plain objects, without a store or
 * a screen.
 */
import { cashbackOf, pricesOf, shipmentsOf } from './model';

/**
 * Sells at its list price and has no coupon; each case overrides only what it is about.
 */
const line = { price: 120, sellingPrice: 120, quantity: 2, couponDiscountPrice: 0, isCouponApplicable: '' };

// Reduced: 2 × 105 = 210, and 15 off 120 is 12.5 percent. With the coupon: 120 − 24 = 96, twice is
// 192, and 24 of 120 is 20 percent; the 105 no longer counts.
test.each([
  ['at its list price', {}, 240, ''],
  ['reduced', { sellingPrice: 105 }, 210, '12.5'],
  [
    'with a coupon, which replaces the reduction',
    { sellingPrice: 105, couponDiscountPrice: 24, isCouponApplicable: 'APPLIED' },
    192,
    '20.0',
  ],
  ['with a coupon that takes nothing off', { sellingPrice: 105, isCouponApplicable: 'APPLIED' }, 210, '12.5'],
  ['without a selling price', { sellingPrice: null }, 240, ''],
  ['of odd paisa', { price: 17, sellingPrice: 14.96, quantity: 3 }, 44.88, '12.0'],
])('an item %s', (_, change, total, discount) => {
  expect(pricesOf({ ...line, ...change })).toMatchObject({ total, discount });
});

test('every item is listed: what is missing first, the numbered shipments, and what belongs to none', () => {
  const item = (shipmentNo: number | null, isShippable = true) => ({ shipmentNo, isShippable, tat: 'soon' });
  const [late, beyond, early, missing, unknown] = [item(3), item(7), item(1), item(2, false), item(null)];
  // Shipment 3 is shown as number 2, since the missing item takes no number. 7 lies beyond the
  // three shipments and joins the item without one.
  expect(shipmentsOf([late, beyond, early, missing, unknown], 3)).toEqual([
    { items: [missing] },
    { items: [early], number: 1, tat: 'soon' },
    { items: [late], number: 2, tat: 'soon' },
    { items: [beyond, unknown] },
  ]);
  // A single shipment needs no number.
  expect(shipmentsOf([item(1)], 1)).toEqual([{ items: [item(1)] }]);
  expect(shipmentsOf([item(1)], 0)).toEqual([{ items: [item(1)] }]);
});

test.each([
  [{ cashback: 3, itemCouponCashback: 1.5 }, true, 'total', '4.50 HCs'],
  [{ cashback: 3, itemCouponCashback: 0 }, true, 'orvana', '3 HCs'],
  [{ cashback: 3, itemCouponCashback: 1.5 }, false, 'coupon', '1.50 HCs'],
])('%j brings back credits, to a member: %s', (item, isMember, kind, credits) => {
  expect(cashbackOf(item, isMember)).toEqual({ kind, credits });
});
