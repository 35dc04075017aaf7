import type { Hono } from 'hono';
import { tenDigits } from '../core/accounts.ts';
import { contextOf, ownMobile } from '../core/context.ts';
import { send } from '../core/outbox.ts';

/** Small services of the operator that answer nothing. */
export function operatorServices(app: Hono) {
  // Invoices of memberships go out by e-mail.
  app.post('/partners/mail/subscription-invoice', async (c) => {
    const { mobileNumber = '', email = '', invoiceUrl = '' } = await c.req.json<Record<string, string>>();
    if (!/^\S+@\S+$/.test(email) || !URL.canParse(invoiceUrl)) return c.json({ error: 'invalid' }, 400);
    const mobile = tenDigits(mobileNumber);
    send(mobile, { channel: 'email', text: `To ${email}: your invoice is at ${invoiceUrl}` });
    return c.json({});
  });
  // Announces a user, so that what the first screens ask for is at hand. Here everything is.
  app.post('/prefetch-service/api/v1/event', async (c) => {
    const { mobileNumber } = await c.req.json<{ mobileNumber?: string }>();
    try {
      ownMobile(contextOf(c.req.raw), mobileNumber);
    } catch {
      return c.json({ error: 'forbidden' }, 403);
    }
    return c.json({});
  });
}
