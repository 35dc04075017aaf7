/*
 * Shows the cart's price together with its membership cashback, in one of several forms. The
 * cashback and subscription come from the pharmacy cart in the store, while the amount to pay is
 * passed in by the parent. priceBlockOf turns the first two into a block name: 'upgrade' replaces
 * the price with an offer button, 'membership' adds the cashback and effective price below it, and
 * anything else leaves the price alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { exactHealthCredits, percentOff, rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { priceBlockOf, discountOf } from './model';

/**
 * The amount is combined with cashback from the store, so both have to describe the same cart.
 */
type CartPriceProps = { amountToPay: number; onPressUpgradeTo: () => void };

/** What the cart costs, and what a membership brings back. */
export function CartPrice({ amountToPay, onPressUpgradeTo }: CartPriceProps) {
  const { serverCartAmount, cartSubscriptionDetails } = useSelector(pharmacyCartSelector);
  // Any missing level of the server's amounts counts as no cashback, which keeps the subtraction
  // below from yielding NaN.
  const cashback = serverCartAmount?.orvanaSavings?.membershipCashBack ?? 0;
  const block = priceBlockOf(cashback, cartSubscriptionDetails);
  // Returns before any price is worked out: this form shows only the button and the cashback.
  if (block === 'upgrade')
    return (
      <View style={styles.column}>
        <Touchable
          {...generateTestID('button-upgradeTo')}
          accessibilityLabel="Upgrade to the Orvana membership"
          onPress={onPressUpgradeTo}
          style={styles.upgrade}
        >
          <Text style={styles.upgradeText}>UPGRADE TO</Text>
          <OrvanaLogo resizeMode="contain" style={styles.logo} />
        </Touchable>
        <Text style={styles.small}>Orvana Cashback: {exactHealthCredits(cashback)}</Text>
      </View>
    );

  // May be empty, in which case the price stands without a struck earlier price and percentage.
  const discount = discountOf(serverCartAmount, amountToPay);
  // Never falls below zero: 500 to pay with 50 cashback gives 450, but 40 with 50 gives 0 and not
  // -10. It is shown only in the 'membership' form.
  const effective = Math.max(amountToPay - cashback, 0);
  return (
    <View style={styles.column}>
      <Text style={styles.price}>
        {`MRP  ${rupees(amountToPay)}`}
        {discount && (
          <>
            {' '}
            <Reduction
              from={rupees(discount.before)}
              discount={percentOff(discount.percent)}
              brackets="struck"
            />
          </>
        )}
      </Text>
      {block === 'membership' && (
        <>
          <View style={styles.cashback}>
            <OrvanaLogo resizeMode="contain" style={styles.logo} />
            <Text style={styles.small}>cashback: {exactHealthCredits(cashback)}</Text>
          </View>
          <Text style={styles.small}>
            Effective price for you <Text style={styles.bold}>{rupees(effective)}</Text>
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The small text may shrink, so beside the logo it wraps within the row instead of running past
 * its edge.
 */
const styles = StyleSheet.create({
  column: { gap: 3 },
  price: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 30, height: 18 },
  small: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, flexShrink: 1, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(11),
  upgrade: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 4,
    // Leaves a narrow phone room for one line.
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.APP_YELLOW,
  },
  upgradeText: { ...fonts.IBMPlexSansBold(11), color: colors.SHERPA_BLUE },
});
