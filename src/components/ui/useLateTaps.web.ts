import { useEffect } from 'react';
import { DOUBLE_TAP } from './useSteadyPress';

/** For what lies over the page: the second tap of the double tap that closes it does nothing below. */
export const useLateTaps = () => useEffect(() => coverPage, []);

function coverPage() {
  const cover = document.createElement('div');
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  document.body.append(cover);
  setTimeout(() => cover.remove(), DOUBLE_TAP);
}
