/*
 * Shows a card that confirms an applied membership and states its worth for this consultation. The
 * figures come ready-made from the bill, so nothing is calculated here. The checkout page mounts
 * the card only where the doctor has a member price and the user is a member already.
 */
import { StyleSheet, View } from 'react-native';
import type { Bill } from '@/components/shared/booking/amounts';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { formatPrice } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

/** Tells a member what the membership is worth here. */
export function CareMembershipAdded({ bill }: { bill: Bill }) {
  // The two figures exclude each other on the card: a defined cashback, even 0, hides the
  // discount.
  const { cashbackAfterCoupon, memberDiscount } = bill;
  // With cashbackAfterCoupon undefined and memberDiscount 100 the line speaks of 100 saved; with
  // cashbackAfterCoupon 40 it speaks of 40 HC instead.
  const text =
    cashbackAfterCoupon === undefined
      ? common.amountSavedOnConsultByCare.replace('{amount}', formatPrice(memberDiscount))
      : common.hcSavedOnConsultByCare.replace('{amount}', formatPrice(cashbackAfterCoupon));
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <OrvanaLogo resizeMode="contain" style={styles.logo} />
        <Text {...generateTestID('membershipApplied')} style={styles.title}>
          membership applied
        </Text>
      </View>
      <Text style={styles.worth}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 10, marginHorizontal: 20, marginTop: 20, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 44, height: 26 },
  title: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  worth: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    padding: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.APP_GREEN,
    color: colors.SHERPA_BLUE,
  },
});
