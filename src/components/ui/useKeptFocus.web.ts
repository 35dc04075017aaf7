import { useEffect } from 'react';

/** Where a dialog closes and what had the focus before is gone, the screen below gets it. */
export const useKeptFocus = () =>
  useEffect(() => {
    const focusScreen = () => {
      if (document.activeElement !== document.body) return;
      const screen = [...document.querySelectorAll('main')].findLast((one) => one.checkVisibility());
      screen?.focus({ preventScroll: true });
    };
    return () => void setTimeout(focusScreen);
  }, []);
