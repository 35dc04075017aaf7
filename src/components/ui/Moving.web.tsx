import { View, type Animated } from 'react-native';

/** In a browser the movement stands in the style sheet: home comes without the library for animations. */
export const Moving = View as unknown as typeof Animated.View;
