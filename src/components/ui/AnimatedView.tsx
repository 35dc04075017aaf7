import { Animated } from 'react-native';

/** A view for the toolkit's animated styles. */
export const AnimatedView = Animated.View;
