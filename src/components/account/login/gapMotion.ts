import { LayoutAnimation, type ViewStyle } from 'react-native';

const DURATION = 500;

/** Animates the next change of the layout. */
export const animateGap = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(DURATION, 'easeInEaseOut', 'opacity'));

export const gapStyle: ViewStyle = {};
