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

  /** Goes on until there is something to show: a whole page of hidden orders is no end. */
  async function addPage({ groups, next = '' }: Pages): Promise<Pages> {
    const asked = renewsToken ? buildGraphQLClient(await returnAuthToken()) : client;
    let refStartDate = next;
    for (;;) {
      const { data } = await asked.query({
        query: GET_MEDICINE_ORDERS_OMS__LIST,
        variables: { patientId, pageSize: PAGE, refStartDate },
      });
      const last = data.getMedicineOrdersOMSList?.medicineOrdersList?.at(-1)?.createdDate;
      const found = groupsOf(formatOrders(data));
      const hasMore = !!last && last !== refStartDate;
      if (found.length || !hasMore)
        return { groups: [...groups, ...found], next: hasMore ? last : undefined };
      refStartDate = last;
    }
  }

  const {
    state,
    answer: pages,
    retry,
  } = useLoad(
    `${AppRoutes.YourOrdersScene}_fetchOrders`,
    (known: Pages = { groups: [], next: dayjs().format() }) => addPage(known),
    { key: patientId ?? '' },
  );
  /** Orders as their own pages have seen them last, newer than in the list. */
  const [newer, setNewer] = useState<Record<string, ShownOrder>>({});

  return {
    groups: (pages?.groups ?? []).map((group) => group.map((order) => newer[order.id] ?? order)),
    status: state === 'loaded' ? 'shown' : state,
    /** Loads the next page, or the same page again after a failure. */
    loadMore() {
      if (state === 'failed' || (state === 'loaded' && pages.next)) retry();
    },
    replace: (order: ShownOrder) => setNewer((known) => ({ ...known, [order.id]: order })),
  };
}
