import { createContext, use } from 'react';
import type { VeloraClient } from './adapter';

const ClientContext = createContext<VeloraClient | null>(null);

/** Gives the screens below it the client of the signed-in user. */
export const ClientProvider = ClientContext.Provider;

export function useClient(): VeloraClient {
  const client = use(ClientContext);
  if (!client) throw new Error('useClient needs a ClientProvider above it');
  return client;
}
