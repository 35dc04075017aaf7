/*
 * Draws a gradient from top to bottom: x stays 0 while y runs from 0 to 1, in fractions of the
 * box.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { usualGradient } from './LinearGradientComponent';

/**
 * Only these two pass through besides the colours, because props are spread last and a start or
 * end among them would replace the vertical direction.
 */
type LinearGradientVerticalComponentProps = Pick<LinearGradientProps, 'style' | 'children'> & {
  colors?: LinearGradientProps['colors'];
};

export function LinearGradientVerticalComponent({
  colors = usualGradient,
  ...props
}: LinearGradientVerticalComponentProps) {
  return <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 0, y: 1 }} {...props} />;
}
