import { addressOf, settings } from '@/config/settings';
import { send } from '@/platform/http';
import type { HttpRequest } from '@/platform/http/request';
import { currentUser } from '@/platform/signIn';

type Value = string | number | boolean | null | undefined;

/** An entry of the configuration: an address, or an address with the credential that it asks for. */
type Endpoint = string | readonly [address: string, credential?: unknown];

type Call = Pick<HttpRequest, 'headers' | 'timeout' | 'signal' | 'responseType'> & {
  /** Follows the endpoint's address. Values in it go through `encode`. */
  path?: string;
  /** Leave a key out to keep it from the address: one without a value goes as an empty text. */
  query?: Record<string, Value>;
  body?: object;
  /** The signed-in user's id token, under the header in which the service expects it. One that has expired is renewed. */
  userToken?: { header: 'Authorization' | 'X-TOKEN'; token: string };
};

/** A value within a path or a query. */
export const encode = (value: Value) => encodeURIComponent(value ?? '');

function queryText(address: string, query: Record<string, Value>) {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encode(value)}`);
  if (!pairs.length) return '';
  return (address.includes('?') ? '&' : '?') + pairs.join('&');
}

/** Remote settings can change an endpoint; they must not carry the user's token out of the house. */
function takesUserToken(address: string) {
  const { api, notifications, search, coupons } = settings.hosts;
  return [addressOf(api), addressOf(api, 'staging'), addressOf(notifications), search, coupons].some((root) =>
    address.startsWith(`${root}/`),
  );
}

/** A screen that offers to try again still holds the token of its first try, or none at all. */
async function presentToken(held: string) {
  try {
    return (await (await currentUser())?.getIdToken()) ?? held;
  } catch {
    return held;
  }
}

/**
 * One request to a REST service: never repeated, never kept. Resolves with the reply; a status outside 200
 * to 299 rejects with an error that holds the reply as `response`.
 */
export async function callRest<Answer>(
  method: 'GET' | 'POST',
  endpoint: Endpoint,
  { path = '', query = {}, body, headers, userToken, ...limits }: Call = {},
) {
  const [root, credential] = typeof endpoint === 'string' ? [endpoint] : endpoint;
  const address = root + path;
  if (userToken && !takesUserToken(address)) throw new Error('The user token stays with our own services');
  return send<Answer>({
    method,
    url: address + queryText(address, query),
    data: body,
    headers: {
      ...(typeof credential === 'string' && credential ? { Authorization: credential } : {}),
      ...(userToken && { [userToken.header]: await presentToken(userToken.token) }),
      ...headers,
    },
    ...limits,
  });
}
