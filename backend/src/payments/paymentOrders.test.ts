/*
 * Checks the rules of payment orders by direct calls, with fake timers in place of slow banks. A
 * purchase is registered, beginPayment fixes the split and holds credits, and finishPayment or a
 * finishLater timer decides; the purchase's callback collects what it was told. Orders, credits
 * and vouchers are kept per account and not reset between tests, so each test uses mobile numbers
 * of its own. Those accounts start with 250 health credits where the numbers below depend on it.
 */
import { accountOf } from '../core/accounts.ts';
import { creditEntriesOf, creditsOf } from '../core/healthCredits.ts';
import {
  newPaymentOrderId,
  paidFor,
  registerPurchase,
  type Payment,
  type Standing,
} from '../core/purchases.ts';
import { sentTo } from '../core/outbox.ts';
import { giveBack } from '../core/refunds.ts';
import { discountOf } from './offers.ts';
import {
  beginPayment,
  finishLater,
  finishPayment,
  openPaymentOrder,
  paymentOrderOf,
  type SplitInput,
} from './paymentOrders.ts';

const upi = { type: 'UPI', method: 'UPI' };
const nothing: SplitInput = { healthCredits: 0, cash: 0, online: 0 };

/** Something that is to be paid, and the payments that it was told of. */
function purchase(
  mobile: string,
  amount: number,
  given: Partial<Parameters<typeof registerPurchase>[0]> = {},
) {
  // Filled by the onSettled callback, so its length shows how often the purchase was told of a
  // payment.
  const payments: Payment[] = [];
  const registered = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account: accountOf(mobile),
    businessLine: 'pharma',
    amount,
    orderIds: [newPaymentOrderId()],
    onSettled: (payment) => payments.push(payment),
    ...given,
  });
  return { registered, payments, order: paymentOrderOf(registered.account, registered.paymentOrderId)! };
}

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['performance'] }));
afterEach(() => void jest.useRealTimers());

/**
 * Each split is laid over `nothing` for a purchase of 500. The rows are built so that one rule
 * alone can refuse: -100 and 600 add up to 500, and so do 300 online and a voucher of 200.
 */
const refusals: [string, Partial<SplitInput>, string][] = [
  ['less than is due', { online: 400 }, 'INVALID_AMOUNT'],
  ['more than is due any more', { online: 600 }, 'INVALID_AMOUNT'],
  ['nothing', {}, 'INVALID_AMOUNT'],
  ['a negative amount', { healthCredits: -100, online: 600 }, 'INVALID_AMOUNT'],
  ['cash where none is taken', { cash: 500 }, 'CASH_NOT_ALLOWED'],
  ['more health credits than there are', { healthCredits: 500 }, 'INSUFFICIENT_HEALTH_CREDITS'],
  [
    'a voucher with the wrong PIN',
    { online: 300, voucher: { number: '6001000000000001', pin: '000000', amount: 200 } },
    'INVALID_VOUCHER',
  ],
  [
    'a voucher that has expired',
    { online: 300, voucher: { number: '6001000000000004', pin: '100004', amount: 200 } },
    'INVALID_VOUCHER',
  ],
];
test.each(refusals)('does not take %s', (_name, split, code) => {
  const { order, payments } = purchase('9716100001', 500);
  expect(() => beginPayment(order, { ...nothing, ...split })).toThrow(code);
  // beginPayment throws before it sets order.asks, and without those a success from the bank
  // counts as a failure.
  expect(finishPayment(order, 'success', upi)).toBe('failure');
  expect(payments).not.toContainEqual(expect.objectContaining({ status: 'TXN_SUCCESS' }));
});

test('what is given up while a bank decides counts as refused, and can be ordered again', () => {
  const { order, registered, payments } = purchase('9716100009', 500);
  beginPayment(order, { ...nothing, online: 500 });
  expect(finishPayment(order, 'pending', upi)).toBe('pending');
  registered.isWithdrawn = true;
  // Looks the order up anew each time, because it is the lookup that closes a pending order whose
  // purchase was withdrawn.
  const asked = () => paymentOrderOf(registered.account, registered.paymentOrderId)?.status;
  expect(asked()).toBe('TXN_FAILURE');
  expect(finishPayment(order, 'success', upi)).toBe('failure');
  expect(asked()).toBe('TXN_FAILURE');
  // Only the pending payment was told; closing a withdrawn order changes the order, not the
  // purchase.
  expect(payments).toHaveLength(1);
});

test('an appointment and a plan are paid at once with credits, a voucher and a card that has an offer', () => {
  const mobile = '9716100002';
  const consult = purchase(mobile, 700, { businessLine: 'consult' });
  const plan = purchase(mobile, 299, { businessLine: 'subscription' });
  const { account } = consult.registered;
  const order = openPaymentOrder(account, [consult.registered, plan.registered]);
  // The first call wrote one payment order id into both purchases, so the reversed list finds the
  // same order.
  expect(openPaymentOrder(account, [plan.registered, consult.registered])).toBe(order);
  const voucher = { number: '6001000000000001', pin: '100001', amount: 200 };
  // 99 in credits, 700 by card and 200 by voucher make the 999 due for 700 and 299.
  beginPayment(order, { healthCredits: 99, cash: 0, online: 700, voucher });
  expect(creditsOf(account)).toMatchObject({ available: 151, blocked: 99 });
  const card = { type: 'CARD', method: 'VISA', cardType: 'CREDIT' } as const;
  expect(finishPayment(order, 'success', card, discountOf('offer-visa-10', 'CARD', 'VISA', 700))).toBe(
    'success',
  );
  // 700 by card less 70 for the offer, and 200 by voucher: 70% and 30% of everything, to the paisa.
  expect([consult, plan].map(({ registered }) => paidFor(registered))).toEqual([
    { bank: 441.44, credits: 69.37, voucher: 140.14, cash: 0, offer: 49.05 },
    { bank: 188.56, credits: 29.63, voucher: 59.86, cash: 0, offer: 20.95 },
  ]);
  expect(creditsOf(account)).toMatchObject({ available: 151, blocked: 0, burned: 99 });
  // The net amount is what the card paid after the offer, 700 - 70, plus the voucher; credits are
  // left out.
  expect(creditEntriesOf(account)[0]).toMatchObject({ redeemed: 99, netAmount: 630 + 200 });

  const [orderId = ''] = consult.registered.orderIds;
  // Only the bank's part returns as money. The voucher's part comes back as credits with the
  // credits' own: 69.37 + 140.14 = 209.51, which lifts 151 to 360.51.
  expect(giveBack(consult.registered, orderId)).toMatchObject({ amount: 441.44, healthCredits: 209.51 });
  expect(giveBack(consult.registered, orderId)).toBeUndefined();
  expect([creditsOf(account).available, creditsOf(account).available]).toEqual([360.51, 360.51]);
});

test('what has the price of members is paid by a member, or together with a membership', () => {
  const consult = purchase('9716100006', 400, { businessLine: 'consult', needsMembership: true });
  // No plan in the order and no membership on the account, so isPayable refuses it. Joined with a
  // plan below, the same consultation can be paid: 400 + 199 = 599.
  expect(() => beginPayment(consult.order, { ...nothing, online: 400 })).toThrow('PAYMENT_ORDER_CLOSED');
  const plan = purchase('9716100006', 199, { businessLine: 'subscription' });
  const both = openPaymentOrder(consult.order.account, [consult.registered, plan.registered]);
  beginPayment(both, { ...nothing, online: 599 });
  expect(finishPayment(both, 'success', upi)).toBe('success');

  const member = purchase('9816100006', 400, { businessLine: 'consult', needsMembership: true });
  beginPayment(member.order, { ...nothing, online: 400 });
  expect(finishPayment(member.order, 'success', upi)).toBe('success');
});

test('what is to be paid in cash can still be paid online, and stays ordered when that fails', () => {
  const { order, payments, registered } = purchase('9716100003', 400, { cashOnDelivery: true });
  beginPayment(order, { healthCredits: 50, cash: 350, online: 0 });
  // Sent again on purpose: cash for an order that is already COD_COMPLETE returns early, so 50
  // credits are spent once and 200 remain.
  beginPayment(order, { healthCredits: 50, cash: 350, online: 0 });
  expect(order.status).toBe('COD_COMPLETE');
  expect(creditsOf(order.account).available).toBe(200);
  // 350 is due, not 400, since the 50 credits were spent with the cash agreement.
  beginPayment(order, { ...nothing, online: 350 });
  finishPayment(order, 'failure', upi);
  // The failed online attempt marks the payment order, but leaves the cash agreement on the
  // purchase.
  expect(registered.payment).toMatchObject({ method: 'COD', status: 'TXN_SUCCESS' });
  beginPayment(order, { ...nothing, online: 350 });
  finishPayment(order, 'success', upi);
  expect(order.status).toBe('TXN_SUCCESS');
  expect(registered.payment).toMatchObject({ method: 'UPI' });
  expect(paidFor(registered)).toMatchObject({ bank: 350, credits: 50, cash: 0 });
  expect(payments).toHaveLength(1);
});

test('a bank that answers late pays only the attempt that still waits for it', () => {
  const waiting = purchase('9716100004', 300);
  const tried = purchase('9716100004', 300);
  for (const { order } of [waiting, tried]) {
    beginPayment(order, { ...nothing, online: 300 });
    finishPayment(order, 'pending', upi);
    finishLater(order, 'success', 10_000);
  }
  // Raises order.attempt, so the timer set for the first attempt no longer matches and cannot
  // settle the second, which has no timer.
  beginPayment(tried.order, { ...nothing, online: 300 });
  finishPayment(tried.order, 'pending', upi);
  jest.advanceTimersByTime(10_000);
  expect(waiting.payments.map(({ status }) => status)).toEqual(['PENDING', 'TXN_SUCCESS']);
  expect(tried.order.status).toBe('PENDING');
});

test('credits and a voucher wait for a bank that takes hours, and nobody can spend them meanwhile', () => {
  const voucher = { number: '6001000000000001', pin: '100001', amount: 200 };
  const late = purchase('9716100010', 600);
  // Three parts of 200 make up the 600. While the bank decides, the credits are held and the
  // voucher is claimed, but neither is spent.
  beginPayment(late.order, { healthCredits: 200, cash: 0, online: 200, voucher });
  finishPayment(late.order, 'pending', upi);
  jest.advanceTimersByTime(5 * 3_600_000);
  const other = purchase('9716100010', 300);
  // 250 less the 200 held leaves 50, so 51 is one too many although 51 + 249 is the right sum.
  expect(() => beginPayment(other.order, { ...nothing, healthCredits: 51, online: 249 })).toThrow(
    'INSUFFICIENT_HEALTH_CREDITS',
  );
  // usableOf subtracts the 200 that the pending order claims from what the voucher holds.
  expect(() => beginPayment(other.order, { ...nothing, online: 100, voucher })).toThrow('INVALID_VOUCHER');
  expect(finishPayment(late.order, 'success')).toBe('success');
});

test('a bank that agrees to what was given up gives the money back, and its owner is told', () => {
  const { order, registered } = purchase('9716100011', 300);
  beginPayment(order, { ...nothing, online: 300 });
  finishPayment(order, 'pending', upi);
  finishLater(order, 'success', 10_000);
  registered.isWithdrawn = true;
  // The attempt still matches, but the timer's lookup closes the withdrawn order, so the success
  // is told as late money instead of paying.
  jest.advanceTimersByTime(10_000);
  expect(registered.payment?.status).toBe('PENDING');
  expect(sentTo('9716100011').at(-1)?.text).toContain('₹300 is on its way back');
});

test('the money for what is cancelled while a bank decides comes back', () => {
  // Read through standingOf at each call, so changing an entry later cancels that order in the
  // middle of the payment.
  const standings: Record<string, Standing> = { asha: 'awaited', rohan: 'awaited' };
  const first = purchase('9716100012', 700, {
    costs: [
      { orderId: 'asha', asked: 300 },
      { orderId: 'rohan', asked: 400 },
    ],
    orderIds: ['asha', 'rohan'],
    standingOf: (id) => standings[id]!,
  });
  beginPayment(first.order, { ...nothing, online: 700 });
  finishPayment(first.order, 'pending', upi);
  standings.rohan = 'gone';
  // One order is still awaited, so the payment succeeds as a whole, and the 400 asked for the
  // other goes back.
  expect(finishPayment(first.order, 'success')).toBe('success');
  expect(sentTo('9716100012').at(-1)?.text).toMatch(/too late for a part of .*\. ₹400 is on its way back/);
});

test('an order that was placed again is paid by its new payment alone', () => {
  const first = purchase('9716100005', 300);
  beginPayment(first.order, { ...nothing, online: 300 });
  // Registering the same order ids again takes over from the first purchase, whose open attempt
  // can then neither succeed nor be begun anew.
  const second = purchase('9716100005', 300, { orderIds: first.registered.orderIds });
  expect(finishPayment(first.order, 'success', upi)).toBe('failure');
  expect(() => beginPayment(first.order, { ...nothing, online: 300 })).toThrow('PAYMENT_ORDER_CLOSED');
  beginPayment(second.order, { ...nothing, online: 300 });
  expect(finishPayment(second.order, 'success', upi)).toBe('success');
});
