/*
 * Gives the same sliding light as a fixed style with CSS keyframes, so nothing runs in JavaScript.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { SHINE } from './shine';

/**
 * 1500 + 1000 = 2500 ms, so the light stands still until 60% of each round.
 */
const length = SHINE.rests + SHINE.lasts;

// The browser animates the light by itself.
const styles = StyleSheet.create({
  shine: {
    animationKeyframes: {
      '0%': { transform: 'translateX(0)' },
      [`${(100 * SHINE.rests) / length}%`]: { transform: 'translateX(0)' },
      '100%': { transform: `translateX(${SHINE.distance}px)` },
    },
    animationDuration: `${length}ms`,
    animationIterationCount: SHINE.times,
  } as ViewStyle,
});

export const useShine = () => styles.shine;
