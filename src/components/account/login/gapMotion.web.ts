import type { ViewStyle } from 'react-native';

export const animateGap = () => {};

/** Browsers have no layout animation: there the style itself moves slowly. */
export const gapStyle = {
  transitionProperty: 'height, margin-bottom',
  transitionDuration: '500ms',
} as ViewStyle;
