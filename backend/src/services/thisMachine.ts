import { getConnInfo } from '@hono/node-server/conninfo';
import type { MiddlewareHandler } from 'hono';

/** One-time codes, reported events and sending pushes are for the developer at this machine alone. */
export const fromThisMachine: MiddlewareHandler = async (c, next) => {
  const address = getConnInfo(c).remote.address ?? '';
  if (!/^(127\.|::1$|::ffff:127\.)/.test(address)) return c.json({ error: 'forbidden' }, 403);
  await next();
};
