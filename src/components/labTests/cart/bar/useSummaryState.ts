import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useBackPress } from '@/components/ui/useBackPress';

/** Closes the summary on the back key, and with the last item: the next one must not open it again. */
export function useSummaryState(isOpen: boolean, itemCount: number, close: () => void) {
  const isFocused = useIsFocused();
  useBackPress(isOpen && itemCount > 0 && isFocused, close);

  const lastCount = useRef(itemCount);
  const closeEmptied = useEffectEvent(() => {
    if (isOpen) close();
  });
  useEffect(() => {
    const isEmptied = lastCount.current > 0 && itemCount === 0;
    lastCount.current = itemCount;
    if (isEmptied) closeEmptied();
  }, [itemCount]);
}
