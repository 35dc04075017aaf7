/*
 * Shows the coupon code with its cashback and savings, all read from the pharmacy cart in the
 * store. Removing is left to the parent through `onPressRemoveCoupon`; the card changes nothing
 * itself and goes once the cart no longer has a valid coupon.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { OfferIcon } from '@/components/ui/icons/OfferIcon';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatPrice, rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { cardStyles } from './cardStyles';

/** The coupon that the cart has, what it brings, and the way to take it out. */
export function AppliedCoupon({ onPressRemoveCoupon }: { onPressRemoveCoupon: () => void }) {
  // While the cart is loading the cross is disabled and dimmed, so a second removal cannot be sent
  // on top of a running change.
  const { cartCoupon, serverCartAmount: amount, serverCartLoading } = useSelector(pharmacyCartSelector);
  const code = cartCoupon?.coupon?.toUpperCase() ?? '';
  // The code is put in by a function, because `replace` would give a "$&" in a plain string a
  // special meaning. The `!!` turns an amount of 0 into false; a bare 0 would be rendered as text
  // outside a `Text`, which React Native refuses.
  return (
    <View style={[cardStyles.card, cardStyles.row]}>
      <OfferIcon style={cardStyles.icon} />
      <View style={cardStyles.texts}>
        <Text style={cardStyles.title}>
          {pharmacyStrings.couponNameApplied.replace('${couponCode}', () => code)}
        </Text>
        {!!amount?.couponCashBack && (
          <Text style={cardStyles.text}>{`${formatPrice(amount.couponCashBack)} HC earned`}</Text>
        )}
      </View>
      {!!amount?.couponSavings && (
        <Text style={cardStyles.saving}>{`${rupees(amount.couponSavings)} saved`}</Text>
      )}
      <Touchable
        {...generateTestID('button-removeCoupon')}
        accessibilityLabel={`Remove coupon ${code}`}
        aria-disabled={serverCartLoading}
        disabled={serverCartLoading}
        onPress={onPressRemoveCoupon}
        style={serverCartLoading && viewStyles.disabled}
      >
        <CrossYellow style={cardStyles.mark} />
      </Touchable>
    </View>
  );
}
