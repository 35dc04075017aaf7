import { useSyncExternalStore } from 'react';

/** What goes on in a consult room that other screens cover, and how its user comes back to it. */
type RoomNews = { text: string; hint: string; open: () => void; endCall?: () => void };

let latest: RoomNews | undefined;
const listeners = new Set<() => void>();

function show(news?: RoomNews) {
  latest = news;
  for (const listener of listeners) listener();
}

/** Returns what takes it back. */
export function tellOutside(news: RoomNews) {
  show(news);
  return () => {
    if (latest === news) show();
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useRoomNews = () => useSyncExternalStore(subscribe, () => latest);
