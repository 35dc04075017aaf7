/*
 * A bar that confirms an addition and offers a link to the cart. It has no timer or visibility
 * state of its own, so whoever renders it decides when it comes and goes. It must stand inside the
 * navigation and the diagnostics cart provider, since it reads from both.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** Says that a product is in the cart, and leads there. `useAddedToast` times it. */
export function AddedToCartToast() {
  const navigation = useNavigation<Navigation>();
  const { cartItems } = useDiagnosticsCart();
  // A single diagnostics item is enough to lead to the joint cart; with none, the link opens the
  // pharmacy's own.
  const cart = cartItems.length ? AppRoutes.MedAndTestCart : AppRoutes.PharmacyCart;
  return (
    <News role="status" style={styles.bar}>
      <Text style={styles.text}>Added to cart successfully</Text>
      <Touchable {...generateTestID('button-goToCart')} onPress={() => navigation.navigate(cart)}>
        <Text style={styles.link}>GO TO CART</Text>
      </Touchable>
    </News>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
    backgroundColor: colors.COMMON_TOAST_BG,
  },
  text: { ...fonts.IBMPlexSansMedium(13), color: colors.WHITE },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW_COLOR },
});
