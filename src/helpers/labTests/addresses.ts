/*
 * Picks a saved address for lab tests and shapes addresses for requests. The choice narrows in
 * steps: addresses with the location's pincode, or those of its city if there are none, and then
 * the nearest of these on the map. The two request builders share one base that fills in a missing
 * pincode and missing coordinates.
 */
import type { Maybe } from '@/common/maybe';
import { distanceBwTwoLatLng, isAddressLatLngInValid, type Address } from '@/helpers/address';

export type SavedAddress = Address & {
  id?: Maybe<string>;
  addressType?: Maybe<string>;
  defaultAddress?: Maybe<boolean>;
};
type Location = {
  pincode?: Maybe<string>;
  city?: Maybe<string>;
  latitude?: Maybe<number | string>;
  longitude?: Maybe<number | string>;
};

export const getDefaultAddress = <One extends SavedAddress>(addresses: readonly One[]) =>
  addresses.find(({ defaultAddress }) => defaultAddress);

export const getSelectedAddress = <One extends SavedAddress>(addresses: readonly One[], id: string) =>
  addresses.find((address) => address.id === id);

/** Addresses that are not on the map are left out of the comparison. */
function nearestOf(place: Location, candidates: readonly SavedAddress[]) {
  // A single candidate is taken without measuring, so it wins even when it is not on the map;
  // without candidates this is undefined.
  if (candidates.length < 2) return candidates[0];
  // Several candidates cannot be ranked from a place without coordinates, so none is chosen.
  if (isAddressLatLngInValid(place)) return undefined;
  const distanceTo = ({ latitude, longitude }: SavedAddress) =>
    distanceBwTwoLatLng(Number(place.latitude), Number(place.longitude), Number(latitude), Number(longitude));
  const placed = candidates.filter((address) => !isAddressLatLngInValid(address));
  // `<=` keeps the earlier address when two are equally near. Starting from undefined lets an
  // empty list end as undefined instead of throwing.
  return placed.reduce<SavedAddress | undefined>(
    (nearest, address) => (nearest && distanceTo(nearest) <= distanceTo(address) ? nearest : address),
    undefined,
  );
}

/** Chooses the saved address next to the lab-test location, and says whether there was one. */
export function nearestAddressSelection(
  location: Maybe<Location>,
  addresses: readonly SavedAddress[],
  choose: (id: string) => void,
) {
  if (!location?.pincode) return false;
  const city = location.city?.toLowerCase();
  // Compared as numbers, so differences in how the text is written, such as surrounding spaces, do
  // not matter. Text that is no number becomes `NaN` and matches nothing.
  const ofPincode = addresses.filter(({ zipcode }) => Number(zipcode) === Number(location.pincode));
  // Without the check of `city`, a location that has none would match every address that lacks one
  // too.
  const ofCity = addresses.filter((address) => city && address.city?.toLowerCase() === city);
  const nearest = nearestOf(location, ofPincode.length ? ofPincode : ofCity);
  if (!nearest?.id) return false;
  choose(nearest.id);
  return true;
}

/**
 * `||` also replaces empty text, so a blank pincode is sent as `'0'` and a blank coordinate as 0.
 */
const shared = (address: SavedAddress) => ({
  addressLine1: address.addressLine1,
  addressLine2: address.addressLine2,
  zipcode: address.zipcode || '0',
  landmark: address.landmark,
  latitude: Number(address.latitude || 0),
  longitude: Number(address.longitude || 0),
});

/** An address as requests carry it. */
export const createAddressObject = (address: SavedAddress) => ({
  ...shared(address),
  addressType: address.addressType,
  city: address.city,
  state: address.state,
});

/** The same for slots and orders; the served place stands in for a city that the address lacks. */
export const createPatientAddressObject = (
  address: SavedAddress,
  served?: Maybe<{ city?: Maybe<string>; state?: Maybe<string> }>,
) => ({
  ...shared(address),
  city: address.city || served?.city,
  state: address.state || served?.state,
  patientAddressID: address.id,
});
