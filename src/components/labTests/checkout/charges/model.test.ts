/*
 * Checks the bill's figures with the real cart totals, so that the model and cartTotals are tested
 * together. The helper shown builds a cart and a review from one package, runs the three model
 * functions in the order the page does and flattens the rows into readable text. The tests then
 * vary the membership, the coupon and the mode.
 */
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { cartTotals } from '@/providers/diagnosticsCartTotals';
import { diagnosticsCartValues, type DiagnosticsCartValues } from '@/providers/diagnosticsCartValues';
import type { Review } from '../review/types';
import { chargeRows, savingsOf, sumsOf } from './model';

/** A package: ₹1999, for members ₹1699 and ₹170 back. */
const item = {
  id: '201',
  isSelected: true,
  groupPlan: 'ORVANA',
  price: 2499,
  specialPrice: 1999,
  orvanaPrice: 2499,
  orvanaSpecialPrice: 1699,
  additionalCashback: { cashbackAmount: 170 },
};
const patientCartItems = [{ patientId: 'asha', cartItems: [item] }];
const plan = { subPlanId: 'year', currentSellingPrice: 499 };

/**
 * The totals are derived after the test's values are merged in and are spread last, so they always
 * fit those values; a total passed in by a test would be overwritten.
 */
function shown(values: Partial<DiagnosticsCartValues>, more: Partial<Review> = {}) {
  const all = { ...diagnosticsCartValues, patientCartItems, cartItems: [item], ...values };
  const cart = { ...all, ...cartTotals(all) } as DiagnosticsCart;
  const review = { mode: 'new', isModifyCOD: false, selectedCart: patientCartItems, plan, ...more } as Review;
  const sums = sumsOf(cart, review);
  return {
    ...sums,
    rows: chargeRows(cart, review, sums).map(({ label, value }) => `${label} ${value}`),
    savings: savingsOf(cart, review, sums),
  };
}

test('the rows add up to what is paid, and the membership is worth what it takes off', () => {
  // The member price is 1699, so 2499 - 800 + 50 + 499 makes the 2248 to pay. The 800 is the whole
  // way from the MRP to the member price, and no separate discount on the MRP may show beside it.
  expect(shown({ isOrvanaAddedToCart: true, hcCharges: 50, modifyHcCharges: 50 })).toMatchObject({
    toPayPrice: 2248,
    rows: [
      'Total MRP ₹2499.00',
      'Discount - ₹ 800',
      'Coupon Discount - ₹0.00',
      'Collection and Hygiene Charges ₹50.00',
      'Orvana Membership ₹499.00',
    ],
    savings: {
      headline: 'You saved ₹800 and earned 170 HC.',
      rows: [{ amount: 800 }, { amount: 170 }],
    },
  });
  // Without the plan the saving is 2499 - 1999 = 500 and no cashback is told. As a member the user
  // would pay 1699 + 499 = 2198.
  expect(shown({})).toMatchObject({
    toPayPrice: 1999,
    effectivePrice: 2198,
    savings: { headline: 'You saved ₹500', rows: [{ kind: 'cart' }] },
  });
});

test('a coupon in place of the benefits leaves nothing of them to be told', () => {
  const ended = [{ patientId: 'asha', cartItems: [{ ...item, groupPlan: 'ALL' }] }];
  const member = { isDiagnosticOrvanaSubscription: true, patientCartItems: ended, couponDiscount: 100 };
  // The coupon takes 100 off 1999. Since it replaces the benefits, savingsOf gives nothing, even
  // though the coupon itself saved money.
  const result = shown({ ...member, coupon: { coupon: 'X' } }, { selectedCart: ended });
  expect(result).toMatchObject({ toPayPrice: 1899, cashbackTotal: 0, areMemberPricesShown: false });
  expect(result.savings).toBeUndefined();
});

test('tests that join an order do not pay for its visit again', () => {
  const order = { patientId: 'asha', collectionCharges: 50 };
  const carts = { modifiedPatientCart: patientCartItems };
  // The collection row appears at zero because the order already carries a charge of 50. The exact
  // comparison also proves that there is no coupon row, which belongs to new orders.
  expect(shown(carts, { mode: 'modify', order }).rows).toEqual([
    'Total MRP ₹2499.00',
    'Discount on MRP - ₹500.00',
    'Collection and Hygiene Charges ₹0.00',
  ]);
  expect(shown(carts, { mode: 'resample', order })).toMatchObject({ rows: [], savings: undefined });
});
