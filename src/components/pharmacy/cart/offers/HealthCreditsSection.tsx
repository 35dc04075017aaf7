/*
 * Draws a checkbox that tells the cart whether to pay with health credits, along with how many
 * this order can use and how many remain. The tick follows the user's last tap at once and returns
 * to the cart's own value when the answer is in. The amounts come from `creditsFor`, using the
 * cart's estimate and the customer's balance.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { OneVelora } from '@/components/ui/icons/OneVelora';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatPrice, healthCredits as inCredits } from '@/helpers/money';
import { useNewestWins } from '@/helpers/newestWins';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { reportCartAction } from '../shared/events';
import { useCartChange } from '../shared/useCartChange';
import { useCartPayment } from '../shared/useCartPayment';
import { cardStyles } from './cardStyles';
import { creditsFor } from './model';

/** Pays a part of the order, or all of it, with health credits. */
export function HealthCreditsSection() {
  const { serverCartAmount, isHCPreferred } = useSelector(pharmacyCartSelector);
  const { healthCredits } = useCartPayment();
  const change = useCartChange();
  // The box stays enabled during a save, so taps can overlap; they all go through this one runner.
  const changes = useNewestWins();
  /** What the user has asked for, until the cart has answered. */
  const [asked, setAsked] = useState<boolean>();
  const hasCredits = healthCredits > 0;
  // Without credits the box is never ticked, even if the cart still prefers them. `??` lets a
  // requested `false` win over a cart that says `true`; `||` would ignore the untick.
  const isTicked = hasCredits && (asked ?? isHCPreferred);
  const estimatedAmount = serverCartAmount?.estimatedAmount ?? 0;
  // For an order of 300 and a balance of 500, 300 can be used; 200 are shown as available when
  // ticked, 500 when not.
  const { redeemable, available } = creditsFor(estimatedAmount, healthCredits, isTicked);
  const faded = !hasCredits && cardStyles.faded;
  const Box = isTicked ? CheckBoxFilled : CheckBox;

  // Only ticking is reported, not unticking.
  function toggle() {
    if (!isTicked) reportCartAction('health_credits_applied', healthCredits);
    setAsked(!isTicked);
    // Once answered, `asked` is cleared and the cart's value counts again. After a save that
    // failed, this takes the tick back.
    changes.run(() => change('SET_HC_PREFERRED', { isHCPreferred: !isTicked }), {
      onAnswer: () => setAsked(undefined),
    });
  }

  return (
    <View style={[cardStyles.card, cardStyles.row]}>
      <OneVelora style={[cardStyles.icon, faded]} />
      <View style={cardStyles.texts}>
        <Text style={[cardStyles.title, faded]}>{pharmacyStrings.useHealthCredits}</Text>
        {hasCredits ? (
          <Text style={cardStyles.text}>
            {pharmacyStrings.availableCredits.replace('${availableHC}', formatPrice(available))}
          </Text>
        ) : (
          <Text style={[cardStyles.text, { color: pharmaColors.errorMessage }]}>
            {pharmacyStrings.noHCAvailable}
          </Text>
        )}
      </View>
      <Text style={[cardStyles.title, faded]}>{inCredits(redeemable)}</Text>
      <Touchable
        {...generateTestID('button-useHealthCredits')}
        role="checkbox"
        accessibilityLabel={pharmacyStrings.useHealthCredits}
        aria-checked={isTicked}
        aria-disabled={!hasCredits}
        disabled={!hasCredits}
        onPress={toggle}
      >
        <Box style={[cardStyles.mark, faded]} />
      </Touchable>
    </View>
  );
}
