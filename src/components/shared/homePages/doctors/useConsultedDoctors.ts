import type { Patient } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_PAST_CONSULTED_DOCTORS } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { createFreshLoads } from '@/helpers/freshLoads';
import { useLoad } from '@/helpers/useLoad';
import type { ConsultedDoctor } from './events';
import { keepDoctors, restoreDoctors } from './restoreCards';

// The card is drawn anew each time that the user comes back to its page.
const shareLoad = createFreshLoads(60_000);

/** Whom the user has consulted: first as known from the last time, then as the back end has it. */
export function useConsultedDoctors(patient: Patient | undefined, navSource?: string) {
  const client = useClient();
  const consult = useConsultData();

  const { id, mobileNumber } = patient ?? {};

  async function ask() {
    await restoreDoctors(consult).catch(() => {});
    const { data } = await shareLoad(`${navSource} ${id}`, () =>
      client.query({
        query: GET_PATIENT_PAST_CONSULTED_DOCTORS,
        variables: { patientMobile: mobileNumber },
      }),
    );
    return (data.getPatientPastConsultedDoctors ?? []).filter((doctor) => doctor !== null);
  }
  useLoad('getPastConsultedDoctors', ask, {
    key: id ? `${id} ${mobileNumber}` : '',
    onAnswer(doctors) {
      consult.setPastConsultedDoctors(doctors);
      void keepDoctors(doctors).catch(() => {});
    },
    onFailure(error) {
      const screen = navSource ?? `${consult.isNewConsultHomeScreen ? 'new' : 'old'}_consult_home_screen`;
      postCTConsultAPIError(patient, screen, 'getPatientPastConsultedDoctors', error);
    },
  });

  return consult.pastConsultedDoctors as ConsultedDoctor[];
}
