import { firstScreenStands } from '@/common/firstScreen';
import { PubSubTypes } from '@/common/pubSubTypes';
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { CommonBugFender } from '@/platform/logging';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { routeAfterSplash, takeUpProfiles, type ProfileReceivers } from './routeAfterSplash';

/** How long the user waits for each answer before the start goes on with what the device holds. */
const ANSWER_LIMIT = 5000;

type Startup = ProfileReceivers & {
  returnAuthToken: () => Promise<string | undefined>;
  getPatientApiCall: () => Promise<unknown>;
  refreshRemoteConfig: () => Promise<void>;
  /** Opens what the application was started for. */
  initDeepLinks: () => Promise<void>;
};

/**
 * From the stored sign-in to the first route. Every wait ends, with or without a network. Resolves with the
 * signed-in user's token.
 */
export async function runStartup(startup: Startup) {
  let token: string | undefined;
  try {
    const isSignedIn = Boolean(await storage.get(StorageKeys.userLoggedIn));
    // Login can do with the settings of the last start, and shows sooner for it.
    if (!isSignedIn) void firstScreenStands.then(startup.refreshRemoteConfig);
    token = await (isSignedIn ? prepareHome(startup) : prepareSignUp(startup));
  } catch (error) {
    void CommonBugFender('SplashScreen_runStartup', error);
  }
  // Home reads and removes these two when it opens.
  void storage.remove(StorageKeys.saveTokenDeviceApiCall).catch(() => {});
  void storage.set(StorageKeys.appOpened, 'true').catch((error: unknown) => {
    void CommonBugFender('SplashScreen_App_opend_error', error);
  });
  await openFirstScreen(startup);
  return token;
}

const readToken = ({ returnAuthToken }: Startup) =>
  inTime(returnAuthToken(), 'Reading the token', ANSWER_LIMIT).catch(() => undefined);

/** Somebody may be in the middle of their sign-up. */
async function prepareSignUp(startup: Startup) {
  await Promise.all([takeUpProfiles(startup), readToken(startup)]);
  return undefined;
}

const postLogoutRequired = async () => (await (await import('./later')).events()).postLogoutRequired();

/** Home needs the settings, the token and somebody to show; the profiles of the last start will do. */
async function prepareHome(startup: Startup) {
  const settings = inTime(startup.refreshRemoteConfig(), 'Refreshing the settings', ANSWER_LIMIT);
  const areSettingsFresh = settings.catch(() => {});
  const [patients, token] = await Promise.all([takeUpProfiles(startup), readToken(startup)]);
  if (token) {
    const profiles = inTime(startup.getPatientApiCall(), 'Fetching the profiles', ANSWER_LIMIT);
    // `getPatientApiCall` reports its own failures.
    const areFetched = profiles.catch(() => {});
    if (!patients.length) await areFetched;
  } else if (await storage.get(StorageKeys.userLoggedIn)) void postLogoutRequired().catch(() => {});
  // The session has ended, and login has opened.
  else return undefined;
  await areSettingsFresh;
  return token;
}

/** Opens the first screen. A link that cannot be looked up in time does not hold it back. */
async function openFirstScreen({ initDeepLinks }: Startup) {
  const isRouted = new Promise<void>((resolve) => {
    const stop = subscribe(PubSubTypes.Navigation, () => {
      stop();
      resolve();
    });
  });
  void initDeepLinks().catch((error: unknown) => CommonBugFender('SplashScreen_Linking_URL_try', error));
  await inTime(isRouted, 'Opening the first screen', ANSWER_LIMIT).catch(() => routeAfterSplash());
}
