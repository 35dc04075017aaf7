/*
 * Loads the description of a patient's programme and shows the waiting state meanwhile.
 */
import { AppRoutes } from '@/common/routes';
import { useWaiting } from '@/components/ui/useWaiting';
import { fetchProgramRecommendationsForPatient } from '@/graphql/calls/glucose';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';

/** What the programme is about that a patient follows, else the one recommended. */
export function useProgramme(patientId = '') {
  const client = useClient();

  async function ask() {
    const { data } = await fetchProgramRecommendationsForPatient(client, patientId);
    const { status, activeSubscriptions, programRecommendations } =
      data.getPatientProgramRecommendations ?? {};
    if (!status) return undefined;
    // The first active subscription wins; a recommendation counts only where that gives no
    // programme. Empty lists end in undefined.
    const programme = activeSubscriptions?.[0]?.smbgProgram ?? programRecommendations?.[0];
    return programme?.description;
  }

  const tag = `fetchPatientProgramRecommendations_${AppRoutes.ProgramScreen}`;
  const { state, answer } = useLoad(tag, ask, { key: patientId });
  // Without a patient nothing is shown as waiting, whatever the state of the load.
  useWaiting(patientId !== '' && state === 'loading');

  return answer;
}
