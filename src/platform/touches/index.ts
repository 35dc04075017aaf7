import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

let heldUntil = -Infinity;
let tappedAt = -Infinity;

/** To be called when a layer over the page closes: for a moment taps, still meant for it, do nothing below. */
export const holdTouches = () => {
  heldUntil = performance.now() + DOUBLE_TAP;
};

/** To be called when a page or a layer has come up: the second tap of the double tap that opened it does nothing there. */
export const holdSecondTap = () => {
  heldUntil = Math.max(heldUntil, tappedAt + DOUBLE_TAP);
};

/** Whether a tap was still meant for what stood there before. The view around the whole application asks. */
export const isLateTap = () => {
  const now = performance.now();
  if (now < heldUntil) return true;
  tappedAt = now;
  return false;
};
