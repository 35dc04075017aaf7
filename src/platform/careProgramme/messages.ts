import { report } from '@/platform/localServices';
import { osName } from '@/platform/os';

/** Hands a push message to the partner's kit, which picks its own. Only the kit for Android does that. */
export function cmNotification(data: Record<string, string>) {
  if (osName === 'android') void report({ service: 'careProgramme', name: 'message', data });
}
