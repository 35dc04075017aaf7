import { notifcationsApi } from '@/api/delivery';
import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { unreadIn } from '../list/model';
import { withReadState } from './readState';
import { storedEntries, storeEntries } from './stored';

const MOST = 40;

/** Loads the notifications that the notification screen lists, and counts the unread ones for the bell. */
export function useInbox() {
  const { setNotificationCount, setAllNotifications } = useAppCommonData();
  const { returnAuthToken } = useAuth();

  return {
    async loadNotificationCount() {
      const stored = await storedEntries();
      if (stored) setNotificationCount(unreadIn(stored));
    },

    /** Resolves with undefined when the service gave no list. */
    async loadNotifications() {
      const phoneNumber = await storage.get(StorageKeys.phoneNumber);
      const token = await returnAuthToken();
      if (!phoneNumber || !token) return undefined;
      const { data } = await notifcationsApi({ phone: `91${phoneNumber}`, size: MOST }, token);
      const sent = data?.data;
      // Somebody else may have signed in meanwhile.
      if (!Array.isArray(sent) || (await storage.get(StorageKeys.phoneNumber)) !== phoneNumber)
        return undefined;
      const entries = withReadState(sent, (await storedEntries()) ?? []);
      // Stored first: whoever reacts to the new list reads it from the device.
      await storeEntries(entries);
      setNotificationCount(unreadIn(entries));
      setAllNotifications(entries);
      return entries;
    },
  };
}
