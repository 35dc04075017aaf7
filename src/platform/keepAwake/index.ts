import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark until the returned function is called. Where that cannot be, it does. */
export function keepAwake(reason: string) {
  const request = activateKeepAwakeAsync(reason).catch(() => {});
  return () => void request.then(() => deactivateKeepAwake(reason)).catch(() => {});
}
