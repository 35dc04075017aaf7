import { useEffect } from 'react';
import { DOUBLE_TAP } from './useSteadyPress';

let closedAt = -Infinity;

const close = () => {
  closedAt = performance.now();
};

/** For what lies over the page: the second tap of the double tap that closes it does nothing below. */
export const useLateTaps = () => useEffect(() => close, []);

export const isLateTap = () => performance.now() - closedAt < DOUBLE_TAP;
