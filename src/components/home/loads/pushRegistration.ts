import { StorageKeys } from '@/common/storageKeys';
import { saveTokenDevice } from '@/graphql/calls/account';
import type { VeloraClient } from '@/graphql/client/client';
import { getToken } from '@/platform/push';
import { storage } from '@/platform/storage';

const KEY = StorageKeys.saveTokenDeviceApiCall;
let running: Promise<void> | undefined;

/** Tells the back end where to reach a patient. What did not arrive goes again with the next call. */
export function saveDeviceTokenOnce(client: VeloraClient, patientId: string) {
  running ??= save(client, patientId)
    .catch(() => {})
    .finally(() => {
      running = undefined;
    });
  return running;
}

async function save(client: VeloraClient, patientId: string) {
  if (await storage.get(KEY)) return;
  // Right after the installation the first answer may still be empty.
  const token = (await getToken()) || (await getToken());
  if (!token) return;
  await saveTokenDevice(client, token, patientId);
  await storage.set(KEY, 'called');
}
