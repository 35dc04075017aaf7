import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back';

/** While active, the back key runs the handler and does nothing else. */
export function useBackPress(active: boolean, handler: () => void) {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!active) return undefined;
    return onBackPress(() => {
      handle();
      return true;
    });
  }, [active]);
}
