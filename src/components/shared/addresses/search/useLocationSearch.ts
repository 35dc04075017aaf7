/*
 * Holds the state of the search screen and leads each way of finding a place to `handOver`, which
 * closes the screen and passes the place on. Typed text goes through `searches`, and a result is
 * shown only while it belongs to the current text. A tapped suggestion is looked up by its ID. For
 * the current location the device is asked first, with the saved pharmacy location as the
 * fallback.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getPlaceInfoByPincode } from '@/api/places';
import type { BlurEvent } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { inTime } from '@/common/inTime';
import { useBackPress } from '@/components/ui/useBackPress';
import type { LocationDetails } from '@/helpers/address';
import { doRequestAndAccessLocation, filterPinCodeAddressFromList } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { isValidSearch } from '@/helpers/validation';
import { Geohash } from '../geohash';
import { postPharmacyEditAddressClick } from '../pharmacyEvents';
import { NO_LIST, placeNearPincode } from './model';
import { isStillChoosing, suggestedPlace, suggestPlaces, type Suggested } from './suggest';

const PAUSE_MS = 300;
const SHORTEST = 3;

type Found = Suggested & { text: string };
const nothing: Found = { text: '', status: 'none', suggestions: [] };

/**
 * Does not reject: a failure is logged and becomes the status `fail`, together with the text it
 * was for, so that the screen can match it to the field.
 */
async function search(text: string): Promise<Found> {
  try {
    return { text, ...(await suggestPlaces(text)) };
  } catch (error) {
    const step = (error as Error).message === NO_LIST ? 'try' : 'autoSearch';
    void CommonBugFender(`LocationSearch_${step}`, error);
    return { text, status: 'fail', suggestions: [] };
  }
}

export function useLocationSearch(
  goBackCallback: ((place: LocationDetails) => void) | undefined,
  isReported: boolean,
) {
  const navigation = useNavigation<Navigation>();
  const { pharmacyLocation } = useAppCommonData();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [lastFound, setFound] = useState(nothing);
  const searches = useNewestWins();
  const [isBusy, setIsBusy] = useState(false);
  const [hasNoPosition, setHasNoPosition] = useState(false);

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  // What was found for another text does not belong under this one.
  const found = lastFound.text === text ? lastFound : nothing;

  function handOver(place: LocationDetails) {
    // A lookup can end after the user has left the screen; going back then would close a different
    // one.
    if (!navigation.isFocused()) return;
    goBack();
    goBackCallback?.(place);
  }

  // The work has to catch its own errors, because a rejection would skip the last line and leave
  // the spinner on.
  async function whileBusy(work: () => Promise<void>) {
    setIsBusy(true);
    await work();
    setIsBusy(false);
  }

  const choose = (placeId: string) =>
    whileBusy(async () => {
      setHasNoPosition(false);
      try {
        const { point, place } = await suggestedPlace(placeId);
        if (isReported)
          postPharmacyEditAddressClick(
            'map_view',
            'Location_result_clicked',
            { latitude: point.lat, longitude: point.lng },
            Geohash.encode(point.lat, point.lng, 6),
          );
        handOver(place);
      } catch {
        // The suggestions still stand there: the user can tap again.
      }
    });

  async function handOverSaved(saved: LocationDetails) {
    try {
      const request = getPlaceInfoByPincode(saved.pincode ?? '');
      const { data } = await inTime(request, 'Looking up the pin code');
      // `|| undefined` matters: the default `{}` in `placeNearPincode` applies to undefined but
      // not to null.
      handOver(placeNearPincode(filterPinCodeAddressFromList(data, true) || undefined, saved));
    } catch (error) {
      void CommonBugFender('AddAddress_getPlaceInfoByPincode_error', error);
    }
  }

  const locate = () =>
    whileBusy(async () => {
      try {
        const here = await doRequestAndAccessLocation(true);
        // The button is disabled only when there is neither a device position nor a saved place.
        // Choosing a suggestion enables it again.
        setHasNoPosition(!here && !pharmacyLocation);
        if (here) handOver(here);
        // The page can be used while the place that was saved before is looked up.
        else if (pharmacyLocation) void handOverSaved(pharmacyLocation);
      } catch (error) {
        void CommonBugFender('LocationSearch_doRequestAndAccessLocationModified', error);
      }
    });

  // `text` must follow the spread. While the last result is for "Kor" and the field says "Jas",
  // `found` is `nothing`, whose empty text would otherwise clear the field.
  return {
    isFocused,
    ...found,
    text,
    isBusy: isBusy || lastFound.status === 'load',
    hasNoPosition,
    goBack,
    type(typed: string) {
      // Text that is refused leaves the state alone, so the controlled field keeps showing the
      // former text.
      if (!isValidSearch(typed)) return;
      setText(typed);
      // A search that waits already also runs when the text becomes too short.
      if (typed.length < SHORTEST) return;
      const load = () => {
        // Stored under the typed text, so earlier suggestions go away and the spinner shows until
        // the answer replaces this.
        setFound({ text: typed, status: 'load', suggestions: [] });
        return search(typed);
      };
      searches.run(load, { onAnswer: setFound }, PAUSE_MS);
    },
    focus: () => setIsFocused(true),
    /** Clears the text when the user leaves the field. */
    leave: (event: BlurEvent) => {
      setIsFocused(false);
      if (!isStillChoosing(event, found.suggestions)) setText('');
    },
    choose: (placeId: string) => void choose(placeId),
    locate: () => void locate(),
  };
}
