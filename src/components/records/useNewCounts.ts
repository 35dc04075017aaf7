import { phrNotificationCountApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';

/** How many records of each kind are new to the profile that was chosen last. */
export function useNewCounts() {
  const client = useClient();
  const { setPhrNotificationData } = useAppCommonData();
  const { run, stop } = useNewestWins();
  return {
    load: (id: string) =>
      run(() => phrNotificationCountApi(client, id), {
        onAnswer: (counts) => counts && setPhrNotificationData(counts),
        onFailure: (error) => void CommonBugFender('newPhrProfileListcallPhrNotificationApi', error),
      }),
    /** Removes the counts, and drops those that are still being loaded. */
    clear() {
      stop();
      setPhrNotificationData(null);
    },
  };
}
