import { formatSelectedAddress, isAddressLatLngInValid } from '@/helpers/address';
import type { SavedAddress } from '../savedAddresses';

const placeOf = (address: SavedAddress) => formatSelectedAddress(address).toLowerCase();

/** The others' addresses, each place once, without those that the patient has already. */
export function addressesToTakeOver(own: readonly SavedAddress[], others: readonly SavedAddress[]) {
  const seen = new Set(own.map(placeOf));
  return others.filter((address) => {
    const place = placeOf(address);
    if (isAddressLatLngInValid(address) || seen.has(place)) return false;
    seen.add(place);
    return true;
  });
}
