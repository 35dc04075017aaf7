/*
 * Holds the typed text and what the searches for it have brought. A change of the text, the
 * filter, the sorting or the city starts a pause, after which `search` asks the server, stores the
 * results and reports them. Searches are numbered, and two refs keep the last number given out and
 * the last one answered, so that answers may arrive in any order. After a failure the old results
 * stay and `useAgainOnNews` is given the means to search again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { getDiagnosticSearchResults } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { isValidSearch } from '@/helpers/validation';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isFiltered } from '../listing/sortFilter/choice';
import type { SortFilter } from '../listing/sortFilter/useSortFilter';
import { reportFiltered, reportSearched } from './events';
import { isSearch, sortFound } from './model';
import type { FoundTest, SearchParams } from './types';
import { useReader } from './useReader';

const PAUSE = 500;
const SIZE = 50;

/** What the last search has found; it stays until the next one begins. */
type Found = {
  results: readonly FoundTest[];
  foundNothing: boolean;
  isSearching: boolean;
  hasFailed: boolean;
};

const nothingAsked: Found = { results: [], foundNothing: false, isSearching: false, hasFailed: false };

/** Looks for tests while the user types, and again when what narrows or sorts them changes. */
export function useTestSearch(cityId: number | undefined, filter: SortFilter, params: SearchParams) {
  const client = useClient();
  const reader = useReader();
  const { paysMemberPrices } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  const [text, setText] = useState(params.searchText ?? '');
  const [found, setFound] = useState(nothingAsked);
  // The text of the last search that found something. Only `report` needs it, so a ref does and
  // nothing is rendered for it.
  const lastFound = useRef('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Each answer counts, unless that of a later search was there before it. */
  const asked = useRef(0);
  const answered = useRef(0);

  const { choice, filterKind } = filter;

  async function ask(city: number) {
    const { selectedType, selectedCategory, selectedDeal, selectedSortOptions } = choice;
    const query = getDiagnosticSearchResults(
      client,
      text,
      city,
      SIZE,
      selectedType,
      [...selectedCategory],
      selectedDeal,
    );
    const { data } = await inTime(query, 'Searching tests');
    const tests = (data.searchDiagnosticItem?.data ?? []).filter((test) => test !== null);
    // Sorting happens here on the results received, at most SIZE of them; without a chosen sorting
    // the order of the server stays.
    return selectedSortOptions ? sortFound(tests, selectedSortOptions, paysMemberPrices) : tests;
  }

  function report(results: readonly FoundTest[], isFromFilter: boolean) {
    if (!results.length) {
      reportSearched(reader, text, [], params.sourcePage);
      return;
    }
    // The same words are reported once: after "cbc" has been reported, "cbc " is skipped for its
    // trailing space, and "cbc" typed again equals the trimmed last text. A new filter on the same
    // text is skipped here too and gets its own event below.
    if (!text.endsWith(' ') && text !== lastFound.current.trim()) reportSearched(reader, text, results);
    lastFound.current = text;
    if (isFromFilter && isFiltered(choice))
      void reportFiltered(reader, { keyword: text, resultCount: results.length, choice, filterKind });
  }

  async function search(isFromFilter = false) {
    // Without a city nothing is asked and no number is used up; the effects below call again once
    // the city is known.
    if (!cityId || !isSearch(text)) return;
    const own = ++asked.current;
    setFound((last) => ({ ...last, isSearching: true, hasFailed: false }));
    try {
      const results = await ask(cityId);
      // If search 3 answers before search 2, `answered` is 3 and the late 2 is dropped. If 2 comes
      // first, it is shown and 3 then replaces it.
      if (own < answered.current) return;
      answered.current = own;
      setFound({ ...nothingAsked, results, foundNothing: !results.length });
      report(results, isFromFilter);
    } catch (error) {
      // A failure leaves `answered` as it was, so an earlier search still under way can yet
      // deliver its results. One that was overtaken fails without an alert.
      if (own < answered.current) return;
      void CommonBugFender('SearchTestScene_onSearchTest', error);
      setFound((last) => ({ ...last, isSearching: false, hasFailed: true }));
      showVelAlert({ title: common.uhOh, description: common.somethingWentWrong });
    }
  }
  function searchLater(isFromFilter: boolean) {
    // A text that is too short leaves the search before it as it is.
    if (!isSearch(text)) return;
    // Each change starts the pause anew, so letters typed less than 500 ms apart lead to one
    // search.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void search(isFromFilter), PAUSE);
  }

  // The text that the page was opened with waits for no pause.
  const begin = useEffectEvent(search);
  // As a boolean this changes when the city becomes known, not when one city follows another; that
  // case belongs to the effect with the filters.
  const isPlaceKnown = Boolean(cityId);
  useEffect(() => {
    const opening = setTimeout(() => void begin());
    return () => clearTimeout(opening);
  }, [isPlaceKnown]);
  const follow = useEffectEvent(searchLater);
  useEffect(() => follow(false), [text]);
  // The sorting is compared by its two values, so a new object with the same section and option
  // starts no search.
  const { selectedType, selectedCategory, selectedDeal, selectedSortOptions: sort } = choice;
  useEffect(
    () => follow(true),
    [selectedType, selectedCategory, selectedDeal, sort?.section, sort?.option, cityId],
  );
  useAgainOnNews(found.hasFailed, () => void search());
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      // Puts `answered` above every number given out: with 3 searches asked it becomes 4, so late
      // answers and failures neither set state nor report nor alert.
      answered.current = asked.current + 1;
    },
    [],
  );

  function change(typed: string) {
    setText(typed);
    // What was asked before is still answered and reported.
    if (!isSearch(typed)) setFound((last) => ({ ...last, results: [] }));
  }
  return {
    ...found,
    text,
    isSearch: isSearch(text),
    type(typed: string) {
      // Input that is not valid is ignored, so the field keeps its former text.
      if (isValidSearch(typed)) change(typed);
    },
    clear: () => change(''),
  };
}

export type TestSearch = ReturnType<typeof useTestSearch>;
