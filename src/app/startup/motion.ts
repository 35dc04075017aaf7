/*
 * Supplies animated transforms for views. useMotion holds one Animated.Value and one animation for
 * each mounted component, starts it after mounting and stops it on unmounting. The exported hooks
 * define the animation and turn its value into a scale or a rotation.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const useNativeDriver = true;

function useMotion(initial: number, animate: (value: Animated.Value) => Animated.CompositeAnimation) {
  // The initializer runs once, so value and motion stay the same objects across renders. Built on
  // each render, motion would change and the effect would restart it.
  const [{ value, motion }] = useState(() => {
    const moved = new Animated.Value(initial);
    return { value: moved, motion: animate(moved) };
  });
  useEffect(() => {
    motion.start();
    return () => motion.stop();
  }, [motion]);
  return value;
}

/** Grows and shrinks once. */
export function useBeat() {
  const scale = useMotion(1, (value) => {
    const to = (toValue: number) => Animated.timing(value, { toValue, duration: 650, useNativeDriver });
    return Animated.sequence([to(1.6), to(1)]);
  });
  return { transform: [{ scale }] };
}

/** Turns once a second. */
export function useTurn() {
  const turn = useMotion(0, (value) =>
    Animated.loop(
      Animated.timing(value, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver }),
    ),
  );
  return {
    transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
  };
}

/** Springs from its size to nearly half as much again, over and over. */
export function usePulse() {
  const pulse = useMotion(0, (value) =>
    Animated.loop(Animated.spring(value, { toValue: 1, friction: 1, useNativeDriver })),
  );
  // The spring overshoots 1 and interpolation goes on past its range: 1.5 gives a scale of 1.6.
  return { transform: [{ scale: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.4] }) }] };
}
