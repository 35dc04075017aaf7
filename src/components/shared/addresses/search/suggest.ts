import type { BlurEvent } from 'react-native';
import { autoCompletePlaceSearch, getPlaceInfoByPlaceId } from '@/api/places';
import { inTime } from '@/common/inTime';
import { getNetStatus } from '@/helpers/netStatus';
import { getFormattedLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { suggestionsOf, type Suggestion } from './model';

export type Suggested = {
  status: 'none' | 'load' | 'success' | 'offline' | 'fail';
  suggestions: Suggestion[];
};

/** Finds places by a part of their names. */
export async function suggestPlaces(text: string): Promise<Suggested> {
  const isOnline = await getNetStatus().catch((error: unknown) => {
    void CommonBugFender('LocationSearch_getNetStatus_autoSearch', error);
    return false;
  });
  if (!isOnline) return { status: 'offline', suggestions: [] };
  const { data } = await inTime(autoCompletePlaceSearch(text), 'Searching a place');
  return { status: 'success', suggestions: suggestionsOf(data) };
}

export const NOT_ON_MAP = 'The place is not on the map';

/** The place behind a suggestion, and its point on the map. */
export async function suggestedPlace(placeId: string) {
  const asked = getPlaceInfoByPlaceId(placeId);
  const { result } = (await inTime(asked, 'Looking up a place')).data;
  const point = result?.geometry?.location;
  if (!point) throw new Error(NOT_ON_MAP);
  return { point, place: getFormattedLocation(result?.address_components ?? [], point, '', true) };
}

/**
 * Whether a user who leaves the search field still has a choice to make: more than two suggestions, or one that they
 * are tapping (in a browser it takes the focus before it counts as tapped).
 */
export const isStillChoosing = ({ nativeEvent }: BlurEvent, { length }: readonly Suggestion[]) =>
  length > 2 || (length > 0 && 'relatedTarget' in nativeEvent && Boolean(nativeEvent.relatedTarget));
