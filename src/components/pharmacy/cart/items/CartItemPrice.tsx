import { StyleSheet, View } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { rupees } from '@/helpers/money';
import { pricesOf, type CartLine } from './model';

/** What the quantity in the cart costs. What cannot be had shows it too: the sum of the cart holds it. */
export function CartItemPrice({ item }: { item: CartLine }) {
  const { total, listTotal, discount } = pricesOf(item);
  const isReduced = Boolean(item.freeProduct || discount);
  const price = item.freeProduct ? pharmacyStrings.free : rupees(total);
  return (
    <View style={styles.column}>
      {isReduced && !!listTotal && <OldPrice style={styles.struck}>{`MRP ₹${listTotal}`}</OldPrice>}
      <Text style={styles.price}>{isReduced ? price : `MRP ${price}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'flex-end' },
  struck: {
    ...fonts.IBMPlexSansRegular(12),
    textDecorationLine: 'line-through',
    color: readable.faded,
  },
  price: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
