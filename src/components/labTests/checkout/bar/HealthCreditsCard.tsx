/*
 * Draws a small card with the health credits a user has and a line on where to use them; it holds
 * no state and reacts to no press.
 */
import { StyleSheet, View } from 'react-native';
import { HealthCreditIcon } from '@/components/ui/icons/HealthCreditIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

const available = 'Available Health Credits :';
const use = 'Use Health Credits at Payments Checkout';

/** Tells what the user can pay with health credits; nothing without any. */
export function HealthCreditsCard({ availableHC }: { availableHC: number }) {
  // Covers 0 and NaN, so neither ₹0 nor ₹NaN is ever drawn. An amount of 250 reads ₹250, without
  // rounding or grouping.
  if (!availableHC) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <HealthCreditIcon />
        <Text testID={String(availableHC)} style={styles.amount}>
          {available} <Text style={styles.good}>{`₹${availableHC}`}</Text>
        </Text>
      </View>
      <Text style={styles.text}>{use}</Text>
    </View>
  );
}

/**
 * The amount takes the width left beside the icon, so a long text wraps instead of running out of
 * the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 4, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amount: { flex: 1, ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  good: { color: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
