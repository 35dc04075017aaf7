/*
 * Loads a patient's past searches and the trending ones while the screen is focused, and saves new
 * entries to the history. Loading and saving find the patient through the same `patientId`, so
 * both concern the same person. The two lists load independently, and until an answer is there the
 * caller gets empty lists instead of undefined.
 */
import { useIsFocused } from '@react-navigation/native';
import { getPharmacyTrendingSearches } from '@/api/content';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_PAST_MEDICINE_SEARCHES } from '@/graphql/documents/pharmacy/discovery';
import { ownProfile } from '@/helpers/ownProfile';
import { savePastSearch } from '@/helpers/pharmacy/medicineSearches';
import { useLoad } from '@/helpers/useLoad';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { useCurrentPatient } from '@/providers/patients';
import { pastOf } from './model';

/** What this patient searched for and looked at, and popular searches; loaded at each visit. */
export function usePastSearches() {
  const client = useClient();
  const isFocused = useIsFocused();
  const selectedId = useCurrentPatient()?.id;

  // Stored profiles are read just when no patient is selected; the user's own profile then stands
  // in. The result can still be undefined, which both callers check.
  const patientId = async () => selectedId || ownProfile(patientsOf(await storedProfiles()))?.id;

  async function loadPast() {
    const id = await patientId();
    // Without a patient there is nothing to ask for, so the query is skipped.
    if (!id) return pastOf([]);
    const { data } = await client.query({
      query: GET_PATIENT_PAST_MEDICINE_SEARCHES,
      variables: { patientId: id, type: 'MEDICINE' },
    });
    return pastOf(data.getPatientPastMedicineSearches ?? []);
  }

  // An unsuccessful or empty reply gives back `known` instead of wiping it. Entries without a name
  // are dropped.
  async function loadTrending(known: string[] = []) {
    const { success, data } = (await getPharmacyTrendingSearches()).data;
    return success && data?.length ? data.flatMap(({ item_name: name }) => name || []) : known;
  }

  // The search works without them, so a failure is not shown.
  const past = useLoad('MedicineSearch_pastSearches', loadPast, { key: selectedId, isWanted: isFocused });
  const trends = useLoad('MedicineSearch_trendingSearches', loadTrending, { isWanted: isFocused });

  async function save(type: 'MEDICINE' | 'MEDICINE_SEARCH', typeId: string) {
    const patient = await patientId();
    if (patient) savePastSearch(client, { type, typeId, patient });
  }

  return {
    past: past.answer ?? pastOf([]),
    trending: trends.answer ?? [],
    // `void` lets the caller navigate at once, without waiting for the save. The two types are the
    // ones by which `pastOf` later tells products from texts.
    saveProduct: (sku: string) => void save('MEDICINE', sku),
    saveText: (text: string) => void save('MEDICINE_SEARCH', text),
  };
}
