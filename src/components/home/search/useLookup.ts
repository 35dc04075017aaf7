import { useAppCommonData } from '@/providers/AppCommonData';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { fetchLater } from '../afterFirstSight';
import { useSearchEvents } from './events';
import type { Found, Vertical } from './model';

/** What a search has brought so far, and how far each line of business has come with it. */
export type Results = { found: Found; states: Record<Vertical, 'searching' | 'done' | 'failed'> };

const nothingYet: Results = {
  found: { MEDICATION: [], TEST_REPORT: [], CONSULTATION: [] },
  states: { MEDICATION: 'searching', TEST_REPORT: 'searching', CONSULTATION: 'searching' },
};

const failures: Record<Vertical, string> = {
  TEST_REPORT: 'HomeScreen_ConsultRoom_onSearchTests',
  MEDICATION: 'HomeScreen_ConsultRoom_onSearchMedicinesFunction',
  CONSULTATION: 'HomeScreen_ConsultRoom_onSearchConsultsFunction',
};

/** Searches all lines of business at once and tells whenever one of them is done. */
export function useLookup() {
  const client = useClient();
  const { locationForDiagnostics, diagnosticServiceabilityData: serviced } = useAppCommonData();
  const { postSearchQueryEvent } = useSearchEvents();

  async function searchTests(text: string) {
    const cityId = locationForDiagnostics.cityId || (serviced?.city && serviced.cityId);
    const city = Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
    return (await fetchLater()).lookUp.tests(client, text, city);
  }

  // The only result is the text itself: the pharmacy searches for it when its list is opened.
  const searchMedicines = async (name: string) => [{ name }];

  const searchDoctors = async (text: string) => (await fetchLater()).lookUp.doctors(client, text);

  return async function runGlobalSearch(text: string, publish: (results: Results) => void) {
    let { found, states } = nothingYet;

    async function settle<Line extends Vertical>(line: Line, search: (text: string) => Promise<Found[Line]>) {
      try {
        const rows = await search(text);
        found = { ...found, [line]: rows };
        states = { ...states, [line]: 'done' };
      } catch (error) {
        states = { ...states, [line]: 'failed' };
        void CommonBugFender('HomeScreen_ConsultRoom', error);
        void CommonBugFender(failures[line], error);
      }
      publish({ found, states });
      void postSearchQueryEvent(text, line, states[line] === 'done', found);
    }

    await Promise.all([
      settle('TEST_REPORT', searchTests),
      settle('MEDICATION', searchMedicines),
      settle('CONSULTATION', searchDoctors),
    ]);
  };
}
