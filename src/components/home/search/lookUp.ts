/*
 * Holds the requests of the search and turns their answers into rows by way of model. Nothing is
 * caught here: a failed lookup makes useLookup mark its line as failed, and a failed save is
 * logged by useRecentSearches.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { getDiagnosticSearchResults } from '@/graphql/calls/labTests';
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import { SAVE_RECENT_SEARCH } from '@/graphql/documents/pharmacy/discovery';
import { consultRowsOf, labTestsOf } from './model';

/**
 * labTestsOf keeps three of these, so up to two empty entries still leave a full group.
 */
const LAB_TESTS_ASKED = 5;
const DOCTORS_ASKED = 3;

/** What the search asks of the back end. */
export const lookUp = {
  async tests(client: VeloraClient, text: string, city: number) {
    const { data } = await getDiagnosticSearchResults(client, text, city, LAB_TESTS_ASKED);
    return labTestsOf(data.searchDiagnosticItem);
  },

  async doctors(client: VeloraClient, searchText: string) {
    const variables = { filterInput: { pageNo: 1, pageSize: DOCTORS_ASKED, searchText } };
    const { data } = await client.query({ query: GET_DOCTOR_LIST, variables });
    return consultRowsOf(data.getDoctorList);
  },

  keep: (client: VeloraClient, searchText: string) =>
    client.mutate({ mutation: SAVE_RECENT_SEARCH, variables: { searchText } }),
};
