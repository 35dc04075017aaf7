/*
 * Gives the same slide and pause as the native hook, but as a fixed style with keyframes, so
 * nothing runs in JavaScript.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { SHINE_EVERY, SHINE_LASTS } from './shine';

/**
 * The share of a cycle spent sliding, in percent: 100 * 2000 / 3100 is about 64.5. The rest is the
 * pause.
 */
const end = (100 * SHINE_LASTS) / SHINE_EVERY;

/**
 * The same distance as on the phone, the window's width less 75.
 */
const away = 'translateX(calc(100vw - 75px))';

// The browser animates the gleam by itself.
const styles = StyleSheet.create({
  shine: {
    opacity: 0,
    animationKeyframes: {
      '0%': { opacity: 1, transform: 'translateX(0)' },
      [`${end}%`]: { opacity: 1, transform: away },
      [`${end + 0.01}%`]: { opacity: 0, transform: away },
      '100%': { opacity: 0, transform: 'translateX(0)' },
    },
    animationDuration: `${SHINE_EVERY}ms`,
    animationDelay: `${SHINE_EVERY}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

export const useShine = () => styles.shine;
