import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { programme } from '../../demo/glucose.ts';
import { accountWithUhid } from '../core/accounts.ts';
import { escaped, webPage } from './webPage.ts';

const VALID_FOR = 10 * 60_000;

/** Whom a token was made for, and until when it opens a programme. */
const tokens = new Map<string, { uhid: string; until: number }>();

function newToken(uhid = '') {
  const token = randomUUID();
  tokens.set(token, { uhid, until: Date.now() + VALID_FOR });
  return token;
}

/** Pages that were made for somebody and have yet to be fetched. */
const pages = new Map<string, { html: string; until: number }>();

const lines = (items: string[]) => items.map((item) => `<p class="card">${escaped(item)}</p>`).join('');

const diabetes = `<p>${escaped(programme.description)}</p><h2>When to measure</h2>${lines([programme.routineDetails, 'Note each value in the application: Health Records, then Track your Glucose Value.'])}
<h2>What helps</h2>${lines(['Eat at regular times.', 'Walk for half an hour a day.', 'Take your medicines as your doctor told you.'])}`;

const healthCheck = `<p>Prevention, made for you: a doctor looks at your health as a whole and plans the next steps with you.</p>
<h2>Your programme</h2>${lines(['Health check at the hospital', 'Talk with the doctor about your results', 'A plan for food, movement and sleep'])}`;

/**
 * The partner that runs the programmes. It is asked without a sign-in, so it tells nothing that belongs to
 * anybody, and its tokens open only its own pages.
 */
export function partnerRoutes(app: Hono) {
  app.get('/payments/getCmToken', (c) =>
    accountWithUhid(c.req.query('appUserId'))
      ? c.json({ vitaToken: newToken(c.req.query('appUserId')) })
      : c.json({ error: 'unknown user' }, 400),
  );
  app.get('/programmes/vitauser/vitatoken', (c) =>
    accountWithUhid(c.req.query('appUserId'))
      ? c.json({ message: 'Token created Successfully', vitaToken: newToken(c.req.query('appUserId')) })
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
  app.post('/services/care-programme', async (c) => {
    const { token = '', uhid, name = '', programmeId } = await c.req.json<Record<string, string>>();
    const known = tokens.get(token);
    if (!known || known.uhid !== uhid || known.until < Date.now())
      return c.json({ error: 'invalid-token' }, 401);
    const isHealthCheck = programmeId === 'welvio';
    const html = webPage(
      isHealthCheck ? 'Velora Welvio' : programme.title,
      `<p>Hello ${escaped(name)},</p>${isHealthCheck ? healthCheck : diabetes}
      <button onclick="tell('back')">Back to the application</button>`,
    );
    const id = randomUUID();
    pages.set(id, { html, until: Date.now() + VALID_FOR });
    return c.json({ page: new URL(`/services/care-programme/${id}`, c.req.url).href });
  });
  app.get('/services/care-programme/:id', (c) => {
    const page = pages.get(c.req.param('id'));
    if (!page || page.until < Date.now()) return c.notFound();
    // Here the partner shares an address with the application, whose storage is none of its business.
    return c.html(page.html, 200, {
      'Content-Security-Policy': 'sandbox allow-scripts allow-forms allow-modals allow-popups',
    });
  });
}
