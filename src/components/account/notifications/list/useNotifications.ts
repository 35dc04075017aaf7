import { useEffect, useState } from 'react';
import { ports } from '@/helpers/ports';
import { useAppCommonData } from '@/providers/AppCommonData';
import { storedEntries, storeEntries } from '../inbox/stored';
import { rowsOf, unreadIn, withRead, type NotificationEntry, type NotificationRow } from './model';

/** The notifications that home has loaded. */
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
    void storeEntries(next);
    // Also keeps the campaign that the link came from.
    return ports.linkRouter?.handleOpenURL(link);
  }

  return {
    rows: entries && rowsOf(entries),
    read: (at: number, link: string) => void read(at, link),
    follow(at: number, { link, type }: NotificationRow) {
      // For a link that only carries a campaign the router names no screen: the entry's own type does.
      const { routeName = type, id, isCall, mediaSource } = read(at, link) ?? {};
      ports.linkRouter?.pushTheView({ routeName, id: id || undefined, isCall, mediaSource });
    },
  };
}
