import type { Hono } from 'hono';
import { anyAppointment } from '../consultations/appointments.ts';
import { record } from '../core/outbox.ts';
import { appointmentOfSession } from './calls.ts';

/** About a kilobyte, by which a phone measures how fast its network is. */
const picture = '<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"/>'.padEnd(1_000);

/** Keeps what both sides of a call saw happen in it. */
export function callEvents(app: Hono) {
  app.post('/video-events/api', async (c) => {
    const event = await c.req.json<{ sessionId?: string; eventName?: string }>();
    const appointment = anyAppointment(appointmentOfSession(event.sessionId) ?? '');
    if (!appointment || !event.eventName) return c.json({ error: 'unknown call' }, 400);
    record(appointment.account.mobile, { service: 'calls', name: event.eventName, data: event });
    return c.json({});
  });
  app.get('/video-events/probe.svg', (c) =>
    c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'no-store' }),
  );
}
