import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { forPresentUser } from '@/helpers/presentUser';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';

const LIMIT = 30_000;

type Outcome<Answer> = { onAnswer?: (answer: Answer) => void; onFailure?: () => void };

/**
 * Loads something once for each patient who is selected when the page is in front; after a failure again when
 * the user comes back to it.
 */
export function usePatientLoad<Answer>(
  name: string,
  load: (client: VeloraClient, patient: Patient) => Promise<Answer>,
  { onAnswer, onFailure }: Outcome<Answer> = {},
) {
  const isFocused = useIsFocused();
  const client = useClient();
  const patient = useCurrentPatient();
  const loads = useNewestWins();
  const loadedFor = useRef<string>(undefined);

  const start = useEffectEvent(() => {
    if (!patient || loadedFor.current === patient.id) return;
    loadedFor.current = patient.id;
    loads.run(() => inTime(load(forPresentUser(client), patient), name, LIMIT), {
      onAnswer,
      onFailure(error) {
        loadedFor.current = undefined;
        void CommonBugFender(name, error);
        onFailure?.();
      },
    });
  });
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused, patient?.id]);
}
