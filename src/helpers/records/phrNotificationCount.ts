import { StorageKeys } from '@/common/storageKeys';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';

/** Stored in place of a profile while the health records of the whole family show. */
export const ALL_PROFILES = 'ALL';

/**
 * Fetches how many health records are new: of the profile whose records show there, or else of the patient. A failure
 * is only logged, under `issue`.
 */
export async function fetchPhrNotificationCount(
  client: VeloraClient,
  patientId: string,
  setPhrNotificationData: (counts: Record<string, unknown>) => void,
  issue = 'OTPVerificationcallPhrNotificationApi',
) {
  try {
    const { phrNotificationCountApi } = await import('@/graphql/calls/records');
    const chosenId = await storage.get(StorageKeys.selectPHRUserId);
    const isOne = chosenId && chosenId !== ALL_PROFILES;
    const counts = await phrNotificationCountApi(client, isOne ? chosenId : patientId);
    if (counts) setPhrNotificationData(counts);
  } catch (error) {
    void CommonBugFender(issue, error);
  }
}
