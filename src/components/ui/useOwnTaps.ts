import { useEffect, useId } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { isStrayTap, tellGone } from '@/platform/touches';

/** For all that can be pressed: the second tap of a double tap counts only for what took the first, in the same state. */
export function useOwnTaps(onPress: PressableProps['onPress'], ...state: unknown[]) {
  const on = [useId(), ...state].join();
  useEffect(() => () => tellGone(on), [on]);
  if (!onPress) return undefined;
  return (event: GestureResponderEvent) => {
    if (!isStrayTap(on, event.nativeEvent)) onPress(event);
  };
}
