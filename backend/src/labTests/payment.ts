/*
 * Turns the settling of a payment into the fate of lab-test orders, and registers such payments as
 * purchases. askToPayOrders splits the sum into a cost per order and a shared one for the visit,
 * askToPay registers them, and the callback runs followPayment once the purchase settles.
 * followPayment then rewrites the events of the orders, takes or leaves their places in the slots
 * and tells the user. Refunds walk back through the purchases kept in order.payments.
 */
import { HOUR, soonText } from '../core/dates.ts';
import { totalOf } from '../core/ledger.ts';
import { round, sumOf } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import {
  newPaymentOrderId,
  registerPurchase,
  type Payment,
  type Purchase,
  type Standing,
} from '../core/purchases.ts';
import { giveBack } from '../core/refunds.ts';
import { orderRecord } from './orderRecord.ts';
import { amountOf, journey, priceOf, standingOf, statusOf, visitShare, type Order } from './orders.ts';
import { leavePlace, takePlace } from './slots.ts';

function tellFailure({ account, id, number }: Order) {
  const content = `The payment for your lab-test order #${number} has failed.`;
  const data = { type: 'Diagnostic_Order_Payment_Failed', title: 'Payment failed', content, orderId: id };
  send(account.mobile, { channel: 'push', text: content, data });
}

/** The payment decides what becomes of a booking. */
export function followPayment(orders: Order[], { status, method }: Payment) {
  const now = Date.now();
  const [first] = orders;
  // Must be read before the loop, which replaces order.events and with them the trace of an
  // earlier pending payment.
  const wasPending = first?.events.some((event) => event.status === 'PAYMENT_PENDING');
  for (const order of orders) {
    const { address, at, id } = order;
    const begun = { status: 'ORDER_INITIATED', at: order.createdAt };
    // Statuses other than TXN_SUCCESS and PENDING end in the last branch, which gives up the place
    // and records a failure.
    if (status === 'TXN_SUCCESS') {
      takePlace(address.zipcode, at, id);
      order.events = journey(order, method !== 'COD');
    } else if (status === 'PENDING') {
      takePlace(address.zipcode, at, id, now + HOUR);
      // The bank may decide after the visit should have been.
      order.events = [begun, { status: 'PAYMENT_PENDING', at: now }, { status: 'PAYMENT_FAILED', at }];
    } else {
      leavePlace(address.zipcode, at, id);
      order.events = [begun, { status: 'PAYMENT_FAILED', at: now }];
    }
  }
  // Whoever is refused at once reads it on the payment page, and may have ordered again since.
  if (status === 'TXN_FAILURE' && first && wasPending) tellFailure(first);
  // One message covers all orders: numbers and codes are joined in the same order, while mobile
  // and visit time come from the first order alone.
  if (status === 'TXN_SUCCESS' && first)
    send(first.account.mobile, {
      channel: 'sms',
      text: `Velora Diagnostics: your order ${orders.map(({ number }) => `#${number}`).join(', ')} is confirmed. We come on ${soonText(first.at)}. Tell the Velora Agent the code ${orders.map(({ code }) => code).join(', ')}.`,
    });
}

const cashbackOf = ({ lines }: Order) => lines.reduce((total, { cashback }) => total + cashback, 0);

/** Somebody comes for whoever is left. */
function visitOf(orders: Order[]): Standing {
  const standings = orders.map(standingOf);
  // The order of this list decides: one 'received' order outweighs any 'awaited' ones, and 'gone'
  // is left when neither occurs, also for an empty list.
  return (['received', 'awaited'] as const).find((one) => standings.includes(one)) ?? 'gone';
}

/** Hands orders to the payments, all under one. */
export function askToPay(
  orders: Order[],
  costs: { orderId: string; asked: number }[],
  onSettled: Purchase['onSettled'],
): Purchase {
  // Needs at least one order, since the account is taken from the first. The cashback callback
  // reads purchase, which has no value until registerPurchase returns, so it may run only after
  // that.
  const purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account: orders[0]!.account,
    businessLine: 'diagnostics',
    amount: sumOf(costs, ({ asked }) => asked),
    costs,
    orderIds: orders.map(({ id }) => id),
    // An id that belongs to no order, such as visitShare, stands for the visit and is judged by
    // all orders together.
    standingOf: (id) => {
      const order = orders.find((one) => one.id === id);
      return order ? standingOf(order) : visitOf(orders);
    },
    cashOnDelivery: true,
    // An order counts only under its first payment, so a later purchase for the same order does
    // not earn its cashback twice.
    cashback: () =>
      orders
        .filter((order) => order.payments[0] === purchase && statusOf(order) === 'ORDER_COMPLETED')
        .reduce((total, order) => total + cashbackOf(order), 0),
    testOrders: () => orders.map((order) => orderRecord('', order)),
    onSettled,
  });
  return purchase;
}

export function askToPayOrders(orders: Order[]) {
  const costs = orders.map(({ id, lines }) => ({ orderId: id, asked: priceOf(lines) }));
  // What the orders cost beyond their tests is the visit. Orders of 700 and 500 with tests for 600
  // and 500 leave 100, which becomes a cost of its own; a remainder of 0 adds none.
  const visit = round(sumOf(orders, amountOf) - sumOf(costs, ({ asked }) => asked));
  if (visit) costs.push({ orderId: visitShare, asked: visit });
  const purchase = askToPay(orders, costs, (payment) => followPayment(orders, payment));
  // Sets the list anew with this purchase first, which is where the cashback callback looks for
  // it.
  for (const order of orders) order.payments = [purchase];
  return purchase;
}

/** Gives back a part of the price of an order, the latest payment first. */
export function refund(order: Order, amount: number, reason: string, at = Date.now()) {
  // Each purchase is asked for what the later ones left open: of 500, if the latest gives 200, the
  // one before is asked for 300. The result has an entry per purchase, empty where giveBack
  // returned nothing.
  let rest = amount;
  return order.payments.toReversed().map((purchase) => {
    const given = giveBack(purchase, order.id, { amount: rest, reason, at });
    if (given) rest = round(rest - totalOf(given.part));
    return given;
  });
}
