import { useEffect, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';

/** What the record platform issues for a profile; of the last one until there is another. */
export function useRecordToken(profile?: Patient) {
  const client = useClient();
  const { run } = useNewestWins();
  const [token, setToken] = useState('');
  const hasProfile = Boolean(profile);
  const uhid = profile?.uhid ?? '';

  useEffect(() => {
    if (!hasProfile) return;
    const load = async () => {
      const { GET_LUMYX_AUTH_TOKEN } = await import('@/graphql/documents/records/reading');
      const query = { query: GET_LUMYX_AUTH_TOKEN, variables: { uhid } } as const;
      return (await client.query(query)).data.getLumyxAuthToken?.response;
    };
    run(load, {
      onAnswer: (issued) => issued && setToken(issued),
      onFailure: (error) => void CommonBugFender('HealthRecordsHome_GET_LUMYX_AUTH_TOKEN_PHR', error),
    });
  }, [client, run, hasProfile, uhid]);

  return token;
}
