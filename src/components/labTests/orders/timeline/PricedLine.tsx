/*
 * Draws one row with a name on the left and an amount on the right. The left part takes the free
 * width and wraps, and children follow the text there. The amount arrives as finished text, so
 * callers format the money themselves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type PricedLineProps = { text?: string | null; amount: string; children?: ReactNode };

export const PricedLine = ({ text, amount, children }: PricedLineProps) => (
  <View style={styles.row}>
    <View style={styles.name}>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
    <Text style={styles.text}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
