import { useClient } from '@/graphql/client/context';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { useLoad } from '@/helpers/useLoad';

/** What the help desk has to know of questions about lab tests. It asks itself for topics that are not there yet. */
export function useHelpTopics() {
  const client = useClient();
  const { answer: queries } = useLoad('getRecentOrders', async () => {
    const { data } = await client.query({ query: GET_HELP_TICKET_CATEGORIES });
    return data.getHelpTicketCategoriesV2;
  });
  return { queries, buCategories: queries, queryIdLevel1: 'lab_tests', queryName1: 'Lab Tests' };
}
