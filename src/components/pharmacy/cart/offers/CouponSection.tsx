/*
 * Chooses between two cards: a valid coupon in the cart gives `AppliedCoupon`, otherwise there is
 * a row that opens the coupon list. Under that row the user's personal coupon can be applied at
 * once, if there is one for `movedFrom`. Both ways of applying need an address. Success is not
 * handled here: the store gets the coupon and this component renders again with the other card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Offer } from '@/components/shared/offers/types';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { OfferIcon } from '@/components/ui/icons/OfferIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyCartSelector, setCartErrorAlertMessage } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useApplyCoupon } from '../../offers/couponList/useApplyCoupon';
import { Divider } from '../../orders/parts/Divider';
import type { OffersAndDiscountsProps } from '../sections';
import { useCartPlace } from '../totals/useCartPlace';
import { AppliedCoupon } from './AppliedCoupon';
import { cardStyles } from './cardStyles';
import { personalCoupon } from './model';

/**
 * Picked from the props of the whole section, so the parent can spread its own props and the types
 * cannot drift apart.
 */
type CouponSectionProps = Pick<
  OffersAndDiscountsProps,
  'validatedCouponsList' | 'movedFrom' | 'onPressApplyCoupon' | 'onPressRemoveCoupon'
>;

/** The cart's coupon, or the way to the list of them; the user's personal one can be applied right here. */
export function CouponSection(props: CouponSectionProps) {
  const { validatedCouponsList, movedFrom, onPressApplyCoupon } = props;
  const { offersList } = useAppCommonData();
  const { hasAddress } = useCartPlace();
  const { cartCoupon } = useSelector(pharmacyCartSelector);
  // An offer that comes later must not push away what is about to be tapped.
  const [personal] = useState(() => personalCoupon(offersList as Offer[], movedFrom));
  // Only the first coupon of the first category is advertised, and only while there is an address
  // and no personal coupon. Either list may be empty, which leaves the hint out.
  const first = validatedCouponsList[0]?.couponDescList?.[0];
  // Has to stay below the hooks, since React needs them to run in the same order on each render. A
  // coupon that is there but not valid falls through to the row.
  if (cartCoupon?.valid) return <AppliedCoupon onPressRemoveCoupon={props.onPressRemoveCoupon} />;

  return (
    <View style={cardStyles.card}>
      <Touchable
        {...generateTestID('button-applyCoupon')}
        aria-disabled={!hasAddress}
        disabled={!hasAddress}
        onPress={onPressApplyCoupon}
        style={cardStyles.row}
      >
        <OfferIcon style={[cardStyles.icon, !hasAddress && cardStyles.faded]} />
        <View style={cardStyles.texts}>
          <Text style={[cardStyles.title, !hasAddress && cardStyles.faded]}>Apply Coupon</Text>
          {!hasAddress && <Text style={cardStyles.text}>{pharmacyStrings.addOrSelectAddress}</Text>}
          {hasAddress && !personal && !!first?.coupon && (
            <Text style={cardStyles.text}>{`Use ${first.coupon}${ifKnown` to get ${first.textOffer}`}`}</Text>
          )}
        </View>
        <ArrowRight style={[cardStyles.mark, !hasAddress && cardStyles.faded]} />
      </Touchable>
      {hasAddress && personal && <PersonalCoupon {...personal} />}
    </View>
  );
}

/**
 * `offer` is empty when the offer has no title text; the line then reads just "Apply" and the
 * code.
 */
function PersonalCoupon({ code, offer }: { code: string; offer: string }) {
  const { serverCartLoading } = useSelector(pharmacyCartSelector);
  const applyCoupon = useApplyCoupon();

  // Applies the code and passes a refusal on as the cart's alert message.
  async function apply() {
    const verdict = await applyCoupon(code);
    // Compared with `false` on purpose: without a verdict there is no refusal to tell, and a
    // refusal without a message would give an empty alert.
    if (verdict?.valid === false && verdict.message)
      store.dispatch(setCartErrorAlertMessage(verdict.message));
  }

  return (
    <>
      <Divider />
      <View style={[cardStyles.row, styles.personal]}>
        <Text style={[cardStyles.text, cardStyles.texts]}>
          Apply <Text style={styles.code}>{code}</Text>
          {offer ? ` to get ${offer}` : ''}
        </Text>
        <TextButton
          title="APPLY"
          testID="applyPersonalCoupon"
          accessibilityLabel={`Apply ${code}`}
          aria-disabled={serverCartLoading}
          disabled={serverCartLoading}
          onPress={() => void apply()}
          style={serverCartLoading && styles.busy}
        />
      </View>
    </>
  );
}

/**
 * `code` is used in a nested `Text`, so it sets only the font and inherits the colour around it.
 */
const styles = StyleSheet.create({
  personal: { marginTop: 10 },
  code: fonts.IBMPlexSansBold(12),
  busy: { opacity: 0.6 },
});
