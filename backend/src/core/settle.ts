import { divide, minus, paidBy, plus, type Paid } from './ledger.ts';
import { owedFor, standingOf, type Payment, type Purchase, type Share } from './purchases.ts';
import { giveBack, refundPart, tellOfLateMoney } from './refunds.ts';

/** The whole price, in the one way that a payment names. */
function inOneWay({ shares, amount }: Purchase, { method }: Pick<Payment, 'method'>) {
  const whole = paidBy({ [method === 'COD' ? 'cash' : 'bank']: amount });
  const parts = divide(
    whole,
    shares.map(({ asked }) => asked),
  );
  return new Map(shares.map((share, at) => [share, parts[at]!]));
}

/**
 * A payment that succeeded stays so; only what was to be paid in cash can still be paid online. Money for what does
 * not stand any more goes back by itself.
 */
export function settle(
  purchase: Purchase,
  given: Omit<Payment, 'at'>,
  paid: ReadonlyMap<Share, Paid> = inOneWay(purchase, given),
) {
  const before = purchase.payment;
  const isOrdered = before?.status === 'TXN_SUCCESS';
  const isPaid = given.status === 'TXN_SUCCESS';
  // It went together with others, and nothing of it was owed any more.
  if (isPaid && !paid.size) return;
  if (isOrdered ? before.method !== 'COD' || !isPaid : before?.status === given.status) return;
  const payment = (purchase.payment = { ...given, at: new Date().toISOString() });
  if (!isPaid) return purchase.onSettled(payment);

  const owed = new Set(owedFor(purchase).map(({ share }) => share));
  const late = [...paid].flatMap(([share, part]) => {
    // It was cancelled, or paid at the door, while the bank decided.
    if (!owed.has(share)) {
      share.paid = plus(share.paid, part);
      if (standingOf(purchase, share) === 'gone') share.payment = payment;
      return refundPart(purchase, share.orderId, part);
    }
    share.paid = plus(minus(share.paid, paidBy({ cash: share.paid.cash })), part);
    share.payment = payment;
    return [];
  });
  if (!isOrdered) {
    purchase.onSettled(payment);
    const gone = purchase.shares.filter((share) => standingOf(purchase, share) === 'gone');
    late.push(...gone.map(({ orderId }) => giveBack(purchase, orderId)));
  }
  const isPart = purchase.shares.some(
    (share) => share.payment === payment && standingOf(purchase, share) === 'awaited',
  );
  tellOfLateMoney(purchase.account, late, { isPart });
}

/** Notes a payment of long ago, which moves nothing any more. */
export function noteAsPaid(purchase: Purchase, given: Omit<Payment, 'status'>) {
  const payment = (purchase.payment = { ...given, status: 'TXN_SUCCESS' as const });
  for (const [share, paid] of inOneWay(purchase, given)) Object.assign(share, { paid, payment });
}
