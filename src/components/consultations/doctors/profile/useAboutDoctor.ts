import { getDoctorDetailsFromCMS } from '@/api/content';
import { getSecretaryDetailsByDoctor } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_HISTORY } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';
import type { Report } from './useDoctor';
import { useLoaded } from './useLoaded';

type History = NonNullable<
  NonNullable<ResultOf<typeof GET_APPOINTMENT_HISTORY>['getAppointmentHistory']>['appointmentsHistory']
>;
export type PastConsult = NonNullable<History[number]>;

type Options = { isConnected?: boolean; patientId?: string; report: Report };

/** What the profile can do without: it shows as it arrives. */
export function useAboutDoctor(doctorId: string, { isConnected, patientId, report }: Options) {
  const client = useClient();

  const content = useLoaded((isConnected && doctorId) || undefined, async (id) => {
    try {
      return (await getDoctorDetailsFromCMS(id)).data.data?.doctor;
    } catch (error) {
      void CommonBugFender('DoctorDetails_CMS', error);
      report(`doctors-details/${id}`, error);
      return undefined;
    }
  });

  const secretary = useLoaded(doctorId, async (id) => {
    try {
      return (await getSecretaryDetailsByDoctor(client, id)).data.data.getSecretaryDetailsByDoctorId;
    } catch (failure) {
      report('getSecretaryDetailsByDoctorId', (failure as { error?: unknown }).error ?? failure);
      return undefined;
    }
  });

  // Nobody's history would be refused: it waits until the patient is known.
  const owner = isConnected ? patientId : undefined;
  const pastConsults = useLoaded(owner && `${owner} ${doctorId}`, async () => {
    try {
      const { data } = await client.query({
        query: GET_APPOINTMENT_HISTORY,
        variables: { appointmentHistoryInput: { patientId: owner ?? '', doctorId } },
      });
      const all = data.getAppointmentHistory?.appointmentsHistory ?? [];
      return all.filter((consult): consult is PastConsult => consult?.status === 'COMPLETED');
    } catch (error) {
      void CommonBugFender('DoctorDetails_fetchAppointmentHistory', error);
      report('getAppointmentHistory', error);
      return [];
    }
  });

  return { content, secretary, pastConsults: pastConsults ?? [] };
}
