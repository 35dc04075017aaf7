import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { ordersSeen } from './bankPayments';

/** For the pages of orders: whoever sees one there needs no other news of its payment. */
export function useOrdersSeen(...names: Parameters<typeof ordersSeen>[1]) {
  const client = useClient();
  useLoad('ordersSeen', () => ordersSeen(client, names), { key: names.join(), isLive: true });
}
