/*
 * Sums up the cart in a bar with the number of items, the price and the way to the cart. The outer
 * component decides whether there is a bar; the inner one reads the cart, the nudge and the
 * payment, and switches between a saving and a settled look. Both follow the same cart in the
 * store, so a change made elsewhere on the page appears here without props.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { renderOrvanaBottomShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { isMemberCart, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartPayment } from '../cart/shared/useCartPayment';
import { CartPrice } from './CartPrice';
import { isNudgeShown, type NudgeSettings } from './model';
import { NudgeMessage } from './NudgeMessage';

type OrvanaBottomContainerProps = { onPressGoToCart: () => void; onPressUpgradeTo: () => void };

/** What the cart holds and costs, at the lower edge of a page, while there is something in it. */
export function OrvanaBottomContainer(props: OrvanaBottomContainerProps) {
  const { serverCartItems, serverCartLoading } = useSelector(pharmacyCartSelector);
  // Loading counts as well as items, so the bar is already there while the first product is being
  // added. With an empty cart at rest nothing is drawn, and the hooks of Bar do not run.
  return serverCartItems?.length || serverCartLoading ? <Bar {...props} /> : null;
}

function Bar({ onPressGoToCart, onPressUpgradeTo }: OrvanaBottomContainerProps) {
  const cart = useSelector(pharmacyCartSelector);
  const isMember = useSelector(isMemberCart);
  // The settings may be missing, so null is checked before the nudge is handed on.
  const nudge = useSelector(pharmacyHomepageSelector).pharmaHomeNudgeMessage as NudgeSettings | null;
  // The same amount goes to CartPrice and into the button, so the two cannot disagree.
  const { amountToPay } = useCartPayment();
  const { serverCartLoading: isSaving } = cart;
  // Each missing step in the chain ends as 0, which means no cashback. A cashback of 22.5 makes
  // the button of a non-member say what the cart costs; for a member that second line is left out.
  const hasCashback = (cart.serverCartAmount?.orvanaSavings?.membershipCashBack ?? 0) > 0;
  // During saving the old figures no longer hold: dashes replace the count, a shimmer replaces the
  // price, and the button is taken away until the new cart has arrived.
  return (
    <View style={styles.bar}>
      {nudge && isNudgeShown(nudge, isMember) && <NudgeMessage nudgeMessage={nudge} />}
      <View style={styles.row}>
        <View style={styles.items}>
          <Text style={styles.label}>{isMember ? 'Items' : 'Total items'}</Text>
          <Text {...generateTestID('cartItems')} style={styles.count}>
            {isSaving ? ' -- ' : cart.serverCartItems?.length}
          </Text>
        </View>
        {isMember && <View style={styles.line} />}
        <View style={styles.price}>
          {isSaving ? (
            renderOrvanaBottomShimmer()
          ) : (
            <CartPrice amountToPay={amountToPay} onPressUpgradeTo={onPressUpgradeTo} />
          )}
        </View>
        {!isSaving && (
          <Touchable {...generateTestID('button-GO TO CART')} onPress={onPressGoToCart} style={styles.button}>
            <Text style={styles.buttonText}>GO TO CART</Text>
            {!isMember && hasCashback && <Text style={styles.buyFor}>Buy for {rupees(amountToPay)}</Text>}
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...viewStyles.shadowStyle, backgroundColor: colors.WHITE },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
  items: { alignItems: 'center', gap: 2 },
  label: { ...fonts.IBMPlexSansRegular(11), color: colors.SHERPA_BLUE },
  count: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  line: { width: 1, alignSelf: 'stretch', backgroundColor: 'rgba(2, 71, 91, 0.2)' },
  price: { flex: 1, minWidth: 90 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: colors.BUTTON_BG,
  },
  buttonText: { ...fonts.IBMPlexSansBold(13), color: colors.BUTTON_TEXT },
  buyFor: { ...fonts.IBMPlexSansMedium(11), color: colors.BUTTON_TEXT },
});
