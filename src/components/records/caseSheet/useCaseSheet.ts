import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { patientsOf } from '@/providers/auth/profiles';
import { useAllCurrentPatients } from '@/providers/patients';
import { fetchCaseSheet, type CaseSheet } from './caseSheet';
import { hasNoCaseSheet } from './model';

type Loaded =
  | { state: 'loading' | 'failed' | 'none' | 'denied'; sheet?: undefined }
  | { state: 'known'; sheet: CaseSheet };

/** The case sheet of an appointment, once it is certain that it belongs to one of the user's profiles. */
export function useCaseSheet(appointmentId: string | undefined, doctorId: string | null | undefined) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<Loaded>({ state: 'loading' });

  async function ask(): Promise<Loaded> {
    const [sheet, profiles] = await Promise.all([
      fetchCaseSheet(client, appointmentId ?? ''),
      // A link may open the page before the profiles are there.
      currentPatient ? family : getPatientApiCall().then(patientsOf),
    ]);
    if (!sheet) throw new Error('The answer holds no case sheet');
    return profiles.some(({ id }) => id === sheet.patient?.id)
      ? { state: 'known', sheet }
      : { state: 'denied' };
  }

  const load = () =>
    run(ask, {
      onAnswer: setAnswer,
      onFailure(error) {
        const operation = 'getSDLatestCompletedCaseSheet';
        postCTConsultAPIError(currentPatient, 'consult_details', operation, error, doctorId);
        void CommonBugFender('ConsultDetails_GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS_PHR', error);
        setAnswer({ state: hasNoCaseSheet(error) ? 'none' : 'failed' });
      },
    });
  const start = useEffectEvent(load);
  useEffect(() => start(), []);

  return {
    ...answer,
    loadAgain() {
      setAnswer({ state: 'loading' });
      load();
    },
  };
}
