/*
 * Fills the start with a white screen that centres the beating logo and keeps a moving icon near
 * the bottom edge. The icon and its motion come as a pair from one table, drawn when the loader
 * mounts, while the sizes and places come from the style sheet at the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedView } from '@/components/ui/AnimatedView';
import { colors } from '@/components/ui/colors';
import { SplashCapsule } from '@/components/ui/icons/SplashCapsule';
import { SplashStethoscope } from '@/components/ui/icons/SplashStethoscope';
import { SplashSyringe } from '@/components/ui/icons/SplashSyringe';
import { Picture } from '@/components/ui/Picture';
import { target } from '@/platform/os';
import { useBeat, usePulse, useTurn } from './motion';

const loaders = [
  { Icon: SplashCapsule, useMotion: useTurn },
  { Icon: SplashSyringe, useMotion: useTurn },
  { Icon: SplashStethoscope, useMotion: usePulse },
];

/** The logo beats once; below it one of three pictures keeps moving, another at each start. */
export const SplashPicture = () => (
  <View style={styles.screen}>
    <AnimatedView style={useBeat()}>
      <Picture
        source={require('@/images/velora_logo.webp')}
        resizeMode="contain"
        accessibilityLabel="Velora"
        style={styles.logo}
      />
    </AnimatedView>
    <Loader />
  </View>
);

function Loader() {
  // Held in state so that the drawn hook stays the same for the life of the mount, as React
  // requires. Math.random stays below 1, so the index ends at 2 for three entries.
  const [{ Icon, useMotion }] = useState(() => loaders[Math.floor(Math.random() * loaders.length)]);
  return (
    <AnimatedView style={[styles.loader, useMotion()]}>
      <Icon style={styles.icon} />
    </AnimatedView>
  );
}

/**
 * The loader is positioned absolutely and so takes no part in the centring: the logo alone decides
 * the middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
  logo: { width: 152, height: 117, top: target === 'android' ? -2 : 0 },
  loader: { position: 'absolute', bottom: 50 },
  icon: { width: 70, height: 70 },
});
