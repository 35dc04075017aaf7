import type PubNub from 'pubnub';
import { onConnectionChanged } from '@/platform/network';
import type { createKey } from './key';
import type { ChannelMessage, Listeners } from './types';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 10_000;
/** The service counts time in ten-millionths of a second. */
const TOKENS = 10_000;

/** Listens to a channel until it is ended. The client gives up after a loss, and would forget where it was. */
export function createSubscription(
  client: PubNub,
  key: ReturnType<typeof createKey>,
  channel: string,
  { onMessage, onSignal, onConnection, lookBack }: Listeners,
) {
  let heard: string | undefined;
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isBegun = false;
  let isOver = false;
  let isConnected: boolean | undefined;

  function tell(now: boolean) {
    if (now !== isConnected) onConnection?.(now);
    isConnected = now;
  }

  /** By the clock of the service, as that of the phone may be wrong. */
  async function beginning() {
    if (!lookBack || isBegun) return undefined;
    const { timetoken } = await client.time();
    return String(Number(timetoken) - lookBack * TOKENS);
  }

  async function connect() {
    clearTimeout(timer);
    let timetoken: string | undefined;
    try {
      await key.ready();
      timetoken = await beginning();
    } catch {
      return retry();
    }
    if (isOver) return;
    if (isBegun) client.reconnect({ timetoken: heard });
    else client.subscribe({ channels: [channel], timetoken });
    isBegun = true;
  }

  function retry() {
    if (isOver) return;
    clearTimeout(timer);
    timer = setTimeout(() => void connect(), pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  const listener: PubNub.Listener = {
    status(event) {
      if (event.category === 'PNConnectedCategory') {
        pause = FIRST_PAUSE;
        heard ??= String(event.currentTimetoken);
        tell(true);
      } else if ('error' in event && event.error) {
        if (event.error === 'PNAccessDeniedCategory') key.renew();
        // After a lost sign of life the connection stands, but the client sends no further one: it must reconnect.
        if (event.operation !== 'PNHeartbeatOperation') tell(false);
        retry();
      }
    },
    message({ timetoken, message }) {
      heard = timetoken;
      onMessage({ token: timetoken, message: message as ChannelMessage['message'] });
    },
    signal({ timetoken, message }) {
      heard = timetoken;
      onSignal?.(String(message));
    },
  };
  client.addListener(listener);
  // Without this a phone may hold on to a dead connection for minutes.
  const unwatch = onConnectionChanged((isOnline) => {
    if (isOnline) void connect();
    else client.disconnect(true);
  });
  void connect();

  return () => {
    isOver = true;
    clearTimeout(timer);
    unwatch();
    client.removeListener(listener);
    client.destroy();
  };
}
