import { givenIn, paidInOrder, waysOf, type PaidBy } from './paidBy';

test.each([
  ['online alone', { money: 850 }, 850, []],
  ['less than the price', { money: 765, offer: 85 }, 765, ['Payment Offer - ₹85']],
  ['in credits alone', { healthCredits: 392 }, 392, ['By Health Credits 392 HCs']],
  [
    'in every way',
    { money: 384.27, healthCredits: 380.73, offer: 85 },
    765,
    ['Payment Offer - ₹85', 'Paid Online ₹384.27', 'By Health Credits 380.73 HCs'],
  ],
  ['by nobody', {}, 0, []],
])('what was paid %s', (_name, ways, given, rows) => {
  const paid: PaidBy = { money: 0, healthCredits: 0, offer: 0, ...ways };
  expect(givenIn(paid)).toBe(given);
  expect(waysOf(paid).map(({ name, value }) => `${name} ${value}`)).toEqual(rows);
});

const order = {
  payment_status: 'TXN_SUCCESS' as const,
  total_amount: 850,
  internal_orders: [{ health_credits_redeemed: 380.73, health_credits: null }],
  offers: [
    { offer_code: 'CARD10', offer_description: null, benefits: [{ amount: 85, calculation_info: null }] },
  ],
};

test('of a payment order, what neither credits nor an offer covered was paid in money, once it is paid', () => {
  expect(paidInOrder(order)).toEqual({ money: 384.27, healthCredits: 380.73, offer: 85 });
  expect(paidInOrder({ ...order, payment_status: 'PENDING' })).toBeUndefined();
});
