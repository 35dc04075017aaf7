import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { checkOrderForPhleboRating, fetchOrderForRating } from '@/helpers/labTests/orderCards';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { handledOrders } from '../orders/ratingRequest/handledOrders';
import { fetchOrders } from './orders';

/** The order whose sample collection the user is asked to rate, until they were asked. */
export function useRatingRequest() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const { ordersForRating, setOrdersForRating } = useDiagnosticsCart();

  const { answer: orders = [], take } = useLoad(
    'Tests_fetchOrders',
    async () => {
      const count = AppConfig.Configuration.DIAGNOSTICS_FETCH_ORDER_LIMIT;
      return fetchOrderForRating(await handledOrders(), await fetchOrders(client, mobileNumber, count));
    },
    { key: mobileNumber, onAnswer: (found) => found.length && setOrdersForRating(found) },
  );
  const [order] = orders;
  // Who left the page early may have been asked on another one.
  const isDue = order && ordersForRating?.includes(order) && checkOrderForPhleboRating(order);

  return {
    orderToRate: isDue ? order : undefined,
    endRating: () => take([]),
  };
}
