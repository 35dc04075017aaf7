import { firstScreenStands } from '@/app/firstScreen';
import { StorageKeys } from '@/app/storageKeys';
import { within } from '@/app/within';
import { CommonBugFender } from '@/helpers/logging';
import { storage } from '@/platform/storage';
import { postLogoutRequired } from './events';
import { routeAfterSplash, type Route } from './routeAfterSplash';

/** How long the user waits for each answer before the start goes on with what the device holds. */
const ANSWER_LIMIT = 5000;

export type Startup = Route & {
  returnAuthToken: () => Promise<string | undefined>;
  getPatientApiCall: () => Promise<unknown>;
  refreshRemoteConfig: () => Promise<void>;
};

/** From the stored sign-in to the first route. Every wait ends, with or without a network. */
export async function runStartup(startup: Startup) {
  const { returnAuthToken, getPatientApiCall, refreshRemoteConfig } = startup;
  let settingsAreFresh: Promise<void> | undefined;
  try {
    const isSignedIn = Boolean(await storage.get(StorageKeys.userLoggedIn));
    if (isSignedIn)
      settingsAreFresh = within(ANSWER_LIMIT, refreshRemoteConfig(), 'Refreshing the settings').catch(
        () => {},
      );
    // Login can do with the settings of the last start, and shows sooner for it.
    else void firstScreenStands.then(refreshRemoteConfig);
    const token = await within(ANSWER_LIMIT, returnAuthToken(), 'Reading the token').catch(() => undefined);
    if (isSignedIn && !token) void postLogoutRequired();
    // A failure is recorded where the profiles are fetched; the stored ones serve as well.
    if (isSignedIn && token)
      await within(ANSWER_LIMIT, getPatientApiCall(), 'Fetching the profiles').catch(() => {});
  } catch (error) {
    void CommonBugFender('SplashScreen_runStartup', error);
  }
  // Home reads and removes these two when it opens.
  void storage.remove(StorageKeys.saveTokenDeviceApiCall).catch(() => {});
  void storage.set(StorageKeys.appOpened, 'true').catch((error: unknown) => {
    void CommonBugFender('SplashScreen_App_opend_error', error);
  });
  await settingsAreFresh;
  await routeAfterSplash(startup);
}
