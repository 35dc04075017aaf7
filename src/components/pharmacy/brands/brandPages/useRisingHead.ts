import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

/** Moves a header up as the list below it is scrolled, by at most `height`. */
export function useRisingHead(height: number) {
  const [offset] = useState(() => new Animated.Value(0));
  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      offset.setValue(nativeEvent.contentOffset.y),
    /** Brings the header back down for another list, which begins at its top. */
    lower: () => offset.setValue(0),
    translateY: offset.interpolate({
      inputRange: [0, Math.max(1, height)],
      outputRange: [0, -height],
      extrapolate: 'clamp',
    }),
  };
}
