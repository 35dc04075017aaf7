/*
 * Checks the pure functions of the cart totals without rendering anything. Small builders make a
 * cart with just the amounts a case needs, and tables of cases then pin the text of the delivery
 * and coupon lines, the savings summary, the order of the next steps and the rule for a missing
 * prescription. Expected values are finished strings, so a change in the money formatting shows up
 * here too.
 */
import { isPrescriptionMissing, nextStep, savingsOf, totalLines } from './model';

type Cart = Parameters<typeof totalLines>[0];
/**
 * The cast lets a case leave out the fields it does not use. Extra fields are spread last, so they
 * replace the null coupon and subscription.
 */
const cartWith = (serverCartAmount: object, more: object = {}) =>
  ({ serverCartAmount, cartCoupon: null, cartSubscriptionDetails: null, ...more }) as unknown as Cart;

/**
 * The default place: cases override only what they are about.
 */
const here = { isCartScreen: true, hasAddress: true, isOrvanaCart: false, healthCreditsUsed: 0 };
/**
 * Gives undefined when no line has the label, which is how the cases below state that a line is
 * absent.
 */
const labelled = (cart: Cart, label: string, place: Partial<typeof here> = {}) =>
  totalLines(cart, { ...here, ...place }).find((line) => line.label === label);

/**
 * The charge of 25 is below the usual 49, so the delivery counts as reduced, by 24.
 */
const subsidised = { deliveryCharges: 25, standardDeliveryCharge: 49, isDeliveryFree: false };
/**
 * Keeps the charge of 25 to show that the free flag wins over it.
 */
const free = { ...subsidised, isDeliveryFree: true };

const isSaving = true;
test.each([
  ['free', free, {}, { before: '₹49', value: 'FREE', isSaving }],
  [
    'free for members',
    free,
    { isOrvanaCart: true },
    { note: '(Free for Orvana Members)', before: '₹49', value: 'FREE', isSaving },
  ],
  ['reduced', subsidised, {}, { before: '₹49', value: '₹25', isSaving }],
  [
    'reduced for members',
    subsidised,
    { isOrvanaCart: true },
    { note: '(Subsidized for Orvana members)', before: '₹49', value: '₹25', isSaving },
  ],
  ['at its price', { ...subsidised, deliveryCharges: 49 }, {}, { value: '₹49' }],
  ['to nowhere yet', free, { hasAddress: false }, { value: 'ADD ADDRESS', action: 'addAddress' }],
  [
    'on the review',
    free,
    { hasAddress: false, isCartScreen: false },
    { before: '₹49', value: 'FREE', isSaving },
  ],
])('delivery %s', (_, amount, place, line) => {
  const label = 'Delivery Charges';
  // toEqual treats an undefined property as absent, so the expected lines need not mention a note
  // that is not set.
  expect(labelled(cartWith(amount), label, place)).toEqual({ label, ...line });
});

const applied = { cartCoupon: { coupon: 'MEDS10', valid: true } };
/**
 * A code that is present but not valid must count as no coupon.
 */
const refused = { cartCoupon: { coupon: 'MEDS10', valid: false } };

// A coupon that saves money shows even without an address. One with no direct saving shows as -₹0
// on the cart page only, and the offer to apply one needs both the cart page and an address.
test.each([
  ['none', {}, 0, {}, '+ Apply Coupon'],
  ['a refused one', refused, 0, {}, '+ Apply Coupon'],
  ['a refused one, without an address', refused, 0, { hasAddress: false }, undefined],
  ['one that saves', applied, 12.5, { hasAddress: false }, '-₹12.50'],
  ['one that brings credits', applied, 0, {}, '-₹0'],
  ['one that brings credits, on the review', applied, 0, { isCartScreen: false }, undefined],
  ['none, on the review', {}, 0, { isCartScreen: false }, undefined],
])('coupon: %s', (_, coupon, couponSavings, place, value) => {
  expect(labelled(cartWith({ couponSavings }, coupon), 'Coupon Discount', place)?.value).toBe(value);
});

test('a charge for the delivery saves what it is below the usual one, once', () => {
  // The 49 given for the delivery must not be added to the 24 worked out from the charges, or the
  // heading would say ₹73.00.
  const orvanaSavings = { orvanaDelivery: 49, membershipCashBack: 3 };
  const benefits = { cartSubscriptionDetails: { subscriptionApplied: true } };
  // 49 - 25 = 24 is saved, and the 3 credits count because the subscription is applied.
  expect(savingsOf(cartWith({ ...subsidised, orvanaSavings }, benefits), true, 0)).toEqual({
    heading: 'You saved ₹24.00 & earned 3.00 HCs',
    savings: [{ label: 'Subsidized Delivery (for Orvana members)', value: '₹24' }],
    cashbacks: [{ label: 'Orvana cashback', value: '3 HCs' }],
  });
  // Without the benefits nothing comes back.
  expect(savingsOf(cartWith({ cartSavings: 12.5, orvanaSavings }), true, 40)).toEqual({
    heading: 'You saved ₹52.50 on this order!',
    savings: [
      { label: 'Discount on MRP', value: '₹12.5' },
      { label: 'OneVelora Health Credits', value: '40 HCs' },
    ],
    cashbacks: [],
  });
  // Cashback alone does not bring up the summary.
  expect(savingsOf(cartWith({ couponCashBack: 20 }), false, 0)).toBeUndefined();
});

/**
 * A cart that lacks nothing; each case below breaks one or two facts to show which is dealt with
 * first.
 */
const ready = {
  hasAddress: true,
  hasSavedAddresses: true,
  isPrescriptionMissing: false,
  needsReview: false,
  isCoveredByCredits: false,
};
test.each([
  [{}, 'pay'],
  [{ isCoveredByCredits: true }, 'placeOrder'],
  [{ isCoveredByCredits: true, needsReview: true }, 'review'],
  [{ needsReview: true, isPrescriptionMissing: true }, 'addPrescription'],
  [{ hasAddress: false, isPrescriptionMissing: true }, 'selectAddress'],
  [{ hasAddress: false, hasSavedAddresses: false }, 'addAddress'],
])('with %j the next step is "%s"', (facts, step) => {
  expect(nextStep({ ...ready, ...facts })).toBe(step);
});

test.each([
  ['NA', null, [], true],
  ['CONSULT', null, [], true],
  ['CONSULT', { id: '7' }, [], false],
  ['UPLOADED', null, [{}], false],
])('with "%s" for %j and the files %j the prescription is missing: %s', (type, profile, files, isMissing) => {
  // One item needs a prescription, so the result hangs on the type, the profile and the files.
  const cart = {
    serverCartItems: [{ isPrescriptionRequired: '1' }],
    cartPrescriptionType: type,
    consultProfile: profile,
    prescriptionDetails: files,
  } as unknown as Parameters<typeof isPrescriptionMissing>[0];
  // Choosing a consultation is not enough without a profile that has an id, while a single file
  // is.
  expect(isPrescriptionMissing(cart)).toBe(isMissing);
  // With no items nothing needs a prescription, whatever the other fields say.
  expect(isPrescriptionMissing({ ...cart, serverCartItems: [] })).toBe(false);
});
