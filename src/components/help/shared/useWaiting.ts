import { useEffect } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';

/** Covers the application while a page waits for what it cannot do without. */
export function useWaiting(isWaiting: boolean) {
  const { setLoading } = useUIElements();
  useEffect(() => {
    if (!isWaiting) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);
}
