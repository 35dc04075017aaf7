/*
 * Opens and closes the search box and decides whether typed text starts a load or is just kept in
 * the criteria.
 */
import { useState } from 'react';
import { isSearch } from '@/helpers/consultations/searching';
import { isValidSearch } from '@/helpers/validation';
import { postSearched, postSearchFocused, postSearchPressed, type Facts } from './events';
import type { useDoctorList } from './useDoctorList';

type List = Pick<ReturnType<typeof useDoctorList>, 'keep' | 'load'>;

/** Looks for doctors by name among those of the list. */
export function useSearchBox(facts: Facts, { keep, load }: List, foundNobody: boolean) {
  const [isOpen, setIsOpen] = useState(false);

  function toggle() {
    postSearchPressed(facts, !isOpen);
    // Closing reloads the list without the text; opening merely empties it.
    if (isOpen) load({ searchText: '' });
    else keep({ searchText: '' });
    setIsOpen(!isOpen);
  }

  function type(searchText: string) {
    // Text that isn't valid is dropped, so the criteria keep the former one.
    if (!isValidSearch(searchText)) return;
    if (isSearch(searchText)) load({ searchText });
    else keep({ searchText });
  }

  return {
    isOpen,
    toggle,
    type,
    focus: () => postSearchFocused(facts),
    blur: () => {
      // Leaving the box with text too short for a search posts nothing.
      if (isSearch(facts.criteria.searchText)) postSearched(facts, foundNobody);
    },
  };
}
