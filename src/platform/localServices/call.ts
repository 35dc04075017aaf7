import { settings } from '@/config/settings';

/** A refusal by one of the services; `code` names the reason, "network" that nobody answered. */
export class ServiceError extends Error {
  constructor(
    public readonly code: string,
    address: string,
  ) {
    super(`${address}: ${code}`);
  }
}

export const serviceAddress = (path: string) => `${settings.localBackend}/services/${path}`;

export async function post<Answer>(address: string, body: unknown = {}): Promise<Answer> {
  const text = JSON.stringify(body);
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: text,
    // The last reports leave while the page closes; browsers carry no more than 64 KB past its end.
    keepalive: text.length < 60_000,
  }).catch(() => {
    throw new ServiceError('network', address);
  });
  const content = (await answer.json().catch(() => undefined)) as (Answer & { error?: string }) | undefined;
  if (!answer.ok || content === undefined)
    throw new ServiceError(content?.error ?? `status-${answer.status}`, address);
  return content;
}

/** The outside services (sign-in, push, analytics ...) are answered by the local back end under /services. */
export const callService = <Answer>(path: string, body?: unknown) => post<Answer>(serviceAddress(path), body);
