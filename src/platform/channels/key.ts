import { inTime } from '@/common/inTime';
import { settings } from '@/config/settings';
import { callService } from '@/platform/localServices';
import { currentUser } from '@/platform/signIn';

/**
 * The local back end opens a channel only to its patient. The service takes its keys in addresses, so the user's
 * own token is changed for one that opens nothing else. It goes to no other service.
 */
export function createKey(apply: (key: string) => void) {
  let fetching: Promise<void> | undefined;

  async function request() {
    if (settings.chat !== settings.localBackend) return;
    const idToken = await (await currentUser())?.getIdToken();
    apply((await callService<{ key: string }>('channels/access', { idToken })).key);
  }

  return {
    ready() {
      const current = (fetching ??= inTime(request(), 'Opening the channels'));
      current.catch(() => {
        if (fetching === current) fetching = undefined;
      });
      return current;
    },
    /** Forgets the present key, which the service refuses, so that `ready` fetches a new one. */
    renew: () => void (fetching = undefined),
  };
}
