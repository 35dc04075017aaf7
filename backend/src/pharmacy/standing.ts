import type { Standing } from '../core/purchases.ts';
import { hasBeen, type Order } from './orders.ts';

/** Nothing is to be paid any more for an order whose cancellation was asked for. */
export function standingOf(order: Order): Standing {
  if (order.events.some(({ status }) => status === 'CANCELLED')) return 'gone';
  return order.billNumber !== null || hasBeen(order, 'DELIVERED') ? 'received' : 'awaited';
}
