/*
 * Draws a card whose title row folds its content in and out. The parent owns isOpen and has to
 * change it in onToggle, or a press has no effect.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Folded children are not rendered, so state kept inside them is lost on folding. Whatever has to
 * outlast it, such as typed text, must live above the card.
 */
type FoldingCardProps = { title: string; isOpen: boolean; onToggle: () => void; children: ReactNode };

export const STILL_NOT_RESOLVED = 'My issue is still not resolved';

/** A card with a form that the user unfolds. */
export const FoldingCard = ({ title, isOpen, onToggle, children }: FoldingCardProps) => (
  <View style={styles.card}>
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={title}
      aria-expanded={isOpen}
      onPress={onToggle}
      style={styles.row}
    >
      <Text style={styles.title}>{title}</Text>
      {isOpen ? <Up /> : <Down />}
    </Touchable>
    {isOpen && children}
  </View>
);

/**
 * The title takes the width that the arrow leaves and may wrap, so the row has a least height and
 * no fixed one.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginTop: 16, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    gap: 12,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
