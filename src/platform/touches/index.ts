import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

let heldAt = -Infinity;

/** Something that lay over the page has closed: for a moment taps are meant for it, and do nothing below. */
export const holdTouches = () => {
  heldAt = performance.now();
};

/** Asked by the view around everything. */
export const isLateTap = () => performance.now() - heldAt < DOUBLE_TAP;
