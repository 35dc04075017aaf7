import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { loadReasons } from './loads';

/** Why the visit of an order can be moved or cancelled, from the moment that somebody thinks of it. */
export function useReasons(order: ShownOrder | undefined) {
  const client = useClient();
  const visitAt = order?.slotDateTimeInUTC || order?.diagnosticDate || '';
  return useLoad('YourOrdersTest_getReasons', () => loadReasons(client, visitAt), {
    key: order ? `${order.id} ${visitAt}` : '',
  });
}
