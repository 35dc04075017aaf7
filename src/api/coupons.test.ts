/*
 * Checks which coupons are listed, applied without asking, accepted or refused. A refused coupon
 * is still a handled request with `errorCode` 0, so the tests read `valid` and `reason`; only
 * asking for somebody else's number rejects. Most amounts follow from one small cart, and a
 * product with a list price shows how a coupon and a sale combine.
 */
import { signInForTests } from '../../jest/signIn';
import * as coupons from './coupons';

/**
 * Two pieces at 250 make 500, the sum behind the amounts below: a discount of 100 is 20% of it, a
 * cashback of 75 is 15%.
 */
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

/**
 * The first code is in small letters on purpose of the check: case does not matter. Cashback
 * leaves the discount at 0.
 */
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
  // The token stays that of the signed-in user while the number varies, so only the number decides
  // between the two results.
  const check = (mobile: string) =>
    coupons.validateConsultCoupon({ coupon: 'ORVANA25', mobile, products }, idToken);
  // 25% of 500 is 125.
  expect((await check('+919816000021')).data.response).toMatchObject({ valid: true, discount: 125 });
  await expect(check('+919816000022')).rejects.toMatchObject({ response: { status: 403 } });
});

test('judges products as their cart will', async () => {
  // The syrup sells 12% below its list price, of which a coupon takes its share.
  const syrup = [{ sku: 'velora-lactulose-10-g-15-ml-solution-200-ml', quantity: 2, mrp: 186 }];
  const { data } = await coupons.fetchValidatedCoupons({ type: 'Pharmacy', products: syrup });
  // Two at 186 list for 372. The coupon's 20% of that is 74.40, of which the sale has already
  // given 12%, or 44.64, so 29.76 is left to save.
  expect(data.response!.flatMap(({ couponDescList }) => couponDescList ?? [])).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ coupon: 'WELLNESS20', valid: true, savings: 29.76 }),
      expect.objectContaining({ coupon: 'MEDS10', valid: false }),
    ]),
  );
});

test('shows the coupons that a reader can use, without those that have run out', async () => {
  // Takes the pending request, not its reply, so each expectation stays one line.
  const codesOf = async (asked: ReturnType<typeof coupons.getSpecialOffersPageCoupons>) =>
    (await asked).data.response!.map(({ couponCode }) => couponCode);
  const product = { type: 'Pharmacy', sku: 'MED1001' };
  // Compares the whole list, so the order counts too, and a coupon that has run out would fail the
  // test.
  expect(await codesOf(coupons.getSpecialOffersPageCoupons())).toEqual([
    'WELLNESS20',
    'MEDS10',
    'CASHBACK15',
    'ORVANA25',
    'MEDSWITHCREDITS',
    // Free delivery needs none.
    '',
  ]);
  expect(await codesOf(coupons.fetchCouponsPDP(product))).toEqual([
    'WELLNESS20',
    'CASHBACK15',
    'MEDSWITHCREDITS',
  ]);
  // The same product again; only the package is added, and it brings in the members' coupon.
  const asMember = { ...product, packageId: 'VELORA:ORVANAPlan' };
  expect(await codesOf(coupons.fetchCouponsPDP(asMember))).toContain('ORVANA25');
});
