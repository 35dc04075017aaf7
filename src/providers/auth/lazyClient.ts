import type { VeloraClient } from '@/graphql/client/client';
import type { OnUnauthenticated } from '@/graphql/client/tokenRefresh';

/** A client whose code is loaded for its first operation, since login shows without it. */
export function createClient(authToken: string, onUnauthenticated: OnUnauthenticated): VeloraClient {
  let client: VeloraClient | undefined;
  const built = async () => {
    const { veloraClientBuilder } = await (await import('./later')).client();
    client ??= veloraClientBuilder(authToken, onUnauthenticated);
    return client;
  };
  return {
    query: async (options) => (await built()).query(options),
    mutate: async (options) => (await built()).mutate(options),
  };
}
