import type { VeloraClient } from '@/graphql/client/client';
import { GET_HELP_SECTION_QUERIES } from '@/graphql/documents/help/topics';

/** The older tree of help topics, keyed by `id`. */
export async function getHelpSectionQueries(client: VeloraClient) {
  const { data } = await client.query({ query: GET_HELP_SECTION_QUERIES });
  return data.getHelpSectionQueriesv2?.needHelpQueries;
}
