/*
 * Checks how a paid order's total is split into money, credits and offer, and that a pending one
 * gives nothing.
 */
import { paidInOrder } from './paidBy';

const order = {
  payment_status: 'TXN_SUCCESS' as const,
  total_amount: 850,
  internal_orders: [{ health_credits_redeemed: 380.73, health_credits: null }],
  offers: [
    { offer_code: 'CARD10', offer_description: null, benefits: [{ amount: 85, calculation_info: null }] },
  ],
};

test('of a payment order, what neither credits nor an offer covered was paid in money, once it is paid', () => {
  // 850 less 380.73 in credits and 85 off leaves 384.27.
  expect(paidInOrder(order)).toEqual({ money: 384.27, healthCredits: 380.73, offer: 85 });
  expect(paidInOrder({ ...order, payment_status: 'PENDING' })).toBeUndefined();
});
