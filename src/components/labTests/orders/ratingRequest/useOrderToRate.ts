/*
 * Looks for orders to rate whenever the page changes, leaving out those already handled, and
 * offers the first one found. The list is shared through the cart provider, while the offered
 * order is local to this hook.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { checkOrderForPhleboRating, fetchOrderForRating } from '@/helpers/labTests/orderCards';
import { useNewestWins } from '@/helpers/newestWins';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Order } from '../../home/orders';
import { handledOrders } from './handledOrders';

/** The order that the user is asked to rate: one at each page. */
export function useOrderToRate(page?: unknown) {
  const { ordersForRating, setOrdersForRating } = useDiagnosticsCart();
  const loads = useNewestWins();
  const [order, setOrder] = useState<Order>();

  const find = useEffectEvent(() =>
    loads.run(async () => fetchOrderForRating(await handledOrders(), ordersForRating as Order[]), {
      onAnswer(orders) {
        // An empty answer leaves the shared list alone but still clears the local order below.
        if (orders.length) setOrdersForRating(orders);
        setOrder(orders[0]);
      },
    }),
  );
  useEffect(() => find(), [page]);

  return {
    orderToRate: order && checkOrderForPhleboRating(order) ? order : undefined,
    endRating() {
      // Orders are compared by reference, so the local order must be the same object as the one in
      // the list.
      setOrdersForRating((known) => known?.filter((one) => one !== order));
      setOrder(undefined);
    },
  };
}
