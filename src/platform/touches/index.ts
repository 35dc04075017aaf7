import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

let heldAt = -Infinity;

/** To be called when a layer over the page closes: for a moment taps, still meant for it, do nothing below. */
export const holdTouches = () => {
  heldAt = performance.now();
};

/** Whether a tap was still meant for a layer that has just closed. The view around the whole application asks. */
export const isLateTap = () => performance.now() - heldAt < DOUBLE_TAP;
