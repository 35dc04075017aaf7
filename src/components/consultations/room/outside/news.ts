import { useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';

/** News of a consult room that other screens cover, with the way back to it. */
type RoomNews = { text: string; hint?: string; open: () => void; endCall?: () => void };

let latest: RoomNews | undefined;
const listeners = createListeners();

function show(news?: RoomNews) {
  latest = news;
  listeners.tell();
}

/** Shows news on other screens. Returns a function that takes them away. */
export function tellOutside(news: RoomNews) {
  show(news);
  return () => {
    if (latest === news) show();
  };
}

export const useRoomNews = () => useSyncExternalStore(listeners.add, () => latest);
