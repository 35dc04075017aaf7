import {
  fieldsToSend,
  firstValues,
  isSamePlace,
  isSameReceiver,
  type AddressForm,
  type Receiver,
} from '@/components/shared/addresses/form/model';
import type { PinnedPlace } from '@/components/shared/addresses/map/model';
import { hasPoint } from '@/components/shared/addresses/map/model';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';

type Shared = {
  /** "Update" changes a saved address. */
  KeyName?: string;
  /** The screen that asks for a new address. */
  source?: string;
  addOnly?: boolean;
};

export type MapParams = Shared & { addressDetails?: SavedAddress };

export type FormParams = Shared & {
  DataAddress?: SavedAddress;
  /** The place that was under the pin of the map. */
  locationDetails?: PinnedPlace;
  formattedAddressFromGoogleMapApi?: string;
  /** The user has moved the saved address to another place. */
  movedFromMapAfterEditing?: boolean;
};

type Point = { latitude: number; longitude: number };

/** A saved address as a place, once its point is known. */
export const placeOfAddress = (address: SavedAddress, point: Point): PinnedPlace => ({
  ...point,
  area: address.addressLine2 ?? '',
  displayName: address.addressLine1 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  stateCode: address.stateCode ?? '',
  pincode: address.zipcode ?? '',
  country: 'India',
  lastUpdated: Date.now(),
});

/** The address at another place: what the user has written of the house stays. */
export const movedTo = (address: SavedAddress, place: PinnedPlace): SavedAddress => ({
  ...address,
  addressLine2: place.area ?? '',
  city: place.city ?? '',
  state: place.state ?? '',
  stateCode: place.stateCode ?? '',
  zipcode: place.pincode ?? '',
  latitude: place.latitude ?? null,
  longitude: place.longitude ?? null,
});

/** What is sent of an address that keeps what it says, at the point that the user has confirmed. */
export const confirmedAt = (address: SavedAddress, { latitude, longitude }: Point, place?: PinnedPlace) =>
  fieldsToSend(
    { ...firstValues({ KeyName: 'Update', DataAddress: address }, {}), latitude, longitude },
    { name: address.name ?? '', mobileNumber: address.mobileNumber ?? '' },
    place?.formattedAddressFromGoogleMapApi,
  );

/** What a change of an address leads to. One without a point gets it on the map, whatever else was changed. */
export function nextStep(
  { movedFromMapAfterEditing: isPlaced, DataAddress: address }: FormParams,
  form: AddressForm,
  receiver: Receiver,
) {
  if (!address) return 'save';
  // The look-up of a new pin code may have failed.
  if (!hasPoint(form)) return 'map';
  if (isPlaced) return 'save';
  if (!hasPoint(address) || !isSamePlace(form, address)) return 'map';
  return isSameReceiver(receiver, address) ? 'back' : 'save';
}
