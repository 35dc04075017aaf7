/*
 * Draws the shared separator style as an empty view, which `style` can adjust.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyles } from './theme';

export function Separator({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[viewStyles.separator, style]} />;
}
