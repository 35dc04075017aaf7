import { partition } from 'es-toolkit/array/partition';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { isAddressLatLngInValid } from '@/helpers/address';

const lastChange = ({ updatedDate, createdDate }: SavedAddress) =>
  new Date(String(updatedDate || createdDate || 0)).getTime() || 0;

/** Addresses that are on the map: the usual one first, then by their last change. */
export function addressesToChoose(addresses: readonly SavedAddress[]) {
  const placed = addresses.filter((address) => !isAddressLatLngInValid(address));
  const [usual, others] = partition(placed, ({ defaultAddress }) => Boolean(defaultAddress));
  return [...usual, ...others.toSorted((one, other) => lastChange(other) - lastChange(one))];
}
