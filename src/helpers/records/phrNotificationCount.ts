import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';

/** Fetches how many health records of a patient are new. A failure is only logged, under `issue`. */
export async function fetchPhrNotificationCount(
  client: VeloraClient,
  patientId: string,
  setPhrNotificationData: (counts: Record<string, unknown>) => void,
  issue = 'OTPVerificationcallPhrNotificationApi',
) {
  try {
    const { phrNotificationCountApi } = await import('@/graphql/calls/records');
    const counts = await phrNotificationCountApi(client, patientId);
    if (counts) setPhrNotificationData(counts);
  } catch (error) {
    void CommonBugFender(issue, error);
  }
}
