import { onMessage, onOpened, type PushMessage } from '@/platform/push';

/**
 * How a message came: while the user was looking at the application, or by a tap on its notification, which
 * may have opened the application.
 */
export type Arrival = 'inFront' | 'opening' | 'tapped';

/** Hears every message until the returned function is called. */
export function registerPushListeners(receive: (message: PushMessage, arrival: Arrival) => void) {
  const stopMessages = onMessage((message) => receive(message, 'inFront'));
  // The message that opened the application is handed over before `onOpened` returns.
  let tap: Arrival = 'opening';
  const stopOpened = onOpened((message) => receive(message, tap));
  tap = 'tapped';
  return () => {
    stopMessages();
    stopOpened();
  };
}
