/*
 * Holds the text, the focus and the results of the home search and hands them to the page with the
 * actions for its search bar. A typed text first stops the run before it and clears the old
 * results, then starts a lookup after a pause. Results are thus undefined or belong to the present
 * text, which the screen and its events rely on.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { isValidSearch } from '@/helpers/validation';
import { onBackPress } from '@/platform/back';
import { target } from '@/platform/os';
import { useLookup, type Results } from './useLookup';
import { useRecentSearches } from './useRecentSearches';

const SHORTEST = 3;
const PAUSE = 500;

/** The search of home: one text for medicines, lab tests and doctors. */
export function useGlobalSearch() {
  const runGlobalSearch = useLookup();
  const { saveLater } = useRecentSearches();
  const { run, stop } = useNewestWins();
  const _searchInputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const [searchText, setSearchText] = useState('');
  const [isSearchFocus, setIsSearchFocus] = useState(false);
  const [results, setResults] = useState<Results>();

  const isOnTop = useIsFocused();
  const { postSearchBarClickedEvent } = useHomeEvents();
  // As an effect event it sees the latest render, so the listener need not be set up again with
  // each typed letter.
  const goBack = useEffectEvent(() => {
    postSearchBarClickedEvent();
    // Phones go back as from the page; Escape and a browser's "back" only end the search.
    if (target !== 'web') return false;
    cancel();
    return true;
  });
  // Phones report the key also from what the search has opened: home stays below it.
  const isAsked = isSearchFocus && (isOnTop || target !== 'web');
  useEffect(() => (isAsked ? onBackPress(() => goBack()) : undefined), [isAsked]);

  // A lookup already under way may still answer after a newer text was typed; asking isNewest at
  // each answer drops it.
  const search = (text: string, isNewest: () => boolean) =>
    runGlobalSearch(text, (found) => isNewest() && setResults(found));

  const hasFailed = results !== undefined && Object.values(results.states).includes('failed');
  // Searches all three lines again, not just the failed one, and neither pauses nor saves the text
  // a second time.
  useAgainOnNews(hasFailed, () => run((isNewest) => search(searchText, isNewest)));

  function take(text: string) {
    stop();
    setSearchText(text);
    setResults(undefined);
  }

  function cancel() {
    take('');
    setIsSearchFocus(false);
    Keyboard.dismiss();
  }

  return {
    _searchInputRef,
    searchText,
    isSearchFocus,
    isSearch: searchText.length >= SHORTEST,
    /** Undefined until the first line of business has answered. */
    results,

    onSearchFocus: () => setIsSearchFocus(true),

    onSearchTextChange(text: string) {
      setIsSearchFocus(true);
      // Opens the search but keeps the old text, and a running lookup goes on undisturbed.
      if (!isValidSearch(text)) return;
      take(text);
      if (text.length < SHORTEST) return;
      const start = (isNewest: () => boolean) => {
        // Runs only when the pause is over, so texts typed through quickly are not saved.
        saveLater(text);
        return search(text, isNewest);
      };
      run(start, {}, PAUSE);
    },

    clearSearchText() {
      take('');
      _searchInputRef.current?.focus();
    },

    onCancelTextClick: cancel,
  };
}
