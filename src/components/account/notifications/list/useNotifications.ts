import { useEffect, useEffectEvent, useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { ports } from '@/helpers/ports';
import { useAppCommonData } from '@/providers/AppCommonData';
import { storedEntries, storeEntries } from '../inbox/stored';
import { useInbox } from '../inbox/useInbox';
import { rowsOf, unreadIn, withRead, type NotificationEntry, type NotificationRow } from './model';

export function useNotifications() {
  const { allNotifications, setNotificationCount } = useAppCommonData();
  const { loadNotifications } = useInbox();
  const { run } = useNewestWins();
  const [entries, setEntries] = useState<NotificationEntry[]>();
  const [answer, setAnswer] = useState<'none' | 'failure'>();

  useEffect(() => {
    let isLatest = true;
    void storedEntries().then((stored) => {
      if (isLatest) setEntries(stored ?? (allNotifications as NotificationEntry[]));
    });
    return () => {
      isLatest = false;
    };
  }, [allNotifications]);

  const load = () =>
    run(loadNotifications, {
      onAnswer(loaded) {
        if (loaded) setEntries(loaded);
        setAnswer(loaded ? 'none' : 'failure');
      },
      onFailure: () => setAnswer('failure'),
    });

  // Home may have failed to load the list: that there is none is for the service to say.
  const rows = entries && rowsOf(entries);
  const isEmpty = rows?.length === 0;
  const ask = useEffectEvent(load);
  useEffect(() => {
    if (isEmpty) ask();
  }, [isEmpty]);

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
    /** What the service has said of an empty list; nothing while it is asked. */
    answer: isEmpty ? answer : undefined,
    retry() {
      setAnswer(undefined);
      load();
    },
    read: (at: number, link: string) => void read(at, link),
    follow(at: number, { link, type }: NotificationRow) {
      // Of a link that only adds its campaign the router names no screen.
      const { routeName = type, id, isCall, mediaSource } = read(at, link) ?? {};
      ports.linkRouter?.pushTheView({ routeName, id: id || undefined, isCall, mediaSource });
    },
  };
}
