/*
 * Covers the nearest positioned parent with a tinted layer and a loader in its middle. The layer
 * takes the touches itself, so what lies beneath gets none until `visible` turns false and nothing
 * is drawn.
 */
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type ActivityIndicatorProps,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { colors } from './theme';

type SpinnerProps = {
  visible?: boolean;
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread after the defaults, so it can replace the size, colour and spoken label.
   */
  spinnerProps?: ActivityIndicatorProps;
};

/** A loader over the whole of its parent, which gets no touches meanwhile. */
export function Spinner({
  visible = true,
  backgroundColor = 'rgba(0, 0, 0, 0.3)',
  style,
  spinnerProps,
}: SpinnerProps) {
  if (!visible) return null;
  return (
    <View pointerEvents="auto" style={[styles.layer, { backgroundColor }, style]}>
      <ActivityIndicator
        size="large"
        color={colors.APP_GREEN}
        accessibilityLabel="Loading"
        {...spinnerProps}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
