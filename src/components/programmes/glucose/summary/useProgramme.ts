import { AppRoutes } from '@/common/routes';
import { useWaiting } from '@/components/ui/useWaiting';
import { fetchProgramRecommendationsForPatient } from '@/graphql/calls/glucose';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';

type Programme = { description?: string | null; startedAt?: string };

/** The programme that a patient follows, else the one recommended. */
export function useProgramme(patientId = '') {
  const client = useClient();

  async function ask(): Promise<Programme> {
    const { data } = await fetchProgramRecommendationsForPatient(client, patientId);
    const { status, activeSubscriptions, programRecommendations } =
      data.getPatientProgramRecommendations ?? {};
    if (!status) return {};
    const [followed] = activeSubscriptions ?? [];
    if (!followed) return { description: programRecommendations?.[0]?.description };
    return {
      description: followed.smbgProgram?.description,
      startedAt: followed.scheduleStartDate as string | undefined,
    };
  }

  const tag = `fetchPatientProgramRecommendations_${AppRoutes.ProgramScreen}`;
  const { state, answer } = useLoad(tag, ask, { key: patientId });
  useWaiting(patientId !== '' && state === 'loading');

  return answer ?? {};
}
