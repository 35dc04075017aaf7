/** A message from the operator; `data` holds texts only. */
export type PushMessage = { data?: Record<string, string>; notification?: { title?: string; body?: string } };

export type Permission = 'granted' | 'provisional' | 'denied' | 'undetermined';

export { getToken, onMessage, onOpened, permission, requestPermission, setBackgroundHandler } from './push';
