import { inTime } from '@/common/inTime';
import { sameUser } from '@/common/session';
import {
  currentUser,
  isSessionOver,
  onUserChanged,
  signInWithCustomToken,
  type SignInUser,
} from '@/platform/signIn';
import type { AuthStore } from './authStore';
import { authorizeHttpClient } from './httpAuthorization';
import type { TokenEvent } from './tokenEvents';

const TOKEN_LIMIT = 10_000;

/**
 * Reads the user's id token from the sign-in service and makes it the token of every back-end call.
 * `onSessionOver` runs when none will come any more.
 */
export function createIdToken(auth: AuthStore, onSessionOver: () => Promise<void>) {
  let refresh: Promise<string> | undefined;

  async function adopt(token: string) {
    auth.change({ authToken: token });
    await authorizeHttpClient(token);
    return token;
  }

  /** A read that fails leaves nobody signed in towards the back end. */
  async function read(user: SignInUser, forced = false) {
    const check = sameUser();
    try {
      const token = await inTime(user.getIdToken(forced), 'Reading the id token', TOKEN_LIMIT);
      check();
      return await adopt(token);
    } catch (error) {
      check();
      await adopt('');
      if (isSessionOver(error)) await onSessionOver();
      throw error;
    }
  }

  const presentUser = () => inTime(currentUser(), 'Asking for the signed-in user', TOKEN_LIMIT);

  async function sendOtp(customToken: string) {
    auth.change({ isSendingOtp: true });
    try {
      const user = await inTime(signInWithCustomToken(customToken), 'Signing in');
      auth.change({ isSendingOtp: false, sendOtpError: false });
      return user;
    } catch (error) {
      auth.change({ isSendingOtp: false, sendOtpError: true });
      throw error;
    }
  }

  let stopObserving = () => {};

  /** Waits for the sign-in service to report its user, and gives up when none comes. Later it reports who leaves. */
  async function getFirebaseToken() {
    stopObserving();
    const arrival = new Promise<SignInUser>((resolve) => {
      stopObserving = onUserChanged((user) => {
        if (user) resolve(user);
        else void postTokenEvent('No user on Firebase');
      });
    });
    try {
      const user = await inTime(arrival, 'Waiting for the signed-in user');
      auth.change({ isSigningIn: true });
      const token = await read(user);
      void postTokenEvent('Authtoken Updated');
      return token;
    } catch (error) {
      auth.change({ signInError: true });
      throw error;
    } finally {
      auth.change({ isSigningIn: false });
    }
  }

  /** The present token, after a refresh that may be under way; nothing when nobody is signed in. */
  async function returnAuthToken() {
    if (refresh) await refresh;
    const user = await presentUser();
    if (user) return read(user);
    await adopt('');
    await onSessionOver();
    return undefined;
  }

  async function refreshIdToken(forced = false) {
    const user = await presentUser();
    if (!user) {
      void postTokenEvent('No user on Firebase');
      await onSessionOver();
      return '';
    }
    const token = await read(user, forced);
    void postTokenEvent('Authtoken Updated');
    return token;
  }

  /** One forced refresh for everybody who asks while it runs. Never fails: without a token it gives "". */
  function forceRefresh() {
    refresh ??= refreshIdToken(true)
      .catch(() => '')
      .finally(() => {
        refresh = undefined;
      });
    return refresh;
  }

  return { sendOtp, getFirebaseToken, returnAuthToken, refreshIdToken, forceRefresh };
}

async function postTokenEvent(event: TokenEvent) {
  try {
    const events = await (await import('./later')).tokenEvents();
    await events.postTokenEvent(event);
  } catch {
    // What only observes must not disturb a sign-in.
  }
}
