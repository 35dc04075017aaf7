import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { IssuesParams } from '@/components/shared/help/params';
import { useWaiting } from '@/components/ui/useWaiting';
import { useClient } from '@/graphql/client/context';
import { GET_LATEST_OPEN_TICKET } from '@/graphql/documents/help/tickets';
import { FETCH_DIAGNOSTICS_ORDER_TAT_STATUS } from '@/graphql/documents/labTests/orders';
import { useLoad } from '@/helpers/useLoad';
import { askForStatuses, askForTopics } from '../shared/topics';
import { enquiredOrder } from '../ticketForm/order';
import type { Place } from './model';

/** What the page needs and the screen before it did not hand on. */
export function useIssueLoads(params: IssuesParams, place: Place) {
  const client = useClient();
  const isFocused = useIsFocused();
  const { order, isDiagnostics } = place;
  const orderId = String(place.orderId);
  const { orderId: OrderId } = enquiredOrder(order, place.queryIdLevel1, orderId);

  const topics = useLoad('getHelpTicketCategoriesV2', () => askForTopics(client));
  const tat = useLoad('needHelpQueryDetails_getTATStatus', async () => {
    const variables = { GetTATStatusForDiagnosticOrderInput: { displayId: orderId } };
    const { data } = await client.query({
      query: FETCH_DIAGNOSTICS_ORDER_TAT_STATUS,
      variables,
    });
    return data.getTATStatusForDiagnosticOrder ?? undefined;
  });
  const statuses = useLoad('getOrderStatusCategories', () => askForStatuses(client));
  const ticket = useLoad('getLatestOpenTicketv2', async () => {
    const { data } = await client.query({
      query: GET_LATEST_OPEN_TICKET,
      variables: { OrderId },
    });
    return data.getLatestOpenTicketv2 ?? null;
  });

  /** The page is covered until it can be told what there is to choose from. */
  const missing = [
    !params.queries && topics,
    isDiagnostics && orderId !== '' && !params.orderTat && tat,
    orderId !== '' && !params.statusCategoriesData && statuses,
  ].filter((load) => load !== false);
  useWaiting(missing.some(({ isSettled }) => !isSettled));
  const begin = useEffectEvent(() => missing.forEach(({ load }) => load()));
  useEffect(() => begin(), []);

  // The enquiry may have ended in its conversation, from which the user comes back.
  const onShow = useEffectEvent(() => ticket.load());
  useEffect(() => {
    if (isFocused && OrderId) onShow();
  }, [isFocused, OrderId]);

  const queries = params.queries ?? topics.answer;
  return {
    queries,
    orderTat: params.orderTat ?? tat.answer,
    statusCategoriesData: params.statusCategoriesData ?? statuses.answer,
    /** Nothing until it is known whether there is one. */
    openTicket: ticket.answer === undefined ? params.latestOpenTicketOrderBased : ticket.answer,
    /** Set when there is nothing to choose from because the topics could not be loaded. */
    retry: topics.isSettled && !queries ? topics.retry : undefined,
  };
}
