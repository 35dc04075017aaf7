/*
 * Lays out one reward as a row: an optional tick, the name above free text, and an optional column
 * with date and amount. Claimed and pending rewards both use it and differ in what they pass.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReferCheckIcon } from '@/components/ui/icons/ReferCheckIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type RewardCardProps = {
  name: string | null | undefined;
  isCredited?: boolean;
  /** At the right of the name. */
  date?: string | null;
  /** Such as "100HC". */
  amount?: string;
  /**
   * Placed inside a Text, so pass strings or nested Text elements.
   */
  children: ReactNode;
};

/**
 * An empty date with no amount leaves out the right column. An empty amount still draws it,
 * because amount is compared with undefined and not tested for content.
 */
export const RewardCard = ({ name, isCredited, date, amount, children }: RewardCardProps) => (
  <View style={styles.card}>
    {isCredited && <ReferCheckIcon resizeMode="contain" style={styles.check} />}
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.text}>{children}</Text>
    </View>
    {(date || amount !== undefined) && (
      <View style={styles.side}>
        <Text style={styles.text}>{date}</Text>
        <Text style={styles.amount}>{amount}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', gap: 12, padding: 16 },
  check: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
  side: { alignItems: 'flex-end', gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  amount: { ...fonts.IBMPlexSansBold(15), lineHeight: 21, color: colors.APP_GREEN },
});
