import { inTime } from '@/common/inTime';
import { callService, ServiceError } from '@/platform/localServices';
import { currentUser } from '@/platform/signIn';

/**
 * A channel opens only to its patient. The service takes its keys in addresses, so our back end changes the user's
 * own token, which goes to nobody else, for a key that opens nothing but channels.
 */
export function createKey(apply: (key: string) => void) {
  let fetching: Promise<void> | undefined;

  async function request() {
    const idToken = await (await currentUser())?.getIdToken();
    try {
      apply((await callService<{ key: string }>('channels/access', { idToken })).key);
    } catch (error) {
      // Where nobody hands out keys the channels open without.
      if (!(error instanceof ServiceError && error.code === 'status-404')) throw error;
    }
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
