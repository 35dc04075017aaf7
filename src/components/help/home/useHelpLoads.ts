import { useUIElements } from '@/components/ui/UIElementsContext';
import { useWaiting } from '@/components/ui/useWaiting';
import { failures } from '@/config/strings/failures';
import { useClient } from '@/graphql/client/context';
import { GET_RECENT_UNRESOLVED_TICKET } from '@/graphql/documents/help/tickets';
import { GET_RECENT_ORDERS } from '@/graphql/documents/pharmacy/orders';
import { useLoad } from '@/helpers/useLoad';
import { askForTickets } from '../shared/conversations';
import { newestFirst } from '../shared/months';
import { askForStatuses, askForTopics } from '../shared/topics';
import { recentOrdersIn } from './model';

/** What the help desk knows of the user, and what one of the family has ordered. */
export function useHelpLoads(patientId = '') {
  const client = useClient();
  const { showVelAlert } = useUIElements();

  const enquiry = useLoad(
    'getRecentUnresolvedTicket',
    async () => {
      const { data } = await client.query({ query: GET_RECENT_UNRESOLVED_TICKET });
      return data.getRecentUnresolvedTicket;
    },
    { isLive: true },
  );
  const tickets = useLoad(
    'fetchHelpdeskTickets',
    async () => newestFirst(await askForTickets(client), ({ createdTime }) => createdTime),
    { isLive: true },
  );
  const orders = useLoad(
    'getRecentOrders',
    async () => {
      const variables = { patientId, uiAppType: 'MOBILE' as const };
      return recentOrdersIn((await client.query({ query: GET_RECENT_ORDERS, variables })).data);
    },
    { key: patientId, isLive: true },
  );
  const categories = useLoad('getHelpTicketCategoriesV2', () => askForTopics(client), {
    onFailure: () => showVelAlert({ title: 'Uh oh.. :(', description: failures.genericError }),
  });
  const statuses = useLoad('getOrderStatusCategories', () => askForStatuses(client));

  const isWaiting = [enquiry, categories, statuses].some(({ state }) => state === 'loading');
  useWaiting(isWaiting || (patientId !== '' && orders.state === 'loading'));

  return { enquiry, tickets, orders, categories, statuses };
}
