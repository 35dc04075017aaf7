import { View, type Animated } from 'react-native';

/** A plain view: in browsers styles alone describe the movement, so that home needs no library for animations. */
export const AnimatedView = View as unknown as typeof Animated.View;
