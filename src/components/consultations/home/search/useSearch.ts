/*
 * Wraps the shared doctor search for the home page, adding the choice of when past searches are
 * shown, the closing of the keyboard and the click report. The methods below replace those of the
 * same name from the spread and call them first.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Reader } from '@/components/shared/booking/useReader';
import { useConsultSearch } from '../../doctors/search/useConsultSearch';
import { consultHomeReports, postSearchBarClicked } from './events';

/** The search of the page, which shows past searches until the user turns to the field. */
export function useSearch(reader: Reader, initialText?: string) {
  const search = useConsultSearch(reader, consultHomeReports);
  const [hasPastSearches, setHasPastSearches] = useState(!initialText);
  return {
    ...search,
    hasPastSearches,
    isIdle: !search.isFocused && !search.text,
    focus() {
      search.focus();
      // Once a search is under way, gaining or losing focus leaves this flag alone.
      if (!search.isSearch) setHasPastSearches(false);
      postSearchBarClicked(reader);
    },
    blur() {
      search.blur();
      if (!search.isSearch) setHasPastSearches(true);
    },
    erase() {
      search.erase();
      setHasPastSearches(false);
    },
    clear() {
      search.clear();
      Keyboard.dismiss();
      setHasPastSearches(true);
    },
  };
}
