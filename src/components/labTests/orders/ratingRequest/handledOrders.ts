import { storage } from '@/platform/storage';

type Order = { displayId?: string | number | null };

const KEY = 'diagnosticLatestRatedOrder';

/** The orders whose user was asked for a rating already, for `fetchOrderForRating`. */
export async function handledOrders(): Promise<Order[]> {
  const orders = JSON.parse((await storage.get(KEY)) || '[]') as Order[];
  return orders.filter(Boolean);
}

/** Nobody is asked twice about an order. */
export async function markHandled({ displayId }: Order) {
  try {
    const orders = await handledOrders();
    if (orders.some((order) => order.displayId === displayId)) return;
    await storage.set(KEY, JSON.stringify([...orders, { displayId }]));
  } catch {
    // If it was not kept, the user is asked once more on the next visit.
  }
}
