import type { TypedDocumentNode } from '@urql/core';
import { appHeaders, apiRoutes } from '@/api/http';
import { settings } from '@/config/settings';
import { operationOf } from './document';
import { createHttpLink } from './httpLink';

type Values<Variables> =
  Record<string, never> extends Variables ? { variables?: Variables } : { variables: Variables };

type Options<Variables> = Values<NoInfer<Variables>> & {
  /** With "no-cache" the answer is neither taken from earlier answers nor kept for later ones. */
  fetchPolicy?: 'no-cache';
  context?: { headers?: Record<string, string> };
};

/**
 * Runs documents on the back end. A failure rejects with an Error whose text is "GraphQL error: CODE", or
 * "Network error: ..." when no answer came. `query` and `mutate` take either kind of document.
 */
export type VeloraClient = {
  query: <Data, Variables>(
    options: { query: TypedDocumentNode<Data, Variables> } & Options<Variables>,
  ) => Promise<{ data: Data }>;
  mutate: <Data, Variables>(
    options: { mutation: TypedDocumentNode<Data, Variables> } & Options<Variables>,
  ) => Promise<{ data: Data }>;
};

/** Asks the sign-in service for a new id token; resolves with nothing when there is none. */
export type OnUnauthenticated = () => Promise<string | null | undefined>;

export function veloraClientBuilder(authToken: string, _onUnauthenticated: OnUnauthenticated): VeloraClient {
  const link = createHttpLink(apiRoutes.graphql());
  const run = async (document: TypedDocumentNode<unknown, never>, options: Options<unknown>) => {
    const answer = await link(operationOf(document, options.variables as Record<string, unknown>), {
      Authorization: authToken || `Bearer ${settings.keys.beforeSignIn}`,
      ...appHeaders,
      ...options.context?.headers,
    });
    if (answer.errors.length) throw new Error(`GraphQL error: ${answer.errors[0].message}`);
    if (answer.transportFailure) throw new Error(`Network error: ${answer.transportFailure.message}`);
    return { data: answer.data };
  };
  return {
    query: ({ query, ...options }) => run(query as never, options as never) as never,
    mutate: ({ mutation, ...options }) => run(mutation as never, options as never) as never,
  };
}
