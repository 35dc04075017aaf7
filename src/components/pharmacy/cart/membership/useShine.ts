/*
 * Slides a light sideways in a loop on native platforms, giving back a style for an `Animated`
 * view.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SHINE } from './shine';

export function useShine() {
  const [progress] = useState(() => new Animated.Value(0));
  // Each round rests 1500 ms, then slides for 1000; unmounting stops the loop.
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: SHINE.distance,
      duration: SHINE.lasts,
      delay: SHINE.rests,
      useNativeDriver: true,
      isInteraction: false,
    });
    const shine = Animated.loop(slide, { iterations: SHINE.times });
    shine.start();
    return () => shine.stop();
  }, [progress]);
  return { transform: [{ translateX: progress }] };
}
