import { Settings } from 'react-native';
import VoipPush from 'react-native-voip-push-notification';
import { settings } from '@/config/settings';
import { uniqueId } from '@/platform/device';
import { requestPermission } from '@/platform/push';

/** Without it `AppDelegate+Calls.swift`, which shows calls before the script runs, lets nobody ring. */
const SIGNED_IN = 'isSignedIn';

/** The token by which doctors' calls reach this iPhone. Resolves once Apple has given one. */
export async function registerForCalls(): Promise<string | undefined> {
  Settings.set({ [SIGNED_IN]: true });
  await requestPermission();
  if (settings.environment === 'LOCAL') return `local-calls-${await uniqueId()}`;
  return new Promise((resolve) => {
    // Before Apple has answered, it tells of an empty one.
    VoipPush.addEventListener('register', (token) => token && resolve(token));
    VoipPush.registerVoipToken();
  });
}

/** No call rings any more, also when the back end has not forgotten the token. */
export const refuseCalls = () => Settings.set({ [SIGNED_IN]: false });
