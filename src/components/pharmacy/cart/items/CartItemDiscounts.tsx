/*
 * Renders one row under an item: the credits it earns on the left, and on the right either what
 * the coupon saves or why it saves nothing. The amounts come from the line itself and the coupon's
 * state from the cart, handed down by the list. A saving takes precedence over the note, so the
 * two do not appear together.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OfferIconGreen } from '@/components/ui/icons/OfferIconGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { rupees } from '@/helpers/money';
import { cashbackOf, type CartLine } from './model';

export type CartItemDiscountsProps = {
  item: CartLine;
  isOrvanaCart: boolean;
  isCouponAppliedToCart: boolean;
  couponName: string;
};

/**
 * The keys are the kinds that cashbackOf returns, so a new kind there needs a name here.
 */
const cashbackNames = {
  total: `${pharmacyStrings.totalCashback} `,
  orvana: `${pharmacyStrings.orvanaCashback}: `,
  coupon: `${pharmacyStrings.couponCashback}: `,
};

/** Why the cart's coupon does nothing for an item. */
function couponNote({ item, isCouponAppliedToCart, couponName }: CartItemDiscountsProps) {
  // Without a valid coupon on the cart, what the line says about coupons is ignored.
  if (!isCouponAppliedToCart) return '';
  if (item.isCouponApplicable === 'ITEM_AT_HIGHER_DISCOUNT') return pharmacyStrings.couponHigherDiscount;
  const isUnaffected = item.isCouponApplicable === 'NOT_APPLICABLE';
  return isUnaffected ? `${couponName || 'Coupon'} ${pharmacyStrings.couponNotApplicable}` : '';
}

const WIDEST_PHONE = 480;

/** The health credits that an item earns, and what the cart's coupon does for it. */
export function CartItemDiscounts(props: CartItemDiscountsProps) {
  const { item, isOrvanaCart } = props;
  const cashback = cashbackOf(item, isOrvanaCart);
  // The coupon's reduction is per unit: 24 off each of 2 makes 48. A quantity of null or 0 counts
  // as one.
  const savings = (item.couponDiscountPrice ?? 0) * (item.quantity || 1);
  const note = couponNote(props);
  const { width } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  // Text grows with the screen up to a width of 480: 400 gives 12.4, and a tablet of 800 gets
  // 14.88. Enlarged text starts from a fixed 12.5, and the row may then wrap.
  const text = [styles.text, { fontSize: isEnlarged ? 12.5 : Math.min(width, WIDEST_PHONE) * 0.031 }];
  // The first Text is rendered even without cashback, as `space-between` would otherwise move the
  // saving or the note to the left.
  return (
    <View style={[styles.row, isEnlarged && styles.lines]}>
      <Text style={[text, !isEnlarged && styles.cashback]}>
        {cashback && cashbackNames[cashback.kind] + cashback.credits}
      </Text>
      {savings ? (
        <View style={styles.savings}>
          <OfferIconGreen style={styles.icon} />
          <Text style={[text, styles.coupon, styles.green]}>
            {`${pharmacyStrings.couponSavings} ${rupees(savings)}`}
          </Text>
        </View>
      ) : (
        !!note && <Text style={[text, styles.coupon]}>{note}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
    marginTop: 10,
  },
  lines: { flexWrap: 'wrap' },
  text: { ...fonts.IBMPlexSansMedium(), color: colors.SHERPA_BLUE },
  savings: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14, resizeMode: 'contain' },
  cashback: { flexShrink: 0 },
  // Stays beside the cashback, also where it needs two lines.
  coupon: { flexShrink: 1, textAlign: 'right' },
  green: { color: colors.APP_GREEN },
});
