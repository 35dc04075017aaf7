import { StorageKeys } from '@/common/storageKeys';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { ownData } from './ownData';
import { pushTheView } from './pushTheView';

/** Opens a link with what the device knows of the user's memberships. */
export async function openForUser(link: LinkTarget) {
  const [isMember, isExpired, isCorporate] = await storage.getMany([
    StorageKeys.isOrvanaMember,
    StorageKeys.isOrvanaMembershipExpired,
    StorageKeys.isCorporateSubscribed,
  ]);
  await pushTheView({
    ...link,
    id: link.routeName === 'welvio' ? await withMobileNumber(link.id) : link.id,
    isOrvanaMember: link.isOrvanaMember ?? isMember === 'yes',
    isOrvanaMembershipExpired: link.isOrvanaMembershipExpired ?? isExpired === 'yes',
    isCorporateSubscribed: link.isCorporateSubscribed ?? isCorporate === 'yes',
  });
}

/** Puts the selected profile's number into the address of a booking, in place of the word "mobileNumber". */
async function withMobileNumber(address = '') {
  const { currentPatient } = await ownData();
  return address.replace('mobileNumber', encodeURIComponent(currentPatient?.mobileNumber ?? ''));
}
