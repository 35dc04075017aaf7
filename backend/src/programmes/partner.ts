import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { accountWithUhid } from '../core/accounts.ts';

/**
 * The partner that runs the programmes. It is asked without a sign-in, so it tells nothing that belongs to
 * anybody, and its tokens open only its own pages.
 */
export function partnerRoutes(app: Hono) {
  app.get('/payments/getCmToken', (c) =>
    accountWithUhid(c.req.query('appUserId'))
      ? c.json({ vitaToken: randomUUID() })
      : c.json({ error: 'unknown user' }, 400),
  );
  app.get('/programmes/vitauser/vitatoken', (c) =>
    accountWithUhid(c.req.query('appUserId'))
      ? c.json({ message: 'Token created Successfully', vitaToken: randomUUID() })
      : c.json({ message: 'Unknown user' }),
  );
  app.post('/programmes/askvelora/user/uhids/status', async (c) => {
    const { uhids = [] } = await c.req.json<{ uhids?: string[] }>();
    return c.json({
      // The health check is offered to families whom the hospital sent.
      response: uhids.map((uhid) => ({
        uhid,
        isChronActive: accountWithUhid(uhid)?.kind === 'hospitalPatient',
      })),
    });
  });
}
