import {
  autoCompletePlaceSearch,
  getPlaceInfoByLatLng,
  getPlaceInfoByPlaceId,
  type Coordinates,
} from '@/api/places';
import type { LocationDetails } from '@/helpers/address';
import { findAddrComponents, getFormattedLocation } from '@/helpers/location';
import type { FoundPlace } from '../doctors/place/model';

/** Streets and houses too: a postal code belongs to the place. */
export async function findPlaces(text: string): Promise<FoundPlace[]> {
  const { predictions = [] } = (await autoCompletePlaceSearch(text)).data;
  return predictions.map((prediction) => ({
    name: prediction.structured_formatting?.main_text ?? '',
    placeId: prediction.place_id,
  }));
}

/** The map service knows postal codes by position that it does not give with a place. */
const postalCodeAt = ({ lat, lng }: Coordinates) =>
  getPlaceInfoByLatLng(lat, lng).then(
    ({ data }) => findAddrComponents('postal_code', data.results?.[0]?.address_components ?? []),
    () => '',
  );

const areaParts = ['route', 'sublocality_level_2', 'sublocality_level_1'];

/** Fails for a place without a city: it says nothing of what can be had there. */
export async function locationOf({ name, placeId }: FoundPlace): Promise<LocationDetails> {
  const { result } = (await getPlaceInfoByPlaceId(placeId)).data;
  const { address_components: parts = [], geometry } = result ?? {};
  const point = geometry?.location;
  if (!point) throw new Error('The place has no position');
  const location = getFormattedLocation(parts, point, await postalCodeAt(point));
  if (!location.city) throw new Error('The place has no city');
  const area = areaParts.map((part) => findAddrComponents(part, parts)).filter(Boolean);
  return { ...location, displayName: name, area: area.join(', ') };
}

/** Lab tests are sold by the city: what is in the cart cannot be had in another one. */
export const isOtherCity = (city: string | undefined, labTestCity: string) =>
  !!city && !!labTestCity && city.toLowerCase() !== labTestCity.toLowerCase();
