import { StorageKeys } from '@/common/storageKeys';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';

/** The user counts as signed in, and the sign-in service does not know them any more. */
export async function postLogoutRequired() {
  const mobileNumber = await storage.get(StorageKeys.phoneNumber);
  postCleverTapEvent('Logout Required', {
    mobileNumber,
    OS: osName,
    AppVersion: appVersion,
    loggedIn: 'yes',
  });
}
