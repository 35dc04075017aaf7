import { useClient } from '@/graphql/client/context';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { useLoad } from '@/helpers/useLoad';

/** What a page hands to the help desk, which asks itself for categories that are not there yet. */
export function useHelpCategories() {
  const client = useClient();
  return useLoad('getRecentOrders', async () => {
    const { data } = await client.query({ query: GET_HELP_TICKET_CATEGORIES });
    return data.getHelpTicketCategoriesV2;
  }).answer;
}
