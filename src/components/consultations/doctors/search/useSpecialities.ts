/*
 * Provides the top and the other specialities of the page that lists them all. If the shared
 * consult data has neither, or the page was opened by a deep link, the hook loads specialities,
 * layout, consulted doctors and past searches itself. The layout answer chooses a consult tab, and
 * an effect splits the specialities by the top section of the chosen tab and stores both halves.
 * What is returned is read back from that shared data, with the plain answer as a substitute.
 */
import { useEffect, useState } from 'react';
import type { JsonRecord } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { dataSavedUserID } from '@/helpers/profiles';
import { useLoad } from '@/helpers/useLoad';
import {
  fetchConsultedDoctors,
  fetchLayout,
  fetchPastSearches,
  fetchSpecialities,
} from '../../home/loads/queries';
import { useReportedLoad } from '../../home/loads/useReportedLoad';
import { onlyTop, topSpecialitiesOf, withoutTop, type Speciality } from './model';

const SCREEN = 'all_specialities';

type Options = { isDeeplink?: boolean; isOnlineConsultMode?: boolean };

/** The specialities, the doctors whom the user knows and what was looked for before. */
export function useSpecialities({ isDeeplink, isOnlineConsultMode }: Options) {
  const client = useClient();
  const patient = useCurrentPatient();
  const patientId = patient?.id;
  const data = useConsultData();
  const { selectedTabSection: sections, setNewConsultHomeScreenTopSpecialities: setTop } = data;
  const { setConsultOtherSpecialities: setOthers } = data;
  const top = data.newConsultHomeScreenTopSpecialities as Speciality[];
  // Written by the effect below and read here at the next draw, so the split lists appear one draw
  // after the answers are in.
  const others = data.consultOtherSpecialities as Speciality[];
  // Usually the consult home has loaded them before it opens the screen.
  const [isLoader] = useState(() => isDeeplink || (top.length === 0 && others.length === 0));
  // One key serves the four loads, so they belong to the same patient. It is empty when this page
  // is not the loader or no patient is known yet.
  const key = (isLoader && patientId) || '';

  const specialities = useLoad('AllSpecialities_fetchSpecialities', () => fetchSpecialities(client), {
    key,
    onFailure(error) {
      postCTConsultAPIError(patient, SCREEN, 'getAllSpecialties', error);
      handleGraphQlError(error);
    },
  });
  const all = specialities.answer;

  const layout = useReportedLoad(
    {
      screen: SCREEN,
      operation: 'getScreenConfiguration',
      issue: 'AllSpecialities_fetchHomeScreenConfiguration',
    },
    () => fetchLayout(client),
    {
      key,
      // An answer without tabs leaves the chosen tab as it was. If there are tabs but none of the
      // wanted type, an empty tab is chosen.
      onAnswer({ tabs }) {
        if (tabs.length === 0) return;
        const wanted = isOnlineConsultMode ? 'VIDEO_CONSULT' : 'HOSPITAL_VISIT';
        data.setSelectedConsultTab(tabs.find((one) => one.tab_type === wanted) ?? {});
      },
    },
  );

  // The saved profile goes first; the key, which is the current patient's id, is used when none is
  // saved.
  const chosenPatient = async () => (await dataSavedUserID('selectedProfileId')) || key;
  useReportedLoad(
    { screen: SCREEN, operation: 'getPatientAllAppointments', issue: '' },
    async () => fetchConsultedDoctors(client, await chosenPatient()),
    { key, onAnswer: (found) => data.setConsultedDoctors(found as JsonRecord[]) },
  );
  useReportedLoad(
    {
      screen: SCREEN,
      operation: 'getPatientPastSearches',
      issue: 'AllSpecialities_fetchPastSearches',
    },
    async () => fetchPastSearches(client, await chosenPatient()),
    { key, onAnswer: (found) => found && data.setPastSearches(found as JsonRecord[]) },
  );

  // The specialities and the sections may come in either order. The effect runs again for each of
  // them and does its work once both are there.
  useEffect(() => {
    const entries = topSpecialitiesOf(sections);
    // Without this check an empty top section would clear the top list, and a missing answer would
    // overwrite the lists already in the shared data.
    if (!all?.length || !entries?.length) return;
    setTop(onlyTop(all, entries));
    setOthers(withoutTop(all, entries));
  }, [all, sections, setTop, setOthers]);

  // While a load is under way the other list may stay empty, so the full list does not flash up
  // before the split. With 20 specialities loaded and the layout still coming, nothing is listed;
  // if the layout then fails, the 20 are.
  const pending = isLoader ? [specialities, layout].filter(({ state }) => state === 'loading') : [];
  // When the top specialities could not be loaded, all specialities show in one list.
  const listed = others.length > 0 || pending.length > 0 ? others : (all ?? []);
  return {
    top,
    others: listed,
    // The first answer uncovers the page: the user can search or leave while the other one is on its way.
    isLoading: pending.length === 2 && key !== '',
  };
}
