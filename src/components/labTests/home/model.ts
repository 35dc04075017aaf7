import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { AppConfig } from '@/config/AppConfig';
import { formatAddressToLocation, type Address, type LocationDetails } from '@/helpers/address';
import { nameFormater } from '@/helpers/text';
import type { HomePlace } from './types';

/** The place of a saved address, or one that was found or chosen elsewhere. */
export const locationOf = (place: Address & { pincode?: string }): LocationDetails =>
  formatAddressToLocation({ ...place, zipcode: place.zipcode || place.pincode });

export const usualAddress = (addresses: readonly SavedAddress[]) =>
  addresses.find(({ defaultAddress }) => defaultAddress);

const LONGEST_CITY = 18;

/** The city and its pin code in one line; empty for a place without a name. */
export function placeLabel({ city, state, pincode }: LocationDetails) {
  const name = city || state || '';
  const isLong = name.length > LONGEST_CITY;
  const shown = nameFormater(name.slice(0, LONGEST_CITY), 'title') + (isLong ? '...' : '');
  return `${shown} ${pincode ?? ''}`.trim();
}

/** What the header says of the prices that show. */
export function placeMessage({ kind }: HomePlace) {
  const texts = AppConfig.Configuration.DIAGNOSTICS_LOCATION_SERVICE_MESSAGE;
  if (kind === 'served') return texts.serviceableMsg;
  return kind === 'notServed' ? texts.nonServiceableMsg : '';
}

/** The city whose offer shows. Only a failed or a running check leaves it open. */
export function cityIdOf(place: HomePlace) {
  if (place.kind === 'unplaced') return String(AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID);
  return place.kind === 'served' || place.kind === 'notServed' ? place.city.cityId : undefined;
}
