import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { deviceType } from '@/graphql/thisDevice';
import { isAddressLatLngInValid, type LocationDetails } from '@/helpers/address';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import type { SavedAddress } from '../savedAddresses';
import { fields } from './fields';

/** A place on its way into an address: from the map, or one that was saved before. */
type Place = LocationDetails & { zipcode?: string; formattedAddressFromGoogleMapApi?: string };

export type EditAddressParams = {
  /** "Update" changes `DataAddress`. */
  KeyName?: string;
  DataAddress?: SavedAddress;
  /** The point that was found for `DataAddress`, which has none. */
  savedPoint?: { latitude: number; longitude: number };
  locationResponse?: Place;
  formattedAddressFromGoogleMapApi?: string;
  /** The screen or the purchase for which the address is wanted. */
  source?: string;
  /** The route that the user came from. */
  ComingFrom?: string;
  addOnly?: boolean;
};

export const LAB_TESTS = 'Diagnostics Cart';

export type AddressType = 'HOME' | 'OFFICE' | 'OTHER';
export const addressTypes: AddressType[] = ['HOME', 'OFFICE', 'OTHER'];

/** What the form holds of the place itself. */
export type AddressForm = {
  addressLine1: string;
  addressLine2: string;
  zipcode: string;
  city: string;
  landmark: string;
  state: string;
  stateCode: string;
  latitude?: number;
  longitude?: number;
  addressType?: AddressType;
  otherAddressType: string;
};

/** Whose address it is, as far as the user has changed it. */
export type Receiver = { name: string; mobileNumber: string };

type SavedPlaces = Partial<
  Record<'pharmacyLocation' | 'diagnosticLocation' | 'locationDetails', Place | null>
>;

function savedPlaceFor(source: string | undefined, saved: SavedPlaces) {
  if (source === 'Cart' && saved.pharmacyLocation) return saved.pharmacyLocation;
  if (source === LAB_TESTS && saved.diagnosticLocation) return saved.diagnosticLocation;
  return saved.locationDetails;
}

const fieldsOfPlace = (place?: Place | null) => ({
  addressLine1: '',
  addressLine2: '',
  landmark: '',
  zipcode: place?.pincode || place?.zipcode || '',
  city: place?.city ?? '',
  state: place?.state ?? '',
  stateCode: place?.stateCode ?? '',
  latitude: place?.latitude ?? 0,
  longitude: place?.longitude ?? 0,
  otherAddressType: '',
});

const typeOf = (address: SavedAddress) => ({
  addressType: addressTypes.find((type) => type === address.addressType),
  otherAddressType: address.otherAddressType ?? '',
});

const fieldsOfAddress = (address: SavedAddress): AddressForm => ({
  addressLine1: address.addressLine1 ?? '',
  addressLine2: address.addressLine2 ?? '',
  landmark: address.landmark ?? '',
  zipcode: address.zipcode ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  stateCode: address.stateCode ?? '',
  latitude: address.latitude ?? 0,
  longitude: address.longitude ?? 0,
  ...typeOf(address),
});

export function firstValues(params: EditAddressParams, saved: SavedPlaces): AddressForm {
  const { DataAddress: address, locationResponse: place, source } = params;
  if (params.KeyName === 'Update' && address) {
    if (place) return { ...fieldsOfPlace(place), addressLine2: place.area ?? '', ...typeOf(address) };
    return { ...fieldsOfAddress(address), ...params.savedPoint };
  }
  if (place) return { ...fieldsOfPlace(place), addressLine2: place.area || place.displayName || '' };
  return fieldsOfPlace(savedPlaceFor(source, saved));
}

type Editable = { zipcode: boolean; city: boolean; state: boolean };

/** What the place did not bring with it is typed. Without a pin code that comes first, and brings the rest. */
export const editableAtFirst = ({ zipcode, city, state }: AddressForm): Editable => ({
  zipcode: !zipcode,
  city: !!zipcode && !city,
  state: !!zipcode && !state,
});

const isPincode = (text: string) => /^[1-9]\d{5}$/.test(text);

/** Account and pharmacy home take every address; the others ask the pharmacy about its pin code. */
export const asksPharmacy = (source?: string) => source !== AppRoutes.MyAccount && source !== 'Medicine';

export function isComplete(form: AddressForm, { name, mobileNumber }: Receiver, source?: string) {
  const fits = (name_: 'addressLine1' | 'addressLine2' | 'landmark') =>
    form[name_].length <= (fields[name_].limit?.() ?? Infinity);
  return (
    name !== '' &&
    mobileNumber.length >= 10 &&
    form.addressLine1 !== '' &&
    form.addressLine2 !== '' &&
    fits('addressLine1') &&
    fits('addressLine2') &&
    fits('landmark') &&
    isPincode(form.zipcode) &&
    form.city.length > 1 &&
    form.state.length > 1 &&
    (source === LAB_TESTS ||
      (form.addressType !== undefined && (form.addressType !== 'OTHER' || form.otherAddressType !== '')))
  );
}

/** What is wrong with the name or the number, in the words of the alert. */
export function problemOf({ name, mobileNumber }: Receiver, isNumberValid: boolean) {
  if (!/^[A-Za-z]/.test(name)) return 'Enter Valid Name';
  const length = mobileNumber.includes('+91') ? 13 : 10;
  return isNumberValid && mobileNumber.length === length ? undefined : 'Enter Valid Mobile Number';
}

export const stateCodeOf = (state: string, otherwise: string) =>
  AppConfig.Configuration.PHARMA_STATE_CODE_MAPPING[state] ?? otherwise;

/** What is sent of an address, new or changed. */
export const fieldsToSend = (form: AddressForm, receiver: Receiver, formattedAddress = '') => ({
  ...form,
  ...receiver,
  addressLine1: form.addressLine1.trim(),
  addressLine2: form.addressLine2.trim(),
  landmark: form.landmark.trim(),
  stateCode: stateCodeOf(form.state, form.stateCode),
  formattedAddress,
  source: deviceType,
  appVersion,
});

const ofPlace = [
  'addressLine1',
  'addressLine2',
  'landmark',
  'zipcode',
  'city',
  'state',
  'addressType',
  'otherAddressType',
] as const;
const ofReceiver = ['name', 'mobileNumber'] as const;

export const isSamePlace = (form: AddressForm, address: SavedAddress) =>
  ofPlace.every((name) => (form[name] ?? '') === (address[name] ?? ''));

export const isSameReceiver = (receiver: Receiver, address: SavedAddress) =>
  ofReceiver.every((name) => receiver[name] === (address[name] ?? ''));

/** A point alone is no change, except for an address that had none. */
export function isUnchanged(form: AddressForm, receiver: Receiver, address: SavedAddress) {
  const getsPoint = isAddressLatLngInValid(address) && !isAddressLatLngInValid(form);
  return !getsPoint && isSamePlace(form, address) && isSameReceiver(receiver, address);
}

/** Android keeps the end of a long text in view; what matters of a name is its beginning. */
export function shownName(name: string, isFocused: boolean) {
  if (osName !== 'android' || isFocused || name.length <= 32) return name;
  return `${name.slice(0, isSmallDevice ? 25 : 30)}...`;
}
