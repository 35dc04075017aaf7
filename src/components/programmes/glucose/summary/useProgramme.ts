import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { fetchProgramRecommendationsForPatient } from '@/graphql/calls/programmes';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

type Programme = { description?: string | null; startedAt?: string };

/** The programme that a patient follows, else the one recommended. */
export function useProgramme(patientId?: string) {
  const client = useClient();
  const { setLoading } = useUIElements();
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<{ patientId: string; programme: Programme }>();

  async function ask(id: string): Promise<Programme> {
    const { data } = await fetchProgramRecommendationsForPatient(client, id);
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

  const load = useEffectEvent((id: string) => {
    setLoading(true);
    run(() => ask(id), {
      onAnswer(programme) {
        setLoading(false);
        setAnswer({ patientId: id, programme });
      },
      onFailure(error) {
        setLoading(false);
        void CommonBugFender(`fetchPatientProgramRecommendations_${AppRoutes.ProgramScreen}`, error);
      },
    });
    return () => setLoading(false);
  });
  useEffect(() => (patientId ? load(patientId) : undefined), [patientId]);

  return answer && answer.patientId === patientId ? answer.programme : {};
}
