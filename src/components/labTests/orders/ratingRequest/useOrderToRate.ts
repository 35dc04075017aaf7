import { useEffect, useEffectEvent, useState } from 'react';
import { checkOrderForPhleboRating, fetchOrderForRating } from '@/helpers/labTests/orderCards';
import { useNewestWins } from '@/helpers/newestWins';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Order } from '../../home/orders';
import { handledOrders } from './handledOrders';

/** Of the orders that the lab-test home has found the one to be rated. A visit asks about one, on one page. */
export function useOrderToRate(page?: unknown) {
  const { ordersForRating, setOrdersForRating } = useDiagnosticsCart();
  const loads = useNewestWins();
  const [order, setOrder] = useState<Order>();

  const find = useEffectEvent(() =>
    loads.run(async () => fetchOrderForRating(await handledOrders(), ordersForRating as Order[]), {
      onAnswer(orders) {
        if (orders.length) setOrdersForRating(orders);
        setOrder(orders[0]);
      },
    }),
  );
  useEffect(() => find(), [page]);

  return {
    orderToRate: order && checkOrderForPhleboRating(order) ? order : undefined,
    endRating() {
      setOrder(undefined);
      setOrdersForRating([]);
    },
  };
}
