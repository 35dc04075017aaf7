/*
 * Shows an order line for reading only: name, quantity, pack and price, with no way to change
 * them. An unavailable item stays in the list but is greyed and has no price, unless it is a gift.
 * Prices come from pricesOf, as in the cart, so both pages agree on the totals.
 */
import { StyleSheet, View } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { percentOff, exactRupees } from '@/helpers/money';
import { isAvailable, packText, pricesOf, type CartLine } from './model';

/** An item of the order on the review page, where it cannot be changed. */
export function ReviewCartItem({ item }: { item: CartLine }) {
  // Empty when the pack's size is not known, and then the line is left out.
  const pack = packText(item);
  return (
    <View style={[styles.item, !isAvailable(item) && viewStyles.disabled]}>
      <View style={styles.row}>
        <Text style={styles.name}>{item.name}</Text>
        <Text style={styles.quantity}>{`QTY: ${item.quantity ?? 0}`}</Text>
      </View>
      {!!pack && <Text style={styles.small}>{pack}</Text>}
      <Price item={item} />
    </View>
  );
}

function Price({ item }: { item: CartLine }) {
  const { total, listTotal, discount } = pricesOf(item);
  const listPrice = `MRP ${exactRupees(listTotal)}`;
  // Comes before the check for availability, so a gift reads as free in either case. Its list
  // price is left out when it is 0.
  if (item.freeProduct)
    return (
      <Text style={styles.price}>
        {!!listTotal && <Reduction from={listPrice} />} {pharmacyStrings.free}
      </Text>
    );
  if (!isAvailable(item)) return null;
  // Two units at 105 instead of 120 read 210, followed by the list price of 240 and the 12.5
  // percent. Without a discount the total is the list price and is marked "MRP" itself.
  return (
    <Text style={styles.price}>
      {`${discount ? '' : 'MRP '}${exactRupees(total)}  `}
      {!!discount && <Reduction from={listPrice} discount={percentOff(discount)} />}
    </Text>
  );
}

const styles = StyleSheet.create({
  item: { paddingVertical: 12, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, flex: 1, color: colors.SHERPA_BLUE },
  quantity: {
    ...fonts.IBMPlexSansMedium(12),
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.defaultBorderColor,
    color: colors.SHERPA_BLUE,
  },
  small: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  price: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
