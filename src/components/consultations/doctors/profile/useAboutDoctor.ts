/*
 * Gathers what surrounds the doctor on the profile, in three independent loads keyed by the
 * doctor, so that one can fail without stopping the others. The texts wait for a connection, and
 * the history also waits for a patient. Failures of these two go to report, and the profile simply
 * lacks that part.
 */
import { getDoctorDetailsFromCMS } from '@/api/content';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_HISTORY } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { useLoad } from '@/helpers/useLoad';
import { useSecretary } from '../../appointments/useSecretary';
import type { Report } from './useDoctor';

type History = NonNullable<
  NonNullable<ResultOf<typeof GET_APPOINTMENT_HISTORY>['getAppointmentHistory']>['appointmentsHistory']
>;
export type PastConsult = NonNullable<History[number]>;

type Options = { isConnected?: boolean; patientId?: string; report: Report };

/** Loads the parts that the profile can do without: texts, the secretary and past consultations. */
export function useAboutDoctor(doctorId: string, { isConnected, patientId, report }: Options) {
  const client = useClient();

  const { answer: content } = useLoad(
    'DoctorDetails_CMS',
    async () => (await getDoctorDetailsFromCMS(doctorId)).data.data?.doctor,
    {
      key: isConnected ? doctorId : '',
      onFailure: (error) => report(`doctors-details/${doctorId}`, error),
    },
  );

  const secretary = useSecretary('doctor_details', doctorId);

  // The past consultations wait for the patient: without one the back end refuses.
  const owner = (isConnected && patientId) || '';
  // The default gives callers a list before any answer. It is a new array on each render until
  // then, so it is a poor dependency for an effect.
  const { answer: pastConsults = [] } = useLoad(
    'DoctorDetails_fetchAppointmentHistory',
    async () => {
      const { data } = await client.query({
        query: GET_APPOINTMENT_HISTORY,
        variables: { appointmentHistoryInput: { patientId: owner, doctorId } },
      });
      const all = data.getAppointmentHistory?.appointmentsHistory ?? [];
      // The back end may return null entries; comparing the status drops them along with
      // consultations that are not completed, which is what lets the type guard hold.
      return all.filter((consult): consult is PastConsult => consult?.status === 'COMPLETED');
    },
    {
      key: owner && `${owner} ${doctorId}`,
      // Both identifiers are in the key, so a change of patient or doctor makes a different key.
      // Without an owner it stays empty instead of holding the doctor alone.
      onFailure: (error) => report('getAppointmentHistory', error),
    },
  );

  return { content, secretary, pastConsults };
}
