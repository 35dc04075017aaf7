import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useUIElements } from './UIElementsContext';

/** Covers the application while the page that shows waits for what it cannot do without. */
export function useWaiting(isWaiting: boolean) {
  const { setLoading } = useUIElements();
  const isCovered = useIsFocused() && isWaiting;
  // What has arrived can be touched as soon as it shows.
  useLayoutEffect(() => {
    if (!isCovered) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isCovered, setLoading]);
}
