import { FirstRoutes } from '@/common/firstRoutes';
import { login } from '@/config/strings/login';
import { goTo } from '@/helpers/goTo';
import { showAlert } from '@/platform/alerts';
import { postLogoutRequired } from './tokenEvents';

/** Without a session nothing loads any more: the user comes to login, and hears why. */
export async function leaveLostSession(signOut: () => Promise<void>) {
  await postLogoutRequired().catch(() => {});
  await signOut();
  goTo({ name: FirstRoutes.Login, isReset: true });
  showAlert(login.session_over, login.session_over_text);
}
