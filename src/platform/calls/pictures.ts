import { createListeners } from '@/common/listeners';
import type { Pictures } from './types';

/** The streams that screens draw, apart from the call's own state so that a screen may come and go. */
export function createPictures() {
  let pictures: Pictures = {};
  const listeners = createListeners();
  return {
    now: () => pictures,
    show(changed: Pictures) {
      pictures = { ...pictures, ...changed };
      listeners.tell();
    },
    subscribe: listeners.add,
  };
}
