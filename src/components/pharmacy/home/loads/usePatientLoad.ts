import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';

/**
 * Loads something for each patient who is selected when the page is in front; again only when it may have changed, or
 * after a failure when the user comes back.
 */
export function usePatientLoad<Answer>(
  name: string,
  ask: (client: VeloraClient, patient: Patient) => Promise<Answer>,
  onAnswer?: (answer: Answer) => void,
) {
  const client = useClient();
  const patient = useCurrentPatient();

  return useLoad(name, () => ask(client, patient!), {
    key: patient?.id ?? '',
    isLive: true,
    isOnce: true,
    onAnswer,
  });
}
