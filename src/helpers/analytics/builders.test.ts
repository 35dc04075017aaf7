/*
 * Pins the words and numbers that the attribute builders and the membership helpers hand to the
 * analytics services. The two checkout tests share one address, store and cart, and run both
 * checkout builders on them, because the two work out discount and cashback differently. They
 * match only the attributes named, so others may be added without breaking them.
 */
import {
  createPatientAttributes,
  getCheckoutCompletedEventAttributes,
  getCleverTapCheckoutCompletedEventAttributes,
} from './builders';
import { getCleverTapOrvanaMemberValues, setOrvanaMembershipType } from './membership';
import type { Cart } from './pharmacyCart';

// An empty text and an absent value both fall through to Existing; only Yes and No have words of
// their own.
test.each([
  ['Yes', 'Added'],
  ['No', 'Not Added'],
  ['', 'Existing'],
  [undefined, 'Existing'],
])('membership %p is reported as %p', (added, value) => {
  expect(getCleverTapOrvanaMemberValues(added)).toBe(value);
});

// The plans need not last full months: 15 January to 14 July is a day short of six and still Half
// Yearly, and one that ends on 1 January is Annual though two weeks short of twelve. Four calendar
// months apart still gives Monthly.
test.each([
  ['2026-01-15', '2026-07-14', 'Half Yearly'],
  ['2026-01-01', '2026-07-01', 'Half Yearly'],
  ['2026-01-15', '2026-05-31', 'Monthly'],
  ['2026-01-15', '2027-01-01', 'Annual'],
])('a plan from %s to %s is %s', (start, end, type) => {
  expect(setOrvanaMembershipType(start, end)).toBe(type);
});

test('a patient of 29 and a half counts as 30; what is unknown is empty', () => {
  // Months count from 0, so today is 15 July 2026 and a patient born on 20 December 1996 is about
  // 29.6 years old. Without the fixed clock the expected 30 would go stale.
  jest.useFakeTimers({ now: new Date(2026, 6, 15) });
  expect(createPatientAttributes({ firstName: 'Asha', lastName: 'Rao', dateOfBirth: '1996-12-20' })).toEqual({
    'Patient Uhid': '',
    'Patient Gender': '',
    'Patient Name': 'Asha Rao',
    'Patient MobileNumber': undefined,
    'Patient Age': 30,
    Relation: '',
  });
  expect(createPatientAttributes({})['Patient Age']).toBe('');
  jest.useRealTimers();
});

/**
 * The id is text here but a number in the cart's cartAddressId, so the checkout tests also cover
 * matching across the two types.
 */
const address = {
  id: '12',
  addressLine1: '12 Park St',
  city: 'New Delhi',
  state: 'Delhi',
  zipcode: '110001',
};
const store = { storeid: 'S1', storename: 'Central', phone: '0401234', address: 'Main Road' };
const cart: Cart = {
  serverCartItems: [
    { sku: 'A', quantity: 2, isPrescriptionRequired: '1' },
    { sku: 'B', quantity: 1 },
  ],
  serverCartAmount: {
    cartTotal: 300,
    estimatedAmount: 249.995,
    deliveryCharges: 40,
    isDeliveryFree: true,
    cartSavings: 33.333,
    couponSavings: 10.123,
    orvanaSavings: { membershipCashBack: '12.5' },
  },
  cartCoupon: { coupon: 'SAVE10', valid: true },
  prescriptionDetails: [],
  noOfShipments: 2,
  cartAddressId: 12,
  cartLocationDetails: { city: 'New Delhi', zipcode: '110001' },
};

test('a checkout delivered home', () => {
  const membership = { 'Orvana Membership Added': 'No', 'Orvana Membership Value': null };
  const general = getCheckoutCompletedEventAttributes(
    [address],
    '',
    [],
    7,
    { User_Type: 'New' },
    cart,
    membership,
  );
  // The percentage is 33.333 of 300, so 11.11. Cashback is 0 although the cart lists 12.5, because
  // the cart holds no membership plan.
  expect(general).toMatchObject({
    'Prescription Required': true,
    'Prescription Added': false,
    'Shipping information': '12 Park St\nNew Delhi, Delhi - 110001',
    'Total Discount %': 11.11,
    'Discount Amount': 33.33,
    'Delivery charge': 0,
    'Mode of Delivery': 'Home',
    'Orvana Cashback amount': 0,
    'Split Cart': 'Yes',
    'Orvana Membership Added': 'No',
    User_Type: 'New',
  });
  const orders = [{ orderAutoId: 71 }, { orderAutoId: 72 }];
  // Here the percentage is the coupon's 10.123 of the 249.995 to pay, so 4.05, and the amount adds
  // both savings: 33.333 + 10.123 gives 43.46. Cashback is reported without a plan in the cart.
  expect(
    getCleverTapCheckoutCompletedEventAttributes([address], '', [], 7, {}, orders, cart, membership),
  ).toMatchObject({
    'Total discount %': 4.05,
    'Discount amount': 43.46,
    'Shipping charges': 0,
    'Orvana cashback amount': 12.5,
    'Orvana member': 'Not Added',
    'Coupon applied': 'SAVE10',
    'Cart items': '["A","B"]',
    'Order ID(s)': '71,72',
  });
});

test('a checkout picked up at a store, with a coupon that does not apply and an empty cart', () => {
  // The coupon has a code but no valid flag, which is enough to drop it. Without a cart address
  // the mode is Pickup, even though an address is passed in.
  const pickup = { ...cart, serverCartAmount: null, cartAddressId: null, cartCoupon: { coupon: 'SAVE10' } };
  expect(getCheckoutCompletedEventAttributes([address], 'S1', [store], 7, {}, pickup, {})).toMatchObject({
    'Shipping information': 'Main Road',
    'Total Discount %': 0,
    'Net after discount': 0,
    'Mode of Delivery': 'Pickup',
    'Store Id': 'S1',
    'Store Number': '0401234',
  });
  expect(
    getCleverTapCheckoutCompletedEventAttributes([address], 'S1', [store], 7, {}, null, pickup, {}),
  ).toMatchObject({ 'Coupon applied': '', 'Store ID': 'S1', 'Store address': 'Main Road' });
});
