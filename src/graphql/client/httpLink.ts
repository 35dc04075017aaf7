import { normalise } from '@/platform/http/normalise';
import { HttpError, request } from '@/platform/http/request';
import type { Operation } from './document';

export type Answer = {
  data?: unknown;
  errors: { message: string; extensions?: Record<string, unknown> }[];
  /** Set when no proper answer came: no connection, a bad status, a body that is none. */
  transportFailure?: Error;
};

export type Headers = Record<string, string>;

type HttpLink = (operation: Operation, headers: Headers) => Promise<Answer>;

type Body = Partial<Pick<Answer, 'data' | 'errors'>>;

/** Posts operations to one GraphQL endpoint. */
export function createHttpLink(url: string): HttpLink {
  return async ({ name, text, variables }, headers) => {
    try {
      const { data: body } = await request<Body>({
        method: 'POST',
        url,
        headers: { Accept: 'application/json', ...headers },
        data: { operationName: name, query: text, variables },
      });
      return answerIn(body);
    } catch (error) {
      // A bad status can come with the reason.
      const reply = error instanceof HttpError ? error.response : undefined;
      return answerIn(reply?.data, reply ? new Error(`Status ${reply.status}`) : (error as Error));
    }
  };
}

function answerIn(body: unknown, transportFailure?: Error): Answer {
  if (!body || typeof body !== 'object')
    return { errors: [], transportFailure: transportFailure ?? new Error('No answer in the reply') };
  const { data, errors } = body as Body;
  // Only what the schema leaves open: a null that it promises stays one.
  Object.values(data ?? {}).forEach(normalise);
  return { data, errors: errors ?? [], transportFailure };
}
