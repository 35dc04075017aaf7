import VoipPush from 'react-native-voip-push-notification';
import { settings } from '@/config/settings';
import { uniqueId } from '@/platform/device';
import { requestPermission } from '@/platform/push';

/** The token by which doctors' calls reach this iPhone. Resolves once Apple has given one. */
export async function registerForCalls(): Promise<string | undefined> {
  await requestPermission();
  if (settings.environment === 'LOCAL') return `local-calls-${await uniqueId()}`;
  return new Promise((resolve) => {
    // Before Apple has answered, it tells of an empty one.
    VoipPush.addEventListener('register', (token) => token && resolve(token));
    VoipPush.registerVoipToken();
  });
}
