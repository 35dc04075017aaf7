import { settings } from '@/config/settings';
import { storage } from '@/platform/storage';

/** The outside services (sign-in, push, analytics ...) are answered by the local back end under /services. */
export async function callService<Answer>(path: string, body: unknown = {}): Promise<Answer> {
  const answer = await fetch(`${settings.localBackend}/services/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
  return (await answer.json()) as Answer;
}

export type Report = { service: string; name: string; data?: unknown };

/** Hands one event, log line or error to the back end's event record. Never fails. */
export async function report({ service, name, data }: Report) {
  try {
    await callService('events', { service, name, data, mobile: await storage.get('phoneNumber') });
  } catch {
    // What only observes the application must not disturb it.
  }
}
