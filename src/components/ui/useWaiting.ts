import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useUIElements } from './UIElementsContext';

/** Shows the global loader while the page is in front and waits for something that it cannot do without. */
export function useWaiting(isWaiting: boolean) {
  const { setLoading } = useUIElements();
  const isCovered = useIsFocused() && isWaiting;
  // Before the screen is drawn, so that an answer can be touched as soon as it shows.
  useLayoutEffect(() => {
    if (!isCovered) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isCovered, setLoading]);
}
