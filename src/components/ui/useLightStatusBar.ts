import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect } from 'react';

/** Colours what lies behind the phone's clock and writes that in white; without a colour both are as usual. */
export const PaintStatusBar = createContext<(color?: string) => void>(() => {});

/** For pages whose head is dark, while they are in front. */
export function useLightStatusBar(color: string) {
  const isFocused = useIsFocused();
  const paint = use(PaintStatusBar);
  useEffect(() => {
    if (!isFocused) return undefined;
    paint(color);
    return () => paint();
  }, [isFocused, paint, color]);
}
