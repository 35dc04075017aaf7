import type { Pictures } from './types';

/** The streams that screens draw, apart from the call's own state so that a screen may come and go. */
export function createPictures() {
  let pictures: Pictures = {};
  const listeners = new Set<() => void>();
  return {
    now: () => pictures,
    show(changed: Pictures) {
      pictures = { ...pictures, ...changed };
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
