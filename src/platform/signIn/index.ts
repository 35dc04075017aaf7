import { callService } from '@/platform/localServices';
import { secrets } from '@/platform/secrets';

/** The signed-in user of the sign-in service. What fails rejects with an error that carries a `code`. */
export type SignInUser = { uid: string; getIdToken: (forceRefresh?: boolean) => Promise<string> };

type Session = { uid: string; refreshToken: string };

const SESSION_KEY = 'signInSession';

/** The service has ended the session: no token comes any more until the user signs in again. */
export const isSessionOver = (error: unknown) =>
  (error as { code?: unknown } | undefined)?.code === 'user-token-expired';

const observers = new Set<(user: SignInUser | null) => void>();
let restored: Promise<SignInUser | null> | undefined;

function userOf({ uid, refreshToken }: Session): SignInUser {
  let token: Promise<{ idToken: string; expiresAt: number }> | undefined;
  const renew = () => {
    const renewal = callService<{ idToken: string; expiresAt: number }>('sign-in/refresh', { refreshToken });
    token = renewal;
    renewal.catch(() => {
      if (token === renewal) token = undefined;
    });
    return renewal;
  };
  return {
    uid,
    getIdToken: async (forceRefresh = false) => {
      const known = forceRefresh ? undefined : await token?.catch(() => undefined);
      if (known && known.expiresAt > Date.now()) return known.idToken;
      return (await renew()).idToken;
    },
  };
}

function keptUser(text: string | null) {
  try {
    return text ? userOf(JSON.parse(text) as Session) : null;
  } catch {
    return null;
  }
}

/**
 * The present user; on the first call the session kept on the device is taken up. Fails while the device does
 * not let it be read, which says nothing about whether there is one.
 */
export function currentUser(): Promise<SignInUser | null> {
  if (restored) return restored;
  const reading = secrets.get(SESSION_KEY).then(keptUser);
  restored = reading;
  reading.catch(() => {
    if (restored === reading) restored = undefined;
  });
  return reading;
}

function change(user: SignInUser | null) {
  restored = Promise.resolve(user);
  for (const observer of observers) observer(user);
}

/** Runs the observer now with the present user, and again at every sign-in and sign-out. */
export function onUserChanged(observer: (user: SignInUser | null) => void) {
  let active = true;
  const begin = (user: SignInUser | null) => {
    if (!active) return;
    observers.add(observer);
    observer(user);
  };
  currentUser().then(begin, () => begin(null));
  return () => {
    active = false;
    observers.delete(observer);
  };
}

export async function signInWithCustomToken(customToken: string): Promise<SignInUser> {
  const session = await callService<Session>('sign-in', { customToken });
  await secrets.set(SESSION_KEY, JSON.stringify(session));
  const user = userOf(session);
  change(user);
  return user;
}

export async function signOut() {
  await secrets.remove(SESSION_KEY);
  change(null);
}
