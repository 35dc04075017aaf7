/*
 * Registers the routes for sign-in, token refresh, remote settings and reported events on one Hono
 * app, then lets the other service modules add theirs. Where the token code yields no session or
 * token, the answer is a 401. Reported events are recorded by mobile number, and /dev/events reads
 * them back by it.
 */
import { readFile } from 'node:fs/promises';
import type { Hono } from 'hono';
import { hearOfReferral } from '../account/referral.ts';
import { eventsOf, record, sentTo, type Event } from '../core/outbox.ts';
import { newIdToken, sessionFor } from '../core/tokens.ts';
import { callEvents } from './callEvents.ts';
import { calls } from './calls.ts';
import { channels } from './channels/routes.ts';
import { doctor } from './doctor/routes.ts';
import { operatorServices } from './operator.ts';
import { push } from './push.ts';
import { fromThisMachine } from './thisMachine.ts';

/**
 * Resolved against this module, so the directory the server is started from does not matter.
 */
const remoteSettings = new URL('../../remote-settings.json', import.meta.url);

/** What stands in for the outside services: sign-in, remote settings, analytics, push. */
export function services(app: Hono) {
  // Hono runs handlers in the order they are registered, so this must stay above the /dev routes,
  // including the /dev/push that push adds.
  app.use('/dev/*', fromThisMachine);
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
    const { events } = await c.req.json<{ events: (Event & { mobile: string | null })[] }>();
    for (const { mobile, ...event } of events) {
      // The number has been split off, so the event is stored without it.
      record(mobile ?? '', event);
      if (event.service === 'attribution') hearOfReferral(event);
    }
    return c.json({});
  });
  push(app);
  channels(app);
  calls(app);
  callEvents(app);
  doctor(app);
  operatorServices(app);
  app.get('/dev/outbox', (c) => c.json(sentTo(c.req.query('mobile') ?? '')));
  app.get('/dev/events', (c) => c.json(eventsOf(c.req.query('mobile') ?? '')));
}
