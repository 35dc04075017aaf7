import type { GeocodedPlace, PlacePrediction } from '@/api/places';
import type { LocationDetails } from '@/helpers/address';
import { getFormattedLocation } from '@/helpers/location';

/** The name of the page in reports of failures. */
export const SCREEN = 'change_location_screen';

export type SelectLocationParams = {
  isOnlineConsultMode?: boolean;
  patientId?: string;
  patientMobileNumber?: string;
  /** Closes the picker once a place is chosen. */
  goBack?: boolean;
  /** The key of the callbacks that act on the outcome. */
  callbacksKey?: string;
};

export type FoundPlace = { name: string; placeId: string };

const localTypes = ['sublocality_level_1', 'sublocality', 'locality', 'political'];

/** The towns and quarters among the map service's suggestions. */
export const localPlaces = (predictions: readonly PlacePrediction[]): FoundPlace[] =>
  predictions.flatMap(({ types = [], terms, place_id: placeId = '' }) => {
    const isLocal = types.map((type) => localTypes.includes(type));
    if (!isLocal.includes(true)) return [];
    const parts = isLocal.flatMap((is, at) => (is && terms?.[at]?.value) || []);
    return { name: parts.join(', '), placeId };
  });

/** Throws when the map service does not know the place. */
export function placeOf(found?: GeocodedPlace): LocationDetails {
  const position = found?.geometry?.location;
  if (!found?.address_components || !position) throw new Error('No such place');
  return getFormattedLocation(found.address_components, position, '', true);
}
