/*
 * Searches for places as the user types, from three characters on, and lets only the newest search
 * fill the list.
 */
import { useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { FoundPlace } from '../doctors/place/model';
import { findPlaces } from './places';

const SHORTEST = 3;

/** The places that are named like the typed text. */
export function usePlaceSearch() {
  const searches = useNewestWins();
  const [text, setText] = useState('');
  const [found, setFound] = useState<FoundPlace[]>([]);
  return {
    text,
    found: text.length < SHORTEST ? [] : found,
    type(typed: string) {
      setText(typed);
      // Shortening `Mum` to `Mu` ends the search under way, so its late answer cannot change
      // `found`.
      if (typed.length < SHORTEST) return searches.stop();
      searches.run(() => findPlaces(typed), {
        onAnswer: setFound,
        // Only logged: the places from the last successful search stay in the list.
        onFailure: (error) => void CommonBugFender('DoctorSearchListing_autoSearch', error),
      });
    },
  };
}
