import { useIsFocused } from '@react-navigation/native';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { forPresentUser } from '@/helpers/presentUser';
import { useLoad } from '@/helpers/useLoad';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';

/**
 * Loads something once for each patient who is selected when the page is in front; after a failure again when
 * the user comes back to it.
 */
export function usePatientLoad<Answer>(
  name: string,
  ask: (client: VeloraClient, patient: Patient) => Promise<Answer>,
  onAnswer?: (answer: Answer) => void,
) {
  const isFocused = useIsFocused();
  const client = useClient();
  const patient = useCurrentPatient();

  return useLoad(name, () => ask(forPresentUser(client), patient!), {
    key: patient?.id ?? '',
    isWanted: isFocused,
    isOnce: true,
    onAnswer,
  });
}
