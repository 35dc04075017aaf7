import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { colors } from '@/components/ui/theme';

const grounds = {
  good: [colors.SHARE_REFERRER_BANNER_GREEN_GRADIENT, colors.WHITE],
  open: [colors.GRADIENT_LIGHT_YELLOW_TWO, colors.WHITE],
  bad: [colors.LIGHT_RED, colors.WHITE],
} as const;

type StatusBandProps = PropsWithChildren<{ mood: keyof typeof grounds }>;

/** The head of a page that tells what became of a payment. */
export function StatusBand({ mood, children }: StatusBandProps) {
  const { width } = useWindowDimensions();
  return (
    <LinearGradientVerticalComponent
      colors={grounds[mood]}
      style={[styles.band, { minHeight: 0.66 * width }]}
    >
      {children}
    </LinearGradientVerticalComponent>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
});
