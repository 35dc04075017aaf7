import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useRef, useState, type ComponentRef } from 'react';
import { AccessibilityInfo, Animated, Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './TopLayer';
import { useWindowEdges } from './windowEdges';

/**
 * iOS shows no dialog beside an open one, nor while another one or a picker is leaving, and does not say so. A view
 * over the whole window waits for nobody.
 */
export const TopLayer = (props: TopLayerProps) =>
  use(NavigationContext) ? <ScreenLayer {...props} /> : <Layer {...props} isShown />;

/** The window would keep it over a screen that a link has opened meanwhile. */
const ScreenLayer = (props: TopLayerProps) => <Layer {...props} isShown={useIsFocused()} />;

type LayerProps = TopLayerProps & { isShown: boolean };

function Layer({ animationType = 'none', onRequestClose, children, isShown, ...props }: LayerProps) {
  const { height } = useWindowDimensions();
  const edges = useWindowEdges();
  const layer = useRef<ComponentRef<typeof View>>(null);
  const [progress] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // It would stay over the layer. Before any effect: a field in the layer may ask for it.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  useEffect(() => {
    if (animationType === 'none') return;
    Animated.timing(progress, { toValue: 1, duration: 250, useNativeDriver: true }).start(() => {
      // Screen readers were told of it when there was nothing to see yet.
      if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
    });
  }, [animationType, progress]);

  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isShown}>
      {/* Takes the touches from the start, also where the content has yet to come in. */}
      <View
        {...props}
        ref={layer}
        collapsable={false}
        onAccessibilityEscape={onRequestClose}
        style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
      >
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            animationType === 'slide' ? { transform: [{ translateY }] } : { opacity: progress },
          ]}
        >
          <SafeAreaInsetsContext value={edges}>{children}</SafeAreaInsetsContext>
        </Animated.View>
      </View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
