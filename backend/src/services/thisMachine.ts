import { getConnInfo } from '@hono/node-server/conninfo';
import type { MiddlewareHandler } from 'hono';

const names = ['localhost', '127.0.0.1', '[::1]'];
const isHere = (origin: string) => URL.canParse(origin) && names.includes(new URL(origin).hostname);

/**
 * One-time codes, reported events and sending pushes are for the developer at this machine alone: not for who
 * comes through a proxy here, nor for a page from elsewhere in the developer's browser.
 */
export const fromThisMachine: MiddlewareHandler = async (c, next) => {
  const address = getConnInfo(c).remote.address ?? '';
  const isForwarded = ['forwarded', 'x-forwarded-for', 'x-forwarded-host', 'via'].some((name) =>
    c.req.header(name),
  );
  const origin = c.req.header('origin');
  const isAllowed =
    /^(127\.|::1$|::ffff:127\.)/.test(address) &&
    !isForwarded &&
    isHere(`http://${c.req.header('host') ?? ''}`) &&
    (origin === undefined || isHere(origin));
  if (!isAllowed) return c.json({ error: 'forbidden' }, 403);
  await next();
};
