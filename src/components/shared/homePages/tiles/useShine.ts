/*
 * Moves a gleam across by one animated value that runs from 0 to 1, from which both opacity and
 * position are derived. A timer starts each run anew until the component goes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { SHINE_EVERY, SHINE_LASTS } from './shine';

/** Slides by on the phone's own animation thread, then rests out of sight. */
export function useShine() {
  const distance = useWindowDimensions().width - 75;
  // Made once and kept, so that new renders do not cut a running slide short.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: 1,
      duration: SHINE_LASTS,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    // The first slide starts after 3100 ms. Each lasts 2000 ms, which leaves 1100 ms of rest.
    const timer = setInterval(() => {
      progress.setValue(0);
      slide.reset();
      slide.start();
    }, SHINE_EVERY);
    return () => {
      clearInterval(timer);
      slide.stop();
    };
  }, [progress]);
  // Opacity is 0 at both ends, which hides the resting gleam and its jump back to the start.
  return {
    opacity: progress.interpolate({ inputRange: [0, 0.001, 0.999, 1], outputRange: [0, 1, 1, 0] }),
    transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) }],
  };
}
