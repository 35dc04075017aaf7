import { useEffect, useEffectEvent } from 'react';
import type { Patient } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_PAST_CONSULTED_DOCTORS } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { createFreshLoads } from '@/helpers/freshLoads';
import { CommonBugFender } from '@/platform/logging';
import { forPresentUser } from '@/helpers/presentUser';
import type { ConsultedDoctor } from './events';
import { keepDoctors, restoreDoctors } from './restoreCards';

// The card is drawn anew each time that the user comes back to its page.
const shareLoad = createFreshLoads(60_000);

/** Whom the user has consulted: first as known from the last time, then as the back end has it. */
export function useConsultedDoctors(patient: Patient | undefined, navSource?: string) {
  const client = useClient();
  const consult = useConsultData();

  const load = useEffectEvent(async (mobileNumber: string | null | undefined, isLatest: () => boolean) => {
    await restoreDoctors(consult).catch(() => {});
    try {
      const { data } = await shareLoad(String(mobileNumber), () =>
        forPresentUser(client).query({
          query: GET_PATIENT_PAST_CONSULTED_DOCTORS,
          variables: { patientMobile: mobileNumber },
        }),
      );
      if (!isLatest()) return;
      const doctors = (data.getPatientPastConsultedDoctors ?? []).filter((doctor) => doctor !== null);
      consult.setPastConsultedDoctors(doctors);
      await keepDoctors(doctors);
    } catch (error) {
      const screen = navSource ?? `${consult.isNewConsultHomeScreen ? 'new' : 'old'}_consult_home_screen`;
      postCTConsultAPIError(patient, screen, 'getPatientPastConsultedDoctors', error);
      void CommonBugFender('getPastConsultedDoctors', error);
    }
  });

  const { id, mobileNumber } = patient ?? {};
  useEffect(() => {
    if (!id) return;
    let isLatest = true;
    void load(mobileNumber, () => isLatest);
    return () => {
      isLatest = false;
    };
  }, [id, mobileNumber]);

  return consult.pastConsultedDoctors as ConsultedDoctor[];
}
