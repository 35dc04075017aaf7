import { useState } from 'react';
import type { BlurEvent } from 'react-native';
import { autoCompletePlaceSearch, getPlaceInfoByPlaceId } from '@/api/places';
import { inTime } from '@/common/inTime';
import { suggestionsOf, type Suggestion } from '@/components/shared/addresses/search/model';
import type { LocationDetails } from '@/helpers/address';
import { getNetStatus } from '@/helpers/deviceFacts';
import { getFormattedLocation } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { isValidSearch } from '@/helpers/validation';
import { CommonBugFender } from '@/platform/logging';

const PAUSE = 300;
const SHORTEST = 3;

type Status = 'none' | 'load' | 'success' | 'offline' | 'fail';
type Found = { status: Status; suggestions: Suggestion[] };
const nothing: Found = { status: 'none', suggestions: [] };

async function search(text: string): Promise<Found> {
  const isOnline = await getNetStatus().catch((error: unknown) => {
    void CommonBugFender('LocationSearch_getNetStatus_autoSearch', error);
    return false;
  });
  if (!isOnline) return { status: 'offline', suggestions: [] };
  const { data } = await inTime(autoCompletePlaceSearch(text), 'Searching a place');
  return { status: 'success', suggestions: suggestionsOf(data) };
}

async function placeWith(placeId: string) {
  const asked = getPlaceInfoByPlaceId(placeId);
  const { result } = (await inTime(asked, 'Looking up a place')).data;
  const point = result?.geometry?.location;
  if (!point) throw new Error('The place is not on the map');
  return getFormattedLocation(result?.address_components ?? [], point, '', true);
}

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
    if (text.length < SHORTEST) {
      searches.stop();
      setFound(nothing);
      return;
    }
    const load = () => {
      setFound({ status: 'load', suggestions: [] });
      return search(text);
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
    focus: () => setIsFocused(true),
    blur: () => setIsFocused(false),

    /** Leaving the field clears the search, unless there are more than two suggestions to choose from. */
    leave({ nativeEvent }: BlurEvent) {
      // In a browser a tap on a suggestion takes the focus before it counts as a tap.
      const isTapped = 'relatedTarget' in nativeEvent && nativeEvent.relatedTarget;
      if (isTapped || found.suggestions.length > 2) return;
      searches.stop();
      setIsFocused(false);
      setQuery('');
      setFound(nothing);
    },

    choose(placeId: string) {
      setIsChoosing(true);
      lookups.run(() => placeWith(placeId), {
        onAnswer(place) {
          setIsChoosing(false);
          onFound(place);
        },
        onFailure(error) {
          setIsChoosing(false);
          void CommonBugFender('getPlaceInfoByPlaceId_DiagnosticLocation', error);
          // The suggestions stay: the user can tap again.
          setFound((last) => ({ ...last, status: 'fail' }));
        },
      });
    },
  };
}
