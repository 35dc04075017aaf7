/*
 * Covers the screen with confetti and a box that names the coupon and what it brought. Each figure
 * comes from the props first, then from the medicine cart in the store, then from a default. A
 * press on the layer or the system's request to close only reports false to the parent, whose
 * state decides whether the layer stays.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CouponDiscountCashback } from '@/components/ui/icons/CouponDiscountCashback';
import { YellowTickIcon } from '@/components/ui/icons/YellowTickIcon';
import { News } from '@/components/ui/News';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { plainRupees, twoDecimals } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Animation } from '@/platform/animation';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { confetti } from './confetti';

type CouponDiscountCashbackImageProps = {
  setShowCouponImage: (isShown: boolean) => void;
  /** What is not given is read from the medicine cart. */
  couponCashBack?: number | null;
  couponSavings?: number | null;
  coupon?: string | null;
};

/** Celebrates a coupon that has just been applied. Whoever shows it takes it away after a while. */
export function CouponDiscountCashbackImage({
  setShowCouponImage,
  ...given
}: CouponDiscountCashbackImageProps) {
  // The confetti is a square as wide as the window is high, so that it covers the whole height. In
  // a window of 400 by 800 it stands out 200 on either side, and the layer's hidden overflow cuts
  // that off.
  const { height } = useWindowDimensions();
  const { serverCartAmount: amount, cartCoupon } = useSelector(pharmacyCartSelector);
  // Only null and undefined are passed over, so a given 0 counts as an answer: savings given as 0
  // stay 0 even if the cart holds 50.
  const cashback = given.couponCashBack ?? amount?.couponCashBack ?? 0;
  const savings = given.couponSavings ?? amount?.couponSavings ?? 0;
  const code = given.coupon ?? cartCoupon?.coupon ?? '';
  // Has to stay below the hooks, which React needs in the same order at every render. One figure
  // is enough to go on: with savings 0 and cashback 25 only the cashback line is drawn, without
  // the plus that joins it to savings.
  if (!cashback && !savings) return null;

  const close = () => setShowCouponImage(false);
  return (
    <TopLayer aria-label="Coupon applied" animationType="fade" onRequestClose={close}>
      <Touchable {...generateTestID('button-couponApplied')} opacity={1} onPress={close} style={styles.layer}>
        <View style={styles.confetti}>
          <Animation source={confetti} size={height} loop={false} />
        </View>
        <News role="status" style={styles.coupon}>
          <CouponDiscountCashback style={styles.picture} />
          <YellowTickIcon />
          <Text style={styles.code}>
            {pharmacyStrings.couponCodeApplied.replace('${couponCode}', code.toUpperCase())}
          </Text>
          {savings !== 0 && <Text style={styles.amount}>{`${plainRupees(savings)} Off`}</Text>}
          {cashback !== 0 && (
            <Text style={styles.amount}>{`${savings ? '+ ' : ' '}${twoDecimals(cashback)} HC Earned`}</Text>
          )}
          <Text style={styles.text}>with this coupon</Text>
        </News>
      </Touchable>
    </TopLayer>
  );
}

/**
 * The confetti takes no touches, so a press on it reaches the layer and closes it. The picture is
 * out of the flow and drawn first in its box, which puts the texts on top of it.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  confetti: { position: 'absolute', pointerEvents: 'none' },
  coupon: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 280,
    maxWidth: '100%',
    minHeight: 200,
    padding: 30,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  code: { ...fonts.IBMPlexSansMedium(14), textAlign: 'center', color: pharmaColors.defaultText },
  amount: { ...fonts.IBMPlexSansBold(22), textAlign: 'center', color: pharmaColors.couponText },
  text: { ...fonts.IBMPlexSansRegular(13), color: pharmaColors.defaultText },
});
