/*
 * Sends analytics events about the sign-in token, each with the phone number and sign-in flag read
 * from storage at that moment, plus system and app version.
 */
import { StorageKeys } from '@/common/storageKeys';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';

export type TokenEvent = 'Authtoken Updated' | 'No user on Firebase';

async function buildAuthEventAttributes() {
  const [mobileNumber, userLoggedIn] = await storage.getMany([
    StorageKeys.phoneNumber,
    StorageKeys.userLoggedIn,
  ]);
  // Signed in is the text 'true', otherwise the boolean false.
  return { mobileNumber, OS: osName, AppVersion: appVersion, loggedIn: userLoggedIn ? 'true' : false };
}

export async function postTokenEvent(event: TokenEvent) {
  postCleverTapEvent(event, await buildAuthEventAttributes());
}

/** Reports that the user counts as signed in, while the sign-in service gives no token for them. */
export async function postLogoutRequired() {
  // The later loggedIn wins over the stored flag.
  postCleverTapEvent('Logout Required', { ...(await buildAuthEventAttributes()), loggedIn: 'yes' });
}
