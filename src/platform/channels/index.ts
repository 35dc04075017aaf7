import type { Access, Listeners } from './types';

export type { ChannelMessage } from './types';

/**
 * The publish/subscribe service over which patients and doctors reach each other. Its client is fetched with the
 * first thing that is asked of it. What fails rejects, and has not reached anybody.
 */
export function openChannels(access: Access) {
  let loading: Promise<ReturnType<(typeof import('./client'))['createClient']>> | undefined;
  const client = () => (loading ??= import('./client').then(({ createClient }) => createClient(access)));

  return {
    /** Resolves once the service has the message; it comes back to whoever is subscribed, the sender included. */
    async publish(channel: string, message: Record<string, unknown>, { isStored = true } = {}) {
      await (await client()).publish(channel, message, isStored);
    },

    /** A word to those who listen now. */
    async signal(channel: string, text: string) {
      await (await client()).signal(channel, text);
    },

    /**
     * Hears each message of a channel once, those too that came while the connection was gone; it comes back by
     * itself. Returns what ends it.
     */
    subscribe(channel: string, listeners: Listeners) {
      let isOver = false;
      let stop: (() => void) | undefined;
      void client().then((loaded) => {
        if (!isOver) stop = loaded.subscribe(channel, listeners);
      });
      return () => {
        isOver = true;
        stop?.();
      };
    },

    /** All that a channel keeps, the oldest first. What also came live has the same token there. */
    history: async (channel: string) => (await client()).history(channel),

    /** The names of those who are on a channel now. */
    present: async (channel: string) => (await client()).present(channel),
  };
}
