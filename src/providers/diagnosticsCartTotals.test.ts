/*
 * Checks `cartTotals` in two ways. The table-driven test prices the same items once with the back
 * end's functions, through `asked`, and once as a cart, and wants one total from both. The charges
 * and the discount that `cartTotals` receives there come from the back-end result, so what is
 * really compared is the price of the items. The tests after it build one-item carts by hand with
 * `item` and `cartOf`, and pin single rules with fixed sums.
 */
import { couponOn } from '../../backend/src/core/coupons.ts';
import { chargesFor } from '../../backend/src/labTests/charges.ts';
import { cityWith } from '../../backend/src/labTests/cities.ts';
import { itemRecord } from '../../backend/src/labTests/itemRecords.ts';
import { itemWith } from '../../backend/src/labTests/items.ts';
import { applyCoupon, priced } from '../../backend/src/labTests/lines.ts';
import { cartPricesOf } from '@/helpers/labTests/prices';
import { cartTotals } from './diagnosticsCartTotals';
import { diagnosticsCartValues, type DiagnosticsCartItem } from './diagnosticsCartValues';

const HYDERABAD = 9;
const MUMBAI = 16;

/**
 * `patients` holds item ids, one inner array per person. `city` gets its default both in `asked`
 * and in the test body; the two must stay equal, or the two sides would price for different
 * cities.
 */
type Cart = {
  patients: number[][];
  isMember?: boolean;
  buysPlan?: boolean;
  coupon?: string;
  isEarly?: boolean;
  city?: number;
};

/**
 * Runs the back end's record of an item through the app's own `cartPricesOf`, so that this mapping
 * is tested along with the sums. Both lookups are asserted to succeed, so a row may name just ids
 * and cities that the helpers know.
 */
function itemOf(id: number, city: number): DiagnosticsCartItem {
  const record = itemRecord(itemWith(id)!, cityWith(city)!, '');
  return { id, isSelected: true, ...cartPricesOf(record.diagnosticPricing, record.packageCalculatedMrp) };
}

/** What the back end asks for when the cart is booked. */
function asked(
  items: DiagnosticsCartItem[],
  { coupon, isEarly = false, city = HYDERABAD }: Cart,
  isMember: boolean,
) {
  // The member plan is asked for by members alone; anybody else gets the same item under `ALL`.
  // `cartTotals` needs no such change, because it is told about the membership separately.
  const wanted = items.map(({ id, groupPlan }) => ({
    itemId: Number(id),
    groupPlan: groupPlan === 'ORVANA' && !isMember ? 'ALL' : groupPlan,
  }));
  const result = priced(wanted as Parameters<typeof priced>[0], cityWith(city)!, isMember);
  if ('refusal' in result) throw new Error(result.refusal.message);
  // Summed before the coupon is applied, because the charges and the coupon's worth are reckoned
  // from this amount. `total` adds the lines up again afterwards, so that prices which the coupon
  // has changed count there.
  const amount = result.lines.reduce((sum, { price }) => sum + price, 0);
  const refusal = coupon && applyCoupon(coupon, result.lines, isMember);
  if (refusal) throw new Error(refusal.message);
  const { collection, distance } = chargesFor(amount, isEarly);
  const worth = coupon ? couponOn(coupon, 'diag', amount, isMember) : undefined;
  return {
    collection,
    distance,
    discount: worth && 'discount' in worth ? worth.discount : 0,
    total: result.lines.reduce((sum, { price }) => sum + price, collection + distance),
  };
}

test.each<[string, Cart]>([
  ['a test', { patients: [[101]] }],
  ['a test for a member', { patients: [[101]], isMember: true }],
  ['a test with the membership in the cart', { patients: [[101]], buysPlan: true }],
  ['a package', { patients: [[201]] }],
  ['a package for a member', { patients: [[201]], isMember: true }],
  ['a special discount', { patients: [[103]] }],
  ['a special discount for a member', { patients: [[103, 206]], isMember: true }],
  ['a family', { patients: [[101, 104], [101], [204, 102]] }],
  ['a family of a member', { patients: [[101, 104], [101], [204, 102]], isMember: true }],
  ['a coupon', { patients: [[105, 103]], coupon: 'TESTS15' }],
  ['a coupon of a member', { patients: [[201], [103]], coupon: 'TESTS15', isMember: true }],
  ['an early visit', { patients: [[102]], isEarly: true }],
  ['another city', { patients: [[203], [101, 103]], city: MUMBAI, isMember: true }],
])('asks for what the back end asks for: %s', (_, cart) => {
  const { patients, isMember = false, buysPlan = false, city = HYDERABAD } = cart;
  // Every patient also gets an item that is not selected. It is filtered out of what the back end
  // is asked for, so a total that counted it would no longer match.
  const patientCartItems = patients.map((ids, index) => ({
    patientId: String(index),
    cartItems: [...ids.map((id) => itemOf(id, city)), { ...itemOf(108, city), isSelected: false }],
  }));
  const items = patientCartItems.flatMap(({ cartItems }) => cartItems.filter(({ isSelected }) => isSelected));
  const due = asked(items, cart, isMember || buysPlan);
  // Just the discount is handed over, not the coupon itself, so no item changes its plan here.
  const totals = cartTotals({
    ...diagnosticsCartValues,
    patientCartItems,
    isDiagnosticOrvanaSubscription: isMember,
    isOrvanaAddedToCart: buysPlan,
    couponDiscount: due.discount,
    modifyHcCharges: due.collection,
    distanceCharges: due.distance,
  });
  expect(totals.grandTotal).toBeCloseTo(due.total, 2);
  const { totalPriceExcludingAnyDiscounts: undiscounted, cartSaving, orvanaSaving } = totals;
  const isMemberPriced = isMember || buysPlan;
  // The amounts shown must add up to the amount charged. For anybody but a member `orvanaSaving`
  // is what membership would save, not a saving already made, so it is left out.
  expect(
    undiscounted -
      cartSaving -
      (isMemberPriced ? orvanaSaving : 0) -
      due.discount +
      due.collection +
      due.distance,
  ).toBeCloseTo(totals.grandTotal, 2);
});

const item = (prices: Partial<DiagnosticsCartItem>): DiagnosticsCartItem => ({
  id: 7,
  isSelected: true,
  ...prices,
});
const cartOf = (...cartItems: DiagnosticsCartItem[]) => [{ patientId: 'asha', cartItems }];

test('tells charges, coupon and savings apart', () => {
  const patientCartItems = cartOf(item({ groupPlan: 'ALL', price: 500, specialPrice: 400 }));
  // The item costs 400 after a saving of 100 on its list price; 400 + 100 for the visit - 50 for
  // the coupon = 450.
  expect(
    cartTotals({ ...diagnosticsCartValues, patientCartItems, couponDiscount: 50, modifyHcCharges: 100 }),
  ).toMatchObject({
    cartTotal: 500,
    cartSaving: 100,
    orvanaSaving: 0,
    deliveryCharges: 100,
    grandTotal: 450,
  });
});

test('a coupon can pay for the visit, as long as it is there', () => {
  const patientCartItems = cartOf(item({ groupPlan: 'ALL', price: 500, specialPrice: 400 }));
  // `modifyHcCharges` is the part that is added to the total; `hcCharges` is merely reported. The
  // total without a coupon is therefore 400 + 50 + 100 = 550, not 600.
  const visit = { hcCharges: 50, modifyHcCharges: 50, distanceCharges: 100, waiveOffCollectionCharges: true };
  const cart = { ...diagnosticsCartValues, patientCartItems, ...visit };
  const free = { grandTotal: 400, hcCharges: 0, distanceCharges: 0 };
  expect(cartTotals({ ...cart, coupon: { coupon: 'X' } })).toMatchObject(free);
  // The waiver is still set here, but counts for nothing without a coupon.
  expect(cartTotals(cart)).toMatchObject({ grandTotal: 550, hcCharges: 50 });
});

test('tells what membership saves beside the package', () => {
  const plan = {
    groupPlan: 'ORVANA',
    price: 1000,
    specialPrice: 900,
    orvanaPrice: 1000,
    orvanaSpecialPrice: 700,
  };
  const cart = { ...diagnosticsCartValues, patientCartItems: cartOf(item({ ...plan, packageMrp: 1200 })) };
  // For a member the 500 between 1200 and 700 is split at the list price: 1200 - 1000 = 200 is the
  // package's saving and 1000 - 700 = 300 the membership's.
  expect(cartTotals({ ...cart, isDiagnosticOrvanaSubscription: true })).toMatchObject({
    totalPriceExcludingAnyDiscounts: 1200,
    cartSaving: 200,
    orvanaSaving: 300,
    grandTotal: 700,
  });
  // Without membership the whole 1200 - 900 = 300 is cart saving, and `orvanaGrandTotal` still
  // tells the member's price.
  expect(cartTotals(cart)).toMatchObject({ cartSaving: 300, grandTotal: 900, orvanaGrandTotal: 700 });
});

test('a coupon on the list price takes the place of a special discount', () => {
  const special = item({
    groupPlan: 'SPECIALDISCOUNTS',
    price: 600,
    specialPrice: 450,
    discountSpecialPrice: 360,
  });
  const cart = { ...diagnosticsCartValues, patientCartItems: cartOf(special) };
  expect(cartTotals(cart).grandTotal).toBe(360);
  // The id is text here and a number on the item: the two are compared as numbers.
  const couponOnMrp = [{ testId: '7', onMrp: true }];
  // The item is priced as `ALL`, so 450 replaces 360. `couponDiscount` stays 0 in this cart, so
  // nothing further comes off.
  expect(cartTotals({ ...cart, couponOnMrp, coupon: { coupon: 'X' } }).grandTotal).toBe(450);
  expect(cartTotals({ ...cart, couponOnMrp }).grandTotal).toBe(360);
});

test('counts the order that is changed before the cart, and asks nothing for a second sample', () => {
  const one = cartOf(item({ groupPlan: 'ALL', price: 100, specialPrice: 90 }));
  const other = cartOf(item({ groupPlan: 'ALL', price: 500, specialPrice: 400 }));
  const cart = {
    ...diagnosticsCartValues,
    modifyHcCharges: 50,
    distanceCharges: 100,
    resamplePatientCart: other,
  };
  // Both side carts are filled, and the modified one wins: 90 + 50 + 100 = 240.
  expect(cartTotals({ ...cart, modifiedPatientCart: one }).grandTotal).toBe(240);
  // With the resample cart alone the full 500 counts as saved, and the distance charge of 100 is
  // not asked for either.
  expect(cartTotals(cart)).toMatchObject({
    cartTotal: 500,
    deliveryCharges: 0,
    cartSaving: 500,
    grandTotal: 0,
  });
});
