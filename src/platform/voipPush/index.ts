import { settings } from '@/config/settings';
import { uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import { requestPermission } from '@/platform/push';

/**
 * The token by which doctors' calls reach an iPhone. Other phones take calls as ordinary push messages, and
 * so does an iPhone whose build has no call service: both get none.
 */
export async function registerForCalls(): Promise<string | undefined> {
  if (osName !== 'ios') return undefined;
  await requestPermission();
  return settings.environment === 'LOCAL' ? `local-calls-${await uniqueId()}` : undefined;
}
