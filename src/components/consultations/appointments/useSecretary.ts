/*
 * Loads a doctor's secretary by the doctor's id and returns the answer; a failed load is reported
 * to analytics, and no alert is raised here.
 */
import { getSecretaryDetailsByDoctor } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

/** The doctor's secretary, whom only analytics are told of. */
export function useSecretary(screen: string, doctorId = '') {
  const client = useClient();
  const patient = useCurrentPatient();
  // Goes into the failure report and equals the field read from the answer, so a renamed query has
  // to change both.
  const operation = 'getSecretaryDetailsByDoctorId';
  const { answer } = useLoad(
    '',
    async () => {
      const { data } = await getSecretaryDetailsByDoctor(client, doctorId);
      return data.data.getSecretaryDetailsByDoctorId;
    },
    {
      key: doctorId,
      onFailure: (error) => postCTConsultAPIError(patient, screen, operation, error, doctorId),
    },
  );
  return answer;
}
