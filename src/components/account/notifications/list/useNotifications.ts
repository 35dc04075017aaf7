import { useEffect, useState } from 'react';
import { ports } from '@/helpers/ports';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { storedEntries, storeEntries } from '../inbox/stored';
import { useInbox } from '../inbox/useInbox';
import { rowsOf, unreadIn, withRead, type NotificationEntry, type NotificationRow } from './model';

export function useNotifications() {
  const { allNotifications, setNotificationCount } = useAppCommonData();
  const { loadNotifications } = useInbox();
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

  const rows = entries && rowsOf(entries);
  const isEmpty = rows?.length === 0;
  const inbox = useLoad(
    'Notifications_load',
    async () => {
      const loaded = await loadNotifications();
      if (!loaded) throw new Error('The service has not told');
      return loaded;
    },
    { isLive: true, onAnswer: setEntries },
  );

  function read(at: number, link: string) {
    const next = withRead(entries ?? [], at);
    setEntries(next);
    setNotificationCount(unreadIn(next));
    void storeEntries(next);
    // Also keeps the campaign that the link came from.
    return ports.linkRouter?.handleOpenURL(link);
  }

  return {
    rows,
    /** How the load of a list stands that is empty so far. */
    inbox: isEmpty ? inbox.state : undefined,
    retry: inbox.retry,
    read: (at: number, link: string) => void read(at, link),
    follow(at: number, { link, type }: NotificationRow) {
      // For a link that only carries a campaign the router names no screen: the entry's own type does.
      const { routeName = type, id, isCall, mediaSource } = read(at, link) ?? {};
      ports.linkRouter?.pushTheView({ routeName, id: id || undefined, isCall, mediaSource });
    },
  };
}
