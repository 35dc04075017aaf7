import { diagnosticsLocation as texts } from '@/config/strings/labTests';
import { osName } from '@/platform/os';

/** What keeps the device's position from being used. */
export type Obstacle = 'denied' | 'restricted' | 'notFound';

export const obstacles: Record<Obstacle, { text: string; action?: string }> = {
  denied: { text: texts.permissionDenied, action: texts.permissionDeniedCTA },
  restricted: { text: texts.unableToGetPermission, action: texts.unableToGetPermissionCTA },
  notFound: { text: texts.unableToFetchLocation },
};

/** On iOS nobody is asked a second time. */
export function obstacleOf(error: unknown): Obstacle {
  const { message } = error as Error;
  if (message === texts.denied) return osName === 'ios' ? 'restricted' : 'denied';
  return message === texts.restricted && osName === 'android' ? 'restricted' : 'notFound';
}
