/*
 * Finds the place for a map pin from a point, a pin code, the device or a saved address. Each
 * function returns the parts of a `Pin` to be spread over the one on show, so a key left out keeps
 * its present value. Failed lookups are logged and turned into a result, because the callers await
 * them without a catch of their own.
 */
import {
  getLatLongFromAddress,
  getPlaceInfoByLatLng,
  getPlaceInfoByPincode,
  type Coordinates,
} from '@/api/places';
import { inTime } from '@/common/inTime';
import { formatAddressForApi, type LocationDetails } from '@/helpers/address';
import {
  doRequestAndAccessLocation,
  doRequestAndAccessLocationModified,
  filterPinCodeAddressFromList,
} from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import type { SavedAddress } from '../savedAddresses';
import { fromMaps, fromRecord, lineOf, nothingFound, regionAt, type Pin } from './model';

const ask = <Answer>(request: Promise<Answer>) => inTime(request, 'Looking up a place');
/**
 * Spread into a result to clear the flags that an earlier search may have set.
 */
const found = { isNotFound: false, hasNoMap: false };

/**
 * A coordinate of 0 counts as missing, just like undefined.
 */
const isPoint = (point?: Coordinates): point is Coordinates => !!point?.lat && !!point.lng;

/** What lies under a point that the user chose. */
export async function placeAt(latitude: number, longitude: number): Promise<Partial<Pin>> {
  // Goes into the logged name, to tell a failed request from a failure while reading its answer.
  let step = 'getPlaceInfoByLatLng';
  try {
    const { data } = await ask(getPlaceInfoByLatLng(latitude, longitude));
    step = 'getLatLongFromAddress';
    const result = filterPinCodeAddressFromList(data, true);
    if (result) return { ...fromMaps(result), isNotFound: false };
  } catch (error) {
    void CommonBugFender(`Error_AddAddressNew_fetchAdressFromLatLongGoogleApi_${step}_`, error);
  }
  // `place` is named although undefined, so that the spread removes the former place. `hasNoMap`
  // is left out, so the map stays for another try.
  return { place: undefined, text: '', isNotFound: true };
}

/** The place that was saved before. */
export async function placeOfPincode(saved?: LocationDetails | null): Promise<Pin> {
  // Nothing was saved, so no request is made.
  if (!saved) return nothingFound;
  try {
    const { data } = await ask(getPlaceInfoByPincode(saved.pincode ?? ''));
    const result = filterPinCodeAddressFromList(data, true);
    const point = result ? result.geometry?.location : undefined;
    if (result && isPoint(point))
      return { ...fromMaps(result), ...found, region: regionAt(point.lat, point.lng) };
  } catch (error) {
    void CommonBugFender('AddAddress_getPlaceInfoByPincode_error', error);
  }
  // Reached after an error as well as after an answer without a usable point.
  return nothingFound;
}

/** Where the user is, if the device tells. */
export async function placeOfUser(): Promise<Pin | undefined> {
  try {
    const here = await doRequestAndAccessLocation(true);
    if (here)
      return { ...fromRecord(here), ...found, region: regionAt(here.latitude ?? 0, here.longitude ?? 0) };
  } catch (error) {
    void CommonBugFender('AddAddress_doRequestAndAccessLocation_error', error);
  }
  // Undefined, unlike a pin with `isNotFound`, tells the caller to try the place saved before.
  return undefined;
}

/** Where the user is, asked for with the button on the map. */
export async function placeOfDevice(): Promise<Partial<Pin>> {
  try {
    // The record becomes the place as it is, whereas `placeOfUser` passes it through `fromRecord`,
    // which fills in a missing country.
    const here = await doRequestAndAccessLocationModified({ isCityLevel: true, offersSettings: true });
    const region = regionAt(here.latitude ?? 0, here.longitude ?? 0);
    return here.latitude && here.longitude
      ? { place: here, text: lineOf(here), ...found, region }
      : { region };
  } catch (error) {
    void CommonBugFender('MapAddress_doRequestAndAccessLocationModified', error);
    return { isNotFound: true, hasNoMap: true };
  }
}

/** The point of a saved address that has none. The address itself keeps all that it says. */
export async function placeOfSaved(address: SavedAddress): Promise<Partial<Pin>> {
  const text = formatAddressForApi(address);
  try {
    const { data } = await ask(getLatLongFromAddress(text));
    const point = data.results?.[0]?.geometry?.location;
    if (isPoint(point)) {
      // Kept beside the region, which changes as the map moves, so the point found for the address
      // is not lost.
      const savedPoint = { latitude: point.lat, longitude: point.lng };
      return { text, savedPoint, region: regionAt(point.lat, point.lng) };
    }
    // The request worked but gave no point: the address is still shown as text, only without a
    // map.
    return { text, hasNoMap: true };
  } catch (error) {
    void CommonBugFender('Error_AddAddressNew_fetchLatLongFromGoogleApi_', error);
    return { hasNoMap: true };
  }
}
