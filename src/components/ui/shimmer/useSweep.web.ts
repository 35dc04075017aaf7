import { StyleSheet, type ViewStyle } from 'react-native';
import { useStandsStill } from '@/platform/motion';
import { SWEEP_MS } from './measures';

// The browser moves the band of light by itself, after this style.
const styles = StyleSheet.create({
  sweep: {
    animationKeyframes: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
    animationDuration: `${SWEEP_MS}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

export const useSweep = () => (useStandsStill() ? undefined : styles.sweep);
