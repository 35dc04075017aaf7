import { unwrapped } from '@/components/shared/booking/slots/freeSlots';
import { getSecretaryDetailsByDoctor } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useCurrentPatient } from '@/providers/patients';
import { useLoaded } from '../doctors/profile/useLoaded';

/** Whom the doctor's office is told by, for analytics alone. */
export function useSecretary(screen: string, doctorId?: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  return useLoaded(doctorId, async (id) => {
    try {
      const { data } = await unwrapped(getSecretaryDetailsByDoctor(client, id));
      return data.data.getSecretaryDetailsByDoctorId;
    } catch (error) {
      postCTConsultAPIError(patient, screen, 'getSecretaryDetailsByDoctorId', error, id);
      return undefined;
    }
  });
}
