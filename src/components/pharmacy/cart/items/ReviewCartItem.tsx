import { StyleSheet, View } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isAvailable, packText, pricesOf, type CartLine } from './model';

/** An item of the order as it stands. */
export function ReviewCartItem({ item }: { item: CartLine }) {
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
  const listPrice = !!listTotal && <OldPrice style={styles.struck}>{`MRP ₹${listTotal}`}</OldPrice>;
  if (item.freeProduct)
    return (
      <Text style={styles.price}>
        {listPrice} {pharmacyStrings.free}
      </Text>
    );
  if (!isAvailable(item)) return null;
  return (
    <Text style={styles.price}>
      {`${discount ? '' : 'MRP '}₹${total.toFixed(2)}  `}
      {!!discount && (
        <>
          {listPrice}
          <Text style={styles.discount}>{` ${discount}% off`}</Text>
        </>
      )}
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
  small: { ...fonts.IBMPlexSansRegular(12), color: readable.faded },
  price: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  struck: {
    ...fonts.IBMPlexSansRegular(12),
    textDecorationLine: 'line-through',
    color: readable.faded,
  },
  discount: { ...fonts.IBMPlexSansMedium(12), color: readable.green },
});
