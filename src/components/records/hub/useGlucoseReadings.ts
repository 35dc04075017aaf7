import { useEffect, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { checkCurrentPatientGlucoseCount } from '@/helpers/programmes/glucose';
import { useAppCommonData } from '@/providers/AppCommonData';

/** Whether a patient has stored glucose readings; nothing until that is known. */
export function useGlucoseReadings(patientId: string | undefined) {
  const client = useClient();
  const { isChangeInGlucoseValueCount: isChanged } = useAppCommonData();
  const { run } = useNewestWins();
  const [known, setKnown] = useState<{ patientId: string; count: number }>();

  useEffect(() => {
    if (!patientId) return;
    run(() => checkCurrentPatientGlucoseCount(client, 'HealthRecordsHome', patientId), {
      onAnswer: (count = 0) => setKnown({ patientId, count }),
    });
  }, [client, run, patientId, isChanged]);

  return known && known.patientId === patientId ? known.count > 0 : undefined;
}
