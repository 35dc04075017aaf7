import { round, sumOf } from '../core/money.ts';
import type { Purchase } from '../core/purchases.ts';
import { hasBeen, type Order } from './orders.ts';

/**
 * Orders that were placed together are paid together. One that was cancelled, or paid at the door, keeps what it
 * has of the payment for itself, so that the rest is asked for without it.
 */
export function partFromEnded(purchase: Purchase, orders: readonly Order[]) {
  const { payment } = purchase;
  if (payment?.method !== 'COD' || payment.status !== 'TXN_SUCCESS') return;
  for (const order of orders) {
    const isDelivered = hasBeen(order, 'DELIVERED');
    if (order.purchase !== purchase || !(isDelivered || hasBeen(order, 'CANCELLED'))) continue;
    const others = orders.filter((other) => other !== order && other.purchase === purchase);
    // A membership that was bought along is paid with the first order that arrives.
    const isAll = isDelivered || !others.length;
    const amount = isAll ? round(purchase.amount - sumOf(others, (one) => one.amount)) : order.amount;
    const share = purchase.amount ? amount / purchase.amount : 0;
    const own = {
      ...payment,
      amountPaid: round(payment.amountPaid * share),
      healthCredits: round(payment.healthCredits * share),
    };
    order.purchase = { ...purchase, amount, payment: own };
    purchase.amount = round(purchase.amount - amount);
    payment.amountPaid = round(payment.amountPaid - own.amountPaid);
    payment.healthCredits = round(payment.healthCredits - own.healthCredits);
  }
}
