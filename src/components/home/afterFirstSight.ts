import { lazy } from 'react';

const PAUSE = 3000;

/** What the first sight of home does without. It comes in one go, once that stands. */
export const fetchLater = () => import('./later');

/** React asks once: without a network the rest of the page comes as soon as there is one. */
async function fetchPatiently() {
  for (;;)
    try {
      return await fetchLater();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
}

export const MoreSections = lazy(async () => ({ default: (await fetchPatiently()).MoreSections }));
export const Attendants = lazy(async () => ({ default: (await fetchPatiently()).Attendants }));
export const RecentSearches = lazy(async () => ({ default: (await fetchPatiently()).RecentSearches }));
export const SearchResults = lazy(async () => ({ default: (await fetchPatiently()).SearchResults }));
