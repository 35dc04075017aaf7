import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/** The heading of a part of the profile, with the number of its entries. */
export const SectionLabel = ({ text, count }: { text: string; count?: string }) => (
  <View style={styles.label}>
    <Text {...generateTestID(text)} role="heading" aria-level={2} style={styles.labelText}>
      {text}
    </Text>
    {count !== undefined && <Text style={styles.count}>{count}</Text>}
  </View>
);

export const SectionCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  label: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
    marginTop: 16,
    marginBottom: 4,
    paddingBottom: 6,
  },
  labelText: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, color: colors.SHERPA_BLUE },
  count: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  card: { ...viewStyles.cardViewStyle, gap: 12, marginHorizontal: 16, marginVertical: 8, padding: 16 },
});
