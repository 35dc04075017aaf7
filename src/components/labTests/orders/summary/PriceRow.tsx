/*
 * Draws one line of a bill, with a label and optional content before it on the left and a rupee
 * amount on the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type PriceRowProps = {
  label: string;
  amount: number;
  /** The amount is subtracted. */
  isDiscount?: boolean;
  isTotal?: boolean;
  children?: ReactNode;
};

/**
 * Discounts are passed in as positive numbers: with isDiscount, 50 gets '- ' in front, while 0 is
 * shown without a sign.
 */
export function PriceRow({ label, amount, isDiscount, isTotal, children }: PriceRowProps) {
  // Later entries win, so a discount changes just the colour and a total changes font and line
  // height; label and amount share the result.
  const look = [styles.text, isDiscount && styles.discount, isTotal && styles.total];
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {children}
        <Text style={look}>{label}</Text>
      </View>
      <Text {...generateTestID(`price-${label}`)} style={look}>
        {`${isDiscount && amount > 0 ? '- ' : ''}${exactRupees(amount)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  discount: { color: colors.APP_GREEN },
  total: { ...fonts.IBMPlexSansBold(16), lineHeight: 22 },
});
