/*
 * Asks for the help topics, the latest unresolved ticket and the order status categories at the
 * same time, then navigates to the help details with whatever arrived. An answer that failed is
 * logged and passed on as undefined, so navigation does not depend on any of the three.
 */
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_RECENT_UNRESOLVED_TICKET } from '@/graphql/documents/help/tickets';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { GET_STATUS_CATEGORIES } from '@/graphql/documents/pharmacy/orders';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';

/** Opens help with profiles. What of its data cannot be loaded is left out. */
export async function openHelp(client: VeloraClient, email: string) {
  // The handler turns a rejection into undefined after logging it under its tag. Without it one
  // failed query would reject the Promise.all below and help would not open.
  const orNothing = <Answer>(tag: string, answer: Promise<Answer>) =>
    inTime(answer, tag).catch((error: unknown) => void CommonBugFender(tag, error));

  const [topics, ticket, statuses] = await Promise.all([
    orNothing('getHelpTicketCategoriesV2', client.query({ query: GET_HELP_TICKET_CATEGORIES })),
    orNothing('getRecentUnresolvedTicket', client.query({ query: GET_RECENT_UNRESOLVED_TICKET })),
    orNothing('getOrderStatusCategories', client.query({ query: GET_STATUS_CATEGORIES })),
  ]);
  // The same topics serve as both queries and buCategories.
  const queries = topics?.data.getHelpTicketCategoriesV2;
  goTo({
    name: AppRoutes.NeedHelpQueryDetails,
    params: {
      queries,
      buCategories: queries,
      queryIdLevel1: 'health_records',
      queryName1: 'Account & Health Records',
      email,
      recentHelpdeskTicket: ticket?.data.getRecentUnresolvedTicket,
      sourcePage: 'Edit Profile',
      statusCategoriesData: statuses?.data.getOrderStatusCategories,
    },
  });
}
