/*
 * Checks the sums of priceItems on real catalogue products, with figures that can be worked out by
 * hand. Most cases go through the price helper, which puts a chosen number of syrups beside one
 * pack of vitamins, so the quantity alone moves the cart across the limits for delivery, coupons
 * and gifts. The syrup sells at 163.68 and the vitamins at 119, which makes 282.68 for one of each
 * and 446.36 with two syrups.
 */
import { productOf } from './catalogue.ts';
import { priceItems } from './pricing.ts';

const syrup = productOf('velora-lactulose-10-g-15-ml-solution-200-ml')!; // ₹186, 12% off
const vitamins = productOf('velora-life-vitamin-c-500-mg-chewable-tablets-30-tablets')!; // ₹149, 20% off
const bandages = productOf('velora-life-adhesive-bandages-20-pieces')!; // ₹45, 10% off
/**
 * Somebody with benefits counts as a member unless told otherwise; the fourth argument sets apart
 * a member who does without them.
 */
const price = (quantity: number, coupon = '', benefits = false, isMember = benefits) =>
  priceItems(
    [
      { product: syrup, quantity },
      { product: vitamins, quantity: 1 },
    ],
    { pincode: '500033', coupon, isMember, benefits, planPrice: 0 },
  );

test('takes a coupon only off what it makes cheaper, and no more than it promises', () => {
  const [without, reduced, capped] = [price(2), price(2, 'WELLNESS20'), price(20, 'WELLNESS20')];
  // A fifth of 186 is 37.20, more than the 22.32 already off the syrup. A fifth of 149 is 29.80,
  // less than the 30 already off the vitamins, so they keep their price.
  expect(reduced.items.map((item) => [item.couponStatus, item.couponDiscount])).toEqual([
    ['APPLIED', 37.2],
    ['ITEM_AT_HIGHER_DISCOUNT', 0],
  ]);
  expect(reduced.amount.estimatedAmountPreCoupon).toBe(without.amount.estimatedAmount);
  // Two syrups at 37.20 - 22.32 = 14.88 each make 29.76.
  expect(reduced.amount.estimatedAmount).toBeCloseTo(without.amount.estimatedAmount - 29.76);
  // The discount that the item had before is no saving of the coupon's.
  expect(reduced.amount.couponSavings).toBeCloseTo(29.76);
  expect(reduced.amount.cartSavings).toBe(without.amount.cartSavings);
  // Twenty syrups would bring 297.60, so the scale cuts each to about 10. The tolerance leaves
  // room for rounding down per unit.
  expect(capped.amount.estimatedAmountPreCoupon - capped.amount.estimatedAmount).toBeCloseTo(200, 0);
});

test.each([
  ['an unknown code', 1, 'FREE', /not valid/],
  ['another line of business', 1, 'DOCTOR100', /not valid/],
  ['too small a cart', 1, 'WELLNESS20', /Add items worth ₹17.32 more/],
])('says why a coupon does not apply: %s', (_name, quantity, code, reason) => {
  const { coupon, amount } = price(quantity, code);
  // A refused coupon comes back as the code with a reason, and the cart is priced as if none had
  // been given.
  expect(coupon).toMatchObject({ code, reason: expect.stringMatching(reason) });
  expect(amount.couponSavings).toBe(0);
});

test('delivers free of charge from ₹300, and to members from ₹150', () => {
  // No syrup leaves 119, below the 250 from which the charge is reduced.
  expect(price(0).amount).toMatchObject({ deliveryCharges: 49, standardDeliveryCharge: 49 });
  // 282.68 lies between 250 and 300: the reduced charge applies, and 17.32 is missing for free
  // delivery.
  expect(price(1).amount).toMatchObject({ deliveryCharges: 25, freeDeliveryAmount: 17.32 });
  expect(price(2).amount).toMatchObject({ deliveryCharges: 0, isDeliveryFree: true });
  const { amount } = price(1, '', true);
  expect(amount).toMatchObject({ deliveryCharges: 0, orvanaCashBack: 14.13, totalCashBack: 14.13 });
  const conditions = { pincode: '500033', coupon: '', isMember: true, benefits: true, planPrice: 0 };
  const small = priceItems([{ product: bandages, quantity: 1 }], conditions);
  // A member's 40.50 stays under 150, so the reduced charge remains and 109.50 is missing.
  expect(small.amount).toMatchObject({
    deliveryCharges: 25,
    isDeliveryFree: false,
    freeDeliveryAmount: 109.5,
  });
});

test.each([
  ['bandages', 'velora-life-adhesive-bandages-20-pieces', 5],
  ['what babies need', 'ambeeloo-baby-lotion-100-ml', 10],
  ['wipes', 'ambeeloo-baby-wipes-72-wipes', 0],
])('gives members credits for %s', (_name, sku, percentage) => {
  const product = productOf(sku)!;
  const conditions = { pincode: '500033', coupon: '', isMember: true, benefits: true, planPrice: 0 };
  const { items } = priceItems([{ product, quantity: 2 }], conditions);
  // Credits are rounded to the paisa, hence the loose comparison.
  expect(items[0]!.cashback).toBeCloseTo((2 * product.sellingPrice * percentage) / 100, 1);
});

test('lets members use their coupons also without their benefits, and sends a gift with a large cart', () => {
  expect(price(3, 'ORVANA25', false, true).coupon).toMatchObject({ coupon: { code: 'ORVANA25' } });
  expect(price(3, 'ORVANA25').coupon).toMatchObject({ reason: expect.stringContaining('members') });
  const { items, amount } = price(15);
  // Fifteen syrups and the vitamins come to 2574.20, past the 2000 from which a gift is added as
  // the last item.
  expect(items[2]).toMatchObject({ isGift: true, quantity: 1, product: { price: 0 } });
  expect(amount.estimatedAmount).toBeCloseTo(15 * syrup.sellingPrice + vitamins.sellingPrice);
  // A return could not tell a free piece from those that were bought.
  const conditions = { pincode: '500033', coupon: '', isMember: false, benefits: false, planPrice: 0 };
  // Sixty packs cost 2430, enough for the gift, but it is the same product and is left out.
  expect(priceItems([{ product: bandages, quantity: 60 }], conditions).items).toHaveLength(1);
});
