/*
 * Sums up the edits of the address form in one word and reports it with the point of the address,
 * both as coordinates and as a six-character geohash, which is empty where a coordinate is
 * undefined.
 */
import { Geohash } from '@/components/shared/addresses/geohash';
import { postPharmacyEditAddressClick } from '@/components/shared/addresses/pharmacyEvents';

type Change = 'Name_number_changed' | 'Postal_address_changed';

/** What was changed so far, as events tell it. */
export const withChange = (before: string, change: Change) =>
  !before || before === change ? change : 'complete_address_changed';

export const reportSave = (
  changes: string,
  { latitude, longitude }: { latitude?: number; longitude?: number },
) =>
  postPharmacyEditAddressClick(
    'postal_address',
    changes,
    { latitude, longitude },
    latitude === undefined || longitude === undefined ? '' : Geohash.encode(latitude, longitude, 6),
  );
