import type { Standing } from '../core/purchases.ts';
import { hasBeen, type Order } from './orders.ts';

const undelivered = ['CANCELLED', 'LOST', 'RETURN_INITIATED'];

/** Nothing is to be paid any more for an order whose cancellation was asked for, nor for one that went astray. */
export function standingOf(order: Order): Standing {
  if (order.events.some(({ status }) => undelivered.includes(status))) return 'gone';
  const isThere = order.billNumber !== null || hasBeen(order, 'DELIVERED') || hasBeen(order, 'PICKEDUP');
  return isThere ? 'received' : 'awaited';
}
