/*
 * Moves one shared value from 0 to 1 in an endless loop, which carries every band from -W to W.
 * The hook counts mounted placeholders: the first starts the loop and the last to leave stops it.
 */
import { useEffect } from 'react';
import { AccessibilityInfo, Animated, Easing } from 'react-native';
import { SWEEP_MS, W } from './measures';

// One movement for all placeholders. It runs outside the application's thread, and only while one is shown.
const progress = new Animated.Value(0);
const sweep = {
  transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [-W, W] }) }],
};
let shown = 0;
let running: Animated.CompositeAnimation | undefined;

async function start() {
  const standsStill = await AccessibilityInfo.isReduceMotionEnabled().catch(() => false);
  // The count is read again after the wait, because the last placeholder may have gone meanwhile.
  if (standsStill || shown === 0) return;
  // Two starts can be waiting at once if placeholders leave and return quickly; the later one ends
  // the earlier loop.
  running?.stop();
  running = Animated.loop(
    Animated.timing(progress, {
      toValue: 1,
      duration: SWEEP_MS,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    }),
  );
  running.start();
}

export function useSweep() {
  useEffect(() => {
    if (shown++ === 0) void start();
    return () => {
      if (--shown === 0) running?.stop();
    };
  }, []);
  return sweep;
}
