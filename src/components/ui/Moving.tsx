import { Animated } from 'react-native';

/** A view that moves by itself. */
export const Moving = Animated.View;
