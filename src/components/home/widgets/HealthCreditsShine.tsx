/*
 * Draws two white bars side by side and moves them with the style from useShine, which is given
 * the window's width less 75. The layer fills its parent but lets touches through to what lies
 * beneath.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { useShine } from './useShine';

/** A gleam that passes over the balance now and then. */
export function HealthCreditsShine() {
  const shine = useShine(useWindowDimensions().width - 75);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.bars, shine]}>
        <View style={[styles.bar, { width: 7 }]} />
        <View style={[styles.bar, { width: 15 }]} />
      </Animated.View>
    </View>
  );
}

/**
 * The row's width of 32 is the two bars and their gap: 7 + 10 + 15. Change them together.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: 10, height: '100%', width: 32 },
  bar: { height: '100%', backgroundColor: colors.WHITE, opacity: 0.6 },
});
