import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { within } from '@/common/within';
import { useClient } from '@/graphql/client/context';
import { PATIENT_PAST_LOCATIONS } from '@/graphql/documents/consultations/discovery';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { LIMIT } from '@/helpers/consultations/searching';
import { SCREEN, type SelectLocationParams } from './model';

export type City = { city?: string | null; pincode?: string | null };
type Cities = { pastLocations: City[]; popularCities: City[] };

/** Where the patient has looked before, and where many do. */
export function useCities({ patientId, patientMobileNumber: patientMobile }: SelectLocationParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { run } = useNewestWins();
  const [cities, setCities] = useState<Cities>({ pastLocations: [], popularCities: [] });
  const [areCitiesMissing, setAreCitiesMissing] = useState(false);
  const [attempt, setAttempt] = useState(0);

  async function fetchCities(): Promise<Cities> {
    const question = { query: PATIENT_PAST_LOCATIONS, variables: { patientId, patientMobile } };
    const request = client.query(question);
    const { data } = await within(LIMIT, request, 'Loading cities');
    const { pastLocations, popularCities } = data.getPatientPastLocations ?? {};
    return { pastLocations: known(pastLocations), popularCities: known(popularCities) };
  }

  const load = useEffectEvent(() =>
    run(fetchCities, {
      onAnswer: setCities,
      onFailure: (error) => {
        setAreCitiesMissing(true);
        postCTConsultAPIError(patient, SCREEN, 'getAppointmentHistory', error);
      },
    }),
  );
  useEffect(() => load(), [attempt]);

  function loadCities() {
    setAreCitiesMissing(false);
    setAttempt(attempt + 1);
  }
  return { ...cities, areCitiesMissing, loadCities };
}

const known = (cities?: readonly (City | null)[] | null) => (cities ?? []).filter((city) => city !== null);
