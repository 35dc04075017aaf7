import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTORLIST_FILTERS } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { defaultOptions, type FilterOptions } from './options';

const KEPT = 'FilterOptions';

/** The options that the device kept from the last time, until those of this speciality arrive. */
export function useFilterOptions(speciality: string): FilterOptions {
  const client = useClient();
  const patient = useCurrentPatient();
  const [kept, setKept] = useState<FilterOptions>();
  const [own, setOwn] = useState<FilterOptions>();

  const restore = useEffectEvent(async () => {
    const text = await storage.get(KEPT);
    return text ? (JSON.parse(text) as FilterOptions) : undefined;
  });

  const load = useEffectEvent(async () => {
    const { data } = await client.query({
      query: GET_DOCTORLIST_FILTERS,
      variables: { specialtyId: speciality },
    });
    const filters = data.getDoctorListFilters?.filters;
    if (filters) void storage.set(KEPT, JSON.stringify(filters)).catch(() => {});
    return (filters ?? undefined) as FilterOptions | undefined;
  });
  const report = useEffectEvent((error: unknown) => {
    void CommonBugFender('fetchDoctorsFilterData', error);
    postCTConsultAPIError(patient, 'doctor_listing_screen', 'getDoctorListFilters', error);
  });

  useEffect(() => {
    void restore().then(setKept, () => {});
    void load().then(setOwn, (error: unknown) => report(error));
  }, []);

  return own ?? kept ?? defaultOptions;
}
