import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USER_AVAILABLE_HC } from '@/graphql/documents/membership/membership';
import { createFreshLoads } from '@/helpers/freshLoads';
import { balanceOf, persistHealthCredits } from '@/helpers/payments/healthCredits';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

/** The parts of one page ask at once. */
const shared = createFreshLoads(1000);

/**
 * What the patient can pay with health credits: one balance for the whole application, which each screen that
 * uses it brings up to date. When that fails the balance stays as it was known, and only those who name the failure
 * have it recorded. All business lines share it.
 */
export function useFetchHealthCredits(_businessLine?: string, { isLive = false, issue = '' } = {}) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { healthCredits, setHealthCredits } = useAppCommonData();

  const ask = (id: string) =>
    client.query({
      query: GET_ONEVELORA_USER_AVAILABLE_HC,
      variables: { patientId: id },
    });
  const key = patientId ?? '';
  useLoad(issue, () => shared(key, () => ask(key)), {
    key,
    isLive,
    onAnswer({ data }) {
      if (!data.getOneVeloraUser) return;
      const balance = data.getOneVeloraUser.availableHC ?? 0;
      setHealthCredits(balance);
      persistHealthCredits(balance);
    },
  });

  return { healthCredits: balanceOf(healthCredits) };
}
