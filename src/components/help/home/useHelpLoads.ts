/*
 * Starts the five loads that the help home page needs and returns them side by side, each with its
 * own state and answer. The loads do not wait for one another, so a page can draw whatever has
 * arrived. One shared failure handler and one shared waiting indicator cover them, with the
 * exceptions noted below.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useWaiting } from '@/components/ui/useWaiting';
import { failures } from '@/config/strings/failures';
import { useClient } from '@/graphql/client/context';
import { GET_RECENT_UNRESOLVED_TICKET } from '@/graphql/documents/help/tickets';
import { GET_RECENT_ORDERS } from '@/graphql/documents/pharmacy/orders';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { askForTickets } from '../shared/conversations';
import { newestFirst } from '../shared/months';
import { askForStatuses, askForTopics } from '../shared/topics';
import { recentOrdersIn } from './model';

/** What the help desk knows of the user. */
export function useHelpLoads() {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  // Without a current patient this is an empty string, which the waiting check at the end treats
  // as no patient.
  const patientId = useCurrentPatient()?.id ?? '';
  // What is missing must not pass for nothing; what is known stays without a word.
  const onFailure = (_error: unknown, known: unknown) =>
    known === undefined && showVelAlert({ title: 'Uh oh.. :(', description: failures.genericError });

  const enquiry = useLoad(
    'getRecentUnresolvedTicket',
    async () => {
      const { data } = await client.query({ query: GET_RECENT_UNRESOLVED_TICKET });
      return data.getRecentUnresolvedTicket;
    },
    { isLive: true, onFailure },
  );
  // Sorted here, so that the list by months gets its tickets in order.
  const tickets = useLoad(
    'fetchHelpdeskTickets',
    async () => newestFirst(await askForTickets(client), ({ createdTime }) => createdTime),
    { isLive: true, onFailure },
  );
  // The patient's id is the key as well as a variable, which ties the answer to that patient.
  const orders = useLoad(
    'getRecentOrders',
    async () => {
      const variables = { patientId, uiAppType: 'MOBILE' as const };
      return recentOrdersIn((await client.query({ query: GET_RECENT_ORDERS, variables })).data);
    },
    // Once a visit, and after a change such as the cancellation of an order.
    { key: patientId, isLive: true, isOnce: true, onFailure },
  );
  const categories = useLoad('getHelpTicketCategoriesV2', () => askForTopics(client), { onFailure });
  // No failure handler here: if the statuses do not load, no alert is shown and the order cards go
  // without them.
  const statuses = useLoad('getOrderStatusCategories', () => askForStatuses(client));

  // The tickets are left out on purpose of this list, so loading them does not hold up the page.
  // Orders count only when there is a patient to ask for.
  const isWaiting = [enquiry, categories, statuses].some(({ state }) => state === 'loading');
  useWaiting(isWaiting || (patientId !== '' && orders.state === 'loading'));

  return { enquiry, tickets, orders, categories, statuses };
}
