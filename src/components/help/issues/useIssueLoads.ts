/*
 * Fills the gaps in what the previous screen handed on: the topic tree, the report times of a
 * diagnostics order, the status categories and the latest open ticket. `lacks` decides which of
 * the first three are asked for, and the spinner waits for those alone. The ticket does not hold
 * up the page, because the issues can be chosen without it. Values from the route win over loaded
 * ones, except that a loaded ticket replaces the one handed on.
 */
import type { IssuesParams } from '@/components/shared/help/params';
import type { HelpTicket } from '@/components/shared/help/records';
import { useWaiting } from '@/components/ui/useWaiting';
import { useClient } from '@/graphql/client/context';
import { GET_LATEST_OPEN_TICKET } from '@/graphql/documents/help/tickets';
import { FETCH_DIAGNOSTICS_ORDER_TAT_STATUS } from '@/graphql/documents/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { askForStatuses, askForTopics } from '../shared/topics';
import { enquiredOrder } from '../ticketForm/order';
import type { Place } from './model';

/** What the page needs and the screen before it did not hand on. */
export function useIssueLoads(params: IssuesParams, place: Place) {
  const client = useClient();
  const { order, isDiagnostics } = place;
  // Made a string so that the tests against '' below hold for a numeric id too.
  const orderId = String(place.orderId);
  const { orderId: OrderId } = enquiredOrder(order, place.queryIdLevel1, orderId);

  // Read twice, by the loads and by the spinner, so that a load nobody wants cannot keep the page
  // covered.
  const lacks = {
    topics: !params.queries,
    tat: isDiagnostics && orderId !== '' && !params.orderTat,
    statuses: orderId !== '' && !params.statusCategoriesData,
  };
  const topics = useLoad('', () => askForTopics(client), {
    isWanted: lacks.topics,
    // The tree is what the issues are read from, so its failure is reported to the user.
    onFailure: () => handleGraphQlError(),
  });
  const tat = useLoad(
    'needHelpQueryDetails_getTATStatus',
    async () => {
      const variables = { GetTATStatusForDiagnosticOrderInput: { displayId: orderId } };
      const { data } = await client.query({
        query: FETCH_DIAGNOSTICS_ORDER_TAT_STATUS,
        variables,
      });
      return data.getTATStatusForDiagnosticOrder ?? undefined;
    },
    { key: orderId, isWanted: lacks.tat },
  );
  const statuses = useLoad('getOrderStatusCategories', () => askForStatuses(client), {
    isWanted: lacks.statuses,
  });
  const given = params.latestOpenTicketOrderBased;
  const ticket = useLoad(
    '',
    async (known?: HelpTicket | null): Promise<HelpTicket | null> => {
      // The page before has just asked for it.
      if (known === undefined && given) return given;
      const { data } = await client.query({
        query: GET_LATEST_OPEN_TICKET,
        variables: { OrderId },
      });
      // `null` says that there is no open ticket; `undefined` is kept for not knowing yet.
      return data.getLatestOpenTicketv2 ?? null;
    },
    // A general question is about no order.
    { key: OrderId ? String(OrderId) : '', isLive: true, isOnce: true },
  );

  /** A spinner covers the page until it is known which issues there are to choose from. */
  useWaiting(
    (lacks.topics && topics.state === 'loading') ||
      (lacks.tat && tat.state === 'loading') ||
      (lacks.statuses && statuses.state === 'loading'),
  );

  // The ticket is tested for `undefined` instead of using `??`: a loaded `null` means that no
  // ticket is open now, and `??` would bring back the one handed on.
  return {
    queries: params.queries ?? topics.answer,
    orderTat: params.orderTat ?? tat.answer,
    statusCategoriesData: params.statusCategoriesData ?? statuses.answer,
    /** Nothing until it is known whether there is one. */
    openTicket: ticket.answer === undefined ? given : ticket.answer,
  };
}
