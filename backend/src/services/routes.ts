import { readFile } from 'node:fs/promises';
import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context, Hono } from 'hono';
import { eventsOf, record, sentTo } from '../core/outbox.ts';
import { newIdToken, sessionFor } from '../core/tokens.ts';

const remoteSettings = new URL('../../remote-settings.json', import.meta.url);

/** One-time codes and reported events are for the developer at this machine alone. */
function fromThisMachine(c: Context) {
  const address = getConnInfo(c).remote.address ?? '';
  return /^(127\.|::1$|::ffff:127\.)/.test(address);
}

/** What stands in for the outside services: sign-in, remote settings, analytics, push. */
export function services(app: Hono) {
  app.post('/services/sign-in', async (c) => {
    const { customToken } = await c.req.json<{ customToken: string }>();
    const session = sessionFor(customToken);
    return session ? c.json(session) : c.json({ error: 'invalid-custom-token' }, 401);
  });
  app.post('/services/sign-in/refresh', async (c) => {
    const { refreshToken } = await c.req.json<{ refreshToken: string }>();
    const token = newIdToken(refreshToken);
    return token ? c.json(token) : c.json({ error: 'user-token-expired' }, 401);
  });
  // Read at every request, so that a developer can edit the file while the application runs.
  app.get('/services/remote-settings', async (c) =>
    c.json(JSON.parse(await readFile(remoteSettings, 'utf8'))),
  );
  app.post('/services/events', async (c) => {
    const { mobile, ...event } = await c.req.json<{
      mobile: string | null;
      service: string;
      name: string;
      data?: unknown;
    }>();
    record(mobile ?? '', event);
    return c.json({});
  });
  const listings = { outbox: sentTo, events: eventsOf };
  for (const [name, list] of Object.entries(listings))
    app.get(`/dev/${name}`, (c) =>
      fromThisMachine(c) ? c.json(list(c.req.query('mobile') ?? '')) : c.json({ error: 'forbidden' }, 403),
    );
}
