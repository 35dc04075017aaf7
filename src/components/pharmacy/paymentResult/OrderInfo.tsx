/*
 * Shows when an order was placed and how it is paid, as two labelled facts side by side.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { getDate } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';

/**
 * A missing date is shown as dashes, while a missing payment mode leaves its value empty.
 */
type OrderInfoProps = { orderDateTime?: string | null; paymentMode?: string };

export function OrderInfo({ orderDateTime, paymentMode }: OrderInfoProps) {
  // The label is also the React key and the start of the test ID, as in `Mode of Payment value`.
  // Labels must therefore differ, and renaming one breaks the tests that look it up.
  const facts = [
    // `getDate` would show the present moment for an order without a date.
    ['Order Date & Time', orderDateTime ? getDate(orderDateTime) : '--'],
    ['Mode of Payment', paymentMode],
  ] as const;
  return (
    <View style={styles.card}>
      <Text {...generateTestID('orderDetails')} role="heading" aria-level={2} style={styles.title}>
        {' Order Details'}
      </Text>
      <View style={styles.row}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text style={styles.label}>{label}</Text>
            <Text {...generateTestID(`${label} value`)} style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * On a narrow screen the second fact wraps below the first, where `rowGap` keeps them apart.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.frame, gap: 10, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 50, rowGap: 12 },
  fact: { gap: 4 },
  label: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.BLUE_BAYOUX },
  value: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
