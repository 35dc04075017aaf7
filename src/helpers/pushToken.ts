import { StorageKeys } from '@/common/storageKeys';
import { saveTokenDevice } from '@/graphql/calls/account';
import type { VeloraClient } from '@/graphql/client/client';
import { UnInstallAppsFlyer } from '@/helpers/identities';
import { CommonBugFender } from '@/platform/logging';
import { getToken } from '@/platform/push';
import { storage } from '@/platform/storage';

const FRESH_FOR = 6 * 86_400_000;

function parse(text: string | null): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** The stored token, or nothing when it is missing or too old to be relied on. */
async function freshToken(): Promise<string | undefined> {
  const [token, readAt] = (
    await storage.getMany([StorageKeys.deviceToken, StorageKeys.deviceTokenTimeStamp])
  ).map(parse);
  if (typeof token !== 'string' || typeof readAt !== 'number') return undefined;
  return token && Date.now() - readAt <= FRESH_FOR ? token : undefined;
}

/** Renews a stale push token. Resolves with the new one, or with nothing when the stored one still serves. */
export async function refreshPushToken(failureTag: string): Promise<string | undefined> {
  try {
    if (await freshToken()) return undefined;
    const token = await getToken();
    await storage.set(StorageKeys.deviceToken, JSON.stringify(token));
    await storage.set(StorageKeys.deviceTokenTimeStamp, JSON.stringify(Date.now()));
    UnInstallAppsFlyer(token);
    return token;
  } catch (error) {
    void CommonBugFender(failureTag, error);
    return undefined;
  }
}

/** Tells the back end where to reach a patient. A token that could not be saved is renewed next time. */
export async function savePushToken(
  client: VeloraClient,
  token: string,
  patientId: string,
  failureTag: string,
) {
  try {
    await saveTokenDevice(client, token, patientId);
  } catch (error) {
    void CommonBugFender(failureTag, error);
    await storage.set(StorageKeys.deviceToken, '').catch(() => {});
  }
}

/** After sign-in the token goes to the back end in any case: the phone may have changed hands. */
export async function registerPushToken(client: VeloraClient, patientId: string) {
  const renewed = await refreshPushToken('OTPVerification_getDeviceToken');
  const token = renewed ?? (await freshToken().catch(() => undefined));
  if (token) await savePushToken(client, token, patientId, 'OTPVerification_saveTokenDevice');
}
