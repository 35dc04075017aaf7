import { useEffect } from 'react';

/**
 * Where a dialog closes and what had the focus before is gone, the screen below gets it. An open dialog that takes
 * another name, and with it other content, draws it in again.
 */
export const useKeptFocus = (name?: string) =>
  useEffect(() => {
    const focusScreen = () => {
      if (document.activeElement !== document.body) return;
      const screen = [...document.querySelectorAll('main')].findLast((one) => one.checkVisibility());
      screen?.focus({ preventScroll: true });
    };
    return () => void setTimeout(focusScreen);
  }, [name]);
