import { sameUser } from '@/common/session';
import type { OnUnauthenticated, VeloraClient } from '@/graphql/client/client';

/**
 * The client of whoever is signed in now, or of nobody yet. What is still on its way when they sign out fails: it must
 * not reach the next user. Its code is loaded for the first operation, since login shows without it.
 */
export function createClient(authToken: string, onUnauthenticated: OnUnauthenticated): VeloraClient {
  const check = sameUser();
  let client: VeloraClient | undefined;

  async function run<Answer>(send: (client: VeloraClient) => Promise<Answer>) {
    if (!client) {
      const { veloraClientBuilder } = await (await import('./later')).client();
      client ??= veloraClientBuilder(authToken, onUnauthenticated);
    }
    const answer = await send(client);
    check();
    return answer;
  }
  return {
    query: (options) => run((built) => built.query(options)),
    mutate: (options) => run((built) => built.mutate(options)),
  };
}
