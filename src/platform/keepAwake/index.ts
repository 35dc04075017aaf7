import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark until the returned function is called, where the device allows it. */
export function keepAwake(reason: string) {
  const request = activateKeepAwakeAsync(reason).catch(() => {});
  return () => void request.then(() => deactivateKeepAwake(reason)).catch(() => {});
}
