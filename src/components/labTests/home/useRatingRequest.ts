import { useEffect, useEffectEvent, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { checkOrderForPhleboRating } from '@/helpers/labTests/orderCards';
import { fetchOrderForRating } from '@/helpers/labTests/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { handledOrders } from '../orders/ratingRequest/handledOrders';
import { fetchOrders, logOrdersFailure, type Order } from './orders';

/** The order whose sample collection the user is asked to rate, until they were asked. */
export function useRatingRequest() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const { setOrdersForRating } = useDiagnosticsCart();
  const loads = useNewestWins();
  const [order, setOrder] = useState<Order>();

  const find = useEffectEvent((mobile: string) => {
    const count = AppConfig.Configuration.DIAGNOSTICS_FETCH_ORDER_LIMIT;
    const unrated = async () =>
      fetchOrderForRating(await handledOrders(), await fetchOrders(client, mobile, count));
    loads.run(unrated, {
      onAnswer(orders) {
        if (orders.length) setOrdersForRating(orders);
        setOrder(orders[0]);
      },
      onFailure: logOrdersFailure,
    });
  });
  useEffect(() => {
    if (mobileNumber) find(mobileNumber);
  }, [mobileNumber]);

  return {
    orderToRate: order && checkOrderForPhleboRating(order) ? order : undefined,
    endRating() {
      setOrder(undefined);
      // The pages that open from here do not go on with the next one.
      setOrdersForRating([]);
    },
  };
}
