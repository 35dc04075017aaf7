import { StorageKeys } from '@/common/storageKeys';
import { FirstRoutes } from '@/common/firstRoutes';
import { login } from '@/config/strings/login';
import { goTo } from '@/helpers/goTo';
import { showAlert } from '@/platform/alerts';
import { storage } from '@/platform/storage';
import { postLogoutRequired } from './tokenEvents';

/** Whether the application goes on as somebody's, who may also be in the middle of their sign-up. */
export async function isInUse() {
  const [userLoggedIn, ...signUps] = await storage.getMany([
    StorageKeys.userLoggedIn,
    StorageKeys.signUp,
    StorageKeys.multiSignUp,
  ]);
  return Boolean(userLoggedIn) || signUps.includes('true');
}

/** Without a session nothing loads any more: the user comes to login, and hears why. */
export async function leaveLostSession(signOut: () => Promise<void>) {
  await postLogoutRequired().catch(() => {});
  await signOut();
  goTo({ name: FirstRoutes.Login, isReset: true });
  showAlert(login.session_over, login.session_over_text);
}
