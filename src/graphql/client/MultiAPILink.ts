import { apiRoutes, appHeaders } from '@/platform/http';
import { settings } from '@/config/settings';
import type { Operation } from './document';
import { createHttpLink, type Headers } from './httpLink';

/** A signed-in user's id token goes out as it is; everybody else has what opens the calls before sign-in. */
export const authorization = (authToken: string) => authToken || `Bearer ${settings.keys.beforeSignIn}`;

/** The last station before the back end: says who asks, and with which application. */
export class MultiAPILink {
  readonly apiUrl = apiRoutes.graphql();
  private readonly httpLink = createHttpLink(this.apiUrl);

  constructor(public authToken: string) {}

  /** The given headers win over the link's own. */
  request(operation: Operation, headers: Headers) {
    return this.httpLink(operation, {
      Authorization: authorization(this.authToken),
      ...appHeaders,
      ...headers,
    });
  }
}
