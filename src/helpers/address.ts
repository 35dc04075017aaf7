import { removeConsecutiveComma } from './text';

type Text = string | null | undefined;
type Coordinate = number | string | null | undefined;

export type Address = {
  addressLine1?: Text;
  addressLine2?: Text;
  landmark?: Text;
  city?: Text;
  state?: Text;
  stateCode?: Text;
  zipcode?: Text;
  latitude?: Coordinate;
  longitude?: Coordinate;
  name?: Text;
};
type Given = Address | null | undefined;

const joined = (...parts: Text[]) => parts.filter(Boolean).join(', ');

/** The parts between the commas, each once. */
const eachOnce = (text: string) => [...new Set(text.split(',').map((piece) => piece.trim()))].join(', ');

const pincodeTail = (address: Given) => (address?.zipcode ? ` - ${address.zipcode}` : '');
const street = (address: Given) => joined(address?.addressLine1, address?.addressLine2);
const cityAndState = (address: Given) => eachOnce(joined(address?.city, address?.state));

/** Two lines: the street, then city, state and pin code. */
export const formatAddress = (address: Given) =>
  `${street(address)}\n${cityAndState(address)}${pincodeTail(address)}`;

/** As `formatAddress`, with the landmark on a line between the two. */
export function formatAddressWithLandmark(address: Given) {
  const landmark = address?.landmark === '' ? '' : `,\nLandmark: ${address?.landmark ?? ''}`;
  const place = removeConsecutiveComma(cityAndState(address));
  return `${removeConsecutiveComma(street(address))}${landmark}\n${place}${pincodeTail(address)}`;
}

/** As the address book writes it: street with city, landmark, and state with pin code, a line each. */
export function formatAddressBookAddress(address: Given) {
  const { city, state, landmark } = address ?? {};
  const first = removeConsecutiveComma(joined(street(address), city));
  return `${first},\n${landmark === '' ? '' : `${landmark ?? ''}\n`}${state ?? ''}${pincodeTail(address)}`;
}

/** Every part in one line, as the back end takes it; state and pin code have their place also when they are missing. */
export const formatAddressForApi = (address: Given) =>
  removeConsecutiveComma(
    [
      joined(street(address), address?.landmark, address?.city),
      address?.state ?? '',
      address?.zipcode ?? '',
    ].join(', '),
  );

/** One line, at the end " - " and the pin code. */
export const formatOrderAddress = (address: Given) =>
  eachOnce(joined(street(address), address?.city, address?.state)) + pincodeTail(address);

/** One line, at the end ", " and the pin code. */
export const formatSelectedAddress = (address: Given) =>
  joined(street(address), address?.city, address?.state, address?.zipcode);

/** A place that the user chose for the pharmacy, for lab tests or for the doctor search. */
export type LocationDetails = {
  displayName?: string;
  latitude?: number;
  longitude?: number;
  area?: string;
  city?: string;
  state?: string;
  stateCode?: string;
  country?: string;
  pincode?: string;
  lastUpdated?: number;
};

const coordinate = (value: Coordinate) => (value == null || value === '' ? undefined : Number(value));

export const formatAddressToLocation = (address: Given): LocationDetails => ({
  displayName: address?.city ?? undefined,
  latitude: coordinate(address?.latitude),
  longitude: coordinate(address?.longitude),
  area: '',
  city: address?.city ?? undefined,
  state: address?.state ?? undefined,
  stateCode: address?.stateCode ?? undefined,
  country: '',
  pincode: address?.zipcode ?? undefined,
  lastUpdated: Date.now(),
});

export const getNameFromAddress = (address: Given) => address?.name || '';

/** Addresses that were never placed on the map have no coordinates or zeros. */
export const isAddressLatLngInValid = (address: Given) =>
  [address?.latitude, address?.longitude].some((value) => value == null || Number(value) === 0);

const EARTH_RADIUS_IN_KM = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres along the surface. */
export function distanceBwTwoLatLng(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
) {
  const north = Math.sin(radians(latitude2 - latitude1) / 2);
  const east = Math.sin(radians(longitude2 - longitude1) / 2);
  const a = north ** 2 + Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * east ** 2;
  return 2 * Math.atan2(Math.sqrt(a), Math.sqrt(Math.max(0, 1 - a))) * EARTH_RADIUS_IN_KM;
}
