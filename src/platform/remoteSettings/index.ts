import { settings } from '@/config/settings';

type RemoteValue = string | number | boolean;
let values: Record<string, RemoteValue> = {};

/** Loads the operator's settings; they count for `remoteValue` from then on. Rejects without a network. */
export async function fetchAndActivate() {
  const answer = await fetch(`${settings.localBackend}/services/remote-settings`);
  if (!answer.ok) throw new Error(`remote settings: ${answer.status}`);
  values = (await answer.json()) as Record<string, RemoteValue>;
}

/** The value under a name, or undefined where the operator has set none. */
export const remoteValue = (name: string): RemoteValue | undefined => values[name];
