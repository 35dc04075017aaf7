import { HOUR, soonText } from '../core/dates.ts';
import { round } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import { newPaymentOrderId, registerPurchase, type Payment, type Purchase } from '../core/purchases.ts';
import { orderRecord } from './orderRecord.ts';
import { amountOf, hasBeen, journey, statusOf, type Line, type Order, type Refund } from './orders.ts';
import { leavePlace, takePlace } from './slots.ts';

function tellFailure({ account, id, number }: Order) {
  const content = `The payment for your lab-test order #${number} has failed, and nobody will come for the samples.`;
  const data = { type: 'Diagnostic_Order_Payment_Failed', title: 'Payment failed', content, orderId: id };
  send(account.mobile, { channel: 'push', text: content, data });
}

/** The payment decides what becomes of a booking. */
export function followPayment(orders: Order[], { status, method }: Payment) {
  const now = Date.now();
  for (const order of orders) {
    const { address, at, id } = order;
    const begun = { status: 'ORDER_INITIATED', at: order.createdAt };
    if (status === 'TXN_SUCCESS') {
      takePlace(address.zipcode, at, id);
      order.events = journey(order, method !== 'COD');
    } else if (status === 'PENDING') {
      takePlace(address.zipcode, at, id, now + HOUR);
      order.events = [begun, { status: 'PAYMENT_PENDING', at: now }];
    } else {
      leavePlace(address.zipcode, at, id);
      order.events = [begun, { status: 'PAYMENT_FAILED', at: now }];
    }
  }
  const [first] = orders;
  if (status === 'TXN_FAILURE' && first) tellFailure(first);
  if (status === 'TXN_SUCCESS' && first)
    send(first.account.mobile, {
      channel: 'sms',
      text: `Velora Diagnostics: your order ${orders.map(({ number }) => `#${number}`).join(', ')} is confirmed. We come on ${soonText(first.at)}. Tell the Velora Agent the code ${orders.map(({ code }) => code).join(', ')}.`,
    });
}

const cashbackOf = ({ lines }: Order) => lines.reduce((total, { cashback }) => total + cashback, 0);

export const goodsOf = ({ patient, lines }: Pick<Order, 'patient' | 'lines'>) =>
  lines.map(({ item }) => `lab test ${item.id} for ${patient.id}`);

/** Hands orders to the payments, all under one. */
export function askToPay(orders: Order[], amounts: number[], onSettled: Purchase['onSettled']): Purchase {
  const purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account: orders[0]!.account,
    businessLine: 'diagnostics',
    amount: round(amounts.reduce((total, amount) => total + amount, 0)),
    goods: orders.flatMap(goodsOf),
    orderIds: orders.map(({ id }) => id),
    cashOnDelivery: true,
    cashback: () =>
      orders
        .filter((order) => order.payments[0]?.purchase === purchase && statusOf(order) === 'ORDER_COMPLETED')
        .reduce((total, order) => total + cashbackOf(order), 0),
    testOrders: () => orders.map((order) => orderRecord('', order)),
    onSettled,
  });
  return purchase;
}

export function askToPayOrders(orders: Order[]) {
  const amounts = orders.map(amountOf);
  const purchase = askToPay(orders, amounts, (payment) => followPayment(orders, payment));
  for (const [index, order] of orders.entries()) order.payments = [{ purchase, amount: amounts[index]! }];
  return purchase;
}

/** What has been paid of a purchase: cash counts once the collector has come for the samples. */
const paidFor = (order: Order, { amount }: Purchase, payment: Payment) =>
  payment.method === 'COD' && hasBeen(order, 'PHLEBO_COMPLETED')
    ? round(amount - payment.healthCredits)
    : payment.amountPaid;

/** Gives back what was paid by now. */
export function giveBack(order: Order, amount: number, reason: string, lines: Line[]): Refund | undefined {
  let rest = amount;
  for (const { purchase, amount: most } of order.payments.toReversed()) {
    const { payment, refunds } = purchase;
    if (payment?.status !== 'TXN_SUCCESS') continue;
    const left = (paid: number, given: number[]) => round(paid - given.reduce((sum, one) => sum + one, 0));
    const money = Math.min(
      rest,
      most,
      left(
        paidFor(order, purchase, payment),
        refunds.map((one) => one.amount),
      ),
    );
    const healthCredits = Math.min(
      round(rest - money),
      round(most - money),
      left(
        payment.healthCredits,
        refunds.map((one) => one.healthCredits),
      ),
    );
    if (money + healthCredits <= 0) continue;
    rest = round(rest - money - healthCredits);
    refunds.push({
      id: `R${order.number}-${refunds.length + 1}`,
      amount: money,
      healthCredits,
      at: new Date().toISOString(),
    });
  }
  const given = round(amount - rest);
  return given > 0 ? { id: `R${order.number}`, amount: given, reason, lines } : undefined;
}
