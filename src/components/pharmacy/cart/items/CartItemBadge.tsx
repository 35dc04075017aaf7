/*
 * Puts a strip above an item with at most one badge in it. A missing item outranks a reduced one,
 * so its discount is not shown. The strip keeps its height of 20 without a badge, so lines with
 * and without one stay aligned.
 */
import { StyleSheet, View } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { percentOff } from '@/helpers/money';
import { isAvailable, pricesOf, type CartLine } from './model';

/** That an item cannot be had, or how much it is reduced. */
export function CartItemBadge({ item }: { item: CartLine }) {
  const { discount } = pricesOf(item);
  const isMissing = !isAvailable(item);
  const text = isMissing ? pharmacyStrings.notInStock : percentOff(discount);
  // A coupon's saving hides the percentage here, as CartItemDiscounts shows it in rupees. The
  // value can be an empty string, which a View must not render as a child, hence the `!!` below.
  const isShown = isMissing || (discount && !item.couponDiscountPrice);
  return (
    <View style={styles.strip}>
      {!!isShown && <Text style={[styles.badge, isMissing && styles.missing]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 20, marginLeft: -12, marginBottom: 8, alignItems: 'flex-start' },
  badge: {
    ...fonts.IBMPlexSansMedium(11),
    lineHeight: 20,
    paddingHorizontal: 8,
    borderBottomRightRadius: 5,
    color: colors.WHITE,
    backgroundColor: colors.APP_GREEN,
  },
  missing: { backgroundColor: pharmaColors.errorMessage },
});
