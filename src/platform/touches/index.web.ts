import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

let tappedAt = -Infinity;
addEventListener('pointerdown', () => (tappedAt = performance.now()), true);

/** To be called when a layer over the page closes: for a moment taps, still meant for it, do nothing below. */
export function holdTouches(milliseconds = DOUBLE_TAP) {
  const cover = document.createElement('div');
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  document.body.append(cover);
  setTimeout(() => cover.remove(), milliseconds);
}

/** To be called when a page or a layer has come up: the second tap of the double tap that opened it does nothing there. */
export function holdSecondTap() {
  const left = tappedAt + DOUBLE_TAP - performance.now();
  if (left > 0) holdTouches(left);
}
