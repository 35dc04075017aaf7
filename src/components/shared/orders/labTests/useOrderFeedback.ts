import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import type { Maybe } from '@/helpers/labTests/types';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';
import { loadOrderFeedback, type OrderFeedback } from './loads';

type Rated = { id?: Maybe<string>; patientId?: Maybe<string>; orderStatus?: Maybe<string> };

/** What was said about a completed order; undefined as long as nobody knows. Whoever comes back may have said it just now. */
export function useOrderFeedback(order: Maybe<Rated>, onFailure?: (error: unknown) => void) {
  const client = useClient();
  const currentId = useCurrentPatient()?.id;
  const isFocused = useIsFocused();
  const { run } = useNewestWins();
  const [feedback, setFeedback] = useState<OrderFeedback>();
  const orderId = order?.orderStatus === 'ORDER_COMPLETED' && !feedback?.length ? order.id : undefined;

  const load = useEffectEvent((id: string) =>
    run(() => loadOrderFeedback(client, order?.patientId || currentId, id), {
      onAnswer: setFeedback,
      onFailure,
    }),
  );
  useEffect(() => {
    if (isFocused && orderId) load(orderId);
  }, [isFocused, orderId]);
  return feedback;
}
