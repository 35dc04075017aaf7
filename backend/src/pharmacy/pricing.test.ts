import { productOf } from './catalogue.ts';
import { priceItems } from './pricing.ts';

const syrup = productOf('velora-lactulose-10-g-15-ml-solution-200-ml')!; // ₹186, 12% off
const vitamins = productOf('velora-life-vitamin-c-500-mg-chewable-tablets-30-tablets')!; // ₹149, 20% off
const price = (quantity: number, coupon = '', benefits = false) =>
  priceItems(
    [
      { product: syrup, quantity },
      { product: vitamins, quantity: 1 },
    ],
    { pincode: '500033', coupon, benefits, planPrice: 0 },
  );

test('takes a coupon only off what it makes cheaper, and no more than it promises', () => {
  const [without, reduced, capped] = [price(2), price(2, 'WELLNESS20'), price(20, 'WELLNESS20')];
  expect(reduced.items.map((item) => [item.couponStatus, item.couponDiscount])).toEqual([
    ['APPLIED', 37.2],
    ['ITEM_AT_HIGHER_DISCOUNT', 0],
  ]);
  expect(reduced.amount.estimatedAmountPreCoupon).toBe(without.amount.estimatedAmount);
  expect(reduced.amount.estimatedAmount).toBeCloseTo(without.amount.estimatedAmount - 29.76);
  expect(capped.amount.estimatedAmountPreCoupon - capped.amount.estimatedAmount).toBeCloseTo(200, 0);
});

test.each([
  ['an unknown code', 1, 'FREE', /not valid/],
  ['another line of business', 1, 'DOCTOR100', /not valid/],
  ['too small a cart', 1, 'WELLNESS20', /Add items worth ₹17.12 more/],
])('says why a coupon does not apply: %s', (_name, quantity, code, reason) => {
  const { coupon, amount } = price(quantity, code);
  expect(coupon).toMatchObject({ code, reason: expect.stringMatching(reason) });
  expect(amount.couponSavings).toBe(0);
});

test('delivers free of charge to members and from ₹300', () => {
  expect(price(1).amount).toMatchObject({ deliveryCharges: 49, freeDeliveryAmount: 17.12 });
  expect(price(2).amount).toMatchObject({ deliveryCharges: 0, isDeliveryFree: true });
  const { amount } = price(1, '', true);
  expect(amount).toMatchObject({ deliveryCharges: 0, orvanaCashBack: 14.14, totalCashBack: 14.14 });
});
