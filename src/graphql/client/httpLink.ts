import { Client, fetchExchange } from '@urql/core';
import type { Operation } from './document';

export type Answer = {
  data?: unknown;
  errors: { message: string; extensions?: Record<string, unknown> }[];
  /** Set when no proper answer came: no connection, a bad status, a body that is none. */
  transportFailure?: Error;
};

export type Headers = Record<string, string>;

export type HttpLink = (operation: Operation, headers: Headers) => Promise<Answer>;

let requests = 0;

/** Posts operations to one GraphQL endpoint. */
export function createHttpLink(url: string): HttpLink {
  const client = new Client({ url, exchanges: [fetchExchange], preferGetMethod: false });
  return async ({ kind, document, variables }, headers) => {
    let status = 0;
    // With a key of its own a request never joins an equal one under way, which may carry a rejected token.
    const request = { key: ++requests, query: document, variables };
    const context = {
      fetchOptions: { headers: { Accept: 'application/json', ...headers } },
      fetch: async (...call: Parameters<typeof fetch>) => {
        const response = await fetch(...call);
        status = response.status;
        return response;
      },
    };
    const { data, error } = await (kind === 'query'
      ? client.executeQuery(request, context)
      : client.executeMutation(request, context));
    const answered = status >= 200 && status < 300;
    return {
      data,
      errors: (error?.graphQLErrors ?? []).map(({ message, extensions }) => ({ message, extensions })),
      transportFailure: error?.networkError ?? (answered ? undefined : new Error(`Status ${status}`)),
    };
  };
}
