import { partition } from 'es-toolkit/array/partition';
import { formatSelectedAddress } from '@/helpers/address';
import type { SavedAddress } from '../savedAddresses';

/** The cart's address comes first; where there is none to speak of, the user's usual one does. */
export function addressesInOrder(
  addresses: readonly (SavedAddress | null)[] | null | undefined,
  source: string,
  selectedId?: string | null,
) {
  const isFirst = (address: SavedAddress) =>
    source === 'pharmacy' && selectedId ? address.id === selectedId : Boolean(address.defaultAddress);
  const known = (addresses ?? []).filter((address) => address !== null);
  return partition(known, isFirst).flat();
}

const LONGEST_NAME = 20;

/** What a card says of an address. */
export function cardTexts(address: SavedAddress, patientName?: string | null) {
  const name = address.name || patientName || '';
  return {
    name: name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name,
    mobileNumber: address.mobileNumber ?? '',
    text: formatSelectedAddress(address),
    kind: address.defaultAddress ? 'Your default address' : (address.addressType ?? ''),
  };
}
