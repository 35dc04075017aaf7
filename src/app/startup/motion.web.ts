import { StyleSheet, type ViewStyle } from 'react-native';

const SWINGS = 14;
/** Each swing of the spring goes past its end, and a third less far than the one before. */
const swings = Array.from({ length: SWINGS + 1 }, (_, swing) => [
  `${(100 * swing) / SWINGS}%`,
  { transform: `scale(${1.4 - 0.4 * (-0.66) ** swing})` },
]);

// Animations in CSS, which the browser runs without any script.
const styles = StyleSheet.create({
  beat: {
    animationKeyframes: { '50%': { transform: 'scale(1.6)' } },
    animationDuration: '1300ms',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
  turn: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '1s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
  pulse: {
    animationKeyframes: Object.fromEntries(swings),
    animationDuration: '2900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});

export const useBeat = () => styles.beat;
export const useTurn = () => styles.turn;
export const usePulse = () => styles.pulse;
