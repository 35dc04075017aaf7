import { createListeners } from './listeners';

/** Milliseconds within which several causes count as one. */
const TOGETHER = 1000;

const listeners = createListeners();
let count = 0;
let waiting: ReturnType<typeof setTimeout> | undefined;

/**
 * To be called whenever the back end may hold something else than open pages show: a change of ours has ended, the
 * application or the connection is back, or a message has come.
 */
export function tellNews() {
  count++;
  waiting ??= setTimeout(() => {
    waiting = undefined;
    listeners.tell();
  }, TOGETHER);
}

/** Who has asked since the last news knows it, also before the listeners hear of it. */
export const newsCount = () => count;

export const onNews = listeners.add;
