import { osName } from '@/platform/os';
import type { KitResult } from '../answers';

const words: Record<string, string | undefined> = { CHARGED: 'SUCCESS', AUTHORIZING: 'SUBMITTED' };

/** A UPI app tells its own view as well: a text on Android, a record on iOS. */
export function upiAppSays(status: string): KitResult['otherInfo'] {
  const answer = { Status: words[status] ?? 'FAILURE' };
  return {
    response: { dropoutInfo: { activityResponse: osName === 'ios' ? answer : JSON.stringify(answer) } },
  };
}
