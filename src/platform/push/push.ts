import type { Permission, PushMessage } from '.';

export async function getToken(): Promise<string> {
  return '';
}
export async function permission(): Promise<Permission> {
  return 'undetermined';
}
export async function requestPermission(): Promise<Permission> {
  return 'undetermined';
}
/** Messages that arrive while the application is in front. */
export function onMessage(_listener: (message: PushMessage) => void) {
  return () => {};
}
/** Notifications that the user tapped, the one that opened the application included. */
export function onOpened(_listener: (message: PushMessage) => void) {
  return () => {};
}
export function setBackgroundHandler(_handler: (message: PushMessage) => Promise<void>) {}
