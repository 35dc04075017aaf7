import { StorageKeys } from '@/common/storageKeys';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';

export type TokenEvent = 'Authtoken Updated' | 'No user on Firebase';

export async function postTokenEvent(event: TokenEvent) {
  const [mobileNumber, userLoggedIn] = await storage.getMany([
    StorageKeys.phoneNumber,
    StorageKeys.userLoggedIn,
  ]);
  postCleverTapEvent(event, {
    mobileNumber,
    OS: osName,
    AppVersion: appVersion,
    loggedIn: userLoggedIn ? 'true' : false,
  });
}

/** Reports that the user counts as signed in, while the sign-in service gives no token for them. */
export async function postLogoutRequired() {
  const mobileNumber = await storage.get(StorageKeys.phoneNumber);
  postCleverTapEvent('Logout Required', {
    mobileNumber,
    OS: osName,
    AppVersion: appVersion,
    loggedIn: 'yes',
  });
}
