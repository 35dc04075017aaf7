/*
 * Defines a looping CSS keyframe animation and hands its style out through a hook with no state.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { SHINE_EVERY, SHINE_LASTS } from './shine';

/**
 * Share of the cycle in which the shine moves, in percent: 1000 ms of 4000 would give 25, and it
 * stays hidden until 100%.
 */
const end = (100 * SHINE_LASTS) / SHINE_EVERY;

// The browser moves it by itself, by its own width.
const styles = StyleSheet.create({
  shine: {
    opacity: 0,
    animationKeyframes: {
      '0%': { opacity: 1, transform: 'translateX(0)' },
      [`${end}%`]: { opacity: 1, transform: 'translateX(100%)' },
      [`${end + 0.01}%`]: { opacity: 0, transform: 'translateX(100%)' },
      '100%': { opacity: 0, transform: 'translateX(0)' },
    },
    animationDuration: `${SHINE_EVERY}ms`,
    animationDelay: `${SHINE_EVERY}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

export const useShine = () => styles.shine;
