/*
 * Runs the search field of the consult screens, from a typed letter to stored results. A typed
 * text goes into the shared consult data, and after a pause two services are asked at the same
 * time. Their answers are merged into one Found, which is stored through useFound and reported.
 * The text and the results are shared with other screens, while the focus and the outcome belong
 * to this hook. New searches and stops go through the same useNewestWins pair, so both must keep
 * using it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { searchProceduresAndSymptoms } from '@/api/symptoms';
import { inTime } from '@/common/inTime';
import { useConsultData } from '@/providers/ConsultData';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from '@/helpers/newestWins';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isValidSearch } from '@/helpers/validation';
import { isSearch } from '@/helpers/consultations/searching';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Reader } from '@/components/shared/booking/useReader';
import { isEmpty, ofKind, type Found } from './model';
import type { SearchReports } from './reports';
import { useFound } from './useFound';

/**
 * Passed on when the user types. The search that runs when the screen opens goes without it.
 */
const PAUSE = 300;
const PAGE_SIZE = 50;

/**
 * Names all four lists, because setFound leaves a list alone when it is not given.
 */
const nothing: Found = { doctors: [], specialities: [], procedures: [], symptoms: [] };

/** Looks for doctors, specialities, procedures and symptoms while the user types. */
export function useConsultSearch(reader: Reader, reports: SearchReports) {
  const client = useClient();
  const data = useConsultData();
  const { searchText: text } = data;
  const { found, setFound } = useFound();
  const { run, stop } = useNewestWins();
  const [isFocused, setIsFocused] = useState(false);
  // Starts as searching when a text is already there, so the first draw agrees with the search
  // that the effect below is about to start.
  const [outcome, setOutcome] = useState({ isSearching: isSearch(text), foundNothing: false });

  /** Either service may fail without the other. */
  async function ask(searchText: string) {
    reports.started(reader, searchText);
    // allSettled does not reject when a service fails. The failed half becomes empty lists and the
    // other half is still shown; onFailure in start is left for errors thrown elsewhere, such as
    // while an answer is read.
    const [list, clinical] = await Promise.allSettled([
      inTime(
        client.query({
          query: GET_DOCTOR_LIST,
          variables: { filterInput: { pageNo: 1, pageSize: PAGE_SIZE, searchText } },
        }),
        'Searching doctors',
      ),
      inTime(searchProceduresAndSymptoms({ text: searchText }), 'Searching symptoms'),
    ]);
    // The empty object stands in for a failed request and for an answer without a list, so both
    // names can be read from it.
    const { doctors, specialties } = (list.status === 'fulfilled' && list.value.data.getDoctorList) || {};
    const results = (clinical.status === 'fulfilled' && clinical.value.data.results) || [];
    return {
      hasFailed: list.status === 'rejected' || clinical.status === 'rejected',
      found: {
        doctors: ((doctors ?? []) as (DoctorRecord | null)[]).filter((doctor) => doctor !== null),
        specialities: (specialties ?? []).filter((speciality) => speciality !== null),
        procedures: ofKind(results, 'PROCEDURE'),
        symptoms: ofKind(results, 'SYMPTOM'),
      } as Found,
    };
  }

  function start(searchText: string, pause?: number) {
    run(
      () => ask(searchText),
      {
        onAnswer: (answer) => {
          // A failure is not the same as finding nothing: with no doctors found and the symptom
          // request failed, this stays false and the error is shown instead.
          const foundNothing = !answer.hasFailed && isEmpty(answer.found);
          setFound(answer.found);
          setOutcome({ isSearching: false, foundNothing });
          if (answer.hasFailed) handleGraphQlError();
          reports.answered(reader, { text: searchText, found: answer.found, foundNothing });
        },
        onFailure: (error) => {
          setFound(nothing);
          setOutcome({ isSearching: false, foundNothing: false });
          handleGraphQlError(error);
          void CommonBugFender(reports.issue, error);
        },
      },
      pause,
    );
  }

  // The text outlives the screen, but its answer may never have come: it is searched for again.
  const goOn = useEffectEvent(() => {
    if (isSearch(text)) start(text);
  });
  // Runs once for the screen. The effect event reads the text of the latest draw without making it
  // a dependency, which would start a second search for each typed letter.
  useEffect(() => goOn(), []);

  // Ends a running search and empties the procedures and symptoms. The doctors and specialities
  // found last stay in the shared data.
  function stopSearching() {
    stop();
    setOutcome({ ...outcome, isSearching: false });
    setFound({ procedures: [], symptoms: [] });
  }

  function type(typed: string) {
    // A refused text changes nothing, so the field keeps its former value and a running search
    // goes on.
    if (!isValidSearch(typed)) return;
    data.setSearchText(typed);
    // A new text folds the result lists again, so that "show all" chosen for one search does not
    // carry over to the next.
    data.setShowAllSearchedDoctorData(false);
    data.setShowAllSearchedSymptomsData(false);
    data.setShowAllSearchedSymptoms(false);
    data.setShowAllSearchedProcedures(false);
    setIsFocused(!isSearch(typed));
    if (!isSearch(typed)) return stopSearching();
    // Set before the pause begins, so the page shows a search at once and not after the delay.
    setOutcome({ ...outcome, isSearching: true });
    start(typed, PAUSE);
  }

  return {
    text,
    found,
    isSearch: isSearch(text),
    isFocused,
    isSearching: outcome.isSearching,
    foundNothing: isSearch(text) && outcome.foundNothing && !outcome.isSearching,
    type,
    focus: () => setIsFocused(true),
    // Only reports. The focus flag stays as it is, since type and clear are what lower it.
    blur: () => {
      if (isSearch(text)) reports.left(reader, { text, found, foundNothing: outcome.foundNothing });
    },
    /** Empties the field, which keeps the focus. */
    erase: () => {
      data.setSearchText('');
      stopSearching();
    },
    // Unlike erase, this also gives up the focus.
    clear: () => {
      setIsFocused(false);
      data.setSearchText('');
      stopSearching();
    },
  };
}
