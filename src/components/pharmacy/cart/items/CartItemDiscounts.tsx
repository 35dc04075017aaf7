import { StyleSheet, View } from 'react-native';
import { OfferIconGreen } from '@/components/ui/icons/OfferIconGreen';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { rupees } from '@/helpers/money';
import { cashbackOf, savedByCoupon, type CartLine } from './model';

export type CartItemDiscountsProps = {
  item: CartLine;
  isOrvanaCart: boolean;
  isCouponAppliedToCart: boolean;
  couponName: string;
};

const cashbackNames = {
  total: `${pharmacyStrings.totalCashback} `,
  orvana: `${pharmacyStrings.orvanaCashback}: `,
  coupon: `${pharmacyStrings.couponCashback}: `,
};

/** Why the cart's coupon does nothing for an item. */
function couponNote({ item, isCouponAppliedToCart, couponName }: CartItemDiscountsProps) {
  if (!isCouponAppliedToCart) return '';
  if (item.isCouponApplicable === 'ITEM_AT_HIGHER_DISCOUNT') return pharmacyStrings.couponHigherDiscount;
  const isUnaffected = item.isCouponApplicable === 'NOT_APPLICABLE';
  return isUnaffected ? `${couponName || 'Coupon'} ${pharmacyStrings.couponNotApplicable}` : '';
}

/** The health credits that an item earns, and what the cart's coupon does for it. */
export function CartItemDiscounts(props: CartItemDiscountsProps) {
  const { item, isOrvanaCart } = props;
  const cashback = cashbackOf(item, isOrvanaCart);
  const savings = savedByCoupon(item);
  const note = couponNote(props);
  return (
    <View style={styles.row}>
      {cashback && <Text style={styles.text}>{cashbackNames[cashback.kind] + cashback.credits}</Text>}
      {savings > 0 ? (
        <View style={styles.savings}>
          <OfferIconGreen style={styles.icon} />
          <Text style={[styles.text, styles.green]}>
            {`${pharmacyStrings.couponSavings} ${rupees(savings)}`}
          </Text>
        </View>
      ) : (
        !!note && <Text style={styles.text}>{note}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
    marginTop: 10,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
  },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  savings: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14, resizeMode: 'contain' },
  green: { color: readable.green },
});
