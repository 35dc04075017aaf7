import type { Hono } from 'hono';
import { contextOf, signedIn } from '../core/context.ts';
import { record } from '../core/outbox.ts';

type Published = { channel?: string; sender?: string; message?: unknown };

/**
 * The publish/subscribe service between patients and doctors. A channel is named by the patient and the doctor,
 * and open to them alone. What reaches the doctor can be read where the events of the application are.
 */
export function channels(app: Hono) {
  app.post('/services/channels/publish', async (c) => {
    const { channel = '', sender = '', message } = await c.req.json<Published>();
    try {
      const { mobile, people } = signedIn(contextOf(c.req.raw));
      const patient = people.find(({ id }) => channel.startsWith(`${id}-`) && sender === `PATIENT_${id}`);
      if (!patient) return c.json({ error: 'forbidden' }, 403);
      record(mobile, { service: 'doctor', name: 'CHANNEL', data: { channel, message } });
      return c.json({});
    } catch {
      return c.json({ error: 'user-token-expired' }, 401);
    }
  });
}
