/*
 * Shows a member how the membership acts on the current cart, with a checkbox to apply its
 * benefits. Everything is derived from the cart in the store on each render, so ticking the box
 * changes nothing locally: the tap calls `applyBenefits`, and the card shows the applied state
 * once the store says so. Applied benefits list cashback and delivery; otherwise a valid coupon,
 * if there is one, is named as the obstacle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import { formatPrice, plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { benefitsOf } from './model';
import { useCartMembership } from './useCartMembership';

/** What the membership brings to a member's cart, or the coupon that stands in its way. */
export function OrvanaBenefits({ isOrvanaCart }: { isOrvanaCart: boolean }) {
  const { cartSubscriptionDetails, cartCoupon, serverCartAmount } = useSelector(pharmacyCartSelector);
  const membership = useCartMembership();
  // Both must hold: a subscription marked as applied does not count unless the parent also says
  // that this is a member's cart.
  const isApplied = isOrvanaCart && Boolean(cartSubscriptionDetails?.subscriptionApplied);
  // Holds the code only while the coupon is valid and is falsy otherwise, which is why it is
  // turned into a boolean before use.
  const coupon = cartCoupon?.valid && cartCoupon.coupon;
  const { cashback, delivery } = benefitsOf(serverCartAmount, !!coupon);
  const title = isApplied ? texts.orvanaBenefitsApplied : 'Benefits';
  const Box = isApplied ? CheckBoxFilled : CheckBox;

  // The box can be ticked here but not unticked, as it is disabled once applied. With a standard
  // fee of 50 and a charge of 20, delivery shows 50 struck out and then 20; with a charge of 0 it
  // shows "Free". The coupon is inserted through a function because `replace` would give `$`
  // sequences in a plain string a special meaning.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <OrvanaLogo resizeMode="contain" style={styles.logo} />
        <Text style={styles.title}>{title}</Text>
        <Touchable
          {...generateTestID('button-orvanaBenefits')}
          accessibilityLabel="Orvana Benefits"
          role="checkbox"
          aria-checked={isApplied}
          aria-disabled={isApplied}
          disabled={isApplied}
          onPress={membership.applyBenefits}
        >
          <Box style={styles.box} />
        </Touchable>
      </View>
      {isApplied && cashback > 0 && (
        <Benefit title={texts.hcEarnText}>{`${formatPrice(cashback)} HC`}</Benefit>
      )}
      {isApplied && delivery && (
        <Benefit title={delivery.charged ? texts.subsidizedDelivery : texts.freeDelivery}>
          <OldPrice style={styles.struck}>{plainRupees(delivery.standard)}</OldPrice>
          {' | '}
          {delivery.charged ? plainRupees(delivery.charged) : 'Free'}
        </Benefit>
      )}
      {!isApplied && !!coupon && (
        <Text style={styles.text}>{texts.orvanaNotApplicable.replace('${couponCode}', () => coupon)}</Text>
      )}
    </View>
  );
}

/**
 * The children sit inside one Text, so the struck price, the separator and the new price run on as
 * a single line of text.
 */
const Benefit = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.fill]}>{title}</Text>
    <Text style={styles.value}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 46, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: colors.SHERPA_BLUE },
  box: { width: 22, height: 22 },
  fill: { flex: 1 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  value: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  struck: { color: colors.TEXT_LIGHT_BLUE },
});
