/*
 * Stacks up to three notices above the cart's items: that the order is too small, that a
 * prescription is needed, and that a membership is in the cart. Each has its own condition, so
 * they can appear together or not at all. The component keeps no state and follows the stores,
 * while the membership plans are only passed through.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MedicineRxIcon } from '@/components/ui/icons/MedicineRxIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isValidCart } from '@/helpers/pharmacy/cartPrices';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { OrvanaInCartItemsSection } from '../membership/OrvanaInCartItemsSection';
import type { CartItemListProps } from '../sections';
import { ErrorComponent } from '../totals/ErrorComponent';

/** What the user has to know about the items before they order them. */
export function CartNotes({ membershipPlans }: Pick<CartItemListProps, 'membershipPlans'>) {
  const { serverCartItems, serverCartAmount, cartSubscriptionDetails } = useSelector(pharmacyCartSelector);
  const { minimumCartValue } = useSelector(pharmacyHomepageSelector);
  const { orvanaMembershipCharges } = useSelector(orvanaMembershipSelector);
  // The minimum is checked with the amounts after and before the coupon and with the membership's
  // charges. The amounts are undefined as long as the server has sent none. `toAdd` is what the
  // message names.
  const { isValidCartValue, toAdd } = isValidCart(
    minimumCartValue,
    serverCartAmount?.estimatedAmount,
    orvanaMembershipCharges,
    serverCartAmount?.estimatedAmountPreCoupon,
  );
  // `'${toAdd}'` stands in plain quotes on purpose: it is a placeholder in the configured text,
  // not a template. The message is built in any case, and `showErrorMessage` decides whether it is
  // seen.
  return (
    <>
      <ErrorComponent
        errorMessage={pharmacyStrings.addMoreError.replace('${toAdd}', toAdd)}
        showErrorMessage={!isValidCartValue}
      />
      {isPrescriptionRequiredForCart(serverCartItems) && (
        <View style={styles.line}>
          <MedicineRxIcon style={styles.icon} />
          <Text style={styles.text}>{pharmacyStrings.itemsPrescription}</Text>
        </View>
      )}
      {cartSubscriptionDetails?.orvanaAddedToCart && (
        <OrvanaInCartItemsSection membershipPlans={membershipPlans} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, flex: 1, color: colors.SHERPA_BLUE },
});
