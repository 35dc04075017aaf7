import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onConnectionChanged } from '@/platform/network';

const EVERY = 10_000;

/** Asks again and again while the page is in front, and at once when the network is back. */
export function useAskAgain(isNeeded: boolean, ask: () => void) {
  const isActive = useIsFocused() && isNeeded;
  const again = useEffectEvent(ask);
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => again(), EVERY);
    const stopListening = onConnectionChanged((isConnected) => isConnected && again());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isActive]);
}
