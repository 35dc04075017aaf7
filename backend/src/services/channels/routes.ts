/*
 * Speaks the chat protocol over HTTP: long polling for news, publishing, signals, history and
 * presence. A client first trades its id token for a key, which it then sends as `auth` with its
 * name as `uuid`; `forOwnPatient` checks both before a handler runs. What is said goes through
 * `take` into the log, which wakes requests waiting in `waitFor`. Subscribing also marks the
 * patient as present and lets the automatic doctor attend, so a poll does more than read.
 */
import { unzipSync } from 'node:zlib';
import type { Context, Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import { contextOf, originOf } from '../../core/context.ts';
import { record } from '../../core/outbox.ts';
import { appointmentsOn, newChannelKey } from './access.ts';
import { attend } from '../doctor/automatic.ts';
import { recall } from '../doctor/past.ts';
import { entriesOf, newToken, post, waitFor, type Entry } from './log.ts';
import { enter, leave, listen, presentOn } from './presence.ts';

/** How long a listener waits for something new before it asks again. */
const LONGEST = 30_000;
/**
 * Both the default and the ceiling for the entries of one channel in a history answer.
 */
const PAGE = 100;

const channelsIn = (c: Context) => (c.req.param('channels') ?? '').split(',');
const senderOf = (c: Context) => c.req.query('uuid') ?? '';

/** Patients reach only the channels of their own appointments, and only under their own names. */
const forOwnPatient = createMiddleware(async (c, next) => {
  // One channel that is not the patient's own refuses the whole request, even if the others are.
  const key = c.req.query('auth') ?? '';
  const isAllowed = channelsIn(c).every((channel) => appointmentsOn(channel, key, senderOf(c)).length > 0);
  if (!isAllowed)
    return c.json({ status: 403, error: true, service: 'Access Manager', message: 'Forbidden' }, 403);
  await next();
});

/**
 * Only signals carry `e`; for other messages the field is absent, not zero.
 */
const envelope = ({ token, channel, sender, message, isSignal }: Entry) => ({
  c: channel,
  d: message,
  i: sender,
  p: { t: token, r: 1 },
  ...(isSignal && { e: 1 }),
});

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

async function bodyOf(c: Context) {
  // Gzip begins with 0x1f and zlib usually with 0x78. The limit makes `unzipSync` throw instead of
  // unpacking a small body into a huge one.
  const body = Buffer.from(await c.req.arrayBuffer());
  // Phones and browsers pack in different ways, and no JSON begins like either.
  const isPacked = body[0] === 0x1f || body[0] === 0x78;
  return String(isPacked ? unzipSync(body, { maxOutputLength: 100_000 }) : body);
}

/** Takes what a patient says. What reaches the doctor can be read where the events of the application are. */
function take(c: Context, text: string, isSignal = false) {
  const { store, meta = 'null', auth = '' } = c.req.query();
  // Only the first channel is written to, even if the address names several.
  const [channel = ''] = channelsIn(c);
  const [appointment] = appointmentsOn(channel, auth, senderOf(c));
  try {
    // Message and `meta` are both parsed before `post`, so broken JSON in either stores nothing
    // and gives 400. Signals may be plain values, other messages may not.
    const message: unknown = JSON.parse(text);
    if (!isSignal && !isRecord(message)) return c.json([0, 'Not a record', '0'], 400);
    const options = { isSignal, isStored: store !== '0', meta: JSON.parse(meta) as unknown };
    const token = post(channel, senderOf(c), message, options);
    if (!isSignal)
      record(appointment!.account.mobile, { service: 'doctor', name: 'CHANNEL', data: { channel, message } });
    return c.json([1, 'Sent', token]);
  } catch {
    return c.json([0, 'Invalid JSON', '0'], 400);
  }
}

/** The service over which patients and doctors write to each other, as its published client speaks to it. */
export function channels(app: Hono) {
  app.post('/services/channels/access', async (c) => {
    const { idToken = '' } = await c.req.json<{ idToken?: string }>();
    const key = newChannelKey(idToken);
    return key ? c.json({ key }) : c.json({ error: 'user-token-expired' }, 401);
  });
  app.get('/time/0', (c) => c.json([Number(newToken())]));

  app.get('/v2/subscribe/:key/:channels/0', forOwnPatient, async (c) => {
    const after = c.req.query('tt') ?? '0';
    const { signal } = c.req.raw;
    const names = channelsIn(c);
    const me = senderOf(c);
    // The first request of a client: it gets a starting token at once and sends it back as `tt`
    // next time, to hear only what came later.
    if (after === '0') {
      for (const name of names) enter(name, me);
      return c.json({ t: { t: newToken(), r: 1 }, m: [] });
    }
    for (const name of names) {
      // Presence outlasts the longest wait by five seconds, so nobody seems gone while their
      // request is still open.
      enter(name, me, Date.now() + LONGEST + 5_000);
      for (const one of appointmentsOn(name, c.req.query('auth') ?? '', me))
        void attend(one, originOf(contextOf(c.req.raw)));
    }
    // Counted per request, because two phones may share a name and one that ends must not remove
    // the other.
    const ends = names.map((name) => listen(name, me));
    const heard = await waitFor(names, after, { signal, limit: LONGEST });
    for (const end of ends) end();
    // Who listens on asks again at once; who broke off may have lost the connection, or have left.
    for (const name of names)
      if (presentOn(name).includes(me)) enter(name, me, Date.now() + (signal.aborted ? 5_000 : 15_000));
    // When the wait ends without news, the client gets its own token back and asks again from the
    // same point, so nothing is skipped.
    return c.json({ t: { t: heard.at(-1)?.token ?? after, r: 1 }, m: heard.map(envelope) });
  });

  const publish = '/publish/:publishKey/:key/0/:channels/0';
  app.post(publish, forOwnPatient, async (c) => take(c, await bodyOf(c)));
  app.get(`${publish}/:message`, forOwnPatient, (c) => take(c, c.req.param('message')));
  app.get('/signal/:publishKey/:key/0/:channels/0/:message', forOwnPatient, (c) =>
    take(c, c.req.param('message'), true),
  );

  app.get('/v3/history/sub-key/:key/channel/:channels', forOwnPatient, (c) => {
    const { start, end = '0', max, auth = '' } = c.req.query();
    const appointments = channelsIn(c).flatMap((name) => appointmentsOn(name, auth, senderOf(c)));
    recall(appointments, originOf(contextOf(c.req.raw)));
    // Takes the newest entries in the range, oldest first. `start` is excluded and `end` included,
    // so the oldest token of one page, sent as `start`, gives the page before without a repeat.
    // `max` of 25 gives 25, while 500, 0 or none gives 100.
    const page = (channel: string) =>
      entriesOf(channel)
        .filter(({ isStored: stays, token }) => stays && token >= end && (!start || token < start))
        .slice(-Math.min(Number(max) || PAGE, PAGE))
        .map(({ message, meta, token, sender }) => ({
          message,
          meta,
          timetoken: token,
          uuid: sender,
          message_type: null,
        }));
    return c.json({
      status: 200,
      error: false,
      error_message: '',
      channels: Object.fromEntries(channelsIn(c).map((channel) => [channel, page(channel)])),
    });
  });

  const presence = '/v2/presence/sub-key/:key/channel/:channels';
  const done = { status: 200, message: 'OK', service: 'Presence' };
  app.get(presence, forOwnPatient, (c) => {
    const uuids = presentOn(channelsIn(c)[0]!);
    return c.json({ ...done, uuids, occupancy: uuids.length });
  });
  app.get(`${presence}/heartbeat`, forOwnPatient, (c) => {
    // Without a time of its own, this holds for the default span of `enter`.
    for (const channel of channelsIn(c)) enter(channel, senderOf(c));
    return c.json(done);
  });
  app.get(`${presence}/leave`, forOwnPatient, (c) => {
    // Removes only the entry with a time limit; a name whose subscribe request is still open goes
    // on counting as present.
    for (const channel of channelsIn(c)) leave(channel, senderOf(c));
    return c.json(done);
  });
}
