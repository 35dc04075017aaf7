/*
 * Shows the total of a cart line, below its list price when it is reduced. The amounts are for the
 * whole quantity, not per unit, and come from pricesOf.
 */
import { StyleSheet, View } from 'react-native';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { exactRupees, rupees } from '@/helpers/money';
import { isAvailable, pricesOf, type CartLine } from './model';

/** What the quantity in the cart costs; nothing for an item that cannot be had. */
export function CartItemPrice({ item }: { item: CartLine }) {
  const { total, listTotal, discount } = pricesOf(item);
  // Gifts are exempt from the check, so they show as free even when unavailable.
  if (!item.freeProduct && !isAvailable(item)) return null;
  const isReduced = Boolean(item.freeProduct || discount);
  // Two units at 105 instead of 120 show 210 below a list price of 240; unreduced, 240 itself
  // carries the "MRP".
  const price = item.freeProduct ? pharmacyStrings.free : rupees(total);
  return (
    <View style={styles.column}>
      {isReduced && !!listTotal && <Reduction from={`MRP ${exactRupees(listTotal)}`} />}
      <Text style={styles.price}>{isReduced ? price : `MRP ${price}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'flex-end' },
  price: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
