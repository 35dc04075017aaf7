/*
 * Defines what the map screen shows and builds it from two kinds of source. `fromMaps` and
 * `fromRecord` each turn their input into a place with its line of text, and `pinAt` adds a region
 * to such a pair. Missing coordinates become 0 throughout, which `hasPoint` reads as no point.
 */
import type { GeocodedPlace } from '@/api/places';
import type { LocationDetails } from '@/helpers/address';
import { findAddrComponents, getFormattedLocation } from '@/helpers/location';
import { removeConsecutiveComma } from '@/helpers/text';
import type { Region } from '@/platform/map/region';
import type { SavedAddress } from '../savedAddresses';

export type AddAddressParams = {
  /** "Update" changes `addressDetails`. */
  KeyName?: string;
  addressDetails?: SavedAddress;
  source?: string;
  ComingFrom?: string;
  addOnly?: boolean;
  updateLatLng?: boolean;
};

export type PinnedPlace = LocationDetails & { formattedAddressFromGoogleMapApi?: string };

/** What the screen shows: a place under the pin, none yet, or none to be found. */
export type Pin = {
  region: Region;
  text: string;
  place?: PinnedPlace;
  /** The point that was found for a saved address without one. */
  savedPoint?: { latitude: number; longitude: number };
  /**
   * Separate from `hasNoMap`: when a search under the pin fails, this is set while the map stays.
   */
  isNotFound: boolean;
  hasNoMap: boolean;
};

/**
 * The deltas are the span shown, in degrees; 0.002 of latitude is about 220 metres.
 */
export const regionAt = (latitude: number, longitude: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: 0.002,
  longitudeDelta: 0.002,
});

export type Position = { latitude?: number | null; longitude?: number | null };

/**
 * `Number` makes 0 of null and NaN of undefined, and neither is above 0, so both coordinates must
 * be there.
 */
export const hasPoint = ({ latitude, longitude }: Position) => Number(latitude) > 0 && Number(longitude) > 0;

export const pinAt = (at: Position | undefined, shown: Pick<Pin, 'text' | 'place'>): Pin => ({
  ...shown,
  region: regionAt(at?.latitude ?? 0, at?.longitude ?? 0),
  isNotFound: false,
  hasNoMap: false,
});

/**
 * The flags come after the spread, since `pinAt` sets both to false.
 */
export const nothingFound: Pin = { ...pinAt(undefined, { text: '' }), isNotFound: true, hasNoMap: true };

/**
 * Empty parts go before the joining: '', 'Pune', undefined and 'India' give 'Pune, India'.
 */
const inOneLine = (...parts: (string | undefined)[]) =>
  removeConsecutiveComma(parts.filter(Boolean).join(', '));

/** A place of the maps service, with the one line that tells the user where it is. */
export function fromMaps({ address_components: parts = [], geometry, formatted_address }: GeocodedPlace) {
  const find = (type: string) => findAddrComponents(type, parts);
  // Without a geometry the place is still built, at 0, 0, so its address can be shown.
  const point = geometry?.location ?? { lat: 0, lng: 0 };
  const place: PinnedPlace = {
    ...getFormattedLocation(parts, point, '', true),
    displayName: find('administrative_area_level_2'),
    formattedAddressFromGoogleMapApi: formatted_address ?? '',
  };
  // The smaller locality comes first; the town stands in only where the larger sublocality is
  // missing.
  const text = inOneLine(
    find('sublocality_level_2'),
    find('sublocality_level_1') || find('locality'),
    place.city,
    place.state,
    place.pincode,
    place.country,
  );
  return { place, text };
}

export const lineOf = ({ area, city, state, pincode, country }: LocationDetails) =>
  inOneLine(area, city, state, pincode, country);

/** A place that the application knew before. */
export function fromRecord(record: LocationDetails) {
  const { area, displayName, city, state, pincode, latitude, longitude } = record;
  // Copied field by field, so anything else in the record is left behind.
  const place: PinnedPlace = {
    area,
    displayName,
    country: record.country || 'India',
    latitude: Number(latitude ?? 0),
    longitude: Number(longitude ?? 0),
    city,
    state,
    pincode,
  };
  // Made from the new place and not from the record, so that the country filled in above appears
  // in the line too.
  return { place, text: lineOf(place) };
}
