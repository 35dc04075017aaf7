import type { BackgroundHandler, Listener, PushMessage } from './types';

type Options = {
  /** Starts to receive; returns what ends it. */
  open: (deliver: Listener) => () => void;
  isInFront: () => boolean;
  /** Shows the notification of a message that arrives while the application is not in front. */
  show: Listener;
};

/** Hands messages to the screens, or to the background handler. Receives only while somebody listens. */
export function createInbox({ open, isInFront, show }: Options) {
  const listeners = new Set<{ call: Listener }>();
  let inBackground: BackgroundHandler | undefined;
  let close: (() => void) | undefined;

  function deliver(message: PushMessage) {
    if (isInFront()) {
      for (const { call } of listeners) call(message);
      return;
    }
    inBackground?.(message).catch(() => {});
    if (message.notification?.body) show(message);
  }

  return {
    onMessage(call: Listener) {
      const entry = { call };
      listeners.add(entry);
      close ??= open(deliver);
      return () => {
        listeners.delete(entry);
        if (listeners.size > 0 || inBackground) return;
        close?.();
        close = undefined;
      };
    },
    setBackgroundHandler(handler: BackgroundHandler) {
      inBackground = handler;
      close ??= open(deliver);
    },
  };
}
