import { signInForTests } from '../../jest/signIn';
import * as coupons from './coupons';

const products = [{ sku: 'a', quantity: 2, specialPrice: 250 }];

test('lists the coupons of each line of business', async () => {
  for (const type of ['Pharmacy', 'Consult', 'diag', 'Subs']) {
    const { data } = await coupons.fetchValidatedCoupons({ type, billAmount: 600 });
    const listed = data.response!.flatMap(({ couponDescList }) => couponDescList ?? []);
    expect(listed).toContainEqual(expect.objectContaining({ valid: true, showCoupon: true }));
  }
  const { data } = await coupons.fetchAutoApplyCoupon({ type: 'Consult', packageId: 'VELORA:orvana-3' });
  expect(data).toMatchObject({ errorCode: 0, response: [{ coupon: 'HEALTHY50' }] });
});

const checks: [string, object][] = [
  ['wellness20', { valid: true, discount: 100 }],
  ['CASHBACK15', { valid: true, discount: 0, cashback: 75 }],
  ['NOTHING', { valid: false, reason: 'This coupon is not valid.' }],
  ['MONSOON30', { valid: false, reason: 'This coupon has expired.' }],
  ['ORVANA25', { valid: false, reason: 'This coupon is for Orvana members.' }],
  ['TESTS15', { valid: false, reason: 'This coupon is not valid.' }],
];
test.each(checks)('judges a pharmacy coupon: %s', async (coupon, response) => {
  const { data } = await coupons.validateConsultCoupon({ coupon, products });
  expect(data).toMatchObject({ errorCode: 0, response });
});

test('members use their own coupons, and nobody asks in the name of another number', async () => {
  const { idToken } = await signInForTests('9816000021');
  const check = (mobile: string) =>
    coupons.validateConsultCoupon({ coupon: 'ORVANA25', mobile, products }, idToken);
  expect((await check('+919816000021')).data.response).toMatchObject({ valid: true, discount: 125 });
  await expect(check('+919816000022')).rejects.toMatchObject({ response: { status: 403 } });
});

test('shows what a pharmacy coupon brings, without those that have run out', async () => {
  const [forProduct, forAll] = await Promise.all([
    coupons.fetchCouponsPDP({ type: 'Pharmacy', sku: 'MED1001' }),
    coupons.getSpecialOffersPageCoupons(),
  ]);
  const codes = forAll.data.response!.map(({ couponCode }) => couponCode);
  expect(forProduct.data.response!.map(({ couponCode }) => couponCode)).toEqual(codes);
  expect(codes).toContain('WELLNESS20');
  expect(codes).not.toContain('MONSOON30');
});
