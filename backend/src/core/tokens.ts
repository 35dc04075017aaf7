/*
 * Signs users in through a chain of tokens: a custom token buys a session, and the session buys id
 * tokens, which lead back to a mobile number. Custom and id tokens are random texts looked up in
 * maps in memory, so a restart ends them. A session is kept nowhere: it is the text
 * `mobile.nonce.signature`, which the key on disk can check again after a restart.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { HOUR, MINUTE } from './dates.ts';

const text = () => randomBytes(24).toString('base64url');

/** Custom tokens are exchanged once for a session; a session renews its short-lived id tokens. */
const customTokens = new Map<string, { mobile: string; expiresAt: number }>();
const idTokens = new Map<string, { mobile: string; expiresAt: number }>();

/** The key is kept between runs, so that a restart of the back end signs nobody out. */
function readKey() {
  const folder = new URL('../../../.generated/', import.meta.url);
  const file = new URL('session-key', folder);
  mkdirSync(folder, { recursive: true });
  try {
    // `wx` fails where the file exists, so a later run falls through to reading the key of the
    // first.
    writeFileSync(file, text(), { flag: 'wx', mode: 0o600 });
  } catch {
    // The key file exists already.
  }
  return readFileSync(file);
}
const key = readKey();
const signature = (session: string) => createHmac('sha256', key).update(session).digest('base64url');

function mobileOfSession(refreshToken: string) {
  const [mobile = '', nonce = '', signed = ''] = refreshToken.split('.');
  const [given, right] = [signed, signature(`${mobile}.${nonce}`)].map((one) => Buffer.from(one));
  // `timingSafeEqual` throws on unequal lengths, so these are compared first; a token with missing
  // parts ends as undefined here.
  return given!.length === right!.length && timingSafeEqual(given!, right!) ? mobile : undefined;
}

export function newCustomToken(mobile: string) {
  const token = text();
  customTokens.set(token, { mobile, expiresAt: Date.now() + 5 * MINUTE });
  return token;
}

export function sessionFor(customToken: string) {
  const found = customTokens.get(customToken);
  // Deleted before its time is checked, so that even a late attempt uses the token up.
  customTokens.delete(customToken);
  if (!found || found.expiresAt < Date.now()) return undefined;
  const session = `${found.mobile}.${text()}`;
  return { uid: found.mobile, refreshToken: `${session}.${signature(session)}` };
}

export function newIdToken(refreshToken: string) {
  const mobile = mobileOfSession(refreshToken);
  if (!mobile) return undefined;
  const now = Date.now();
  // Making a token sweeps out the expired ones, which keeps the map from growing for ever.
  for (const [token, { expiresAt }] of idTokens) if (expiresAt < now) idTokens.delete(token);
  const idToken = text();
  const expiresAt = now + HOUR;
  idTokens.set(idToken, { mobile, expiresAt });
  return { idToken, expiresAt };
}

export function mobileOfIdToken(token: string) {
  const found = idTokens.get(token);
  return found && found.expiresAt > Date.now() ? found.mobile : undefined;
}
