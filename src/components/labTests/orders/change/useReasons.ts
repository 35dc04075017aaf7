import { useState } from 'react';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useClient } from '@/graphql/client/context';
import { told } from '../../checkout/collection/told';
import { useAnswer } from '../../details/data/useAnswer';
import { loadReasons } from './loads';

/** Why the visit of an order can be moved or cancelled, from the moment that somebody thinks of it. */
export function useReasons(order: ShownOrder | undefined) {
  const client = useClient();
  const [attempt, setAttempt] = useState(0);
  const visitAt = order?.slotDateTimeInUTC || order?.diagnosticDate || '';
  const answer = useAnswer(order ? `${order.id} ${visitAt} ${attempt}` : '', () =>
    told('YourOrdersTest_getReasons', () => loadReasons(client, visitAt)),
  );
  return { answer, retry: () => setAttempt((count) => count + 1) };
}
