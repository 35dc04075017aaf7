import { AppConfig } from '@/config/AppConfig';
import { addressOf, settings } from '@/config/settings';
import { textToBase64 } from '@/platform/crypto/base64';
import { signJwt } from '@/platform/crypto/jwt';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import { normalise } from './normalise';
import { request, type HttpReply, type HttpRequest } from './request';

/** Root address of the back end, without a closing slash. */
export const apiBaseUrl = addressOf(settings.hosts.api);

export const apiRoutes = { graphql: () => `${apiBaseUrl}/graphql` };

/** What every request says about the application. */
export const appHeaders = { 'x-app-OS': osName, 'x-app-version': appVersion };

/** Milliseconds after which a request without an answer fails. */
const ANSWER_LIMIT = 30_000;

export async function send<Answer>({ headers, timeout = ANSWER_LIMIT, ...rest }: HttpRequest) {
  const reply = await request<Answer>({ ...rest, timeout, headers: { ...appHeaders, ...headers } });
  normalise(reply.data);
  return reply;
}

export enum InstantTypes {
  GRAPHQL = 'GRAPHQL',
}

/** Posts to one address with headers that stay from request to request. */
type HttpInstance = {
  baseURL: string;
  headers: Record<string, string>;
  post: <Answer>(body: object) => Promise<HttpReply<Answer>>;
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
      post: (body) => send({ method: 'POST', url: instance.baseURL, headers: instance.headers, data: body }),
    };
    this.graphQLInstance = instance;
    return instance;
  }

  private static lastToken = { mobileNumber: '', key: '', text: '' };

  /**
   * Tells the back end which application asks, and for which number. It holds no date, so that one serves for all
   * requests: phones are slow to sign.
   */
  static generateJWTToken(mobileNumber: string) {
    const key = AppConfig.Configuration.VELORAHUB_API_KEY;
    const last = this.lastToken;
    if (last.text && last.mobileNumber === mobileNumber && last.key === key) return last.text;
    const claims = {
      issuer: 'Velorahub',
      origin: `VelorahubApp~${osName}~${appVersion}`,
      mobileNumber: `+91${mobileNumber}`,
    };
    const text = signJwt(claims, textToBase64(key));
    this.lastToken = { mobileNumber, key, text };
    return text;
  }

  static addVelorahubApiKeyHeader(instance: HttpInstance, mobileNumber: string) {
    instance.headers['x-velorahub-api-key'] = this.generateJWTToken(mobileNumber);
  }

  /** The token goes out as it is, without a scheme word. */
  static addAuthorizationHeader(instance: HttpInstance, token: string) {
    instance.headers.Authorization = token;
  }
}
