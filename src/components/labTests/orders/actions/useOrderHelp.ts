import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import type { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { useOrderWork } from './useOrderWork';

type HelpRoute = typeof AppRoutes.MyOrdersHelpScreen | typeof AppRoutes.NeedHelpQueryDetails;

/** Opens a page of the help desk with the topics of the lab tests. */
export function useOrderHelp(issue: string) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const run = useOrderWork();
  const topics = useRef<Awaited<ReturnType<typeof loadTopics>>>(undefined);

  async function loadTopics() {
    const asked = client.query({ query: GET_HELP_TICKET_CATEGORIES });
    const { data } = await inTime(asked, 'Loading the topics of help');
    return data.getHelpTicketCategoriesV2;
  }

  return (route: HelpRoute, params: object) =>
    void run(issue, async () => {
      topics.current ??= await loadTopics();
      navigation.navigate(route, {
        queries: topics.current,
        buCategories: topics.current,
        queryIdLevel1: 'lab_tests',
        queryName1: 'Lab Tests',
        ...params,
      });
    });
}
