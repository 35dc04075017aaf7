import { useSyncExternalStore } from 'react';

const wish = matchMedia('(prefers-reduced-motion: reduce)');

function subscribe(onChange: () => void) {
  wish.addEventListener('change', onChange);
  return () => wish.removeEventListener('change', onChange);
}

/** Whether what moves by itself must rest. Browsers do not tell who has the page read out. */
export const useStandsStill = () => useSyncExternalStore(subscribe, () => wish.matches);
