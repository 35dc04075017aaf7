/*
 * Feeds the bell and the notification list from two sources. The stored entries give a quick
 * count; the server's entries are then combined with the stored ones, shown and written back for
 * the next time. Run the count before the full load, since both set the same number.
 */
import { notifcationsApi } from '@/api/delivery';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { StorageKeys } from '@/common/storageKeys';
import { unreadIn, type NotificationEntry } from '@/components/account/notifications/list/model';
import { storage } from '@/platform/storage';
import { withReadState } from './notifications';

const KEY = 'allNotification';
const MOST = 40;

async function storedEntries() {
  try {
    // Nothing stored parses to null, which is no array, so it ends as undefined just like
    // unreadable text.
    const stored: unknown = JSON.parse((await storage.get(KEY)) ?? 'null');
    return Array.isArray(stored) ? (stored as NotificationEntry[]) : undefined;
  } catch {
    return undefined;
  }
}

/** What the bell counts and the notification screen lists. */
export function useNotifications() {
  const { setNotificationCount, setAllNotifications } = useAppCommonData();
  const { returnAuthToken } = useAuth();

  return {
    async loadNotificationCount() {
      const stored = await storedEntries();
      if (stored) setNotificationCount(unreadIn(stored));
    },

    async loadNotifications() {
      const phoneNumber = await storage.get(StorageKeys.phoneNumber);
      const token = await returnAuthToken();
      if (!phoneNumber || !token) return;
      const { data } = await notifcationsApi({ phone: `91${phoneNumber}`, size: MOST }, token);
      const sent = data?.data;
      // Somebody else may have signed in meanwhile.
      if (!Array.isArray(sent) || (await storage.get(StorageKeys.phoneNumber)) !== phoneNumber) return;
      // Storage is read after the answer has come, so changes made during the request are taken
      // in.
      const entries = withReadState(sent, (await storedEntries()) ?? []);
      setNotificationCount(unreadIn(entries));
      setAllNotifications(entries);
      await storage.set(KEY, JSON.stringify(entries));
    },
  };
}
