import {
  autoCompletePlaceSearch,
  getPlaceInfoByLatLng,
  getPlaceInfoByPlaceId,
  type Coordinates,
} from '@/api/places';
import type { LocationDetails } from '@/helpers/address';
import { findAddrComponents, getFormattedLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import type { FoundPlace } from '../doctors/place/model';

/** Finds places by name, streets and houses included, since a postal code is needed. */
export async function findPlaces(text: string): Promise<FoundPlace[]> {
  const { predictions = [] } = (await autoCompletePlaceSearch(text)).data;
  return predictions.map((prediction) => ({
    name: prediction.structured_formatting?.main_text ?? '',
    placeId: prediction.place_id ?? '',
  }));
}

/** The postal code at a position: the map service often gives none with a place itself. */
const postalCodeAt = ({ lat, lng }: Coordinates) =>
  getPlaceInfoByLatLng(lat, lng).then(
    ({ data }) => findAddrComponents('postal_code', data.results?.[0]?.address_components ?? []),
    (error) => {
      void CommonBugFender('LocationSearchPopup_saveLatlong', error);
      return '';
    },
  );

const areaParts = ['route', 'sublocality_level_2', 'sublocality_level_1'];

/** Looks a place up. Rejects for one without a city: the city decides which medicines and tests can be had. */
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

/** Whether the lab tests in the cart are sold in another city, where they cannot be taken. */
export const isOtherCity = (city: string | undefined, labTestCity: string) =>
  !!city && !!labTestCity && city.toLowerCase() !== labTestCity.toLowerCase();
