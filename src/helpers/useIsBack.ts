import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** True once the user has come back to a screen that they had left for another. */
export function useIsBack() {
  const isFocused = useIsFocused();
  const [wasLeft, setWasLeft] = useState(false);
  if (!isFocused && !wasLeft) setWasLeft(true);
  return isFocused && wasLeft;
}
