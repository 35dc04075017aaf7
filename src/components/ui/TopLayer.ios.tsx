import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './TopLayer';
import { useWindowEdges } from './windowEdges';

/**
 * iOS shows no dialog beside an open one, nor while another one or a picker is leaving, and does not say so. A view
 * over the whole window waits for nobody.
 */
export function TopLayer({ animationType = 'none', onRequestClose, children, ...props }: TopLayerProps) {
  const { height } = useWindowDimensions();
  const edges = useWindowEdges();
  const [shown] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));
  useEffect(() => {
    // It would stay over the layer.
    Keyboard.dismiss();
    Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start();
  }, [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <Animated.View
        {...props}
        onAccessibilityEscape={onRequestClose}
        style={[
          StyleSheet.absoluteFill,
          animationType === 'slide' ? { transform: [{ translateY }] } : { opacity: shown },
        ]}
      >
        <SafeAreaInsetsContext value={edges}>{children}</SafeAreaInsetsContext>
      </Animated.View>
    </FullWindowOverlay>
  );
}
