import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_LATEST_OPEN_TICKET } from '@/graphql/documents/help/tickets';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { FETCH_DIAGNOSTICS_ORDER_TAT_STATUS } from '@/graphql/documents/labTests/orders';
import { GET_STATUS_CATEGORIES } from '@/graphql/documents/pharmacy/orders';
import { CommonBugFender } from '@/platform/logging';
import type { HelpTicket } from '../shared/records';
import { enquiredOrder } from '../ticketForm/order';
import type { Place } from './model';
import type { IssuesParams } from './params';

const fetchPolicy = 'no-cache';
const LIMIT = 20_000;

/** What the page needs and the screen before it did not hand on. */
export function useIssueLoads(params: IssuesParams, place: Place) {
  const client = useClient();
  const { setLoading } = useUIElements();
  const [queries, setQueries] = useState(params.queries);
  const [isSettled, setSettled] = useState(false);
  const [orderTat, setOrderTat] = useState(params.orderTat);
  const [statusCategoriesData, setStatusCategories] = useState(params.statusCategoriesData);
  /** Nothing until it is known whether there is one. */
  const [openTicket, setOpenTicket] = useState<HelpTicket | null | undefined>(
    params.latestOpenTicketOrderBased,
  );
  const { order, orderId, isDiagnostics } = place;
  const { orderId: OrderId } = enquiredOrder(order, place.queryIdLevel1, orderId);

  const load = <Answer>(tag: string, asked: Promise<Answer>, take: (answer: Answer) => void) =>
    within(LIMIT, asked, tag).then(take, (error: unknown) => void CommonBugFender(tag, error));

  const loadTopics = () =>
    load(
      'getHelpTicketCategoriesV2',
      client.query({ query: GET_HELP_TICKET_CATEGORIES, fetchPolicy }),
      ({ data }) => setQueries(data.getHelpTicketCategoriesV2),
    );

  const loadTat = () =>
    load(
      'needHelpQueryDetails_getTATStatus',
      client.query({
        query: FETCH_DIAGNOSTICS_ORDER_TAT_STATUS,
        variables: { GetTATStatusForDiagnosticOrderInput: { displayId: String(orderId) } },
        fetchPolicy,
      }),
      ({ data }) => setOrderTat(data.getTATStatusForDiagnosticOrder ?? undefined),
    );

  const loadStatusCategories = () =>
    load(
      'getOrderStatusCategories',
      client.query({ query: GET_STATUS_CATEGORIES, fetchPolicy }),
      ({ data }) => setStatusCategories(data.getOrderStatusCategories),
    );

  const loadOpenTicket = () =>
    load(
      'getLatestOpenTicketv2',
      client.query({ query: GET_LATEST_OPEN_TICKET, variables: { OrderId }, fetchPolicy }),
      ({ data }) => setOpenTicket(data.getLatestOpenTicketv2 ?? null),
    );

  /** The page is covered until it can be told what there is to choose from. */
  function waitFor(loads: (Promise<void> | false)[]) {
    if (!loads.some(Boolean)) return;
    setLoading(true);
    void Promise.all(loads).then(() => {
      setSettled(true);
      setLoading(false);
    });
  }

  const begin = useEffectEvent(() => {
    if (OrderId && openTicket === undefined) void loadOpenTicket();
    waitFor([
      !queries && loadTopics(),
      isDiagnostics && Boolean(orderId) && !orderTat && loadTat(),
      Boolean(orderId) && !statusCategoriesData && loadStatusCategories(),
    ]);
  });
  useEffect(() => begin(), []);

  return {
    queries,
    orderTat,
    statusCategoriesData,
    openTicket,
    /** Set when there is nothing to choose from because the topics could not be loaded. */
    retry: isSettled && !queries ? () => waitFor([loadTopics()]) : undefined,
  };
}
