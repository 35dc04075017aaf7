import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/** A part of the bill, on a card of its own. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle title={title} />
    <View style={styles.card}>{children}</View>
  </View>
);

export const SectionTitle = ({ title }: { title: string }) => (
  <Text {...generateTestID(title)} role="heading" aria-level={2} style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 12 },
});
