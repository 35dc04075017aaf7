/*
 * Tries the ledger with random but repeatable amounts and choices, so a seed that fails can be run
 * again. One test divides payments and compares the sums exactly; the next takes purchases through
 * settling, cancelling and giving back, then works out from shares and refunds what is still kept.
 * The last compares the words of refund messages.
 */
import { accountOf } from './accounts.ts';
import { divide, givenIn, minus, paidBy, partOf, plus, totalOf, type Paid } from './ledger.ts';
import { round, sumOf } from './money.ts';
import { newPaymentOrderId, owedFor, registerPurchase, type Standing } from './purchases.ts';
import { giveBack, toldBack } from './refunds.ts';
import { settle } from './settle.ts';

/** The same seed makes the same choices. */
function dice(seed: number) {
  let state = seed;
  // Both tests start from seeds below the modulus, a prime, so the state never reaches 0 and the
  // result lies strictly between 0 and 1. The products stay below 2^53 and are therefore exact.
  const next = () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
  return { upTo: (most: number) => round(next() * most), isLucky: () => next() < 0.5 };
}

const ways = Object.keys(paidBy()) as (keyof Paid)[];
const isSound = (paid: Paid) => ways.every((way) => paid[way] >= 0 && paid[way] === round(paid[way]));

const left = (price: number, ...taken: number[]) =>
  Math.max(0, round(taken.reduce((rest, amount) => rest - amount, price)));

test('a payment is divided among its orders to the paisa, and so is each way in which it was paid', () => {
  for (let seed = 1; seed <= 500; seed += 1) {
    const { upTo, isLucky } = dice(seed * 7919);
    // One to four amounts, or five when the draw rounds up to 4. Amounts of at most a rupee beside
    // large ones bring out errors of a single paisa.
    const amounts = Array.from({ length: 1 + Math.floor(upTo(4)) }, () => (isLucky() ? upTo(900) : upTo(1)));
    const price = sumOf(amounts, (amount) => amount);
    const credits = upTo(price);
    const voucher = upTo(left(price, credits));
    const offer = upTo(left(price, credits, voucher));
    // The bank takes the rest, so the ways add up to the price: of 100, with 30 in credits, 20 by
    // voucher and 10 off, it pays 40.
    const whole = paidBy({ credits, voucher, offer, bank: left(price, credits, voucher, offer) });
    const parts = divide(whole, amounts);
    expect(parts.map(totalOf)).toEqual(amounts);
    expect(parts.reduce(plus, paidBy())).toEqual(whole);
    expect([...parts, partOf(whole, upTo(price))].every(isSound)).toBe(true);
  }
});

test('whatever is cancelled, received and given back in whichever order, nobody keeps or gets too much', () => {
  const account = accountOf('9716490000');
  for (let seed = 1; seed <= 300; seed += 1) {
    const { upTo, isLucky } = dice(seed * 104_729);
    const standings: Record<string, Standing> = { a: 'awaited', b: 'awaited', c: 'awaited' };
    const orderIds = Object.keys(standings);
    const costs = orderIds.map((orderId) => ({ orderId, asked: upTo(500) }));
    const purchase = registerPurchase({
      paymentOrderId: newPaymentOrderId(),
      account,
      businessLine: 'pharma',
      amount: sumOf(costs, ({ asked }) => asked),
      costs,
      orderIds: orderIds.map((id) => `${id}${seed}`),
      // Looked up at each call, so the ledger sees at once what the loop below changes.
      standingOf: (id) => standings[id]!,
      onSettled: () => {},
    });
    settle(purchase, { status: 'TXN_SUCCESS', method: isLucky() ? 'COD' : 'UPI', reference: 'R1' });
    // The bank was asked for all that was owed, and agrees after the rest has happened.
    const asked = new Map(owedFor(purchase).map(({ share, amount }) => [share, paidBy({ bank: amount })]));
    for (const id of orderIds) {
      if (isLucky()) standings[id] = isLucky() ? 'gone' : 'received';
      if (standings[id] === 'gone') giveBack(purchase, id);
      else if (standings[id] === 'received')
        giveBack(purchase, id, { amount: upTo(300), asCredits: isLucky() });
    }
    if (isLucky()) settle(purchase, { status: 'TXN_SUCCESS', method: 'UPI', reference: 'R2' }, asked);
    for (const share of purchase.shares) {
      const { orderId } = share;
      const back = purchase.refunds.filter((refund) => refund.orderId === orderId);
      const standing = standings[orderId]!;
      // Cash for an order that was not received has not been handed over, so it cannot count as
      // kept.
      const atDoor = standing === 'received' ? 0 : share.paid.cash;
      const kept = back.reduce(
        (rest, { part }) => minus(rest, part),
        minus(share.paid, paidBy({ cash: atDoor })),
      );
      expect(isSound(kept)).toBe(true);
      // With 200 asked and 120 of it due in cash, at most 80 may be kept while the order is
      // awaited, 200 once it is received, and nothing once it is gone.
      const most = { gone: 0, awaited: share.asked - atDoor, received: share.asked }[standing];
      expect(givenIn(kept)).toBeLessThanOrEqual(round(most));
    }
  }
});

test.each([
  ['money', { amount: 765, healthCredits: 0 }, ' ₹765 is on its way back to you.'],
  ['health credits', { amount: 0, healthCredits: 40 }, ' 40 HCs are yours again.'],
  ['nothing', undefined, ''],
])('a message promises back what was given: %s', (_name, refund, text) => {
  expect(toldBack(refund)).toBe(text);
});
