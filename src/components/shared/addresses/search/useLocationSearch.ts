import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { autoCompletePlaceSearch, getPlaceInfoByPincode, getPlaceInfoByPlaceId } from '@/api/places';
import type { BlurEvent } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { inTime } from '@/common/inTime';
import { useBackPress } from '@/components/ui/useBackPress';
import type { LocationDetails } from '@/helpers/address';
import { getNetStatus } from '@/helpers/deviceFacts';
import {
  doRequestAndAccessLocation,
  filterPinCodeAddressFromList,
  getFormattedLocation,
} from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { isValidSearch } from '@/helpers/validation';
import { Geohash } from '../geohash';
import { postPharmacyEditAddressClick } from '../pharmacyEvents';
import { placeNearPincode, suggestionsOf, type Suggestion } from './model';

const PAUSE_MS = 300;

type Status = 'none' | 'load' | 'success' | 'fail' | 'offline';
type Found = { text: string; status: Status; suggestions: Suggestion[] };
const nothing: Found = { text: '', status: 'none', suggestions: [] };

async function search(text: string): Promise<Found> {
  if (!(await getNetStatus())) return { text, status: 'offline', suggestions: [] };
  try {
    const { data } = await inTime(autoCompletePlaceSearch(text), 'Searching a place');
    return { text, status: 'success', suggestions: suggestionsOf(data) };
  } catch (error) {
    void CommonBugFender('LocationSearch_autoSearch', error);
    return { text, status: 'fail', suggestions: [] };
  }
}

export function useLocationSearch(goBackCallback?: (place: LocationDetails) => void) {
  const navigation = useNavigation<Navigation>();
  const { pharmacyLocation } = useAppCommonData();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [lastFound, setFound] = useState(nothing);
  const [isBusy, setIsBusy] = useState(false);
  const [hasNoPosition, setHasNoPosition] = useState(false);

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  const hasEnough = text.length >= 3;
  // What was found for another text does not belong under this one.
  const found = hasEnough && lastFound.text === text ? lastFound : nothing;
  const searchNow = useEffectEvent(async (isWanted: () => boolean) => {
    setFound({ text, status: 'load', suggestions: [] });
    const answer = await search(text);
    if (isWanted()) setFound(answer);
  });
  useEffect(() => {
    if (!hasEnough) return undefined;
    let isWanted = true;
    const timer = setTimeout(() => void searchNow(() => isWanted), PAUSE_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [hasEnough, text]);

  function handOver(place: LocationDetails) {
    if (!navigation.isFocused()) return;
    goBack();
    goBackCallback?.(place);
  }

  async function whileBusy(work: () => Promise<void>) {
    setIsBusy(true);
    await work();
    setIsBusy(false);
  }

  const choose = (placeId: string) =>
    whileBusy(async () => {
      setHasNoPosition(false);
      try {
        const request = getPlaceInfoByPlaceId(placeId);
        const { result } = (await inTime(request, 'Looking up a place')).data;
        const point = result?.geometry?.location;
        const geohash = Geohash.encode(point?.lat, point?.lng, 6);
        if (!point) return;
        const place = getFormattedLocation(result.address_components ?? [], point, '', true);
        postPharmacyEditAddressClick(
          'map_view',
          'Location_result_clicked',
          { latitude: point.lat, longitude: point.lng },
          geohash,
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
      handOver(placeNearPincode(filterPinCodeAddressFromList(data, true) || undefined, saved));
    } catch (error) {
      void CommonBugFender('AddAddress_getPlaceInfoByPincode_error', error);
    }
  }

  const locate = () =>
    whileBusy(async () => {
      try {
        const here = await doRequestAndAccessLocation(true);
        setHasNoPosition(!here && !pharmacyLocation);
        if (here) handOver(here);
        else if (pharmacyLocation) await handOverSaved(pharmacyLocation);
      } catch (error) {
        void CommonBugFender('LocationSearch_doRequestAndAccessLocationModified', error);
      }
    });

  return {
    isFocused,
    ...found,
    text,
    isBusy: isBusy || found.status === 'load',
    hasNoPosition,
    goBack,
    type: (typed: string) => {
      if (isValidSearch(typed)) setText(typed);
    },
    focus: () => setIsFocused(true),
    /** Leaving the field clears the text, unless there are more than two suggestions to choose from. */
    leave: ({ nativeEvent }: BlurEvent) => {
      setIsFocused(false);
      // In a browser a tap on a suggestion takes the focus before it counts as a tap.
      if ('relatedTarget' in nativeEvent && nativeEvent.relatedTarget) return;
      if (found.suggestions.length > 2) return;
      setText('');
    },
    choose: (placeId: string) => void choose(placeId),
    locate: () => void locate(),
  };
}
