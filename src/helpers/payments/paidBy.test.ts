import { givenBackText, givenIn, paidInAll, priceOf, waysOf } from './paidBy';

const paidBy = (ways: object) => ({ money: 0, healthCredits: 0, voucher: 0, cash: 0, offer: 0, ...ways });

test.each([
  ['online alone', { money: 850 }, 850, []],
  ['less than the price', { money: 765, offer: 85 }, 765, ['Payment Offer - ₹85']],
  ['in credits alone', { healthCredits: 392 }, 392, ['By Health Credits 392 HCs']],
  [
    'in every way',
    { money: 384.27, cash: 50, healthCredits: 380.73, voucher: 100, offer: 85 },
    915,
    [
      'Payment Offer - ₹85',
      'Paid Online ₹384.27',
      'Paid in Cash ₹50',
      'By Health Credits 380.73 HCs',
      'By Voucher ₹100',
    ],
  ],
  ['by nobody', {}, 0, []],
])('what was paid %s', (_name, ways, given, rows) => {
  const paid = paidBy(ways);
  expect(givenIn(paid)).toBe(given);
  expect(waysOf(paid).map(({ name, value }) => `${name} ${value}`)).toEqual(rows);
});

test('several payments are one, to the paisa', () => {
  const all = paidInAll([paidBy({ money: 0.1, offer: 1 }), null, paidBy({ money: 0.2, voucher: 5 })]);
  expect(all).toEqual(paidBy({ money: 0.3, voucher: 5, offer: 1 }));
  expect(priceOf(all)).toBe(6.3);
});

test.each([
  [384.27, 380.73, '₹384.27 and 380.73 HCs'],
  [0, 392, '392 HCs'],
  [765, 0, '₹765'],
])('₹%d and %d credits go back as %s', (money, healthCredits, text) =>
  expect(givenBackText({ money, healthCredits })).toBe(text),
);
