import { useEffect, useEffectEvent, useState } from 'react';
import { fetchCaseSheet, type CaseSheet } from '@/components/home/programmes/caseSheet';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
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

  async function ask() {
    const [sheet] = await Promise.all([
      fetchCaseSheet(client, appointmentId ?? ''),
      // A link may open the page before the profiles are there.
      currentPatient ? undefined : getPatientApiCall(),
    ]);
    if (!sheet) throw new Error('The answer holds no case sheet');
    return sheet;
  }

  const load = () =>
    run(ask, {
      onAnswer: (sheet) => setAnswer({ state: 'known', sheet }),
      onFailure(error) {
        const operation = 'getSDLatestCompletedCaseSheet';
        postCTConsultAPIError(currentPatient, 'consult_details', operation, error, doctorId);
        void CommonBugFender('ConsultDetails_GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS_PHR', error);
        setAnswer({ state: hasNoCaseSheet(error) ? 'none' : 'failed' });
      },
    });
  const start = useEffectEvent(load);
  useEffect(() => start(), []);

  function checked(): Loaded {
    if (answer.state !== 'known') return answer;
    return family.some(({ id }) => id === answer.sheet.patient?.id) ? answer : { state: 'denied' };
  }

  return {
    ...checked(),
    loadAgain() {
      setAnswer({ state: 'loading' });
      load();
    },
  };
}
