import { useEffect, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ports } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { unreadIn, withRead, type NotificationEntry, type NotificationRow } from './model';

const KEY = 'allNotification';

/** Home keeps the list there, with what was read of it. */
async function storedEntries() {
  try {
    const stored = JSON.parse((await storage.get(KEY)) ?? 'null') as NotificationEntry[] | null;
    return Array.isArray(stored) ? stored : undefined;
  } catch {
    return undefined;
  }
}

export function useNotifications() {
  const { allNotifications, setNotificationCount } = useAppCommonData();
  const [entries, setEntries] = useState<NotificationEntry[]>();

  useEffect(() => {
    let isLatest = true;
    void storedEntries().then((stored) => {
      if (isLatest) setEntries(stored ?? (allNotifications as NotificationEntry[]));
    });
    return () => {
      isLatest = false;
    };
  }, [allNotifications]);

  function read(at: number, link: string) {
    const next = withRead(entries ?? [], at);
    setEntries(next);
    setNotificationCount(unreadIn(next));
    void storage.set(KEY, JSON.stringify(next)).catch(() => {});
    // Also keeps the campaign that the link came from.
    return ports.linkRouter?.handleOpenURL(link);
  }

  return {
    /** Absent until they are loaded. */
    entries,
    read: (at: number, link: string) => void read(at, link),
    follow(at: number, { link, type }: NotificationRow) {
      // Of a link that only adds its campaign the router names no screen.
      const { routeName = type, id, isCall, mediaSource } = read(at, link) ?? {};
      ports.linkRouter?.pushTheView({ routeName, id: id || undefined, isCall, mediaSource });
    },
  };
}
