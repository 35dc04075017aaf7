/*
 * Wraps one PubNub client for one sender and gives publishing, signals, history, presence and
 * subscriptions. Requests made here pass through `ask`, which waits for the access key and renews
 * it once when refused; subscriptions get the same client and key but run on their own. The
 * address is read from the settings on creation, so a later change there does not reach an
 * existing client.
 */
import PubNub from 'pubnub';
import { settings } from '@/config/settings';
import { createKey } from './key';
import { createSubscription } from './subscription';
import type { Access, ChannelMessage, Listeners } from './types';

const PAGE = 100;
/** In seconds. Half of it less one is the time between two signs of life. */
const PRESENCE_TIMEOUT = 42;

type Meta = { id?: string };

const isRefused = (error: unknown) =>
  (error as { status?: { statusCode?: number } } | null)?.status?.statusCode === 403;

export function createClient({ sender, publishKey, subscribeKey }: Access) {
  const { host, protocol } = new URL(settings.chat);
  const client = new PubNub({
    userId: sender,
    publishKey,
    subscribeKey,
    origin: host,
    ssl: protocol === 'https:',
    keepAlive: true,
    presenceTimeout: PRESENCE_TIMEOUT,
    // A subscription looks after its connection itself; all else fails towards the caller.
    retryConfiguration: PubNub.NoneRetryPolicy(),
    listenToBrowserNetworkEvents: false,
  });
  const key = createKey((one) => client.setAuthKey(one));

  // Only a 403 leads to a new key and a second try. If that fails too, its error goes to the
  // caller.
  async function ask<Answer>(request: () => Promise<Answer>) {
    await key.ready();
    try {
      return await request();
    } catch (error) {
      if (!isRefused(error)) throw error;
      key.renew();
      await key.ready();
      return request();
    }
  }

  const page = async (channel: string, start?: string) => {
    const { channels } = await ask(() =>
      client.fetchMessages({
        channels: [channel],
        start,
        count: PAGE,
        stringifiedTimeToken: true,
        includeMeta: true,
      }),
    );
    return channels[channel] ?? [];
  };

  return {
    async publish(channel: string, message: Record<string, unknown>, isStored: boolean) {
      // Made once per call, so a repeat after a refused key carries the same id, by which the
      // message can be recognised below.
      const meta: Meta = { id: PubNub.generateUUID() };
      try {
        await ask(() =>
          client.publish({
            channel,
            message: message as PubNub.Payload,
            meta,
            storeInHistory: isStored,
            sendByPost: true,
          }),
        );
      } catch (error) {
        // Perhaps only the answer was lost. If the channel has the message, it counts as sent.
        const latest = isStored ? await page(channel).catch(() => []) : [];
        // A message that is not stored cannot be looked up, so its error is always passed on. The
        // same happens when the look-up itself fails.
        if (!latest.some((one) => (one.meta as Meta | undefined)?.id === meta.id)) throw error;
      }
    },

    signal: (channel: string, text: string) => ask(() => client.signal({ channel, message: text })),

    subscribe: (channel: string, listeners: Listeners) => createSubscription(client, key, channel, listeners),

    async history(channel: string) {
      const all: ChannelMessage[] = [];
      for (;;) {
        // Pages run backwards: each starts from the oldest token held so far, and the first,
        // without a token, brings the newest messages.
        const found = await page(channel, all[0]?.token);
        all.unshift(
          ...found.map(({ timetoken, message }) => ({
            token: String(timetoken),
            message: message as ChannelMessage['message'],
          })),
        );
        // A full page may have more before it. Exactly 200 messages therefore take a third
        // request, which comes back empty.
        if (found.length < PAGE) return all;
      }
    },

    async present(channel: string) {
      const { channels } = await ask(() => client.hereNow({ channels: [channel], includeUUIDs: true }));
      // A channel missing from the answer counts as one with nobody in it.
      return channels[channel]?.occupants.map(({ uuid }) => uuid) ?? [];
    },
  };
}
