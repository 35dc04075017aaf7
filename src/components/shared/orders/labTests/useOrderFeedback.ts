import type { Maybe } from '@/common/maybe';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { loadOrderFeedback } from './loads';

type Rated = { id?: Maybe<string>; patientId?: Maybe<string>; orderStatus?: Maybe<string> };

/** What was said about a completed order; undefined as long as nobody knows. */
export function useOrderFeedback(order: Maybe<Rated>) {
  const client = useClient();
  const currentId = useCurrentPatient()?.id;
  const orderId = (order?.orderStatus === 'ORDER_COMPLETED' && order.id) || '';
  const { answer } = useLoad(
    'TestOrderDetails_updateRateDeliveryBtnVisibility',
    () => loadOrderFeedback(client, order?.patientId || currentId, orderId),
    { key: orderId, isLive: true },
  );
  return answer;
}
