import { serviceAddress } from '@/platform/localServices';
import { storage } from '@/platform/storage';

/** Nested values may come as JSON texts or as they are. */
type RemoteValue = string | number | boolean | object | null;

const STORED_UNDER = 'remoteSettings';
const keysOfServices = /API_KEY|Free_Book_Key|Bearer_token/;

let values: Record<string, RemoteValue> | undefined;

/**
 * Loads the operator's settings; they count for `remoteValue` from then on. Rejects without a network: then
 * those of the last successful load stay in force, also of an earlier run.
 */
export async function fetchAndActivate() {
  try {
    const answer = await fetch(serviceAddress('remote-settings'));
    if (!answer.ok) throw new Error(`remote settings: ${answer.status}`);
    values = (await answer.json()) as Record<string, RemoteValue>;
  } catch (error) {
    values ??= JSON.parse((await storage.get(STORED_UNDER)) ?? '{}') as Record<string, RemoteValue>;
    throw error;
  }
  const kept = Object.entries(values).filter(([name]) => !keysOfServices.test(name));
  await storage.set(STORED_UNDER, JSON.stringify(Object.fromEntries(kept))).catch(() => {});
}

/** The value under a name, or undefined where the operator has set none. */
export const remoteValue = (name: string): RemoteValue | undefined => values?.[name];
