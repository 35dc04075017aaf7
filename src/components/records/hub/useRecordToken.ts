/*
 * Asks the back end for a token when the profile or the client changes, and keeps the last one
 * given in state.
 */
import { useEffect, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';

/** Opens the records of the profile that was looked at last; empty until the back end has given it. */
export function useRecordToken(profile: Patient | undefined) {
  const client = useClient();
  const [token, setToken] = useState('');
  const { run } = useNewestWins();

  useEffect(() => {
    if (!profile) return;
    const ask = async () => {
      // Loaded inside the request, so a failed import rejects it just as a failed query does.
      const { GET_LUMYX_AUTH_TOKEN } = await import('@/graphql/documents/records/reading');
      const { data } = await client.query({
        query: GET_LUMYX_AUTH_TOKEN,
        variables: { uhid: profile.uhid ?? '' },
      });
      return data.getLumyxAuthToken?.response;
    };
    run(ask, {
      // An empty answer is passed over and a failure is only logged, so in both cases the token
      // keeps its value.
      onAnswer: (answer) => answer && setToken(answer),
      onFailure: (error) => void CommonBugFender('HealthRecordsHome_GET_LUMYX_AUTH_TOKEN_PHR', error),
    });
  }, [client, profile, run]);

  return token;
}
