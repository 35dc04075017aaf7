import { useLayoutEffect } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';

/** Covers the application while a page waits for what it cannot do without. */
export function useWaiting(isWaiting: boolean) {
  const { setLoading } = useUIElements();
  // What has arrived can be touched as soon as it shows.
  useLayoutEffect(() => {
    if (!isWaiting) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);
}
