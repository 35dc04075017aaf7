/*
 * Scales its children from nothing to full size once, when they are mounted.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

/** Lets the card of a popup grow to its size. */
export function GrowIn({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // The initializer function keeps one value across renders, so a new render does not restart the
  // growth.
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(scale, { toValue: 1, duration: 250, useNativeDriver: true });
    animation.start();
    return () => animation.stop();
  }, [scale]);
  // The scale comes last and so replaces a transform in the given style.
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
