import { report } from '@/platform/localServices';
import { osName } from '@/platform/os';

/** Lets the partner's kit pick its own among the push messages. There is one for Android only. */
export function cmNotification(data: Record<string, string>) {
  if (osName === 'android') void report({ service: 'careProgramme', name: 'message', data });
}
