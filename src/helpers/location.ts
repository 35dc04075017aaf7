import { inTime } from '@/common/inTime';
import { StorageKeys } from '@/common/storageKeys';
import { pinCodeServiceabilityApiVelorahub } from '@/api/delivery';
import { getLocationCode } from '@/api/pharmacy';
import {
  autoCompletePlaceSearch,
  getPlaceInfoByLatLng,
  type AddressComponent,
  type Coordinates,
  type GeocodedPlace,
  type PlacePrediction,
} from '@/api/places';
import { showAlert } from '@/platform/alerts';
import { currentPosition, switchOnLocationServices, type Position } from '@/platform/location';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import type { LocationDetails } from './address';
import { getNetStatus } from './netStatus';
import { CommonBugFender } from '@/platform/logging';

const UNABLE = 'Unable to get location.';
const DENIED = 'Unable to get location, permission denied';

/** The name of the first part of an address that is of a kind, such as "locality"; empty without one. */
export const findAddrComponents = (
  type: string,
  components: readonly AddressComponent[],
  nameField: 'long_name' | 'short_name' = 'long_name',
) => components.find(({ types }) => types?.includes(type))?.[nameField] ?? '';

/** On city level the city gives the name; otherwise the smallest part known, with the rest as its area. */
export function getFormattedLocation(
  components: readonly AddressComponent[],
  { lat, lng }: Coordinates,
  pincode = '',
  isCityLevel = false,
): LocationDetails {
  const find = (type: string) => findAddrComponents(type, components);
  const city = find('locality') || find('administrative_area_level_2');
  const parts = isCityLevel
    ? ['sublocality_level_2', 'sublocality_level_1', 'locality']
    : ['route', 'sublocality_level_2', 'sublocality_level_1'];
  const area = parts.map(find).filter(Boolean);
  const displayName = isCityLevel ? city : (area.pop() ?? city);
  return {
    displayName,
    latitude: lat,
    longitude: lng,
    area: area.join(', '),
    city,
    state: find('administrative_area_level_1'),
    stateCode: findAddrComponents('administrative_area_level_1', components, 'short_name'),
    country: find('country'),
    pincode: pincode || find('postal_code'),
    lastUpdated: Date.now(),
  };
}

const partsOf = (place?: GeocodedPlace) => place?.address_components ?? [];

/** The first place with a postal code, or its parts alone; empty text when none has one. */
export function filterPinCodeAddressFromList(
  answer: { results?: GeocodedPlace[] },
  isWhole: true,
): GeocodedPlace | '';
export function filterPinCodeAddressFromList(
  answer: { results?: GeocodedPlace[] },
  isWhole?: false,
): AddressComponent[] | '';
export function filterPinCodeAddressFromList(answer: { results?: GeocodedPlace[] }, isWhole = false) {
  if (!answer.results) throw new Error('The answer holds no places');
  const place = answer.results.find((one) =>
    partsOf(one).some(({ types }) => types?.includes('postal_code')),
  );
  if (!place) return '';
  return isWhole ? place : partsOf(place);
}

/** The place at a point of the map. */
export async function getlocationDataFromLatLang(latitude: number, longitude: number) {
  const { data } = await getPlaceInfoByLatLng(latitude, longitude);
  const components = partsOf(data.results?.[0]);
  if (!components.length) throw new Error(UNABLE);
  return getFormattedLocation(components, { lat: latitude, lng: longitude });
}

const positionNow = () =>
  currentPosition().catch(() => {
    throw new Error(UNABLE);
  });

async function locate(isCityLevel?: boolean): Promise<LocationDetails> {
  const { latitude, longitude } = await positionNow();
  try {
    const { data } = await getPlaceInfoByLatLng(latitude, longitude);
    const components = filterPinCodeAddressFromList(data);
    if (components)
      return getFormattedLocation(components, { lat: latitude, lng: longitude }, '', isCityLevel);
  } catch (error) {
    void CommonBugFender('helperFunctions_getlocationData', error);
  }
  throw new Error(UNABLE);
}

/** Asks for no permission. */
export const getUserCurrentLocation = () => locate();

/** Asks whether to open the system settings, where the user can allow what was refused. */
export function offerSettings(onOpened?: () => void) {
  // The start looks at this when the user comes back, and then asks for the location again.
  const remember = (isCalled: string) =>
    void storage.set(StorageKeys.settingsCalled, isCalled).catch(() => {});
  showAlert('Location', 'Enable location access from settings', [
    { text: 'Cancel', onPress: () => remember('false') },
    {
      text: 'Ok',
      onPress: () => {
        remember('true');
        void openSettings();
        onOpened?.();
      },
    },
  ]);
}

/** Resolves with a refusal, or with nothing when the device may and can be located. */
async function askForLocation(): Promise<'denied' | 'restricted' | undefined> {
  try {
    const status = await requestPermission('location');
    if (status === 'denied' || status === 'restricted') return status;
    if (status === 'authorized') {
      await switchOnLocationServices();
      return undefined;
    }
  } catch (error) {
    void CommonBugFender('helperFunctions_doRequestAndAccessLocation', error);
  }
  throw new Error(UNABLE);
}

/** Milliseconds: the user may think about whether the device may tell where it is. */
const LIMIT = 60_000;
const SEARCH = 'Finding your location';
const soon = <Place>(place: Promise<Place>) =>
  inTime(place, SEARCH, LIMIT).catch((error: Error) => {
    // Pages show the reason as it is.
    throw error.message.startsWith(SEARCH) ? new Error(UNABLE) : error;
  });

/** Where the user is. Resolves with nothing after a refusal, and offers the settings. */
export const doRequestAndAccessLocation = (isCityLevel?: boolean) => soon(locateOrOffer(isCityLevel));

async function locateOrOffer(isCityLevel?: boolean) {
  if (!(await askForLocation())) return locate(isCityLevel);
  offerSettings();
  return undefined;
}

type Request = {
  isCityLevel?: boolean;
  coordinatesOnly?: boolean;
  /** Otherwise a refusal is left to the caller. */
  offersSettings?: boolean;
  /** Does not ask a user who has refused before. */
  failsWhenDenied?: boolean;
};

/**
 * Where the user is, with the question put as the caller wants it. After a refusal it rejects: with "denied"
 * or "restricted" when the settings were not offered.
 */
export function doRequestAndAccessLocationModified(
  request: Request & { coordinatesOnly: true },
): Promise<Position>;
export function doRequestAndAccessLocationModified(
  request?: Request & { coordinatesOnly?: false },
): Promise<LocationDetails>;
export function doRequestAndAccessLocationModified(request?: Request) {
  return soon(locateAsAsked(request));
}

async function locateAsAsked(request: Request = {}) {
  const { isCityLevel, coordinatesOnly, offersSettings, failsWhenDenied } = request;
  if (failsWhenDenied && (await checkPermission('location').catch(() => undefined)) === 'denied')
    throw new Error(DENIED);
  const refusal = await askForLocation();
  if (refusal && offersSettings) offerSettings();
  if (refusal) throw new Error(offersSettings ? DENIED : refusal);
  return coordinatesOnly ? positionNow() : locate(isCityLevel);
}

/** What users read when they could not be located: nothing where they have only just refused it. */
export function whyNotLocated(error: unknown) {
  const { message } = error as Error;
  if (message.includes('denied')) return undefined;
  return message === 'restricted' ? UNABLE : message;
}

export const fetchUserCurrentLocation = () => doRequestAndAccessLocationModified({ failsWhenDenied: true });

/** Places whose name begins like the text; none without a connection. */
export async function locationSearch(text: string): Promise<PlacePrediction[]> {
  if (!(await getNetStatus())) return [];
  try {
    const { data } = await autoCompletePlaceSearch(text, 'locality|sublocality|sublocality_level_1');
    return data.predictions ?? [];
  } catch (error) {
    void CommonBugFender('DoctorSearchListing_autoSearch', error);
    throw error;
  }
}

/** Whether the pharmacy serves a pin code, and from where. Null when that cannot be found out. */
export async function checkIfPincodeIsServiceable(pincode: string) {
  try {
    const { response = {} } = (await pinCodeServiceabilityApiVelorahub(pincode)).data;
    return {
      axdcCode: response.axdcCode,
      isServiceable: response.servicable,
      vdcType: response.vdcType ?? response['VDC Type'],
    };
  } catch {
    return null;
  }
}

type Receiver<Value> = ((value: Value) => void) | null;

/** Hands over whether the pharmacy serves a pin code, and from which hub. Without a pin code it does nothing. */
export async function callServiceabilityAndUpdateAxdc(
  pincode: string | null | undefined,
  setAxdcCode?: Receiver<string | undefined>,
  setVdcType?: Receiver<string | undefined>,
  setServiceable?: Receiver<boolean>,
) {
  if (!pincode) return;
  const answer = await checkIfPincodeIsServiceable(pincode);
  setAxdcCode?.(answer?.axdcCode);
  setVdcType?.(answer?.vdcType);
  setServiceable?.(answer?.isServiceable === true);
}

/** Passes on the region of a pin code where it is not the present one. */
export async function setLocationCodeFromApi(
  pincode: string | null | undefined,
  setLocationCode?: Receiver<string>,
  currentCode?: string | null,
) {
  if (!pincode) return;
  try {
    const code = (await getLocationCode(pincode)).data.sr_code;
    if (code && code !== currentCode) setLocationCode?.(code);
  } catch (error) {
    void CommonBugFender('setLocationCodeFromApi_helperFunction', error);
  }
}

type Place = {
  id?: string | null;
  zipcode?: string | null;
  pincode?: string | null;
  city?: string | null;
  state?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
};

const keep = (key: string, record: object) => void storage.set(key, JSON.stringify(record)).catch(() => {});
const shared = ({ id, zipcode, pincode, city, state }: Place) => ({
  pincode: zipcode || pincode,
  id,
  city,
  state,
});
/** Not a number, for a missing one, is written as null. */
const coordinate = (value: Place['latitude']) => Number.parseFloat(String(value));

/** Keeps the place of the pharmacy on the device. */
export function setAsyncPharmaLocation(place?: Place | null) {
  if (place) keep('PharmacyLocationPincode', shared(place));
}

/** Keeps the place of the lab tests on the device. */
export function setAsyncDiagnosticLocation(place?: Place | null) {
  if (!place) return;
  const { latitude, longitude } = place;
  keep('DiagnosticLocation', {
    ...shared(place),
    latitude: coordinate(latitude),
    longitude: coordinate(longitude),
  });
}

/** Whether both places are in one city. */
export const isUserSavedLocationCurrentLocation = (saved?: Place | null, current?: Place | null) =>
  saved?.city === current?.city;
