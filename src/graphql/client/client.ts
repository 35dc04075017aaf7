import { inTime } from '@/common/inTime';
import { generateJWTToken } from '@/platform/http/apiKeyToken';
import { storage } from '@/platform/storage';
import { createClient, type VeloraClient } from './adapter';
import type { Answer } from './httpLink';
import { dataDogInterceptor } from './monitoring';
import { MultiAPILink } from './MultiAPILink';
import { changesSomething, hasRunInPart, isFinal, isRepeatable } from './resend';

export type { VeloraClient } from './adapter';

/** Asks the sign-in service for a new id token, once for all who ask meanwhile; gives nothing when there is none. */
export type OnUnauthenticated = () => Promise<string | null | undefined>;

/** Milliseconds for one attempt of a query, and for a new token. */
const ANSWER_LIMIT = 30_000;
/** Milliseconds for both attempts together, which a screen waits at most. */
const WHOLE_LIMIT = 40_000;
/** Milliseconds after which a failed change goes no more: nobody waits for it, and it could undo a newer one. */
const CHANGE_LIMIT = 10_000;

const answerIn = (limit: number, answer: Promise<Answer>) =>
  inTime(answer, 'The answer', limit).catch((transportFailure: Error): Answer => ({
    errors: [],
    transportFailure,
  }));

/** The client of one id token, or of nobody yet. `onUnauthenticated` renews a token that the back end refuses. */
export function veloraClientBuilder(authToken: string, onUnauthenticated: OnUnauthenticated): VeloraClient {
  const link = new MultiAPILink(authToken);

  /** Whether there is a newer token than the refused one. */
  async function renewToken(refused: string) {
    if (link.authToken !== refused) return true;
    const token = await inTime(onUnauthenticated(), 'Renewing the token', ANSWER_LIMIT).catch(() => '');
    if (token) link.authToken = token;
    return Boolean(token);
  }

  return createClient(async (operation, callersHeaders) => {
    const apiKey = generateJWTToken((await storage.get('phoneNumber')) ?? '');
    const headers = { ...callersHeaders, 'x-velorahub-api-key': apiKey };
    const isChange = changesSomething(operation);
    const send = () => link.request(operation, headers);
    const attempt = (limit = ANSWER_LIMIT) =>
      dataDogInterceptor(operation, isChange ? send : () => answerIn(limit, send()));

    const token = link.authToken;
    const start = Date.now();
    const answer = await attempt();
    const isRefused = answer.errors.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED');
    const renewal = isRefused ? renewToken(token) : undefined;
    if (isFinal(answer.errors)) return answer;
    // A refused operation has not run, so even one that changes something may go again, unless a part of it has.
    if (isChange && hasRunInPart(answer)) return answer;
    if (renewal) return (await renewal) ? attempt() : answer;
    const hasFailed = Boolean(answer.transportFailure) || answer.errors.length > 0;
    const spent = Date.now() - start;
    const isOutdated = isChange && spent > CHANGE_LIMIT;
    return hasFailed && isRepeatable(operation) && !isOutdated ? attempt(WHOLE_LIMIT - spent) : answer;
  });
}
