/*
 * Holds the state of a search by name: the text, the focus, the suggestions and what became of the
 * last request. Typing starts a delayed search, and choosing a suggestion looks up its full place
 * and hands it to the caller. The two kinds of request run through separate useNewestWins
 * instances, so stopping a search does not stop a lookup.
 */
import { useState } from 'react';
import type { BlurEvent } from 'react-native';
import {
  isStillChoosing,
  NOT_ON_MAP,
  suggestedPlace,
  suggestPlaces,
  type Suggested,
} from '@/components/shared/addresses/search/suggest';
import type { LocationDetails } from '@/helpers/address';
import { useNewestWins } from '@/helpers/newestWins';
import { isValidSearch } from '@/helpers/validation';
import { CommonBugFender } from '@/platform/logging';

const PAUSE = 300;
const SHORTEST = 3;

const nothing: Suggested = { status: 'none', suggestions: [] };

/** Finds places by their names. `onFound` gets the one that the user taps. */
export function usePlaceSearch(onFound: (place: LocationDetails) => void) {
  const [query, setQuery] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [found, setFound] = useState(nothing);
  const [isChoosing, setIsChoosing] = useState(false);
  const searches = useNewestWins();
  const lookups = useNewestWins();

  function type(text: string) {
    if (!isValidSearch(text)) return;
    setQuery(text);
    // With two characters, such as 'Pa', a search still waiting from a longer text is stopped, so
    // it cannot fill the list again.
    if (text.length < SHORTEST) {
      searches.stop();
      setFound(nothing);
      return;
    }
    // What became of the last search says nothing of this text.
    setFound((last) => ({ ...last, status: 'none' }));
    // 'load' is set when the search really starts, after the pause, so the spinner does not show
    // on every key.
    const load = () => {
      setFound((last) => ({ ...last, status: 'load' }));
      return suggestPlaces(text);
    };
    const onFailure = (error: unknown) => {
      void CommonBugFender('DiagnosticLocationSearch_onSearchAddress', error);
      setFound({ status: 'fail', suggestions: [] });
    };
    searches.run(load, { onAnswer: setFound, onFailure }, PAUSE);
  }

  return {
    ...found,
    query,
    isFocused,
    isBusy: isChoosing || found.status === 'load',
    type,
    // These two change the focus alone, whereas leave also discards the text and the suggestions.
    focus: () => setIsFocused(true),
    blur: () => setIsFocused(false),

    /** Clears the search when the user leaves the field. */
    leave(event: BlurEvent) {
      // While the user is still choosing, nothing may be cleared, or the suggestion would be gone
      // before its tap arrives.
      if (isStillChoosing(event, found.suggestions)) return;
      searches.stop();
      setIsFocused(false);
      setQuery('');
      setFound(nothing);
    },

    choose(placeId: string) {
      setIsChoosing(true);
      lookups.run(() => suggestedPlace(placeId), {
        onAnswer({ place }) {
          setIsChoosing(false);
          onFound(place);
        },
        onFailure(error) {
          setIsChoosing(false);
          const step = (error as Error).message === NOT_ON_MAP ? 'then_' : '';
          void CommonBugFender(`getPlaceInfoByPlaceId_${step}DiagnosticLocation`, error);
          // The suggestions stay: the user can tap again.
          setFound((last) => ({ ...last, status: 'fail' }));
        },
      });
    },
  };
}
