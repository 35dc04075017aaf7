import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { addressOf, settings } from '@/config/settings';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';

/** Root address of the back end, without a closing slash. */
export const apiBaseUrl = addressOf(settings.hosts.api);

export const apiRoutes = { graphql: () => `${apiBaseUrl}/graphql` };

/** What every request says about the application. */
export const appHeaders = { 'x-app-OS': osName, 'x-app-version': appVersion };

/** Sends one request. The HTTP library is loaded with the first one, since the first screen shows without it. */
export async function send<Answer>(request: AxiosRequestConfig): Promise<AxiosResponse<Answer>> {
  const { default: axios } = await import('axios');
  return axios.request<Answer>({
    adapter: 'fetch',
    ...request,
    headers: { ...appHeaders, ...request.headers },
  });
}

export enum InstantTypes {
  GRAPHQL = 'GRAPHQL',
}

/** Posts to one address with headers that stay from request to request. */
export type HttpInstance = {
  baseURL: string;
  headers: Record<string, string>;
  post: <Answer>(body: unknown) => Promise<AxiosResponse<Answer>>;
};

/** The one instance aimed at the GraphQL endpoint. */
export class VelorahubHttpClient {
  private static graphQLInstance?: HttpInstance;

  static getInstance(_kind: InstantTypes = InstantTypes.GRAPHQL) {
    return this.getGraphQLInstance();
  }

  static getGraphQLInstance() {
    return this.graphQLInstance ?? this.createGraphQLInstance();
  }

  static createGraphQLInstance() {
    const instance: HttpInstance = {
      baseURL: apiRoutes.graphql(),
      headers: { 'Content-Type': 'application/json' },
      post: (body) => send({ method: 'post', url: instance.baseURL, headers: instance.headers, data: body }),
    };
    this.graphQLInstance = instance;
    return instance;
  }

  /** The token goes out as it is, without a scheme word. */
  static addAuthorizationHeader(instance: HttpInstance, token: string) {
    instance.headers.Authorization = token;
  }
}
