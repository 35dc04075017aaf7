import { randomBytes } from 'node:crypto';

const HOUR = 3_600_000;
const text = () => randomBytes(24).toString('base64url');

/** Custom tokens are exchanged once for a session; a session renews its short-lived id tokens. */
const customTokens = new Map<string, { mobile: string; expiresAt: number }>();
const sessions = new Map<string, string>();
const idTokens = new Map<string, { mobile: string; expiresAt: number }>();

export function newCustomToken(mobile: string) {
  const token = text();
  customTokens.set(token, { mobile, expiresAt: Date.now() + 5 * 60_000 });
  return token;
}

export function sessionFor(customToken: string) {
  const found = customTokens.get(customToken);
  customTokens.delete(customToken);
  if (!found || found.expiresAt < Date.now()) return undefined;
  const refreshToken = text();
  sessions.set(refreshToken, found.mobile);
  return { uid: found.mobile, refreshToken };
}

export function newIdToken(refreshToken: string) {
  const mobile = sessions.get(refreshToken);
  if (!mobile) return undefined;
  const now = Date.now();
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

/** Makes an id token count as expired, as time would. */
export const expireIdToken = (token: string) => idTokens.delete(token);
