import type { Maybe } from '@/common/maybe';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { loadOrderFeedback } from './loads';

type Rated = { id?: Maybe<string>; patientId?: Maybe<string> };

/** What was said about an order; undefined as long as nobody knows. Without an issue no failure is recorded. */
export function useOrderFeedback(order: Maybe<Rated>, issue = '') {
  const client = useClient();
  const currentId = useCurrentPatient()?.id;
  const orderId = order?.id ?? '';
  const load = () => loadOrderFeedback(client, order?.patientId || currentId, orderId);
  return useLoad(issue, load, { key: orderId, isLive: true, isOnce: true }).answer;
}
