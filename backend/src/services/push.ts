/*
 * Keeps a server-sent event stream open for a signed-in application and writes to it what the
 * outbox sends to its number on the push channel. A message from /dev/push takes the same way,
 * through send and the onSent listener to the stream. In between, an alive event goes out every 15
 * seconds.
 */
import type { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { onSent, send } from '../core/outbox.ts';
import { mobileOfIdToken } from '../core/tokens.ts';

const KEEP_ALIVE = 15_000;

const isTexts = (value: unknown): value is Record<string, string> =>
  typeof value === 'object' && value !== null && Object.values(value).every((one) => typeof one === 'string');

/** The push-messaging service: open applications hear what is sent to the number that is signed in there. */
export function push(app: Hono) {
  app.get('/services/push/stream', (c) => {
    const mobile = mobileOfIdToken(c.req.header('authorization') ?? '');
    if (!mobile) return c.json({ error: 'user-token-expired' }, 401);
    return streamSSE(c, async (stream) => {
      const stop = onSent((to, { channel, text, data }) => {
        if (to !== mobile || channel !== 'push') return;
        const message = {
          messageId: crypto.randomUUID(),
          data,
          notification: { title: data?.title, body: text },
        };
        void stream.writeSSE({ event: 'message', data: JSON.stringify(message) });
      });
      // Without this the listener would outlive the connection and go on writing to a closed
      // stream.
      stream.onAbort(() => void stop());
      // The stream closes as soon as this callback returns, so the loop holds it open.
      while (!stream.aborted) {
        await stream.writeSSE({ event: 'alive', data: '' });
        await stream.sleep(KEEP_ALIVE);
      }
    });
  });
  app.post('/dev/push', async (c) => {
    const { mobile, title, text, data = {} } = await c.req.json<Record<string, unknown>>();
    if (typeof mobile !== 'string' || !/^\d{10}$/.test(mobile) || !isTexts(data))
      return c.json({ error: 'wanted: {"mobile": ten digits, "title", "text", "data": {texts}}' }, 400);
    // A title within data wins over the separate one, because data is spread last.
    send(mobile, {
      channel: 'push',
      text: String(text ?? ''),
      data: title ? { title: String(title), ...data } : data,
    });
    return c.json({});
  });
}
