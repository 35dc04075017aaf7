import type { VeloraClient } from '@/graphql/client/client';
import { GET_HELP_TICKET_CATEGORIES } from '@/graphql/documents/help/topics';
import { GET_STATUS_CATEGORIES } from '@/graphql/documents/pharmacy/orders';

/** The lines of business, each with its issues. */
export async function askForTopics(client: VeloraClient) {
  const { data } = await client.query({ query: GET_HELP_TICKET_CATEGORIES });
  return data.getHelpTicketCategoriesV2?.filter((category) => category !== null);
}

/** Which date of an order matters at which status. */
export async function askForStatuses(client: VeloraClient) {
  return (await client.query({ query: GET_STATUS_CATEGORIES })).data.getOrderStatusCategories;
}
