import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

/** To be called when a layer over the page closes: for a moment taps, still meant for it, do nothing below. */
export function holdTouches() {
  const cover = document.createElement('div');
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  document.body.append(cover);
  setTimeout(() => cover.remove(), DOUBLE_TAP);
}
