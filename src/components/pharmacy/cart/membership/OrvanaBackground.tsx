/*
 * Provides the decorated card behind the membership offer. The waves and the light come before the
 * children, so the content is painted over them, and the card clips whatever reaches past its
 * edges.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedView } from '@/components/ui/AnimatedView';
import { useStandsStill } from '@/platform/motion';
import { useShine } from './useShine';

/** A card with soft waves, over which a light passes now and then. It grows with a text that needs more room. */
export function OrvanaBackground({ height, children }: PropsWithChildren<{ height?: number }>) {
  // Follows rotation and resizing: a window 400 wide gives a card of 372.
  const { width } = useWindowDimensions();
  const standsStill = useStandsStill();
  return (
    <View style={[styles.card, { width: width * 0.93, minHeight: height || 130 }]}>
      <View style={[styles.wave, styles.upper]} />
      <View style={[styles.wave, styles.lower]} />
      {!standsStill && <Light />}
      {children}
    </View>
  );
}

/**
 * A component of its own because hooks cannot be called conditionally: when motion is unwanted it
 * is not mounted, and `useShine` does not run.
 */
function Light() {
  const shine = useShine();
  return (
    <AnimatedView style={[styles.light, shine]}>
      <View style={[styles.bar, { width: 35 }]} />
      <View style={[styles.bar, { width: 20 }]} />
    </AnimatedView>
  );
}

/**
 * `overflow: 'hidden'` turns the 520-wide circles into waves; `upper`, at -430, reaches just 90
 * into the card.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 14,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#FFF3DD',
  },
  wave: { position: 'absolute', width: 520, height: 520, borderRadius: 260 },
  upper: { top: -430, left: -160, backgroundColor: '#FFE9C2' },
  lower: { top: 70, left: 60, backgroundColor: '#FFDFA6' },
  light: {
    position: 'absolute',
    top: -40,
    bottom: -40,
    left: -110,
    flexDirection: 'row',
    gap: 20,
  },
  bar: { transform: [{ rotate: '25deg' }], backgroundColor: 'rgba(255, 255, 255, 0.45)' },
});
