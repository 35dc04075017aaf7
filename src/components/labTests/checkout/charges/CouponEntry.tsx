/*
 * Draws the coupon line of the charges card in one of two forms, chosen by whether the cart holds
 * a coupon. Without one it is a button that opens the coupon screen with the items, the pincode
 * and the amount to pay. With one it is a box that shows the code and its offer and lets the user
 * take the coupon off. Both forms read the same cart, so a change there switches between them
 * without any state here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { OfferIcon } from '@/components/ui/icons/OfferIcon';
import { OffersIconGreen } from '@/components/ui/icons/OffersIconGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCoupons } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { couponIn, removeCoupon } from '../coupon/cartCoupon';
import { useCouponEvents } from '../coupon/events';
import type { CouponScreenParams } from '../coupon/useCouponScreen';
import type { Review } from '../review/types';

/**
 * The amount comes from the parent, which has already worked it out with sumsOf, so that the
 * coupon screen starts from the figure the user sees.
 */
type CouponEntryProps = { review: Review; toPayPrice: number };

/** The coupon of the order, or the way to one. */
export function CouponEntry({ review, toPayPrice }: CouponEntryProps) {
  const navigation = useNavigation<Navigation>();
  // Both hooks run before the early return below; React needs the same hooks in the same order on
  // each render.
  const coupon = couponIn(useDiagnosticsCart());
  if (coupon) return <AppliedCouponBox code={coupon.coupon} offer={coupon.textOffer} />;

  const { lineItemWithQuantity, address } = review;
  // Number turns a missing zipcode into NaN and an empty one into 0, and both become undefined, so
  // the screen gets a real number such as 560001 or none.
  const params: CouponScreenParams = {
    lineItemWithQuantity,
    pincode: Number(address?.zipcode) || undefined,
    toPayPrice,
  };
  return (
    <Touchable
      {...generateTestID('button-offersAndCoupons')}
      onPress={() => navigation.navigate(AppRoutes.CouponScreen, params)}
      style={styles.row}
    >
      <OfferIcon style={styles.icon} />
      <Text style={[styles.title, styles.fill]}>{diagnosticsCoupons.couponsText.toUpperCase()}</Text>
      <ArrowRight style={styles.icon} />
    </Touchable>
  );
}

/**
 * A component of its own, so that the hooks for removing are called just where a coupon is shown
 * and CouponEntry's early return breaks no rule of hooks.
 */
function AppliedCouponBox({ code, offer }: { code: string; offer?: string }) {
  const cart = useDiagnosticsCart();
  const events = useCouponEvents();
  // The event goes out first, while the cart still has the coupon. Once couponIn finds none,
  // CouponEntry draws the button again and this box is gone.
  function remove() {
    events.removed(code);
    removeCoupon(cart);
  }
  // The X is a small target, hence the hitSlop of 12 around it and the spoken label. The offer is
  // optional, and the box ends after the code without it.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <OffersIconGreen style={styles.icon} />
        <View style={styles.applied}>
          <Text {...generateTestID('couponApplied')} style={styles.title}>
            {nameFormater(diagnosticsCoupons.couponApplied, 'title')}
          </Text>
          <Text numberOfLines={1} style={styles.code}>
            {code}
          </Text>
        </View>
        <Touchable
          {...generateTestID('button-removeCoupon')}
          accessibilityLabel="Remove the coupon"
          hitSlop={12}
          onPress={remove}
        >
          <Text style={styles.title}>X</Text>
        </Touchable>
      </View>
      {!!offer && (
        <Text {...generateTestID('couponOffer')} style={styles.offer}>
          {offer}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32 },
  fill: { flex: 1 },
  // On narrow phones the code stands below, whole.
  applied: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    rowGap: 4,
  },
  icon: { width: 20, height: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  code: {
    ...fonts.IBMPlexSansSemiBold(13),
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: colors.APP_GREEN,
    color: colors.APP_GREEN,
  },
  offer: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
