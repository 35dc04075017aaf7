/*
 * Checks which plan ids go with a coupon and how a coupon check ends. The coupon service is
 * mocked, so each case decides the answer or the failure. A shared helper starts the check and
 * hands back the unsettled promise with both callbacks, since their calls matter as much as the
 * outcome.
 */
import { validateConsultCoupon } from '@/api/coupons';
import { getPackageIds, validateCoupon } from './coupons';
import { formatToCartItem } from './pharmacy/items';

jest.mock('@/api/coupons', () => ({ validateConsultCoupon: jest.fn() }));
const service = jest.mocked(validateConsultCoupon);

test('package ids name the running plans and the one being bought', () => {
  // The status matches in any case, and the family name is written in capitals. The expired plan
  // is left out.
  const plans = {
    vara: [
      { status: 'Active', plan_id: 'P1' },
      { status: 'expired', plan_id: 'P2' },
    ],
  };
  const planPurchaseDetails = { subPlanId: 'S1' };
  expect(getPackageIds(plans, { planPurchaseDetails, orvanaAddedToCart: true })).toEqual([
    'VARA:P1',
    'VELORA:S1',
  ]);
  // A plan in the cart without either mark of being applied or added is not counted.
  expect(getPackageIds(plans, { planPurchaseDetails })).toEqual(['VARA:P1']);
  expect(getPackageIds(null)).toEqual([]);
});

const item = formatToCartItem({
  id: 1,
  sku: 'A',
  price: 120,
  special_price: 99.5,
  type_id: 'Pharma',
  image: '',
  is_in_stock: 1,
  sell_online: 1,
  MaxOrderQty: 5,
});

/**
 * Takes the service's answer, or an Error to make the request fail. The outcome is returned
 * without waiting, so that a test can expect a rejection; await it before looking at the
 * callbacks.
 */
function validate(answer: unknown) {
  // Clears earlier calls, so that the last call belongs to this check.
  service.mockReset();
  service.mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return { data: answer } as never;
  });
  const onAccepted = jest.fn();
  const onFreeProducts = jest.fn();
  const outcome = validateCoupon({
    coupon: 'SAVE10',
    successMessage: 'Saved',
    pincode: '500033',
    mobileNumber: '9111120013',
    cartTotal: 298.3,
    amountToSubtract: 99,
    items: [{ ...item, quantity: 3 }],
    token: 'T',
    onAccepted,
    onFreeProducts,
  });
  return { outcome, onAccepted, onFreeProducts };
}

const products = [
  { sku: 'A', couponFree: 1, quantity: 1 },
  { sku: 'B', couponFree: 1, quantity: 1 },
  { sku: 'C', couponFree: 0, quantity: 1 },
];
/**
 * A is in the cart three times and takes that quantity; B is not in the cart and keeps its own 1.
 * C is not free and drops out.
 */
const free = [
  { sku: 'A', couponFree: 1, quantity: 3 },
  { sku: 'B', couponFree: 1, quantity: 1 },
];

test('a coupon that applies', async () => {
  const { outcome, onAccepted, onFreeProducts } = validate({
    errorCode: 0,
    response: { valid: true, discount: 10, products },
  });
  await expect(outcome).resolves.toBe('success');
  expect(onAccepted).toHaveBeenCalledWith(expect.objectContaining({ discount: 10, message: 'Saved' }));
  expect(onFreeProducts).toHaveBeenCalledWith(free);
  // The bill is 298.3 less 99, sent as text with two decimals.
  expect(service.mock.lastCall?.[0]).toMatchObject({
    billAmount: '199.30',
    products: [{ sku: 'A', categoryId: 'Pharma', mrp: 120, quantity: 3, specialPrice: 99.5 }],
  });
});

// The last number is how often free products are announced. A refusal that lists products still
// announces them once; an error code or a failed request does not.
test.each([
  ['Only for members', { errorCode: 0, response: { valid: false, reason: 'Only for members', products } }, 1],
  ['No such coupon', { errorCode: 7, errorMsg: 'No such coupon' }, 0],
  ['Sorry, unable to validate coupon right now.', new Error('offline'), 0],
])('a coupon refused with "%s"', async (reason, answer, freeProductsSeen) => {
  const { outcome, onAccepted, onFreeProducts } = validate(answer);
  await expect(outcome).rejects.toBe(reason);
  expect(onAccepted).not.toHaveBeenCalled();
  expect(onFreeProducts).toHaveBeenCalledTimes(freeProductsSeen);
});
