import { forgetUser } from '@/common/session';
import { inTime } from '@/common/inTime';
import { CommonBugFender } from '@/platform/logging';
import { removeUserFiles } from '@/platform/files/userFiles';
import * as signIn from '@/platform/signIn';
import { storage } from '@/platform/storage';
import { refuseCalls } from '@/platform/voipPush';
import { clearWebStorage } from '@/platform/webPage/stored';
import type { AuthStore } from './authStore';
import { authorizeHttpClient } from './httpAuthorization';

const SIGN_OUT_LIMIT = 5000;

/**
 * Leaves nothing of the user: not with the sign-in service, in memory or on the device. Open login only after this
 * has resolved. A step that fails is recorded and does not keep the others from running.
 */
export async function signOut(auth: AuthStore) {
  const failures: unknown[] = [];
  const attempt = async (step: () => Promise<unknown>) => {
    try {
      await step();
    } catch (error) {
      failures.push(error);
    }
  };

  // Both at the same moment: while the profiles are still there, one of them would be selected again.
  const forgotten = forgetUser();
  auth.reset();
  await attempt(async () => refuseCalls());
  await attempt(() => authorizeHttpClient(''));
  await attempt(() => inTime(signIn.signOut(), 'Signing out', SIGN_OUT_LIMIT));
  failures.push(...(await forgotten));
  await attempt(async () => storage.removeMany(await storage.allKeys()));
  await attempt(removeUserFiles);
  await attempt(clearWebStorage);
  // What arrived while the steps above took their time was the last user's, too.
  failures.push(...(await forgetUser()));

  for (const failure of failures) void CommonBugFender('AuthProvider_signOut_try', failure);
}
