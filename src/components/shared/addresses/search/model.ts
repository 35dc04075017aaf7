/*
 * Turns answers of the maps service into the shapes the search screen uses. `suggestionsOf` feeds
 * the list under the field, and `placeNearPincode` builds the place to hand over when only a saved
 * one is known.
 */
import type { GeocodedPlace, PlacePrediction } from '@/api/places';
import type { LocationDetails } from '@/helpers/address';
import { findAddrComponents } from '@/helpers/location';

export type Suggestion = { address1: string; address2: string; placeId: string };

/**
 * `useLocationSearch` compares error messages with this text to choose the name it logs.
 */
export const NO_LIST = 'The answer holds no places';

export function suggestionsOf({ predictions }: { predictions?: PlacePrediction[] }): Suggestion[] {
  // An empty list is a valid answer and gives no suggestions; only a missing one throws.
  if (!predictions) throw new Error(NO_LIST);
  return predictions.map(({ place_id, structured_formatting }) => ({
    address1: structured_formatting?.main_text ?? '',
    address2: structured_formatting?.secondary_text ?? '',
    placeId: place_id ?? '',
  }));
}

/** A saved place as the maps service knows its pin code; what that does not tell stays as it was saved. */
export function placeNearPincode(
  { address_components: parts = [], geometry }: GeocodedPlace = {},
  saved: LocationDetails,
): LocationDetails {
  const find = (type: string) => findAddrComponents(type, parts);
  // Goes from the street outwards and drops what is missing: a route "A" and a level 1 part "B"
  // give "A, B".
  const area = ['route', 'sublocality_level_2', 'sublocality_level_1'].map(find).filter(Boolean).join(', ');
  return {
    displayName: saved.displayName ?? '',
    latitude: geometry?.location?.lat ?? 0,
    longitude: geometry?.location?.lng ?? 0,
    area: area || saved.area,
    city: find('locality') || find('administrative_area_level_2') || saved.city,
    state: find('administrative_area_level_1') || saved.state,
    country: find('country') || saved.country,
    pincode: find('postal_code') || saved.pincode,
    lastUpdated: Date.now(),
  };
}
