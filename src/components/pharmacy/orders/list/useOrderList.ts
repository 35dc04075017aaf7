import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { formatOrders, groupsOf, type ShownOrder } from '@/components/shared/orders/medicines/model';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';

const LIMIT = 30_000;
const PAGE = 5;

type Page = {
  groups: ShownOrder[][];
  /** From where the next one goes on; nothing after the last. */ next?: string;
};

/** The orders of a patient, the newest first. */
export function useOrderList(patientId: string | undefined, renewsToken: boolean) {
  const client = useClient();
  const { returnAuthToken, buildGraphQLClient } = useAuth();
  const loads = useNewestWins();
  const [groups, setGroups] = useState<ShownOrder[][]>([]);
  /** From where the next page goes on; nothing after the last. */
  const [next, setNext] = useState<string | undefined>(() => dayjs().format());
  const [status, setStatus] = useState<'loading' | 'failed' | 'shown'>('loading');

  /** Goes on until there is something to show: a whole page of hidden orders is no end. */
  async function ask(from: string): Promise<Page> {
    const asked = renewsToken ? buildGraphQLClient(await returnAuthToken()) : client;
    let refStartDate = from;
    for (;;) {
      const request = asked.query({
        query: GET_MEDICINE_ORDERS_OMS__LIST,
        variables: { patientId, pageSize: PAGE, refStartDate },
      });
      const { data } = await inTime(request, 'Loading the orders', LIMIT);
      const last = data.getMedicineOrdersOMSList?.medicineOrdersList?.at(-1)?.createdDate;
      const found = groupsOf(formatOrders(data));
      const hasMore = !!last && last !== refStartDate;
      if (found.length || !hasMore) return { groups: found, next: hasMore ? last : undefined };
      refStartDate = last;
    }
  }

  function load(from: string) {
    loads.run(() => ask(from), {
      onAnswer(page) {
        setGroups((known) => [...known, ...page.groups]);
        setNext(page.next);
        setStatus('shown');
      },
      onFailure(error) {
        void CommonBugFender(`${AppRoutes.YourOrdersScene}_fetchOrders`, error);
        setStatus('failed');
      },
    });
  }

  const start = useEffectEvent(() => {
    if (patientId && next) load(next);
  });
  useEffect(() => start(), [patientId]);

  return {
    groups,
    status,
    /** The next page, or the same again after a failure. */
    loadMore() {
      if (status === 'loading' || !next) return;
      setStatus('loading');
      load(next);
    },
    replace: (order: ShownOrder) =>
      setGroups((known) => known.map((group) => group.map((old) => (old.id === order.id ? order : old)))),
  };
}
