/*
 * Builds the list of hospitals once, at load, from table rows, and answers searches among them by
 * id and by distance. Each row is joined to its place by pincode, and that place supplies city,
 * state and coordinates wherever a hospital is shown. `facilityOf` gives the common record, which
 * the search then extends with a smaller picture and a distance.
 */
import { hospitalRows } from '../../demo/hospitals.ts';
import { originOf, type Context } from '../core/context.ts';
import { pictureAddress } from '../core/pictures.ts';
import { places, type Place } from '../maps/places.ts';
import { idFor, rowsOf } from '../core/tables.ts';

export type Hospital = {
  id: string;
  name: string;
  type: 'HOSPITAL' | 'CLINIC';
  street: string;
  district: string;
  place: Place;
  isPartner: boolean;
};

export const hospitals: Hospital[] = rowsOf(hospitalRows).map(([name = '', type, pincode, street = '']) => {
  // The place is required: a row with an unlisted pincode stops the module from loading.
  const place = places.find((one) => one.pincode === pincode);
  if (!place) throw new Error(`No such place: ${pincode}`);
  return {
    id: idFor(name),
    name,
    type: type === 'CLINIC' ? 'CLINIC' : 'HOSPITAL',
    street,
    district: name.split(', ')[1] ?? '',
    place,
    isPartner: name.startsWith('Pellaris'),
  };
});

const pictureOf = (origin: string, { name, district, place }: Hospital) =>
  pictureAddress(origin, 'banner', 'hospital', `${name.split(',')[0]}|${district}, ${place.city}`);

export const facilityOf = (origin: string, hospital: Hospital) => ({
  id: hospital.id,
  name: hospital.name,
  facilityType: hospital.type,
  streetLine1: hospital.street,
  streetLine2: hospital.district,
  streetLine3: '',
  city: hospital.place.city,
  state: hospital.place.state,
  zipcode: hospital.place.pincode,
  country: 'India',
  latitude: hospital.place.latitude,
  longitude: hospital.place.longitude,
  // Partners send no pictures of their houses.
  imageUrl: hospital.isPartner ? null : pictureOf(origin, hospital),
});

export type Point = { latitude: number; longitude: number };

/** In kilometres, as the crow flies. */
export function distance(from: Point, to: Point) {
  // Degrees to radians.
  const angle = (degrees: number) => (degrees * Math.PI) / 180;
  const north = angle(to.latitude - from.latitude);
  // Meridians draw together away from the equator, so the east-west part shrinks by the cosine of
  // the middle latitude. One degree of latitude alone gives 0.01745 * 6371, or 111.2 km after
  // rounding to a tenth.
  const east = angle(to.longitude - from.longitude) * Math.cos(angle((from.latitude + to.latitude) / 2));
  return Math.round(Math.hypot(north, east) * 6371 * 10) / 10;
}

type SearchArguments = {
  hospitalInput: {
    hospitalIds?: (string | null)[] | null;
    maxCount?: number | null;
    userLatitude?: string | null;
    userLongitude?: string | null;
  };
};

/** Kilometres within which a hospital is near. */
const NEAR = 100;

/** Those nearby, the nearest first, once the user's place is known; all where none is near. */
export function getHospitalByLocation(
  _: unknown,
  { hospitalInput: input }: SearchArguments,
  context: Context,
) {
  // A missing coordinate becomes NaN, but null and the empty string become 0, hence the separate
  // tests for presence below.
  const point = { latitude: Number(input.userLatitude), longitude: Number(input.userLongitude) };
  const isKnown =
    !!input.userLatitude && !!input.userLongitude && Number.isFinite(point.latitude + point.longitude);
  // An empty or missing list of ids lets all hospitals through. Without a known point each
  // distance is -1.
  const found = hospitals
    .filter(({ id }) => !input.hospitalIds?.length || input.hospitalIds.includes(id))
    .map((hospital) => ({
      ...facilityOf(originOf(context), hospital),
      // Lists show it too small for words. Clinics have sent none.
      imageUrl: hospital.type === 'CLINIC' ? null : pictureAddress(originOf(context), 'tile', 'hospital'),
      zipCode: hospital.place.pincode,
      distance: isKnown ? distance(point, hospital.place) : -1,
    }));
  // Sorting in place is harmless here, as `map` has made a new array and `hospitals` keeps its
  // order.
  if (isKnown) found.sort((one, other) => one.distance - other.distance);
  const near = found.filter((one) => isKnown && one.distance <= NEAR);
  // With hospitals at 20, 90 and 140 km the first two are shown; with 140 and 300 both are, as
  // none is within 100.
  const shown = near.length > 0 ? near : found;
  // A missing, zero or negative `maxCount` sets no limit.
  return { hospitals: input.maxCount && input.maxCount > 0 ? shown.slice(0, input.maxCount) : shown };
}
