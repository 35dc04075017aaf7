/*
 * Tells the user what to add for free delivery, from the amount that the server sends with the
 * cart. It renders nothing when there is no such hint to give.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FreeShippingIcon } from '@/components/ui/icons/FreeShippingIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';

/** How much is missing for a delivery that costs nothing. */
export function FreeDelivery() {
  const { serverCartAmount, cartCoupon } = useSelector(pharmacyCartSelector);
  const isMembers = useSelector(belongsToMember);
  const { isDeliveryFree, freeDeliveryAmount } = serverCartAmount ?? {};
  const hasGivenUpBenefits = isMembers && cartCoupon?.coupon;
  // An amount of 0 or none, as before the cart has loaded, hides the line, and so does any coupon
  // on a member's cart. Otherwise the amount gets two decimals: 49.5 reads 49.50.
  if (isDeliveryFree || !freeDeliveryAmount || hasGivenUpBenefits) return null;
  return (
    <View style={styles.line}>
      <FreeShippingIcon style={styles.icon} />
      <Text style={styles.text}>
        {pharmacyStrings.freeDeliveryAddItems.replace('{amount}', freeDeliveryAmount.toFixed(2))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, flex: 1, color: colors.APP_GREEN },
});
