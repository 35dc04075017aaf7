/*
 * Runs cart items through line items, slot input, resampling and coupon handling, with one item
 * whose three pairs of prices tell which plan was charged. The variants `member` and `special`
 * differ from it only in `groupPlan`. Line items are built per patient from the selected items,
 * and a coupon then changes the plan, the price or the list price. The last test covers `planned`,
 * which stores the plan under a coupon in the item itself and has to be reversible.
 */
import * as coupons from './coupons';
import * as lines from './lines';
import type { DiagnosticsCartItem } from './types';

/**
 * The special prices differ on purpose: 800 for everybody, 700 for members, 750 for the special
 * discount. The list prices are all 1000, so a wrong plan shows in `price` and not in `mrp`.
 */
const item: DiagnosticsCartItem = {
  id: '12',
  price: 1000,
  specialPrice: 800,
  orvanaPrice: 1000,
  orvanaSpecialPrice: 700,
  discountPrice: 1000,
  discountSpecialPrice: 750,
  isSelected: true,
};
const member = { ...item, groupPlan: 'ORVANA' };
const special = { ...item, groupPlan: 'SPECIALDISCOUNTS' };
const cartOf = (...cartItems: DiagnosticsCartItem[]) => ({ patientId: 'A', cartItems });
/**
 * `more` is spread last, so it can replace `diagnostics` as a whole, and `discountAmt` then no
 * longer counts. The numeric `testId` has to match the item's '12'.
 */
const coupon = (discountAmt: number, more = {}) => ({
  orvanaBenefits: true,
  diagnostics: [{ testId: 12, discountAmt, onMrp: false }],
  ...more,
});
const onMrp = { diagnostics: [{ testId: '12', discountAmt: 100, onMrp: true }] };

// The plan is settled before the discount comes off. When the coupon ends the members' plan, the
// price goes back from 700 to 800, and 100 off gives 700 again, now under 'ALL'. In the row with
// `onMrp`, the 0 is overridden by the 100 of that object. The discount of 12.35 is first rounded
// to 12.4, and 700 less 12.4 is 687.6.
test.each([
  ['members pay their price', member, true, undefined, [700, 'ORVANA']],
  ['others do not', member, false, undefined, [800, 'ALL']],
  ['a special discount is for all', special, false, undefined, [750, 'SPECIALDISCOUNTS']],
  ['a coupon comes off the price of members', member, true, coupon(100), [600, 'ORVANA']],
  ['or takes its place', member, true, coupon(100, { orvanaBenefits: false }), [700, 'ALL']],
  ['a coupon on the list price ends a special discount', special, false, coupon(0, onMrp), [700, 'ALL']],
  ['discounts have one decimal', member, true, coupon(12.35), [687.6, 'ORVANA']],
  [
    'a coupon for another test changes nothing',
    special,
    true,
    { diagnostics: [] },
    [750, 'SPECIALDISCOUNTS'],
  ],
])('%s', (_, cartItem, isMember, result, [price, groupPlan]) => {
  const [patient] = lines.createPatientObjLineItems([cartOf(cartItem)], isMember, [], result);
  expect(patient).toMatchObject({
    totalPrice: price,
    lineItems: [{ itemId: 12, price, groupPlan, mrp: 1000 }],
  });
});

test('a discount can come off the list price instead', () => {
  // With `isMrp` the 100 comes off the list price, 1000 to 900, while the charged price stays at
  // the members' 700.
  const [patient] = lines.createPatientObjLineItems([cartOf(member)], true, [], coupon(100, { isMrp: true }));
  expect(patient?.lineItems[0]).toMatchObject({ price: 700, mrp: 900, couponDiscAmount: 100 });
});

test('each test keeps its own preparation, and only what is selected is booked', () => {
  const reports = [
    { itemId: 5, itemPrepration: 'Fast for ten hours' },
    { itemId: 12, itemPrepration: '' },
  ];
  // Patient A has nothing selected and must vanish from the result. Both items of patient B cost
  // 800 without a membership, which makes the total of 1600.
  const carts = [
    cartOf({ ...item, isSelected: false }),
    { patientId: 'B', cartItems: [item, { ...item, id: 5 }] },
  ];
  // The missing longitude is expected as 0, and the latitude given as text as a number.
  const address = { id: 'home', zipcode: '500030', latitude: '17.3' };
  const served = { cityId: '9', stateId: 0, city: 'Hyderabad' };
  expect(lines.createSlotInput(address, served, carts, { isMember: false, reports })).toMatchObject({
    addressObject: { patientAddressID: 'home', city: 'Hyderabad', latitude: 17.3, longitude: 0 },
    lineItems: [
      {
        patientID: 'B',
        lineItems: [{ preTestingRequirement: null }, { preTestingRequirement: 'Fast for ten hours' }],
      },
    ],
    total: 1600,
    serviceabilityObj: { cityID: 9, stateID: 0 },
  });
});

test('a second sample costs nothing', () => {
  // The discount equals the whole list price of 500, not the 400 that stands in `price`; both
  // figures are passed on unchanged.
  const again = lines.createRejectedItemsCartItems([{ itemId: 12, itemName: 'Sugar', mrp: 500, price: 400 }]);
  const [patient] = lines.createResampleObjLineItems([{ patientId: 'A', cartItems: again }]);
  expect(patient?.lineItems).toMatchObject([{ itemId: 12, mrp: 500, price: 400, couponDiscAmount: 500 }]);
});

test('a coupon is checked against the prices that are charged', () => {
  // The special discount of 750 holds without a membership. Two inclusions make the item a
  // package, a single one a test.
  const carts = [
    cartOf({ ...special, inclusions: [7, 8] }),
    { patientId: 'B', cartItems: [{ ...special, inclusions: [7] }] },
  ];
  expect(coupons.createDiagnosticValidateCouponLineItems(carts, false)).toMatchObject([
    { testId: 12, mrp: 1000, specialPrice: 750, quantity: 1, type: 'package' },
    { testId: 12, type: 'test' },
  ]);
});

test('the own membership is named once', () => {
  const running = { velora: [{ status: 'Active', plan_id: 'P1' }] };
  const ids = (isMember: boolean, planId: string) =>
    coupons.createPackageIdForDiagnosticCoupons(running, {
      isPlanInCart: false,
      isMember,
      status: 'active',
      planId,
    });
  // The plan passed in is added for a member only, and not a second time when the running plans
  // already name it.
  expect([ids(true, 'P1'), ids(true, 'P2'), ids(false, 'P2')]).toEqual([
    ['VELORA:P1'],
    ['VELORA:P1', 'VELORA:P2'],
    ['VELORA:P1'],
  ]);
});

test('a coupon ends plans in the whole cart, and gives them back when it goes', () => {
  // The parameters `coupon` and `item` hide the helpers of the same names above.
  const planIn = (coupon: lines.CouponResult | undefined, isMember: boolean, item: DiagnosticsCartItem) =>
    coupons.planned(item, isMember, coupon).groupPlan;
  const pack = { ...member, packageMrp: 5000 };
  const reduced = { ...special, orvanaSpecialPrice: 800 };
  // Ending a plan must not lose what is needed to restore it: calling `planned` again without a
  // coupon has to give back an equal item, also for a package with its own list price and for one
  // whose special discount of 750 beats the members' 800.
  for (const one of [member, pack, reduced]) {
    const ended = coupons.planned(one, true, onMrp);
    expect(ended.groupPlan).toBe('ALL');
    expect(coupons.planned(ended, true)).toEqual(one);
  }
  expect(planIn({ orvanaBenefits: true }, true, member)).toBe('ORVANA');
  expect(planIn({ orvanaBenefits: false }, true, member)).toBe('ALL');
  // Losing the members' benefits does not touch a special discount, since that plan does not
  // depend on membership.
  expect(planIn({ orvanaBenefits: false }, true, reduced)).toBe('SPECIALDISCOUNTS');
  expect(planIn({ orvanaBenefits: true }, false, member)).toBe('ALL');
  // Here the price for everybody equals the special discount, 750 each, and the tie leaves the
  // plan as it was.
  const soldBySpecialAlone = { ...reduced, specialPrice: 750 };
  expect(planIn({ orvanaBenefits: true }, true, soldBySpecialAlone)).toBe('SPECIALDISCOUNTS');
});
