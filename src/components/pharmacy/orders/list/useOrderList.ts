import dayjs from 'dayjs';
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { formatOrders, groupsOf, type ShownOrder } from '@/components/shared/orders/medicines/model';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';

const PAGE = 5;

type Pages = {
  groups: ShownOrder[][];
  /** Where the next page begins; absent after the last page. */
  next?: string;
};

/** The orders of a patient, the newest first. */
export function useOrderList(patientId: string | undefined, renewsToken: boolean) {
  const client = useClient();
  const { returnAuthToken, buildGraphQLClient } = useAuth();
  const [hasFailed, setHasFailed] = useState(false);
  const [replaced, setReplaced] = useState<Record<string, ShownOrder>>({});

  /** Loads the next page, or anew as much as is known. A whole page of hidden orders is no end. */
  async function loadPages(known?: Pages, isMore = false): Promise<Pages> {
    const asked = renewsToken ? buildGraphQLClient(await returnAuthToken()) : client;
    const groups = isMore ? [...(known?.groups ?? [])] : [];
    const enough = isMore ? groups.length + 1 : Math.max(known?.groups.length ?? 0, 1);
    // The phone's clock may be slow: an order that was just placed is still to come by it.
    let refStartDate = (isMore && known?.next) || dayjs().add(1, 'day').endOf('day').format();
    for (;;) {
      const { data } = await asked.query({
        query: GET_MEDICINE_ORDERS_OMS__LIST,
        variables: { patientId, pageSize: PAGE, refStartDate },
      });
      const last = data.getMedicineOrdersOMSList?.medicineOrdersList?.at(-1)?.createdDate;
      groups.push(...groupsOf(formatOrders(data)));
      const hasMore = !!last && last !== refStartDate;
      if (groups.length >= enough || !hasMore) {
        // What is read anew is newer than what the orders' own pages have left.
        if (!isMore) setReplaced({});
        return { groups, next: hasMore ? last : undefined };
      }
      refStartDate = last;
    }
  }

  const { state, answer, retry, more } = useLoad(`${AppRoutes.YourOrdersScene}_fetchOrders`, loadPages, {
    key: patientId ?? '',
    onAnswer: () => setHasFailed(false),
    onFailure: () => setHasFailed(true),
  });

  return {
    /** Stays the same array until something is loaded: for another one the list asks for its next page again. */
    groups: answer?.groups ?? [],
    /** An order of these as its own page has left it. */
    latestOf: (order: ShownOrder) => replaced[order.id] ?? order,
    status: state === 'loaded' ? 'shown' : state,
    /** Until something is loaded again, also during the next try. */
    hasFailed,
    replace: (order: ShownOrder) => setReplaced((known) => ({ ...known, [order.id]: order })),
    /** Loads the next page, or the same page again after a failure. */
    loadMore() {
      if (state === 'failed') retry();
      else if (state === 'loaded' && answer.next) more();
    },
  };
}
