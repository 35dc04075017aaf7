import * as Notifications from 'expo-notifications';
import { fetch as streamingFetch } from 'expo/fetch';
import { AppState } from 'react-native';
import { onSignOut } from '@/common/session';
import { settings } from '@/config/settings';
import { uniqueId } from '@/platform/device';
import { notify } from '@/platform/notifications';
import { handleInBackground } from './background';
import { createInbox } from './inbox';
import { beginRegistration, endLeftRegistration, endRegistration } from './registration';
import { listen } from './stream';
import type { Listener, Permission, PushMessage } from './types';

const isLocal = settings.environment === 'LOCAL';

function messageOf({ identifier, content, trigger }: Notifications.NotificationRequest): PushMessage {
  const remote = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  const android = remote && 'remoteMessage' in remote ? remote.remoteMessage : undefined;
  const ios = remote && 'payload' in remote ? remote.payload : undefined;
  const data = android?.data ?? ios ?? content.data ?? {};
  return {
    messageId: android?.messageId ?? identifier,
    data: Object.fromEntries(
      Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
    ),
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
  };
}

function receive(deliver: Listener) {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
    if (request.trigger && 'type' in request.trigger && request.trigger.type === 'push')
      deliver(messageOf(request));
  });
  return () => subscription.remove();
}

const inbox = createInbox({
  open: isLocal ? (deliver) => listen(streamingFetch, deliver) : receive,
  isInFront: () => AppState.currentState !== 'background',
  // The system shows what comes by its own push service.
  show: ({ notification, data }) => {
    if (isLocal) void notify(notification?.title ?? '', notification?.body ?? '', data);
  },
});

/** Messages that arrive while the application is in front. */
export const { onMessage } = inbox;

/** Messages that arrive while it runs behind others or is closed. */
export const setBackgroundHandler = isLocal ? inbox.setBackgroundHandler : handleInBackground;

/**
 * Notifications that the user tapped, the one that opened the application included. That one goes to the
 * first listener that wants it.
 */
export function onOpened(listener: Listener, wants: (message: PushMessage) => boolean = () => true) {
  const opening = Notifications.getLastNotificationResponse();
  const message = opening && messageOf(opening.notification.request);
  if (message && wants(message)) {
    Notifications.clearLastNotificationResponse();
    listener(message);
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(messageOf(notification.request)),
  );
  return () => subscription.remove();
}

// Signing out does not wait for the push service.
if (!isLocal) onSignOut(() => void endRegistration());

/** Once there is a network: ends the messages for somebody who has signed out without one. */
export const catchUp = () => (isLocal ? undefined : endLeftRegistration());

export async function getToken(): Promise<string> {
  if (isLocal) return `local-${await uniqueId()}`;
  await beginRegistration();
  return String((await Notifications.getDevicePushTokenAsync()).data);
}

function permissionOf({ granted, canAskAgain, status, ios }: Notifications.NotificationPermissionsStatus) {
  if (ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  if (granted) return 'granted';
  return status === 'undetermined' && canAskAgain ? 'undetermined' : 'denied';
}

export const permission = async (): Promise<Permission> =>
  permissionOf(await Notifications.getPermissionsAsync());

export const requestPermission = async (): Promise<Permission> =>
  permissionOf(await Notifications.requestPermissionsAsync());

export type { Permission, PushMessage } from './types';
