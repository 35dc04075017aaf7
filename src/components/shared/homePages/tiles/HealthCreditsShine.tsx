import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedView } from '@/components/ui/AnimatedView';
import { colors } from '@/components/ui/theme';
import { useStandsStill } from '@/platform/motion';
import { useShine } from './useShine';

/** A gleam that passes over the balance now and then. */
export const HealthCreditsShine = () => !useStandsStill() && <Shine />;

function Shine() {
  const shine = useShine();
  return (
    <View pointerEvents="none" style={styles.strip}>
      <AnimatedView style={[styles.bars, shine]}>
        <View style={[styles.bar, { width: 7 }]} />
        <View style={[styles.bar, { width: 15 }]} />
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers then rest the movement while the strip is out of sight.
  strip: { ...StyleSheet.absoluteFill, ...({ contentVisibility: 'auto' } as ViewStyle) },
  bars: { flexDirection: 'row', alignSelf: 'flex-start', gap: 10, height: '100%' },
  bar: { height: '100%', backgroundColor: colors.WHITE, opacity: 0.6 },
});
