import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getPharmacyTrendingSearches } from '@/api/content';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_PAST_MEDICINE_SEARCHES } from '@/graphql/documents/pharmacy/discovery';
import { useNewestWins } from '@/helpers/newestWins';
import { ownProfile } from '@/helpers/ownProfile';
import { savePastSearch } from '@/helpers/pharmacy/medicineSearches';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { useCurrentPatient } from '@/providers/patients';
import { pastOf } from './model';

/** What this patient searched for and looked at, and what everybody searches for: as of each visit. */
export function usePastSearches() {
  const client = useClient();
  const isFocused = useIsFocused();
  const selectedId = useCurrentPatient()?.id;
  const pastLoads = useNewestWins();
  const trendLoads = useNewestWins();
  const [past, setPast] = useState(() => pastOf([]));
  const [trending, setTrending] = useState<string[]>([]);

  const patientId = async () => selectedId || ownProfile(patientsOf(await storedProfiles()))?.id;

  async function loadPast() {
    const id = await patientId();
    if (!id) return pastOf([]);
    const { data } = await client.query({
      query: GET_PATIENT_PAST_MEDICINE_SEARCHES,
      variables: { patientId: id, type: 'MEDICINE' },
    });
    return pastOf(data.getPatientPastMedicineSearches ?? []);
  }

  // Without them the search itself works: nobody needs to hear of a failure.
  const load = useEffectEvent(() => {
    pastLoads.run(loadPast, { onAnswer: setPast });
    trendLoads.run(getPharmacyTrendingSearches, {
      onAnswer: ({ data: { success, data } }) => {
        if (success && data?.length) setTrending(data.flatMap(({ item_name: name }) => name || []));
      },
    });
  });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, selectedId]);

  async function save(type: 'MEDICINE' | 'MEDICINE_SEARCH', typeId: string) {
    const patient = await patientId();
    if (patient) savePastSearch(client, { type, typeId, patient });
  }

  return {
    past,
    trending,
    saveProduct: (sku: string) => void save('MEDICINE', sku),
    saveText: (text: string) => void save('MEDICINE_SEARCH', text),
  };
}
