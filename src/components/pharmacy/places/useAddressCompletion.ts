/*
 * Geocodes a saved address by its pin code and first line, then writes the point and state code to
 * the back end and to the shared address lists. The lists are changed last, so a failed lookup, a
 * missing point or a refused update leaves them as they were, and the caller's promise still
 * resolves.
 */
import { getPlaceInfoByPincode } from '@/api/places';
import { inTime } from '@/common/inTime';
import { stateCodeOf } from '@/components/shared/addresses/form/model';
import { updateAddress, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { findAddrComponents } from '@/helpers/location';
import { useCurrentPatient } from '@/providers/patients';

async function find({ zipcode, addressLine1 }: SavedAddress) {
  // Blank parts are dropped so that no stray comma is sent: '110001' with an empty first line
  // gives '110001', with 'Main Road' it gives '110001,Main Road'.
  const text = [zipcode, addressLine1].filter((part) => part?.trim()).join();
  const { data } = await inTime(getPlaceInfoByPincode(text), 'Looking up an address');
  const place = data.results?.[0];
  const point = place?.geometry?.location;
  if (!point) throw new Error('The address was not found');
  const nameOf = (field?: 'short_name') =>
    findAddrComponents('administrative_area_level_1', place.address_components ?? [], field);
  const stateCode = stateCodeOf(nameOf(), nameOf('short_name'));
  return { latitude: point.lat, longitude: point.lng, stateCode };
}

/** Looks up the point on the map that a saved address lacks. An order does not fail without it. */
export function useAddressCompletion() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const lists = useAddressLists();

  return async function complete(address: SavedAddress) {
    // All three values must be present; a coordinate of 0 counts as missing and is looked up
    // again.
    if (address.latitude && address.longitude && address.stateCode) return;
    try {
      const found = await find(address);
      await updateAddress(client, patientId, address, found);
      lists.put({ ...address, ...found });
    } catch {
      // The order goes to the address as it is.
    }
  };
}
