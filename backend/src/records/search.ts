/*
 * Hands out random tokens and lets a plain GET request search health records with such a token
 * alone. The two halves meet in a map in memory: the issuing side stores the signed-in account and
 * the checked owner, and the route reads both from there instead of from the request. Tokens are
 * therefore gone when the process ends.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Account, Person } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { HOUR } from '../core/dates.ts';
import { isFor, ownUhid } from './owners.ts';
import { recordsOf } from './store.ts';

/** Whose records a token opens; each lasts for an hour. */
const tokens = new Map<string, { account: Account; owner: Person | null; until: number }>();

export function getLumyxAuthToken(_: unknown, { uhid }: { uhid: string }, context: Context) {
  const owner = ownUhid(context, uhid);
  // Expired entries are swept only when a token is issued, so the route compares the time itself.
  for (const [token, { until }] of tokens) if (until < Date.now()) tokens.delete(token);
  const token = randomUUID();
  tokens.set(token, { account: signedIn(context), owner, until: Date.now() + HOUR });
  return { response: token };
}

/** The names that the search gives to kinds of records. */
const names: Record<string, string | undefined> = { TEST_REPORT: 'LABTEST' };

export function searchRoute(app: Hono) {
  app.get('/records/searchhealthrecord', (c) => {
    const found = tokens.get(c.req.query('authToken') ?? '');
    if (!found || found.until < Date.now()) return c.json({ errorCode: 401, errorMsg: 'INVALID_TOKEN' }, 401);
    const wanted = (c.req.query('healthrecordType') ?? '').toUpperCase();
    const text = (c.req.query('searchTerm') ?? '').trim().toLowerCase();
    // Kinds are renamed before the filter by type, so a TEST_REPORT record is found by asking for
    // LABTEST. Without a type every kind passes; a blank search term finds nothing.
    const response = recordsOf(found.account)
      .filter(({ owner }) => isFor(found.owner, owner))
      .map(({ id, documentId, kind, date, fields }) => ({
        id,
        documentId,
        healthrecordType: names[kind] ?? kind,
        date,
        ...fields,
      }))
      .filter(({ healthrecordType }) => !wanted || healthrecordType === wanted)
      .filter((record) => text && JSON.stringify(record).toLowerCase().includes(text));
    return c.json({ response });
  });
}
