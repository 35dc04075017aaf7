/*
 * Draws a card with a title over whatever chooser it is given. The title is a heading of level 2,
 * so screen readers can jump from one choice to the next.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** A chooser under what it is for. */
export const ChooserCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
