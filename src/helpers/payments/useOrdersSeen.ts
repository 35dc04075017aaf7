import { useEffect, useEffectEvent } from 'react';
import { useClient } from '@/graphql/client/context';
import { ordersSeen } from './bankPayments';

/** For the pages of orders: whoever sees one there needs no other news of its payment. */
export function useOrdersSeen(...orderIds: Parameters<typeof ordersSeen>[1]) {
  const client = useClient();
  const tell = useEffectEvent(() => void ordersSeen(client, orderIds));
  const key = orderIds.join();
  useEffect(() => {
    if (key) tell();
  }, [key]);
}
