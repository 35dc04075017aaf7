/*
 * Shows a card with 100 credits, their expiry date and a button to redeem them; the amount is
 * fixed here, while the date and the press handler come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { referAndEarn } from '@/config/strings/referAndEarn';
import { useReferralContent } from '../shared/content';
import { dateText } from '../shared/rewards';

/**
 * Callers pass expiry unformatted, as dateText turns it into the text on the card.
 */
type HealthCreditsProps = { expiry: string; onPressRedeem: () => void };

/** What the user got for having been invited, and the way to spend it. */
export function HealthCredits({ expiry, onPressRedeem }: HealthCreditsProps) {
  // The button's caption is part of the referral content, while the other texts come from the
  // app's own strings.
  const { redeemNow } = useReferralContent().invite;
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.amount}>{`100 ${referAndEarn.hc}`}</Text>
        <Text style={styles.expiry}>{`${referAndEarn.ExpireON} ${dateText(expiry)}`}</Text>
      </View>
      <Button title={redeemNow} onPress={onPressRedeem} style={styles.button} />
    </View>
  );
}

/**
 * The texts need at least 120 and the button 140, so with the gap of 12 a row takes 272 inside the
 * padding; on a narrower card the button wraps below.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  texts: { flex: 1, gap: 2, minWidth: 120 },
  amount: { ...fonts.IBMPlexSansBold(20), lineHeight: 26, color: colors.SHERPA_BLUE },
  expiry: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  button: { width: 140 },
});
