/*
 * Draws a stretched background picture behind the children and announces them as a status. The
 * mood picks the picture, and the window's width sets the least height.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { News } from '@/components/ui/News';

/**
 * Each path is written out because Metro resolves `require` only for literal paths. The keys also
 * define the moods allowed.
 */
const grounds = {
  good: require('@/images/payments/paid_ground.webp') as number,
  open: require('@/images/payments/pending_ground.webp') as number,
  bad: require('@/images/payments/failed_ground.webp') as number,
};

type StatusBandProps = PropsWithChildren<{
  mood: keyof typeof grounds;
  /** See `News`. */
  says?: string;
}>;

/** The head of a page that tells what became of a payment. */
export function StatusBand({ mood, says, children }: StatusBandProps) {
  // A window 400 wide gives at least 264; from about 485 on, the cap of 320 holds. Longer content
  // can still stretch the band.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.band, { minHeight: Math.min(0.66 * width, 320) }]}>
      <CachedImage source={grounds[mood]} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <News role="status" says={says} style={styles.news}>
        {children}
      </News>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 16 },
  news: { alignItems: 'center', gap: 10 },
});
