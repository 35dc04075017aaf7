import { useSyncExternalStore } from 'react';

/** News of a consult room that other screens cover, with the way back to it. */
type RoomNews = { text: string; hint: string; open: () => void; endCall?: () => void };

let latest: RoomNews | undefined;
const listeners = new Set<() => void>();

function show(news?: RoomNews) {
  latest = news;
  for (const listener of listeners) listener();
}

/** Shows news on other screens. Returns a function that takes them away. */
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
