import { LayoutAnimation, type ViewStyle } from 'react-native';

const DURATION = 500;

/** To be called before the layout changes. */
export const animateGap = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(DURATION, 'easeInEaseOut', 'opacity'));

export const gapStyle: ViewStyle = {};
