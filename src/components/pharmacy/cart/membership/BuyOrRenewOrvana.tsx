/*
 * Draws the card that sells the membership from within the cart. One plan is picked from the list
 * and handed to the buttons, while the text above them depends on whether the membership is up for
 * renewal: a renewal recalls past savings, a first purchase shows what this order would save. The
 * buttons either put that plan in the cart or open the list of plans, whose visibility the parent
 * holds. Without a plan to offer nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircularPlusIcon } from '@/components/ui/icons/CircularPlusIcon';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { TickIcon } from '@/components/ui/icons/TickIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { plainRupees } from '@/helpers/money';
import { savingsByOrvana } from '@/helpers/pharmacy/cartPrices';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { OffersAndDiscountsProps } from '../sections';
import { placeToOffer, plansOf, savingOf } from './model';
import { OrvanaBackground } from './OrvanaBackground';
import { useCartMembership } from './useCartMembership';

/**
 * The setters belong to the parent, which also owns the popup and the toast they show, so this
 * card can ask for both without rendering either.
 */
type BuyOrRenewOrvanaProps = Pick<
  OffersAndDiscountsProps,
  'membershipPlans' | 'setShowMembershipPlans' | 'setShowMembershipAddedToast'
> & {
  /** What the user has saved as a member so far, in rupees. */
  orvanaSavings?: number;
};

/** Offers the membership to somebody whose cart is no member's, once there are plans to sell. */
export function BuyOrRenewOrvana(props: BuyOrRenewOrvanaProps) {
  const { orvanaPlansText } = useAppCommonData();
  const isRenewal = useSelector(orvanaMembershipSelector).renewNow === 'yes';
  const plans = plansOf(props.membershipPlans);
  // An empty list gives undefined here whatever place is returned, and the check below then hides
  // the card. The hooks stand above that early return so that they run in the same order on each
  // render.
  const plan = plans[placeToOffer(plans)];
  if (!plan) return null;
  return (
    <OrvanaBackground height={isRenewal && orvanaPlansText !== null ? 150 : 130}>
      {isRenewal ? <Renewal savings={props.orvanaSavings} /> : <Purchase note={orvanaPlansText} />}
      <Buttons plan={plan} {...props} />
    </OrvanaBackground>
  );
}

/**
 * Savings of 0 are treated like unknown ones: both fall through to the general text on benefits,
 * so the card does not boast of having saved nothing.
 */
const Renewal = ({ savings }: { savings?: number }) => (
  <View style={styles.texts}>
    <View style={styles.row}>
      <OrvanaLogo resizeMode="contain" style={styles.logo} />
      <Text style={styles.title}>{texts.renewOrvanaMembership}</Text>
    </View>
    {savings ? (
      <Text style={styles.text}>
        {texts.buyOrRenewYourPrevious}
        <Text style={styles.strong}>saved {plainRupees(savings)}</Text>
        {texts.buyOrReneWithOrvana}
        {texts.renewOrvanaText}
      </Text>
    ) : (
      <Text style={styles.text}>
        {texts.buyOrRenewNow}
        <Text style={styles.strong}>{texts.orvanaBenefitsText}</Text> {texts.andMoreBenefits}
      </Text>
    )}
  </View>
);

/**
 * The note is left out only when it is null. The headline amount comes from `savingsByOrvana`,
 * which gets the cart's saving, a configured threshold and the estimated amount, with 0 standing
 * in until the cart has amounts.
 */
function Purchase({ note }: { note: string | null }) {
  const { cartDefaultThresholdValue: threshold } = useAppCommonData();
  const { serverCartAmount: amount } = useSelector(pharmacyCartSelector);
  return (
    <View style={styles.texts}>
      <View style={styles.row}>
        <OrvanaLogo resizeMode="contain" style={styles.logo} />
        <Text style={styles.title}>
          {texts.saveExtraBuyOrRenew}
          <Text style={styles.strong}>
            {savingsByOrvana(savingOf(amount), threshold, amount?.estimatedAmount ?? 0)}
          </Text>
          {texts.onThisOrder}
        </Text>
      </View>
      {note !== null && <Text style={styles.text}>{note}</Text>}
    </View>
  );
}

/**
 * `plan` is taken out of the props because the add button needs exactly the plan whose price and
 * duration it shows. The toast is passed to `membership.add` as a callback rather than shown on
 * the tap itself.
 */
function Buttons({ plan, ...props }: BuyOrRenewOrvanaProps & { plan: MembershipPlan }) {
  const membership = useCartMembership();
  // This changes nothing but the icon, from a plus to a tick; the button can still be pressed when
  // the membership is in the cart.
  const isAdded = useSelector(pharmacyCartSelector).cartSubscriptionDetails?.orvanaAddedToCart;
  const Badge = isAdded ? TickIcon : CircularPlusIcon;
  // Spread into both buttons, so neither a second add nor the plan list can be started while a
  // change is being saved. `disabled` stops the press and `aria-disabled` tells assistive
  // technology.
  const state = { 'aria-disabled': membership.isSaving, disabled: membership.isSaving };
  return (
    <View style={[styles.row, styles.buttons]}>
      <Touchable
        {...generateTestID('button-addOrvana')}
        {...state}
        onPress={() => void membership.add(plan, () => props.setShowMembershipAddedToast(true))}
        style={[styles.button, styles.add]}
      >
        <Text style={styles.addText}>
          {plainRupees(plan.currentSellingPrice)} for {plan.durationInMonth} months
        </Text>
        <Badge style={styles.badge} />
      </Touchable>
      <Touchable
        {...generateTestID('button-viewPlans')}
        {...state}
        onPress={() => {
          membership.report('orvana_view_plan_clicked');
          props.setShowMembershipPlans(true);
        }}
        style={styles.button}
      >
        <Text style={styles.link}>{texts.viewPlansOrvana}</Text>
      </Touchable>
    </View>
  );
}

/**
 * In `strong` the undefined `fontSize` overrides whatever size the font helper sets, so the nested
 * text inherits its parent's: 14 inside `title`, 12 inside `text`. Removing it could make the
 * highlighted words differ in size from their sentence.
 */
const styles = StyleSheet.create({
  texts: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 46, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  strong: { ...fonts.IBMPlexSansBold(), fontSize: undefined, color: colors.APP_GREEN },
  buttons: { justifyContent: 'space-between' },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  add: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.APP_YELLOW,
    backgroundColor: colors.WHITE,
  },
  addText: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  badge: { width: 18, height: 18 },
  link: { ...fonts.IBMPlexSansBold(13), textDecorationLine: 'underline', color: colors.SHERPA_BLUE },
});
