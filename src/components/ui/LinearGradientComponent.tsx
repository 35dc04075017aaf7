import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const usualGradient = ['#2C4C70', '#5EACB0'] as const;

type Point = { x: number; y: number };

type LinearGradientComponentProps = {
  colors?: LinearGradientProps['colors'];
  /** Where it begins and ends, in fractions of the box: from left to right unless told otherwise. */
  startOffset?: Point;
  endOffset?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const LinearGradientComponent = memo(function LinearGradientComponent({
  colors = usualGradient,
  startOffset = { x: 0, y: 0 },
  endOffset = { x: 1, y: 0 },
  style,
  children,
}: LinearGradientComponentProps) {
  return (
    <LinearGradient colors={colors} start={startOffset} end={endOffset} style={style}>
      {children}
    </LinearGradient>
  );
});
