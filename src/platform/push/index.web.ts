/*
 * Receives push messages in a browser over a stream and hands them to an inbox, which passes them
 * to listeners while the page is visible, and otherwise to the background handler and a browser
 * notification. The callback given with that notification tells those who listen for opened
 * messages.
 */
import { createListeners } from '@/common/listeners';
import { uniqueId } from '@/platform/device/installation';
import { showInBrowser } from '@/platform/notifications/index.web';
import { createInbox } from './inbox';
import { listen } from './stream';
import type { Listener, Permission } from './types';

const opened = createListeners<Parameters<Listener>>();

/** Stops while the page is left: browsers keep such pages with their connections, of which they allow six. */
function receive(deliver: Listener) {
  const start = () => listen((address, init) => fetch(address, init), deliver);
  // Replaced at each return to the page, so that leaving and closing end the present connection
  // and not an earlier one.
  let stop = start();
  const leave = () => stop();
  const comeBack = ({ persisted }: PageTransitionEvent) => {
    // A first load fires pageshow too, with persisted false; starting then would open a second
    // stream beside the one above.
    if (persisted) stop = start();
  };
  window.addEventListener('pagehide', leave);
  window.addEventListener('pageshow', comeBack);
  return () => {
    window.removeEventListener('pagehide', leave);
    window.removeEventListener('pageshow', comeBack);
    stop();
  };
}

export const { onMessage, setBackgroundHandler } = createInbox({
  open: receive,
  isInFront: () => document.visibilityState === 'visible',
  show: (message) =>
    void showInBrowser(message.notification?.title ?? '', message.notification?.body ?? '', () =>
      opened.tell(message),
    ),
});

export const onOpened = opened.add;

/** Does nothing in a browser, where messages come only while somebody is signed in. */
export const catchUp = () => undefined;

export const getToken = async () => `web-${await uniqueId()}`;

/**
 * Browsers say 'default' until the user has decided; 'granted' and 'denied' are the same words in
 * both types.
 */
const permissionOf = (state: NotificationPermission): Permission =>
  state === 'default' ? 'undetermined' : state;

export const permission = async (): Promise<Permission> =>
  'Notification' in window ? permissionOf(Notification.permission) : 'denied';

export const requestPermission = async (): Promise<Permission> =>
  'Notification' in window ? permissionOf(await Notification.requestPermission()) : 'denied';

export type { Permission, PushMessage } from './types';
