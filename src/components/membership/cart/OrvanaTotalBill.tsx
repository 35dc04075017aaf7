/*
 * Lays out one sale as a card of labelled rows, from the price down to the total. It calculates
 * nothing itself: toPay arrives ready with the sale, and the coupon merely decides whether the
 * discount row appears. Row draws the amounts and derives their test ids from the labels.
 */
import { StyleSheet, View } from 'react-native';
import { lengthOf, type Sale } from '@/components/shared/plans/purchase/model';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { News } from '@/components/ui/News';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { orvanaDoctors } from '@/config/strings/membership';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';

/** The price of the plan, what a coupon takes off, and what is left to pay. */
export function OrvanaTotalBill({ plan, coupon, toPay }: Sale) {
  // Formatted once, because two rows show it.
  const price = rupees(plan.currentSellingPrice);
  // With a price of 499, a discount of 49.9 and a toPay of 449.1, the discount row reads - ₹49.9
  // and the total ₹449.1. A coupon without a discount shows as 0. News gets the total as one
  // sentence, since the row splits it into two texts.
  return (
    <View style={styles.card}>
      <Row label={orvanaDoctors.billTotal} value={price} style={styles.strong} />
      <Separator />
      <View style={styles.plan}>
        <OrvanaLogo style={styles.logo} resizeMode="contain" />
        <View style={styles.texts}>
          <Text {...generateTestID('Membership Plan')} style={[styles.text, styles.strong]}>
            {orvanaDoctors.membershipPlan}
          </Text>
          <Text {...generateTestID('planLength')} style={styles.text}>
            {lengthOf(plan)}
          </Text>
        </View>
      </View>
      <Separator />
      <Row label="MRP Total" value={price} />
      {coupon && (
        <Row
          label={`Discount${ifKnown`(${coupon.coupon})`}`}
          value={`- ₹${coupon.discount ?? 0}`}
          style={styles.discount}
        />
      )}
      <Separator />
      <News role="status" says={`TOTAL ₹${toPay}`}>
        <Row label="TOTAL" value={`₹${toPay}`} style={styles.strong} />
      </News>
    </View>
  );
}

type RowProps = { label: string; value: string; style?: object };

/**
 * The label is part of the test id: the row TOTAL is found as TOTAL-amount, so a new label also
 * changes what tests must look for. The passed style comes last in both lists and therefore wins
 * over the base style.
 */
const Row = ({ label, value, style }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.label, style]}>{label}</Text>
    <Text {...generateTestID(`${label}-amount`)} style={[styles.text, style]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 14, marginHorizontal: 20, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(14),
  discount: { color: colors.SKY_BLUE },
  plan: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14 },
  logo: { width: 56, height: 36 },
  texts: { flex: 1, gap: 2, minWidth: 90 },
});
