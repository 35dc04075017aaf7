/*
 * Draws a titled card whose contents fold away at a press on its arrow. Each card keeps its own
 * open state, so folding one leaves the others as they are. Closing unmounts the children: state
 * of their own would be lost, while what the picker holds, such as refusals, outlives it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/** A card of coupons that belong together. It starts open. */
export function CouponListing({ category, children }: { category: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(true);
  // Shows what a press will do: up closes, down opens. The capital letter matters, as JSX takes a
  // lower-case name for a built-in tag.
  const Arrow = isOpen ? Up : Down;
  return (
    <View style={styles.card}>
      <LinearGradientComponent colors={yellow} style={styles.head}>
        <Text style={styles.title}>{category}</Text>
        <Touchable
          {...generateTestID(`button-category-${category}`)}
          accessibilityLabel={category}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Arrow style={styles.arrow} />
        </Touchable>
      </LinearGradientComponent>
      {isOpen && children}
    </View>
  );
}

const yellow = [colors.GRADIENT_LIGHT_YELLOW_ONE, colors.GRADIENT_LIGHT_YELLOW_TWO] as const;

/**
 * The title may shrink, so a long category name wraps instead of pushing the arrow out, and the
 * head grows with it from its least height.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginTop: 16, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  title: { ...fonts.IBMPlexSansBold(14), flexShrink: 1, color: colors.SHERPA_BLUE },
  arrow: { width: 20, height: 20 },
});
