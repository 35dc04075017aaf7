/*
 * Picks the filter options from three sources, best first: the answer for the speciality, the copy
 * on the device, the built-in defaults. An answer with filters is also stored for the next time.
 */
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTORLIST_FILTERS } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';
import { defaultOptions, type FilterOptions } from './options';

/**
 * One key serves all specialities, so the copy may come from another one.
 */
const KEPT = 'FilterOptions';

async function restore() {
  const text = await storage.get(KEPT);
  return text ? (JSON.parse(text) as FilterOptions) : undefined;
}

/** The options that the device kept from the last time, until those of this speciality arrive. */
export function useFilterOptions(speciality: string): FilterOptions {
  const client = useClient();
  const patient = useCurrentPatient();
  const { answer: kept } = useLoad('DoctorFilters_kept', restore);
  const { answer: own } = useLoad(
    'fetchDoctorsFilterData',
    async () => {
      const { data } = await client.query({
        query: GET_DOCTORLIST_FILTERS,
        variables: { specialtyId: speciality },
      });
      const filters = data.getDoctorListFilters?.filters;
      // Not awaited, and a failed write is swallowed: it costs only the kept copy.
      if (filters) void storage.set(KEPT, JSON.stringify(filters)).catch(() => {});
      return (filters ?? undefined) as FilterOptions | undefined;
    },
    {
      onFailure: (error) =>
        postCTConsultAPIError(patient, 'doctor_listing_screen', 'getDoctorListFilters', error),
    },
  );

  // An answer without filters leaves own undefined and so falls through to the next source.
  return own ?? kept ?? defaultOptions;
}
