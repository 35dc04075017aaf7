/*
 * Keeps the typed text and the towns found for it. `type` stores the text at once, then either
 * hands a delayed search to `run` or calls `stop`.
 */
import { useState } from 'react';
import { inTime } from '@/common/inTime';
import { getNetStatus } from '@/helpers/netStatus';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { locationSearch } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from '@/helpers/newestWins';
import { isSearch } from '@/helpers/consultations/searching';
import { localPlaces, type FoundPlace } from './model';

const PAUSE = 500;

async function townsNamed(text: string) {
  // Asked before the request, so that a lack of connection ends in the same `onFailure` as a
  // failed search.
  if (!(await getNetStatus())) throw new Error('No connection');
  return localPlaces(await inTime(locationSearch(text), 'Searching a place'));
}

/** Searches once the user pauses typing. */
export function usePlaceSearch() {
  const { run, stop } = useNewestWins();
  const [text, setText] = useState('');
  const [found, setFound] = useState<FoundPlace[]>([]);

  function type(typed: string) {
    setText(typed);
    // The text is stored before this return, so the field follows input that is no search.
    if (!isSearch(typed)) return stop();
    run(
      () => townsNamed(typed),
      {
        onAnswer: setFound,
        onFailure: (error) => {
          handleGraphQlError(error);
          void CommonBugFender('SelectLocation', error);
        },
      },
      PAUSE,
    );
  }

  const canClear = isSearch(text);
  return {
    /** Those of the last search that was answered. */
    found: canClear ? found : [],
    text,
    canClear,
    type,
    clear() {
      type('');
      // Otherwise the old towns would show again with the next search text, until its answer
      // arrives.
      setFound([]);
    },
  };
}
