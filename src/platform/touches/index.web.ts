import { DOUBLE_TAP } from './doubleTap';

export { DOUBLE_TAP };

/** Something that lay over the page has closed: for a moment taps are meant for it, and do nothing below. */
export function holdTouches() {
  const cover = document.createElement('div');
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  document.body.append(cover);
  setTimeout(() => cover.remove(), DOUBLE_TAP);
}
