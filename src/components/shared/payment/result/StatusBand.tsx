import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { News } from '@/components/ui/News';
import { colors } from '@/components/ui/theme';

const grounds = {
  good: [colors.SHARE_REFERRER_BANNER_GREEN_GRADIENT, colors.WHITE],
  open: [colors.GRADIENT_LIGHT_YELLOW_TWO, colors.WHITE],
  bad: [colors.LIGHT_RED, colors.WHITE],
} as const;

type StatusBandProps = PropsWithChildren<{
  mood: keyof typeof grounds;
  /** See `News`. */
  says?: string;
}>;

/** The head of a page that tells what became of a payment. */
export function StatusBand({ mood, says, children }: StatusBandProps) {
  const { width } = useWindowDimensions();
  return (
    <LinearGradientVerticalComponent
      colors={grounds[mood]}
      style={[styles.band, { minHeight: Math.min(0.66 * width, 280) }]}
    >
      <News role="status" says={says} style={styles.news}>
        {children}
      </News>
    </LinearGradientVerticalComponent>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 16 },
  news: { alignItems: 'center', gap: 10 },
});
