import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import type { ListedOrder } from '@/components/shared/orders/labTests/order';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE } from '@/graphql/documents/labTests/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

const PAGE = 10;

type Pages = { orders: ListedOrder[]; count: number; isLastFull: boolean; cancellationNote?: string | null };

/** An order that has moved to the next page meanwhile shows once. */
const joined = (known: ListedOrder[], next: ListedOrder[]) => [
  ...new Map([...known, ...next].map((order) => [order.id, order])).values(),
];

async function addPage(client: VeloraClient, mobileNumber: string, known: Pages): Promise<Pages> {
  const offset = known.count + 1;
  const { data } = await client.query({
    query: GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
    variables: { mobileNumber, paginated: true, limit: PAGE, offset },
  });
  const answer = data.getDiagnosticOrdersListByMobile;
  const found = (answer?.ordersList ?? []).filter((order) => order !== null);
  return {
    orders: joined(known.orders, found),
    count: offset,
    isLastFull: found.length >= PAGE,
    cancellationNote: answer?.cancellationRequestedDisplayText,
  };
}

/** The lab-test orders of the user's number, ten at a time, the newest first. */
export function useOrderPages() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const loads = useNewestWins();
  const [pages, setPages] = useState<Pages>({ orders: [], count: 0, isLastFull: false });
  const [status, setStatus] = useState<'loading' | 'failed' | 'shown'>('loading');

  /** A page that could not be loaded is the next one again. */
  function load() {
    if (!mobileNumber) return;
    loads.run(() => inTime(addPage(client, mobileNumber, pages), 'Loading the orders'), {
      onAnswer(loaded) {
        setPages(loaded);
        setStatus('shown');
      },
      onFailure(error) {
        void CommonBugFender('NeedHelpDiagnosticsOrder_fetchOrders', error);
        setStatus('failed');
      },
    });
  }

  const loadNext = () => {
    setStatus('loading');
    load();
  };

  const start = useEffectEvent(load);
  useEffect(() => start(), [mobileNumber]);

  return {
    ...pages,
    isLoading: status === 'loading' && Boolean(mobileNumber),
    /** Only when the latest page could not be loaded. */
    retry: status === 'failed' ? loadNext : undefined,
    loadMore: status === 'shown' && pages.isLastFull ? loadNext : undefined,
  };
}
