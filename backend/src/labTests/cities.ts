import { refuse } from '../core/errors.ts';

/** A city where samples are collected at home. Pin codes and coordinates are the real ones. */
export type City = {
  id: number;
  name: string;
  state: string;
  stateId: number;
  /** The first digits of its pin codes. */
  pincodes: string[];
  latitude: number;
  longitude: number;
  /** What an item costs there, to its price in Hyderabad. */
  priceLevel: number;
  /** Tests that its laboratory does not make. */
  lacks: readonly number[];
};

type Row = [
  id: number,
  name: string,
  state: string,
  stateId: number,
  pincodes: string[],
  latitude: number,
  longitude: number,
  priceLevel: number,
  lacks?: number[],
];

const rows: Row[] = [
  [9, 'Hyderabad', 'Telangana', 36, ['500', '501', '502'], 17.4065, 78.4772, 1],
  [12, 'Bengaluru', 'Karnataka', 29, ['560', '562'], 12.9716, 77.5946, 1.1, [114, 115]],
  [14, 'Chennai', 'Tamil Nadu', 33, ['600', '603'], 13.0827, 80.2707, 1.05],
  [16, 'Mumbai', 'Maharashtra', 27, ['400'], 19.076, 72.8777, 1.2],
  [18, 'Pune', 'Maharashtra', 27, ['411', '412'], 18.5204, 73.8567, 1.1],
  [20, 'New Delhi', 'Delhi', 7, ['110'], 28.6139, 77.209, 1.15],
  [22, 'Kolkata', 'West Bengal', 19, ['700'], 22.5726, 88.3639, 1],
];

const cities = rows.map(
  ([id, name, state, stateId, pincodes, latitude, longitude, priceLevel, lacks = []]): City => ({
    id,
    name,
    state,
    stateId,
    pincodes,
    latitude,
    longitude,
    priceLevel,
    lacks,
  }),
);

/** The city of whoever has named none. */
export const homeCity = cities[0]!;

const REACH = 40;
const KM_PER_DEGREE = 111;

/** In kilometres; good enough within a city. */
function distance(city: City, latitude: number, longitude: number) {
  const north = latitude - city.latitude;
  const east = (longitude - city.longitude) * Math.cos((latitude * Math.PI) / 180);
  return Math.hypot(north, east) * KM_PER_DEGREE;
}

export const cityWith = (id: number | null | undefined) => cities.find((city) => city.id === id);
export const cityAt = (latitude: number, longitude: number) =>
  cities.find((city) => distance(city, latitude, longitude) <= REACH);

type Destination = { zipcode?: string | null; latitude?: number | null; longitude?: number | null };

/** The pin code decides; an address without one is found by its coordinates. */
export function cityOf({ zipcode, latitude, longitude }: Destination) {
  if (zipcode && Number(zipcode))
    return cities.find(({ pincodes }) => pincodes.some((first) => zipcode.startsWith(first)));
  return latitude && longitude ? cityAt(latitude, longitude) : undefined;
}

export function servedCity(destination: Destination) {
  const city = cityOf(destination);
  if (!city) throw refuse('INVALID_ZIPCODE');
  return city;
}
