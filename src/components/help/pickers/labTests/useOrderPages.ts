/*
 * Loads the lab-test orders page by page and gathers them in one list. Each answer is built by
 * addPage from the pages known so far, and useLoad passes that state back in when more is called.
 */
import type { ListedOrder } from '@/components/shared/orders/labTests/order';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE } from '@/graphql/documents/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

const PAGE = 10;

/**
 * Here count is the number of the last page loaded, not of the orders.
 */
type Pages = { orders: ListedOrder[]; count: number; isLastFull: boolean; cancellationNote?: string | null };

const nothing: Pages = { orders: [], count: 0, isLastFull: false };

/** An order that has moved to the next page meanwhile shows once. */
const joined = (known: ListedOrder[], next: ListedOrder[]) => [
  ...new Map([...known, ...next].map((order) => [order.id, order])).values(),
];

/**
 * The offset counts pages from 1, not orders. With 20 orders, pages 1 and 2 are full and page 3
 * comes back empty, which ends the loading. The count moves on only in the returned value, so a
 * page that failed is asked for again under the same offset.
 */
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
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const { state, answer, more } = useLoad(
    'NeedHelpDiagnosticsOrder_fetchOrders',
    (known: Pages = nothing) => addPage(client, mobileNumber, known),
    { key: mobileNumber, onFailure: () => handleGraphQlError() },
  );
  // loadMore is withheld during a load, so the same page is not asked for twice. Without a mobile
  // number nothing counts as loading, which keeps the spinner away.
  const pages = answer ?? nothing;
  return {
    ...pages,
    isLoading: state === 'loading' && mobileNumber !== '',
    loadMore: state !== 'loading' && pages.isLastFull ? more : undefined,
  };
}
