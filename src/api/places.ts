import { AppConfig } from '@/config/AppConfig';
import { callRest, encode } from './rest';

export type AddressComponent = { long_name?: string; short_name?: string; types?: string[] };
export type Coordinates = { lat: number; lng: number };

export type GeocodedPlace = {
  address_components?: AddressComponent[];
  geometry?: { location?: Coordinates };
  formatted_address?: string;
};

export type PlacePrediction = {
  place_id?: string;
  types?: string[];
  /** The parts of its name, from the smallest on. */
  terms?: { value?: string }[];
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

type Geocoding = { results?: GeocodedPlace[] };

// Read with the first request; a later change does not reach these calls.
let mapsKey: string | undefined;
const key = () => `key=${encode((mapsKey ??= AppConfig.Configuration.GOOGLE_API_KEY))}`;

const ask = <Answer>(service: string, ...query: string[]) =>
  callRest<Answer>('GET', AppConfig.Configuration.MAPS_API_BASE_URL, {
    path: `/maps/api/${service}/json?${query.join('&')}`,
  });

/** Takes a pin code, or an address with its pin code. */
export const getPlaceInfoByPincode = (pincode: string | number) =>
  ask<Geocoding>('geocode', `address=pincode:${encode(pincode)}`, 'components=country:in', key());

export const getPlaceInfoByLatLng = (latitude: number | string, longitude: number | string) =>
  ask<Geocoding>('geocode', `latlng=${encode(latitude)},${encode(longitude)}`, key());

export const getPlaceInfoByPlaceId = (placeId: string) =>
  ask<{ result?: GeocodedPlace }>('place/details', `placeid=${encode(placeId)}`, key());

export const getLatLongFromAddress = (address: string) =>
  ask<Geocoding>('geocode', `address=${encode(address)}`, key(), 'components=country:IN');

/** `types` narrows the search, for example to "locality|sublocality". */
export const autoCompletePlaceSearch = (text: string, types?: string) =>
  ask<{ predictions?: PlacePrediction[] }>(
    'place/autocomplete',
    `input=${encode(text)}`,
    'components=country:in',
    key(),
    ...(types ? [`types=${encode(types)}`] : []),
  );
